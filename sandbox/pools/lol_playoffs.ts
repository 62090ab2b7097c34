/*
 * Works out who can meet in the League of Legends playoffs if an entry's picks come true.
 * foreseeMatches walks the bracket and passes picked winners and losers on to later matches.
 * dropImpossible uses it to clear picks that a change has overtaken, and seedLolPool to fill in
 * entries whose picks fit together.
 */
import { LOL_BRACKET, type LolFeed } from '@/rules/brackets/league_of_legends';
import type { World } from '../domain';
import { addMember, addRoster, createLeague } from '../leagues/create';
import { createRandom } from '../random';
import { LOL_COMPETITIONS } from '../sport/lol';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import type { TournamentPick } from './entries';

/**
 * Ends in, for example, "_playoffs_3"; the mutations find the slot of a match by that ending.
 */
const matchIdOf = ({ sport, name }: Season, slot: number) =>
  [sport.key, name, 'playoffs', slot].join('_');

/** Match → the team that an entry has picked to win it. */
type PickOf = (matchId: string) => string | null | undefined;

interface ForeseenMatch {
  matchId: string;
  round: number;
  /** Nobody where an earlier match has no pick. */
  sides: (string | undefined)[];
}

/** The matches of the playoffs as an entry's picks let them come, the first one first. */
function foreseeMatches(season: Season, pickOf: PickOf): ForeseenMatch[] {
  const foreseen = new Map<number, ForeseenMatch>();
  // Reads a match foreseen earlier, so LOL_BRACKET must list a match after those that feed it. The
  // loser is the side that wasn't picked, and without a pick nobody is sent on.
  const sentBy = ([outcome, slot]: LolFeed) => {
    const { matchId, sides } = foreseen.get(slot)!;
    const winner = pickOf(matchId) ?? undefined;
    return outcome === 'winner' ? winner : winner && sides.find((side) => side !== winner);
  };
  for (const { slot, round, feeds } of LOL_BRACKET) {
    const matchId = matchIdOf(season, slot);
    const { home, away } = season.games.find(
      ({ fixture }) => fixture.series?.matchId === matchId,
    )!.fixture;
    // Feeds take the first places and seeded teams the rest: no feed keeps both home and away, one
    // feed keeps only away, two keep neither.
    const seeded = [home, away].slice(feeds.length);
    foreseen.set(slot, { matchId, round, sides: [...feeds.map(sentBy), ...seeded] });
  }
  return [...foreseen.values()];
}

/** A changed pick sends other teams on, and others down: whoever can't be there any more goes. */
export function dropImpossible(season: Season, picks: TournamentPick[]): TournamentPick[] {
  const teams = new Map(picks.map(({ game_id, team }) => [game_id, team]));
  // Each pass removes at most one pick and then foresees anew, since a removal changes who gets to
  // later matches. One pass for each match is enough to remove them all.
  for (const _round of LOL_BRACKET) {
    const wrong = foreseeMatches(season, (matchId) => teams.get(matchId)).find(
      ({ matchId, sides }) => {
        const team = teams.get(matchId);
        // While a side is still unknown, the picked team might yet be the one to arrive, so the
        // pick stays.
        return team && !sides.includes(team) && !sides.includes(undefined);
      },
    );
    if (!wrong) break;
    teams.delete(wrong.matchId);
  }
  return picks.filter(({ game_id }) => teams.has(game_id));
}

const ENTRIES = [
  'Wards and Prayers',
  'Bennett of the Rift',
  undefined,
  'Upset in Game Three',
  'Lower Bracket Run',
  undefined,
  'Chalk Lane',
  'Silver Scrapes',
];

/** A pool whose playoffs begin tomorrow; ada's first entry is half filled in. */
export function seedLolPool(world: World): void {
  const sport = LOL_COMPETITIONS.find(({ seasonType }) => seasonType === 'post')!;
  const state = createLeague(world, {
    name: 'Rift Forecast',
    sport: sport.key,
    season_type: sport.seasonType,
    roster_positions: [],
    scoring_settings: { round_1_pts: 1, round_2_pts: 2, round_3_pts: 4, round_4_pts: 8 },
    settings: { num_teams: 10_000, max_rosters: 2, leg: 1 },
  });
  const { league_id } = state.league;
  const season = seasonOf(world, state.league)!;
  const people = [...world.people.values()].slice(0, ENTRIES.length);
  for (const [index, person] of people.entries()) {
    addMember(state, person, { is_owner: index === 0 });
    const entry = addRoster(world, state, person.user_id);
    // Seeded by pool name and position, so an entry draws the same picks every time.
    const random = createRandom(`${state.league.name}:${index}`);
    const picks: TournamentPick[] = [];
    const pickOf: PickOf = (matchId) => picks.find(({ game_id }) => game_id === matchId)?.team;
    // The number of picks made is also the index of the next match. The matches are foreseen again
    // for each pick, because the last one may have decided who plays next.
    while (picks.length < (index === 0 ? 4 : LOL_BRACKET.length)) {
      const { matchId, round, sides } = foreseeMatches(season, pickOf)[picks.length];
      picks.push({
        league_id,
        roster_id: entry.roster_id,
        game_id: matchId,
        round,
        team: sides[random() < 0.5 ? 0 : 1]!,
        team_seed: null,
        team_bracket: null,
        points: 0,
      });
    }
    world.tournamentPicks.set(entry, picks);
    const name = ENTRIES[index];
    if (name) entry.metadata.bracket_name = name;
    // An entry that hasn't got as far as round 4 has no champion to write down.
    const champion = picks.find(({ round }) => round === 4)?.team;
    if (champion) entry.metadata.round_4_winner = champion;
  }
}
