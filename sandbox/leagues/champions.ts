import {
  countsBestTwoGames,
  type GamePoints,
  hasFastFive,
  keepBestTwo,
  scoreGame,
  sumPoints,
} from '@/rules/lol/champion_points';
import { indexBy } from '@/utils/records';
import type { World } from '../domain';
import type { SeasonGame } from '../sport/game';
import { defaultChampions } from '../sport/lol/champion_uses';
import type { RiftEvent } from '../sport/lol/simulate_game';
import { findPlayer, seasonOf } from '../sport/sports';
import { matchupOf, playerName } from './state';
import type { ChampionCounts, LeagueState, MatchupLeg } from './types';

type Choice = 'picks' | 'bans';

/** A starter's game that has begun. */
export interface PlayedGame extends GamePoints {
  game: SeasonGame;
  matchId: string;
  /** He, or whoever stood in for him. */
  playingId: string;
  heroId: string;
}

/** Whose player a team's choice is about: it picks for its own, and bans for its opponent's. */
const findConcerned = (world: World, leg: MatchupLeg | undefined, position: string) =>
  leg?.starters.find((id) => findPlayer(world, id)?.position === position);

const findOpponent = (state: LeagueState, leg: MatchupLeg) =>
  matchupOf(state, leg.round, leg.roster_id).at(1);

/** What speaks against another champion: from a player's first match on, his pick and ban stand. */
export function objectToChampion(
  world: World,
  state: LeagueState,
  leg: MatchupLeg,
  choice: Choice,
  position: string,
): string | undefined {
  const concerned = choice === 'picks' ? leg : findOpponent(state, leg);
  const playerId = findConcerned(world, concerned, position);
  const season = seasonOf(world, state.league);
  if (!playerId || !season?.hasPlayed(playerId, leg.round)) return undefined;
  const word = choice === 'picks' ? 'pick' : 'ban';
  return `${playerName(world, playerId)}’s first match has begun. His ${word} can no longer change.`;
}

/** Gives a starter's games of the week that have begun, under the champions picked and banned. */
export function championGamesOf(world: World, state: LeagueState, leg: MatchupLeg) {
  const { league } = state;
  const season = seasonOf(world, league);
  const opponent = findOpponent(state, leg);
  const usual =
    season && league.settings.disable_auto_picks !== 1 ? defaultChampions(season, leg.round) : {};

  return (playerId: string): PlayedGame[] => {
    const player = season?.players.get(playerId);
    if (!season || !player?.team) return [];
    const { position, team } = player;
    const rules = {
      pick: leg.picks?.[position] ?? usual[position],
      ban: opponent?.bans?.[position] ?? usual[position],
      scoring: league.scoring_settings,
      hasFastFive: hasFastFive(league),
    };
    return season.gamesOf(playerId, leg.round).flatMap((game): PlayedGame[] => {
      const { heroMap = {} } = (game.standing.latest as RiftEvent | undefined) ?? {};
      const playingId = Object.keys(heroMap).find(
        (id) => heroMap[id].team === team && heroMap[id].role === position,
      );
      if (!playingId) return [];
      const heroId = heroMap[playingId].hero_id;
      const points = scoreGame(season.statsIn(game, playingId, 'stat'), heroId, rules);
      const { gameId, series } = game.fixture;
      return [{ ...points, game, matchId: series?.matchId ?? gameId, playingId, heroId }];
    });
  };
}

/** Of a starter's games, those that count. */
function addUpGames({ league }: LeagueState, games: readonly PlayedGame[]): GamePoints {
  if (!countsBestTwoGames(league)) return sumPoints(games);
  const matchIds = [...new Set(games.map(({ matchId }) => matchId))];
  const kept = matchIds.flatMap((matchId) => {
    const ofMatch = games.filter((one) => one.matchId === matchId);
    return Object.values(keepBestTwo(indexBy(ofMatch, ({ game }) => game.fixture.gameId)));
  });
  return sumPoints(kept);
}

/** Gives a starter's points of the week, before and after pick and ban. */
export function championPointsOf(world: World, state: LeagueState, leg: MatchupLeg) {
  const gamesOf = championGamesOf(world, state, leg);
  return (playerId: string): GamePoints => addUpGames(state, gamesOf(playerId));
}

/** How often a team's choices of a week were right: their players have played those champions. */
export function countRightChoices(
  world: World,
  state: LeagueState,
  leg: MatchupLeg,
): ChampionCounts {
  const opponent = findOpponent(state, leg);
  const count = (choices: MatchupLeg['picks'] = {}, concerned: MatchupLeg | undefined) => {
    const gamesOf = concerned ? championGamesOf(world, state, concerned) : () => [];
    const entries = Object.entries(choices);
    const right = entries.filter(([position, heroId]) =>
      gamesOf(findConcerned(world, concerned, position) ?? '').some(
        (game) => game.heroId === heroId,
      ),
    );
    return [right.length, entries.length];
  };
  const [correct_picks, total_picks] = count(leg.picks, leg);
  const [correct_bans, total_bans] = count(leg.bans, opponent);
  return { correct_picks, total_picks, correct_bans, total_bans };
}
