import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { getParlay } from '@/state/dfs';
import { BarePressable, CloseIconButton } from '@/ui/buttons';
import { Wordmark } from '@/ui/decoration';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useCloseWithSheets, useLoadWhenMissing } from '@/ui/hooks';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ContestEntryCard } from './contest_entry_card';
import { EntryGamesFollower } from './follow_entries';

interface SquadHourlyReportModalProps {
  parlayId: string;
  onClose: () => void;
}

/** One entry by itself, as the platform has it at this moment. A press beside it closes it. */
export function SquadHourlyReportModal({ parlayId, onClose }: SquadHourlyReportModalProps) {
  const styles = themed.useThemedStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { white } = useAppTheme();
  const held = useAppSelector(({ dfs }) => dfs.parlaysMap[parlayId]);
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `entry ${parlayId}`,
    (dispatch) => dispatch(getParlay(parlayId)),
  );
  const parlay = held ?? result?.parlay;
  useCloseWithSheets(onClose);

  function renderEntry() {
    if (loading) return <LoadingView />;
    if (hasFailed || !parlay) return <FailedView onRetry={retry} />;
    return (
      <>
        <View style={styles.logo}>
          <Wordmark height={16} />
        </View>
        <View style={styles.untouched}>
          <ContestEntryCard
            disableHeaderNavigation
            hideCopyContestRow
            hideDefaultFooter
            hideWagerTypeInfo
            parlay={parlay}
            useCondensedText
          />
        </View>
        <EntryGamesFollower parlays={[parlay]} />
      </>
    );
  }
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <BarePressable
          accessible={false}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
        {renderEntry()}
      </ScrollView>
      <View style={[styles.close, { bottom: 30 + bottom }]}>
        <CloseIconButton color={white} onPress={onClose} size={24} style={styles.disc} />
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 110 },
  logo: { alignItems: 'center', paddingVertical: 16, pointerEvents: 'none' },
  untouched: { pointerEvents: 'none' },
  close: { position: 'absolute', right: 24 },
  disc: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.backgroundCard },
}));
