import type { LineOption, Parlay } from '@/rules/picks';
import { toCents } from '@/rules/wallet/money';
import { HOUR, MINUTE } from '../clock';
import type { Person, World } from '../domain';
import type { SeasonGame } from '../sport/game';
import type { Season } from '../sport/season';
import { findSport, presentSeason } from '../sport/sports';
import { book } from '../wallet/ledger';
import { buildEntry } from './entries';
import { postCard } from './entry_news';
import { feeOf } from './entry_records';
import { openingLines } from './lines';
import { linesOfGame } from './market';
import { gradeLine, gradePicks } from './settling';

interface Pick {
  season: Season;
  game: SeasonGame;
  line: LineOption;
}

type Ending = 'won' | 'lost';

/** How each entry stands: its picks by the state of their games, and those that are over by result. */
const PLANS = {
  won: { amount: 10, picks: ['won', 'won', 'won'] },
  lost: { amount: 5, picks: ['won', 'lost', 'won'] },
  live: { amount: 10, picks: ['won', 'in_game', 'in_game', 'pre_game'] },
  coming: { amount: 20, picks: ['pre_game', 'pre_game', 'pre_game'] },
} as const;

export type EntryPlan = keyof typeof PLANS;

/** The main line of a player, on the side that fits. */
function pickIn(world: World, season: Season, game: SeasonGame, ending?: Ending): Pick | undefined {
  // Before its game a line is taken as it stands now; later, as it stood when the game began.
  const groups =
    game.status === 'pre_game' ? linesOfGame(world, season, game) : openingLines(season, game);
  const line = groups
    .flatMap(({ options }) => options)
    .find((option) => !ending || gradeLine(season, game, option).status === ending);
  return line && { season, game, line };
}

/** One pick of each game, from football and basketball in turn; `turn` leads to others. */
function choosePicks(world: World, plan: EntryPlan, turn: number): Pick[] {
  const seasons = ['nfl', 'nba'].map((sport) => presentSeason(world, findSport(sport)!));
  const taken = new Set<SeasonGame>();
  return PLANS[plan].picks.flatMap((wanted, index) => {
    const isOver = wanted === 'won' || wanted === 'lost';
    const status = isOver ? 'complete' : wanted;
    const order = (index + turn) % 2 ? seasons.toReversed() : seasons;
    for (const season of order) {
      const games = season.games.filter((game) => game.status === status && !taken.has(game));
      const nearest = isOver ? games.toReversed() : games;
      const rest = [...nearest.slice(turn % 4), ...nearest.slice(0, turn % 4)].slice(0, 8);
      for (const game of rest) {
        const pick = pickIn(world, season, game, isOver ? wanted : undefined);
        if (!pick) continue;
        taken.add(game);
        return pick;
      }
    }
    return [];
  });
}

/** An entry as if that person had placed it in time, and all that has become of it since. */
export function playEntry(
  world: World,
  person: Person,
  plan: EntryPlan,
  { turn = 0, leagueId }: { turn?: number; leagueId?: string } = {},
): Parlay {
  const picks = choosePicks(world, plan, turn);
  const starts = picks.map(({ game }) => game.fixture.startTime - HOUR);
  const created = Math.min(world.now() - (turn + 1) * MINUTE, ...starts);
  const { amount } = PLANS[plan];
  const lines = picks.map(({ line }) => line);
  const parlay = buildEntry(world, person, lines, { amount, created });
  const fee = feeOf(parlay.parlay_id);
  book(world, person.user_id, { ...fee, action: 'create', cents: -toCents(amount), created });
  world.parlays.set(parlay.parlay_id, parlay);
  if (leagueId) {
    parlay.league_id = leagueId;
    postCard(world, parlay);
  }
  const ended = picks.filter(({ game }) => game.status === 'complete');
  for (const { season, game } of ended.sort(
    (one, other) => one.game.endTime - other.game.endTime,
  )) {
    gradePicks(world, season, game, parlay);
  }
  return parlay;
}

/** An entry of each kind, the first of which is over. */
export function playEntries(world: World, person: Person): Parlay[] {
  const plans = Object.keys(PLANS) as EntryPlan[];
  return plans.map((plan, turn) => playEntry(world, person, plan, { turn }));
}
