import { hashText } from '../random';
import type { SeasonGame } from './game';
import { STATES } from './places';
import type { Season } from './season';
import type { Stage, Team } from './sport';
import type { GameStatus } from './types';

/** The provider's own words, which every record carries beside the status. */
const STATUS_WORDS: Record<GameStatus, string> = {
  pre_game: 'scheduled',
  in_game: 'inprogress',
  complete: 'closed',
  postponed: 'postponed',
  canceled: 'canceled',
};

/** A club's wins, losses and ties up to a game, which counts once it is over. */
function recordOf(season: Season, { team, record }: Team, { week, fixture }: SeasonGame): string {
  let { w, l } = record ?? { w: 0, l: 0 };
  let t = 0;
  for (let played = 0; played <= week; played += 1) {
    for (const game of season.gamesOfClub(team, played)) {
      if (game.status !== 'complete' || game.fixture.startTime > fixture.startTime) continue;
      const { winner } = game;
      if (!winner) t += 1;
      else if (winner === team) w += 1;
      else l += 1;
    }
  }
  return t > 0 ? `${w}-${l}-${t}` : `${w}-${l}`;
}

/** A club's ground never changes; whether the whole country sees a game is drawn by lot. */
function placeOf({ team, name, metadata }: Team, gameId: string, stage: Stage) {
  const words = name.split(' ');
  const city = String(metadata?.city ?? words.slice(0, -1).join(' '));
  const luck = hashText(`channel ${gameId}`);
  return {
    venue: {
      name: `${words.at(-1)} ${stage.venues[hashText(team) % stage.venues.length]}`,
      city,
      state: STATES[city],
    },
    channel:
      luck % 2 ? stage.channels[(luck >>> 1) % stage.channels.length] : `${city} Sports Network`,
  };
}

/** What a game's record tells whatever its sport: the place, the channel, and who the sides are. */
export function factsOf(season: Season, game: SeasonGame): Record<string, unknown> {
  const { stage } = season.sport;
  if (!stage) return {};
  const { gameId } = game.fixture;
  const secret = season.openSidesOf(game);
  const facts: Record<string, unknown> = { status: STATUS_WORDS[game.status] };
  for (const side of ['home', 'away'] as const) {
    const team = season.findTeam(game.fixture[side]);
    if (!team || secret.includes(side)) continue;
    facts[`${side}_record`] = recordOf(season, team, game);
    facts[`${side}_rank`] = team.metadata?.rank;
    if (side === 'home') Object.assign(facts, placeOf(team, gameId, stage));
  }
  return facts;
}
