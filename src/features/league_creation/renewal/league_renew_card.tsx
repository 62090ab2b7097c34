/*
 * Draws a card on a finished league that either starts its renewal or leads to the league that
 * came of it. The commissioner sees it in both cases, a member only once a renewal is known.
 * Without one, the button opens the renewal stack, at the type screen or directly at the member
 * screen, depending on the sport.
 */
import { LEAGUE_STATUS, LEAGUE_TYPE } from '@/constants/league';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { navigateMain, navigateMainNested } from '@/navigation';
import { checkIsDynastyLeague, shiftSeason } from '@/rules/league';
import { getSeasonLabel } from '@/rules/players';
import { getRenewalOf } from '@/state/league';
import { RowButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';

interface LeagueRenewCardProps {
  sport?: string;
  leagueId: string;
  isCommish: boolean;
}

const RENEWAL = 'LeagueContinueTypeScreenStack';

function startRenewal(sport: string, leagueId: string): void {
  // Champions are drafted afresh every split.
  if (isLeagueOfLegends(sport)) {
    // The type screen is skipped here, but the member screen can't do without a type, so it is
    // fixed.
    const leagueType = LEAGUE_TYPE.REDRAFT;
    navigateMainNested(RENEWAL, 'LeagueContinueMemberScreen', { leagueId, leagueType });
  } else navigateMainNested(RENEWAL, 'LeagueContinueTypeScreen', { leagueId });
}

/** On top of a finished league: its commissioner takes it into the next season, the others follow. */
export function LeagueRenewCard({ sport = 'nfl', leagueId, isCommish }: LeagueRenewCardProps) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const renewal = useAppSelector((state) => getRenewalOf(state, leagueId));
  // A league missing from the store has no status and draws nothing either. The selectors stand
  // above this return because hooks must run on every render.
  if (league?.status !== LEAGUE_STATUS.COMPLETE || !(isCommish || renewal)) return null;

  const isDynasty = checkIsDynastyLeague(league);
  const nextSeason = getSeasonLabel(league.sport, shiftSeason(league.season, 1));
  const title = isDynasty ? `Transition League To ${nextSeason}` : `Renew League For ${nextSeason}`;
  // A member reads the news of a renewal and the commissioner gets false, which the filter below
  // drops so that no empty second line is left. Without a renewal it is the line about
  // leaguemates.
  const hint = renewal
    ? !isCommish && 'Your commissioner has renewed the league!'
    : 'Choose the leaguemates you want to bring';
  const open = () => {
    // A known renewal is opened and not started over, for the commissioner too.
    if (renewal) navigateMain('LeaguesDetailScreen', { leagueId: renewal.league_id });
    else startRenewal(sport, leagueId);
  };
  return (
    <LeagueSectionCard
      description={['Get ready for a new season', hint].filter(Boolean).join('\n')}
      icon="refresh-circle"
      right={<RowButton onPress={open} text={isCommish ? 'NEXT' : 'GO TO LEAGUE'} />}
      title={renewal ? `League Already ${isDynasty ? 'Transitioned' : 'Renewed'}` : title}
    />
  );
}
