/*
 * Shows the players of a game in groups, with guests and hosts side by side, and tells whose they
 * are in a league. Starters, owners and the user's own rosters are gathered first; groupGameLineup
 * then forms the groups from them and the projection maps, and GameLineupRows lays these out with
 * a LineupPlayer for each entry. Without a league the owners are empty, so isMine is false for
 * everybody.
 */
import { TeamService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import {
  getSideTeam,
  groupGameLineup,
  type InGameLineupGroup,
  readSide,
  SIDES,
} from '@/rules/games';
import {
  getLeagueOwnedPlayers,
  getUserRosterIds,
  type League,
  type PlayerOwner,
} from '@/state/league';
import type { Game } from '@/state/score';
import { EmptyView } from '@/ui/feedback';
import { useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import type { ProjectionMaps } from '@/v2/fantasy_tab/hooks';
import { GameLineupRows, LineupTitle } from './game_lineup_rows';
import { LineupPlayer } from './lineup_player';

const { useTeamDepthChart } = TeamService.Hooks;

interface FantasyPlayersInGameProps extends ProjectionMaps {
  /** Without one, points are counted as is usual, and nobody is owned. */
  league?: League;
  game: Game;
}

/** Whoever begins: basketball names them; in football they are the first choice of each position. */
function useStarters(game: Game): ReadonlySet<string> {
  const [home, away] = SIDES.map((side) => getSideTeam(game, side) ?? '');
  const isFootball = game.sport === 'nfl';
  // Both chart hooks run for every sport, switched off outside football, so that the order of
  // hooks stays the same; the return for other sports has to come after them.
  const homeChart = useTeamDepthChart(home, game.sport, { enabled: isFootball && !!home });
  const awayChart = useTeamDepthChart(away, game.sport, { enabled: isFootball && !!away });
  if (!isFootball) return new Set(SIDES.flatMap((side) => readSide(game, side).starters ?? []));
  const charts = [homeChart.data?.data, awayChart.data?.data];
  // The first entry of each position counts as chosen. As long as no chart has arrived the set
  // stays empty, instead of making starters of the two defences alone.
  const chosen = charts.flatMap((chart) => Object.values(chart ?? {}).map(([first]) => first));
  // A club's defence goes by its letters, and always plays.
  return new Set(chosen.length > 0 ? [...chosen, home, away] : []);
}

/**
 * Kept outside the component so that the selector returns the same object each time; a new one on
 * every run would look like a changed state.
 */
const NOBODY: ById<PlayerOwner> = {};

/** The players of a game who matter to a league: the guests at the left, the hosts at the right. */
export function FantasyPlayersInGame({ league, game, ...maps }: FantasyPlayersInGameProps) {
  const leagueId = league?.league_id ?? '';
  const owners = useAppSelector((state) =>
    leagueId ? getLeagueOwnedPlayers(state, leagueId) : NOBODY,
  );
  const myRosterIds = useAppSelector((state) =>
    getUserRosterIds(state, leagueId, state.auth.user?.user_id),
  );
  const isMine = (playerId: string) => {
    const owner = owners[playerId];
    return !!owner && myRosterIds.includes(owner.roster_id);
  };
  // useStarters is a hook called in the middle of this object, so the whole call has to stay above
  // the early return.
  const groups = groupGameLineup({
    game,
    keys: [...maps.gameStatProjectionMap, ...maps.gameStatMap],
    lines: maps.scoreAndProjectionMap,
    players: maps.scoreAndProjectionPlayersMap,
    scoring: league?.scoring_settings,
    starters: useStarters(game),
    isOwned: (playerId) => playerId in owners,
    isMine,
  });
  if (groups.length === 0) {
    return (
      <EmptyView
        icon="people-outline"
        message="They show as soon as somebody is expected to play."
        title="No players yet"
      />
    );
  }

  const hasStarters = groups.some(isOfStarters);
  // A bench without any other group gets no title, and GameLineupRows then takes its untitled
  // layout.
  const isAlone = groups.length === 1 && groups[0].key === 'bench';
  return (
    <GameLineupRows
      game={game}
      renderPlayer={(entry, isRight) => (
        <LineupPlayer
          entry={entry}
          game={game}
          isMine={isMine(entry.playerId)}
          isRight={isRight}
          leagueId={leagueId}
          owner={owners[entry.playerId]}
        />
      )}
      sections={groups.map((group) => ({
        ...group,
        title: !isAlone && <GroupTitle group={group} hasStarters={hasStarters} />,
      }))}
    />
  );
}

const isOfStarters = ({ key }: InGameLineupGroup) => key === 'starters';

function GroupTitle({ group, hasStarters }: { group: InGameLineupGroup; hasStarters: boolean }) {
  const { white, yellow } = useAppTheme();
  const isMine = group.key === 'mine';
  // Without a group of starters there is nothing to be on the bench behind, so the rest are called
  // OTHERS.
  const rest = hasStarters ? 'BENCH' : 'OTHERS';
  // LineupTitle hides a sum of 0, so points appear at the user's own players alone.
  return (
    <LineupTitle
      color={isMine ? yellow : white}
      points={isMine ? group.points : 0}
      text={isMine ? 'MY PLAYERS' : isOfStarters(group) ? 'STARTERS' : rest}
    />
  );
}
