import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { checkIsDynastyLeague } from '@/rules/league';
import { getLeagueDraft } from '@/state/league';
import { RowButton } from '@/ui/buttons';
import { LeagueCard } from '@/ui/cards';
import { COUNTDOWN_HEIGHT } from '@/ui/indicators';
import { ShimmerPlaceholder } from '@/ui/loading';
import { useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { PreviousLeagueCard } from '../../leagues_index/previous/previous_league_card';
import { CoOwnerNotice } from '../../rosters/co_owner_notice';
import { TabScroll } from '../tabs/tab_scroll';
import { DraftCountDown } from './draft_count_down';
import { JoinedTeamsCard } from './joined_teams_card';
import {
  BestballTutorialCard,
  DraftTutorialCard,
  DynastyTutorialCard,
  NbaTutorialCard,
} from './tutorial_cards';

const EMPTY_LINE = '\u00a0';

/** The draft comes after its league. The card has its height before, so nothing below it moves. */
function DraftTimeCard({ leagueId, hasDraft }: { leagueId: string; hasDraft: boolean }) {
  const { primaryText } = useAppTheme();
  const draft = useAppSelector((state) => getLeagueDraft(state, leagueId));
  const startTime = draft?.start_time;
  const when = startTime ? dayjs(startTime).format('dddd, MMM Do, h:mm a') : 'No time is set yet';
  const title = localize(KEYS.leagueDetail.draftAhead);
  if (!hasDraft) return <LeagueCard icon="calendar" title={title} />;
  return (
    <LeagueCard
      description={draft ? when : EMPTY_LINE}
      icon="calendar"
      right={
        draft && (
          <RowButton
            onPress={() =>
              navigateMain('DraftboardSettingsScreen', {
                draftId: draft.draft_id,
                sport: draft.sport,
              })
            }
            text="SETTINGS"
          />
        )
      }
      title={title}
    >
      <View style={styles.countdown}>
        {draft ? (
          <DraftCountDown counterColor={primaryText} draftStartTime={startTime} />
        ) : (
          <ShimmerPlaceholder borderRadius={8} height={COUNTDOWN_HEIGHT} />
        )}
      </View>
    </LeagueCard>
  );
}

/** Before the season: when the draft is, who is in, and how the game goes. */
export function PreDraftTabDraft({ leagueId }: { leagueId: string }) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  if (!league) return null;
  const { draft_id: draftId, previous_league_id: previousId } = league;

  return (
    <TabScroll hasCards>
      {league.status === 'drafting' ? (
        <LeagueCard icon="time" title={localize(KEYS.leagueDetail.draftRunning)} />
      ) : (
        <DraftTimeCard hasDraft={!!draftId} leagueId={leagueId} />
      )}
      <CoOwnerNotice leagueId={leagueId} />
      <JoinedTeamsCard league={league} />
      {league.sport === 'nba' && <NbaTutorialCard leagueId={leagueId} />}
      {!!league.settings.best_ball && <BestballTutorialCard />}
      {checkIsDynastyLeague(league) && <DynastyTutorialCard />}
      {!!draftId && <DraftTutorialCard draftId={draftId} />}
      {!!previousId && <PreviousLeagueCard previousLeagueId={previousId} />}
    </TabScroll>
  );
}

const styles = StyleSheet.create({
  countdown: { minHeight: COUNTDOWN_HEIGHT, justifyContent: 'center' },
});
