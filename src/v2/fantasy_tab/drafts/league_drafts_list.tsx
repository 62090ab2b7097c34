import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getDraftsByLeagueId } from '@/state/draft';
import { getPreviousLeagueChain } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueValue } from '../hooks';
import { DraftSettingsCard } from './draft_settings_card';

/** The drafts of a league and of its earlier seasons, the newest season first. */
export function LeagueDraftsList({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const title = useLeagueValue(leagueId, (league) => league?.name);
  const previousId = useLeagueValue(leagueId, (league) => league?.previous_league_id);
  const draftsInLeague = useAppSelector(({ league }) => league.draftsInLeague);
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `drafts ${leagueId} ${previousId}`,
    async (dispatch) => {
      const { leagues } = await dispatch(getPreviousLeagueChain(previousId));
      const leagueIds = [leagueId, ...leagues.flatMap(({ league_id }) => league_id ?? [])];
      const answers = await Promise.all(leagueIds.map((id) => dispatch(getDraftsByLeagueId(id))));
      return { leagueIds, errors: answers.find((answer) => answer?.errors)?.errors };
    },
  );
  const drafts = result?.leagueIds.flatMap((id) => draftsInLeague[id] ?? []) ?? [];

  if (loading) return <LoadingView />;
  if (drafts.length === 0) {
    return hasFailed ? <FailedView onRetry={retry} /> : <EmptyView title="No drafts yet" />;
  }
  return drafts.map((draft) => (
    <Touchable
      key={draft.draft_id}
      onPress={() =>
        navigation.navigate('DraftboardScreen', {
          draftId: draft.draft_id,
          sport: draft.sport,
          title,
        })
      }
      style={styles.draft}
    >
      <DraftSettingsCard draft={draft} />
    </Touchable>
  ));
}

const themed = createThemedStyleSheet((theme) => ({
  draft: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
}));
