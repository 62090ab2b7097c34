import { StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getTeamsOfGame, hasStarted, isCalledOff } from '@/rules/games';
import { isGameOfMatch } from '@/rules/lol';
import { listStarters } from '@/rules/matchups';
import { getIsWeekComplete, getMatchupRosterData, type Matchup } from '@/state/league';
import { areGamesHeld, getScoresForRound } from '@/state/score';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '../../hooks';
import { getPlayerGame } from '../../rosters/player_week';
import { canAddUpWeek } from './matchup_totals';

interface YetToPlaySummaryProps {
  leagueId: string;
  week: number;
  rosterId: number | undefined;
  /** Aligns it to the right. */
  flip?: boolean;
  textColor?: string;
  /** Nobody loads the week's games here: it keeps no room for them. */
  isUnloaded?: boolean;
}

const listTeamPlayers = (leg: Matchup | undefined) =>
  (leg ? listStarters(leg) : []).flatMap((id) =>
    leg?.player_map?.[id]?.team ? leg.player_map[id] : [],
  );

/** The positions of the starters whose game has not begun. A round of two weeks counts nobody. */
function listYetToPlay(state: RootState, { leagueId, week, rosterId }: YetToPlaySummaryProps) {
  const legs = getMatchupRosterData(state, leagueId, week, rosterId);
  if (legs.secondWeekMatchupRoster1 || !canAddUpWeek(state, leagueId, week)) return [];
  return listTeamPlayers(legs.matchupRoster1)
    .filter((player) => !hasStarted(getPlayerGame(state, { leagueId, week, player, rosterId })))
    .map(({ position }) => position ?? '');
}

/** In League of Legends a starter counts once for each match that his team has still to finish. */
function listOpenGames(state: RootState, { leagueId, week, rosterId }: YetToPlaySummaryProps) {
  const { sport, season } = state.league.leaguesMap[leagueId];
  const playing = getScoresForRound(state, { sport, season, week })
    .filter((game) => game.status !== 'complete' && !isCalledOff(game) && !isGameOfMatch(game))
    .flatMap(getTeamsOfGame);
  const leg = getMatchupRosterData(state, leagueId, week, rosterId).matchupRoster1;
  return listTeamPlayers(leg).flatMap(({ team }) => playing.filter((one) => one === team));
}

/** Whether the week's games are still to come, and somebody may then have yet to play. */
function isAwaited(state: RootState, props: YetToPlaySummaryProps) {
  const { leagueId, week, rosterId } = props;
  const { sport, season } = state.league.leaguesMap[leagueId];
  if (props.isUnloaded || getIsWeekComplete(state, leagueId, week)) return false;
  if (isLeagueOfLegends(sport)) {
    return !areGamesHeld(state, { sport, season, seasonType: 'regular', week });
  }
  const { secondWeekMatchupRoster1 } = getMatchupRosterData(state, leagueId, week, rosterId);
  return !secondWeekMatchupRoster1 && !canAddUpWeek(state, leagueId, week);
}

const EMPTY_LINE = '\u00a0';

/** "QB, 2 RB, WR" */
const describePositions = (positions: readonly string[]) =>
  [...new Set(positions)]
    .map((position) => {
      const count = positions.filter((one) => one === position).length;
      return count > 1 ? `${count} ${position}` : position;
    })
    .join(', ');

/**
 * How many of a team's starters have yet to play, and in football who; nothing when none has. Its
 * lines have their room from the start.
 */
export function YetToPlaySummary(props: YetToPlaySummaryProps) {
  const { primaryText } = useAppTheme();
  const sport = useLeagueSport(props.leagueId);
  const isLol = isLeagueOfLegends(sport);
  const yetToPlay = useAppSelectorShallowEqual((state) =>
    (isLol ? listOpenGames : listYetToPlay)(state, props),
  );
  const hasToWait = useAppSelector((state) => isAwaited(state, props));
  const isEmpty = yetToPlay.length === 0;
  if (isEmpty && !hasToWait) return null;

  const color = props.textColor ?? primaryText;
  const side = props.flip && styles.right;
  return (
    <View>
      <AppText color={color} style={[Fonts.Styles.Caption1Bold, side]}>
        {isEmpty ? EMPTY_LINE : `${isLol ? 'yet' : 'Yet'} to play (${yetToPlay.length})`}
      </AppText>
      {!isLol && sport !== 'nba' && (
        <AppText color={color} style={[Fonts.Styles.Caption1, side]}>
          {isEmpty ? EMPTY_LINE : describePositions(yetToPlay)}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ right: { textAlign: 'right' } });
