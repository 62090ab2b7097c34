import Animated from 'react-native-reanimated';
import { IconButton, Touchable } from '@/ui/buttons';
import { useToastClearance } from '@/ui/feedback';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { useStandStill } from '../panel';
import { useRoom } from '../room';
import { changeQueue } from './change_queue';

interface MoveControlsProps {
  playerId: string;
  isFirst: boolean;
  isLast: boolean;
  onDone: () => void;
}

export const CONTROLS_HEIGHT = 64;

/** Moves the selected player through the queue, or takes him off. */
export function MoveControls({ playerId, isFirst, isLast, onDone }: MoveControlsProps) {
  const styles = themed.useThemedStyles();
  const { white, salmon } = useAppTheme();
  const { selectedBackgroundColor: backgroundColor } = useGetTheme();
  const { draftId } = useRoom();
  const place = useStandStill();
  useToastClearance(CONTROLS_HEIGHT);
  return (
    <Animated.View style={[styles.place, place]}>
      <SafeAreaBottomContainer style={{ backgroundColor }}>
        <Row style={styles.controls}>
          <IconButton
            color={salmon}
            label="Remove from queue"
            name="trash-outline"
            onPress={() => {
              onDone();
              changeQueue('remove', draftId, playerId);
            }}
            size={22}
            style={[styles.button, styles.remove]}
          />
          <IconButton
            color={white}
            disabled={isFirst}
            label="Move up"
            name="arrow-up"
            onPress={() => changeQueue('moveUp', draftId, playerId)}
            size={24}
            style={[styles.button, styles.move]}
          />
          <IconButton
            color={white}
            disabled={isLast}
            label="Move down"
            name="arrow-down"
            onPress={() => changeQueue('moveDown', draftId, playerId)}
            size={24}
            style={[styles.button, styles.move]}
          />
          <Touchable onPress={onDone} style={styles.done}>
            <AppText style={styles.doneText}>DONE</AppText>
          </Touchable>
        </Row>
      </SafeAreaBottomContainer>
    </Animated.View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  controls: { height: CONTROLS_HEIGHT, justifyContent: 'space-between', paddingHorizontal: 16 },
  button: { width: 48, height: 48, borderRadius: 24 },
  remove: { backgroundColor: theme.backgroundCard },
  move: { backgroundColor: '#6e7df5', boxShadow: '0 2px 8px #6e7df580' },
  done: { minHeight: 44, justifyContent: 'center' },
  doneText: { ...Fonts.Styles.ButtonLarge, color: theme.lavender },
}));
