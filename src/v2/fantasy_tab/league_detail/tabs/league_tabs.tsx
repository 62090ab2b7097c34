/*
 * Lays out the LEAGUE tab in two forms, one for before the draft and one for after it. Both are
 * columns of cards that get the league's id and look up most of their data themselves. The later
 * form also settles on one week and hands it to the report and the matchups, so that both speak of
 * the same week.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { LeagueRenewCard } from '@/features/league_creation/renewal/league_renew_card';
import { TradeReviewForCommissioner } from '@/features/trades/lists/trade_review_for_commissioner';
import { getIsWeekComplete } from '@/state/league';
import { InTurn } from '@/ui/layout';
import { LeagueTrophyCard } from '../../history/trophy/league_trophy_card';
import { useIsCommish, useLeagueRound, useLeagueSport } from '../../hooks';
import { UnassignedUsers } from '../../league_settings/people/unassigned_users';
import { LolPromoBanner } from '../../lol/introduction/lol_promo_banner';
import { useSelectedWeek } from '../../matchups/weeks/week_events';
import { PlayoffCountdown } from '../../playoffs/playoff_countdown';
import { LeagueWeeklyReportCard } from '../../reports/cards/league_weekly_report_card';
import { LeagueStandingsCard } from '../../standings/league_standings_card';
import { WeekMatchupsList } from '../../standings/week_matchups_list';
import { ActivityCard, LeagueActivitySection } from '../../transactions/league_activity_section';
import { LeagueLinksCard } from './league_links_card';
import { TabScroll } from './tab_scroll';
import { useReviewPrompt } from './use_review_prompt';

export function PreDraftTabLeague({ leagueId }: { leagueId: string }) {
  const isCommish = useIsCommish(leagueId);
  // The trade review is mounted for the commissioner alone, so none of its work is done for other
  // members. Unassigned users are missing here because the draft tab already shows them before the
  // season.
  return (
    <TabScroll hasCards>
      {isCommish && <TradeReviewForCommissioner leagueId={leagueId} />}
      <LeagueStandingsCard leagueId={leagueId} />
      <ActivityCard leagueId={leagueId} />
      <LeagueLinksCard leagueId={leagueId} />
    </TabScroll>
  );
}

export function NflNbaPostDraftLeagueTab({ leagueId }: { leagueId: string }) {
  const sport = useLeagueSport(leagueId) ?? '';
  // The selection is kept under the name 'league', with the league's round passed along as the
  // second argument.
  const week = useSelectedWeek('league', useLeagueRound(leagueId));
  // Decides on the weekly report: a selected week that isn't complete gets its matchups but no
  // report card.
  const isPast = useAppSelector((state) => getIsWeekComplete(state, leagueId, week));
  // Called for its effect alone; nothing here depends on it.
  useReviewPrompt();
  const isCommish = useIsCommish(leagueId);
  // The renewal and trophy cards are mounted for everyone and take the commissioner flag as a
  // prop, unlike the trade review. The sport check is needed because this tab also allows for
  // League of Legends, despite its name.
  return (
    <TabScroll hasCards>
      <LeagueRenewCard isCommish={isCommish} leagueId={leagueId} sport={sport} />
      {isCommish && <TradeReviewForCommissioner leagueId={leagueId} />}
      {isLeagueOfLegends(sport) && <LolPromoBanner leagueId={leagueId} />}
      <PlayoffCountdown leagueId={leagueId} />
      <LeagueTrophyCard isCommish={isCommish} leagueId={leagueId} />
      {isPast && <LeagueWeeklyReportCard leagueId={leagueId} sport={sport} week={week} />}
      <WeekMatchupsList leagueId={leagueId} week={week} sport={sport} />
      <InTurn>
        <LeagueStandingsCard leagueId={leagueId} />
      </InTurn>
      <InTurn>
        <UnassignedUsers leagueId={leagueId} />
      </InTurn>
      <InTurn>
        <LeagueActivitySection leagueId={leagueId} />
      </InTurn>
      <InTurn>
        <LeagueLinksCard leagueId={leagueId} />
      </InTurn>
    </TabScroll>
  );
}
