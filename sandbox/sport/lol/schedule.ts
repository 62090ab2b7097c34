import { LOL_BRACKET, type LolFeed } from '@/rules/brackets';
import { HOUR, MINUTE } from '../../clock';
import { createRandom, hashText } from '../../random';
import { weekAround } from '../dates';
import { pairingsOfRound } from '../round_robin';
import type { Fixture, Sport, Team } from '../sport';

export const GAME_DURATION = 40 * MINUTE;

/** Readers tell games from matches by the word in their ids. */
function drawSeries(
  match: Omit<Fixture, 'gameId' | 'winner' | 'series'> & { matchId: string },
  bestOf: number,
): Fixture[] {
  const { matchId, home, away, startTime, after, metadata } = match;
  const random = createRandom(matchId);
  const homeChance = 0.5 + ((hashText(home) % 30) - (hashText(away) % 30)) / 100;
  const games: Fixture[] = [];
  const hasWon = (team: string) =>
    games.filter(({ winner }) => winner === team).length > bestOf / 2;
  while (!hasWon(home) && !hasWon(away)) {
    // Nobody knows of a game that may not be needed, until the one before it is over.
    const previous = games.length > bestOf / 2 ? games.at(-1)?.gameId : undefined;
    games.push({
      gameId: `${matchId}_game_${games.length + 1}`,
      home,
      away,
      startTime: startTime + games.length * HOUR,
      winner: random() < homeChance ? home : away,
      after: previous ? { home: previous, away: previous } : after,
      series: { matchId, metadata: { number_of_games: bestOf, ...metadata } },
    });
  }
  return games;
}

/**
 * Two rounds a week, so that at its moment the first match of the second has just begun. Only the
 * two clubs in it and their opponents of the first round have played by then: the others' champions
 * can still be chosen.
 */
export const planRegularWeek =
  (key: string, teams: readonly Team[], bestOf: number): Sport['planWeek'] =>
  (request) => {
    const { season, week } = request;
    const { moment, end } = weekAround(request);
    const [first, second] = [2 * week, 2 * week + 1].map((round) => pairingsOfRound(teams, round));
    const [running, ...later] = second;
    const hasBegun = (pair: Team[]) => pair.some((team) => running.includes(team));
    const plan: [start: number, pairs: Team[][]][] = [
      [-24 * HOUR, first.filter(hasBegun)],
      [-15 * MINUTE, [running, ...first.filter((pair) => !hasBegun(pair))]],
      [24 * HOUR, later],
    ];
    const fixtures = plan.flatMap(([start, pairs]) =>
      pairs.flatMap(([{ team: home }, { team: away }], index) => {
        const matchId = [key, season, week, home, away].join('_');
        const startTime = moment + start + index * bestOf * HOUR;
        return drawSeries({ matchId, home, away, startTime }, bestOf);
      }),
    );
    return { end, fixtures };
  };

const BRACKET_NAMES = { UPPER: 'Upper bracket', LOWER: 'Lower bracket', FINAL: 'Final' };

/** Slot → the places in the table of the teams that enter there. */
const SEEDS: Record<number, number[]> = { 1: [0, 3], 2: [1, 2], 3: [4], 4: [5] };

/** A round a week. The present one begins tomorrow, so that its pools are still open. */
export const planPlayoffWeek =
  (key: string, teams: readonly Team[]): Sport['planWeek'] =>
  (request) => {
    const { moment, end } = weekAround(request);
    const played = new Map<number, Fixture[]>();
    const sentBy = ([outcome, slot]: LolFeed) => {
      const { gameId, home, away, winner } = played.get(slot)!.at(-1)!;
      return { team: (winner === home) === (outcome === 'winner') ? home : away, from: gameId };
    };
    for (const { slot, round, bracket, gameNumber = 1, feeds } of LOL_BRACKET) {
      const seeded = (SEEDS[slot] ?? []).map((place) => ({ ...teams[place], from: undefined }));
      const [home, away] = [...feeds.map(sentBy), ...seeded];
      const match = {
        matchId: [key, request.season, 'playoffs', slot].join('_'),
        home: home.team,
        away: away.team,
        startTime: moment + (20 + 4 * slot) * HOUR,
        after: { home: home.from, away: away.from },
        metadata: { round, bracket, game_number: gameNumber, name: BRACKET_NAMES[bracket] },
      };
      played.set(slot, drawSeries(match, 3));
    }
    const slots = LOL_BRACKET.filter(({ round }) => round === request.week);
    return { end, fixtures: slots.flatMap(({ slot }) => played.get(slot)!) };
  };
