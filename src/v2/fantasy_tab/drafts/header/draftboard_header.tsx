import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { selectDraft } from '@/state/draft';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useBoardView, useRoom } from '../room';
import { TimerLine } from './draftboard_timer';
import { HeaderCenter } from './header_center';
import { useClock } from './use_clock';
import { useDraftMenu } from './use_draft_menu';

/** The way out, the clock, and the draft's menu. */
export function DraftboardHeader({ title }: { title?: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const navigation = useAppNavigation();
  const top = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  const { draftId, isReady, slot } = useRoom();
  const { isFollowing, setFollowing } = useBoardView();
  const isDrafting = useAppSelector((state) => selectDraft(state, draftId)?.status === 'drafting');
  const openMenu = useDraftMenu();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Row style={styles.bar}>
        <View style={styles.side}>
          <DefaultHeader.CloseButton navigation={navigation} />
        </View>
        <Center style={styles.center}>
          <FixedTextSize>
            <HeaderCenter title={title} />
          </FixedTextSize>
        </Center>
        <Row style={[styles.side, styles.end]}>
          {isDrafting && slot > 0 && !isFollowing && (
            <DefaultHeader.Button label="Show current pick" onPress={() => setFollowing(true)}>
              <Icon color={theme.mint} name="locate" size={24} />
            </DefaultHeader.Button>
          )}
          <DefaultHeader.Button disabled={!isReady} label="Draft menu" onPress={openMenu}>
            <Icon color={theme.primaryText} name="ellipsis-vertical" size={24} />
          </DefaultHeader.Button>
        </Row>
      </Row>
      <ClockLine />
    </View>
  );
}

function ClockLine() {
  const styles = themed.useThemedStyles();
  const { hasLimit, ...clock } = useClock();
  const isRunning = clock.status === 'drafting' || clock.status === 'paused';
  return hasLimit && isRunning ? <TimerLine {...clock} /> : <View style={styles.noLine} />;
}

const themed = createThemedStyleSheet((theme) => ({
  // The panel's shade covers the board, never the clock.
  header: { zIndex: 1, backgroundColor: theme.backgroundBase },
  bar: { height: 44 },
  side: { width: 90, paddingHorizontal: 4 },
  end: { justifyContent: 'flex-end' },
  center: { flex: 1 },
  noLine: { height: 3 },
}));
