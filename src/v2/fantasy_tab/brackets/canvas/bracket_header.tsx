import { type RefObject, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import type { CapturableView } from '@/platform/view_capture';
import { getUserRosterIds } from '@/state/league';
import { IconButton } from '@/ui/buttons';
import { captureView } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { wait } from '@/utils/wait';
import { useEntryName } from '../entry_name';
import { useArePicksLocked, usePicksProgress } from '../use_bracket';

interface BracketHeaderProps {
  leagueId: string;
  rosterId: number;
  viewOnly: boolean;
  bracketRef: RefObject<CapturableView | null>;
  onClose: () => void;
}

/** Whose bracket it is, how far it is filled in, and what its owner can do with it. */
export function BracketHeader(props: BracketHeaderProps) {
  const { leagueId, rosterId, viewOnly, bracketRef, onClose } = props;
  const styles = themed.useThemedStyles();
  const { top } = useSafeAreaInsets();
  const entryName = useEntryName(leagueId, rosterId);
  const ownerName = useAppSelector(({ league }) => {
    const ownerId = league.rostersInLeagueMap[leagueId]?.[rosterId]?.owner_id;
    return league.usersInLeagueMap[leagueId]?.[ownerId ?? '']?.display_name;
  });
  const isLocked = useArePicksLocked(leagueId);
  const hasSeveral = useAppSelector(
    (state) => getUserRosterIds(state, leagueId, state.auth.user?.user_id).length > 1,
  );
  const { navigate } = useAppNavigation();
  const [isCapturing, setCapturing] = useState(false);

  async function share() {
    setCapturing(true);
    // The sign that it is at work must be seen first.
    await wait(10);
    await captureView(bracketRef, 'bracket')
      .catch(() => showToast({ icon: 'error', text: 'Unable to take the picture' }))
      .finally(() => setCapturing(false));
  }

  return (
    <Row style={[styles.header, { paddingTop: 8 + top }]}>
      <View style={styles.texts}>
        <AppText numberOfLines={1} role="heading" style={styles.title}>
          {viewOnly && ownerName ? `@${ownerName}` : entryName}
        </AppText>
        {!isLocked && !viewOnly && <Progress leagueId={leagueId} rosterId={rosterId} />}
      </View>
      {!viewOnly &&
        (isCapturing ? (
          <ActivityIndicator accessibilityLabel="Taking a picture" style={styles.busy} />
        ) : (
          <IconButton label="Share" name="share-outline" onPress={share} />
        ))}
      {!viewOnly && (
        <IconButton
          label="Bracket settings"
          name="settings-outline"
          onPress={() =>
            navigate('BracketSettingsModalStack', {
              leagueId,
              rosterId,
              showDeleteOption: hasSeveral,
            })
          }
        />
      )}
      <IconButton label="Close" name="close" onPress={onClose} />
    </Row>
  );
}

function Progress({ leagueId, rosterId }: Pick<BracketHeaderProps, 'leagueId' | 'rosterId'>) {
  const styles = themed.useThemedStyles();
  const progress = usePicksProgress(leagueId, rosterId);
  const { currentNumPicked: picked, currentTotalPicks: total } = progress;
  const areKnown = useAppSelector(
    ({ league }) => !!league.tournamentPicksInLeague[leagueId]?.[rosterId],
  );
  return (
    <>
      <Row style={styles.line}>
        <AutoShrinkText
          shorter="Fill out"
          style={[styles.quiet, styles.task]}
          text="Fill out your bracket"
        />
        <AppText numberOfLines={1} style={[styles.quiet, styles.figure]}>
          <AppText style={styles.picked}>{areKnown ? picked : '-'}</AppText>
          {` / ${total}`}
        </AppText>
      </Row>
      <View style={styles.bar}>
        <View style={[styles.filled, { width: `${total ? (100 * picked) / total : 0}%` }]} />
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { paddingLeft: 16, paddingRight: 4, paddingBottom: 12 },
  texts: { flex: 1, minWidth: 0, marginRight: 4 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  line: { justifyContent: 'space-between', marginTop: 2 },
  quiet: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  task: { flexShrink: 1, marginRight: 8 },
  figure: { flexShrink: 0 },
  picked: { ...Fonts.Styles.Body2Bold, color: theme.yellow },
  bar: { height: 3, borderRadius: 2, marginTop: 4, backgroundColor: theme.backgroundCard },
  filled: { height: 3, borderRadius: 2, backgroundColor: theme.yellow },
  busy: { width: 44 },
}));
