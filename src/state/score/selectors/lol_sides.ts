import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { hasStarted } from '@/rules/games';
import {
  countsBestTwoGames,
  type GamePoints,
  getLolPositions,
  keepBestTwo,
  sumPoints,
} from '@/rules/lol';
import { getDefaultPickForPosition } from '@/state/hero';
import { getRosterMatchup } from '@/state/league/selectors/matchups';
import type { League, Matchup } from '@/state/league/types';
import type { Player } from '@/state/player';
import { type ById, keepEqual } from '@/utils/records';
import { getServerTime } from '@/utils/server_time';
import { getMatchesForTeam, type ScoredMatch, scoreMatches } from './lol_player_points';

/** Those of a few weeks of eight teams. */
const REMEMBERED_CARDS = 200;

/** What starts and days end by, in the answers that are remembered. */
const CLOCK_STEP = 60_000;

/** A League of Legends starter's week: the points of his place in the team, running games included. */
export interface LolCard extends GamePoints {
  position: string;
  /** Nobody where the place is empty. */
  player?: Player;
  /** The champions that bear on him: the chosen ones, from his first match on also the defaults. */
  pick?: string;
  ban?: string;
  matches: readonly ScoredMatch[];
  /** Match → game → its points, of the games that have begun and count. */
  counted: ById<ById<GamePoints>>;
  /** From then on, his pick and his ban are fixed. */
  hasStarted: boolean;
  /** Empty while none runs. */
  liveMatchId: string;
  /** The match to open first; empty without one. */
  defaultMatchId: string;
  /** Who has last played in his stead. */
  substitute?: Player;
}

/** A team's week: the sum of its cards and nothing else. */
export interface LolSide extends GamePoints {
  rosterId: number;
  /** By position. */
  cards: Readonly<Record<string, LolCard>>;
}

type SideOf = [state: RootState, leagueId: string, week: number, rosterId: number | undefined];
type Slices = Pick<RootState, 'score' | 'player' | 'league' | 'hero'>;

/** The starter of a place. Whoever came while his predecessor was playing waits for the next week. */
function findPlayerAt({ player_map, starters }: Matchup, position: string): Player | undefined {
  const players = player_map ?? {};
  const seated = (starters ?? []).flatMap((id) => players[id] ?? []);
  const candidates = seated.length > 0 ? seated : Object.values(players);
  return candidates.find((player) => player.position?.toUpperCase() === position);
}

/** A game that hasn't begun must not push out one with points below zero. */
function listCounted({ games }: ScoredMatch, isBestTwo: boolean): ById<GamePoints> {
  const points = Object.fromEntries(
    games
      .filter(hasStarted)
      .map((game) => [
        game.game_id,
        { basePoints: game.baseScore, adjustedPoints: game.adjustedScore },
      ]),
  );
  return isBestTwo ? keepBestTwo(points) : points;
}

/** By place: a card that has stayed as it was keeps its reference, so that only the others are drawn. */
const heldCards = new Map<string, LolCard>();

function remember(leg: Matchup, card: LolCard): LolCard {
  const place = [leg.league_id, leg.round, leg.roster_id, card.position].join(' ');
  const kept = keepEqual(heldCards.get(place), card);
  if (heldCards.size >= REMEMBERED_CARDS) heldCards.clear();
  heldCards.set(place, kept);
  return kept;
}

function readCard(
  slices: Slices,
  league: League,
  position: string,
  leg: Matchup,
  opponentLeg: Matchup | undefined,
): LolCard {
  const { league_id: leagueId, sport, season } = league;
  const { round: week } = leg;
  const player = findPlayerAt(leg, position);
  const matches = player?.team ? getMatchesForTeam(slices, player.team, season, week, sport) : [];
  const usual = getDefaultPickForPosition(slices, sport, 'regular', season, week, position);
  const points = scoreMatches(slices, {
    matches,
    player: player ?? { player_id: '' },
    leagueId,
    week,
    pick: leg.picks?.[position],
    ban: opponentLeg?.bans?.[position],
    defaultPick: usual,
    defaultBan: usual,
    subPlayerIds: slices.player.depthCharts[sport]?.subMap?.[player?.player_id ?? ''],
  });
  const isBestTwo = countsBestTwoGames(league);
  const counted = Object.fromEntries(
    points.newMatches.map((match) => [match.game_id, listCounted(match, isBestTwo)]),
  );
  return remember(leg, {
    position,
    player,
    pick: points.resolvedPick,
    ban: points.resolvedBan,
    matches: points.newMatches,
    counted,
    hasStarted: points.matchHasStarted,
    liveMatchId: points.currentLiveMatchId,
    defaultMatchId: points.defaultMatchId,
    substitute: points.substitute,
    ...sumPoints(Object.values(counted).flatMap((games) => Object.values<GamePoints>(games))),
  });
}

/**
 * A team's week in a League of Legends league. All views read a player's and a team's points here,
 * so that they agree; they need what `useLeagueWeek` loads.
 */
export const getLolSide = createSelector(
  [
    (state: RootState) => state.score,
    (state: RootState) => state.player,
    (state: RootState) => state.league,
    (state: RootState) => state.hero,
    (...[state, leagueId, week, rosterId]: SideOf) =>
      getRosterMatchup(state, leagueId, week, rosterId),
    (...[, leagueId]: SideOf) => leagueId,
    (...[, , , rosterId]: SideOf) => rosterId,
    () => Math.floor(getServerTime() / CLOCK_STEP),
  ],
  (score, player, leagues, hero, { leg, opponentLeg }, leagueId, rosterId = 0): LolSide => {
    const league = leagues.leaguesMap[leagueId];
    const slices = { score, player, league: leagues, hero };
    const places = getLolPositions().filter((one) => league?.roster_positions?.includes(one));
    const cards = places.flatMap((position) =>
      leg ? readCard(slices, league, position, leg, opponentLeg) : [],
    );
    return {
      rosterId,
      cards: Object.fromEntries(cards.map((card) => [card.position, card])),
      ...sumPoints(cards),
    };
  },
);
