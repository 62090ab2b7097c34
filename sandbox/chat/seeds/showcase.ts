import { MINUTE } from '../../clock';
import type { World } from '../../domain';
import { leagueChat } from '../../leagues/chat';
import { postMessage } from '../post';
import type { Attachment } from '../types';

/** The league in whose chat people share what belongs to the other domains. */
export const SHOWCASE_LEAGUE = 'Third Floor Rivals';

/** Between the chat's last talk and its ending, so that its last message stays the same. */
const MINUTES_AGO = { draft: 160, league: 150, channel: 145, gift: 130, topic: 120 };

/** For the end of another domain's seed: the chat's own can't ask them, since they ask it. */
export function showInChat(
  world: World,
  what: keyof typeof MINUTES_AGO,
  text: string | null,
  attachment?: Attachment,
) {
  const state = [...world.leagues.values()].find(({ league }) => league.name === SHOWCASE_LEAGUE);
  if (!state) return undefined;
  const others = [...state.members.keys()].slice(1);
  const author = world.people.get(others[Object.keys(MINUTES_AGO).indexOf(what) % others.length]);
  const created = world.setup.now - MINUTES_AGO[what] * MINUTE;
  const chat = leagueChat(world, state.league.league_id)!;
  return postMessage(world, chat, { author, text, attachment, created });
}
