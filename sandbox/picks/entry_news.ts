import type { Parlay } from '@/rules/picks';
import { postMessage } from '../chat/post';
import { markRead } from '../chat/receipts';
import { chatOf, messageRecord, topicOf } from '../chat/state';
import { HOUR } from '../clock';
import type { World } from '../domain';
import { leagueChat } from '../leagues/chat';
import { describeEntry } from './entry_records';

const CARD = 'parlay_created';

/** An entry's card in the chat of the league with which it is shared. */
export function postCard(world: World, parlay: Parlay) {
  const chat = leagueChat(world, parlay.league_id ?? '');
  const author = world.people.get(parlay.user_id);
  if (!chat || !author) return;
  const attachment = { type: CARD, data: describeEntry(world, parlay) };
  // What it cost him is nobody else's business.
  const text = `${author.display_name} entered a new contest`;
  const { message_id } = postMessage(world, chat, { author, text, attachment });
  markRead(world, chat, author, message_id);
}

function reviseCard(world: World, parlay: Parlay) {
  const chat = leagueChat(world, parlay.league_id ?? '');
  if (!chat) return;
  for (const message of chatOf(world, chat.id).messages) {
    const { attachment } = message;
    if (attachment?.type !== CARD) continue;
    if ((attachment.data as Parlay).parlay_id !== parlay.parlay_id) continue;
    attachment.data = describeEntry(world, parlay);
    world.publish(topicOf(chat), 'message_updated', messageRecord(world, message));
  }
}

/** Tells the owner and those with whom he shares it how an entry stands. */
export function tellEntry(world: World, parlay: Parlay) {
  const record = describeEntry(world, parlay);
  world.publish(`user:${parlay.user_id}`, 'parlay_status_changed', record);
  if (!parlay.league_id) return;
  world.publish(`league:${parlay.league_id}`, 'parlay_status_changed', record);
  reviseCard(world, parlay);
}

/** At the next full hour a squad reads how the entries have ended that it shares. */
export function noteForReport(world: World, parlay: Parlay) {
  const leagueId = parlay.league_id ?? '';
  if (world.leagues.get(leagueId)?.league.sport !== 'lounge') return;
  const waiting = world.settledForReport.get(leagueId);
  world.settledForReport.set(leagueId, [...(waiting ?? []), parlay]);
  if (waiting) return;
  world.at(HOUR * (Math.floor(world.now() / HOUR) + 1), () => postReport(world, leagueId));
}

declare module '../domain' {
  interface WorldRecords {
    /** League id → what its next hourly report tells. */
    settledForReport: Map<string, Parlay[]>;
  }
}

function postReport(world: World, leagueId: string) {
  const settled = world.settledForReport.get(leagueId) ?? [];
  world.settledForReport.delete(leagueId);
  const chat = leagueChat(world, leagueId);
  if (!chat) return;
  const parlays = settled.map(({ parlay_id, user_id, multiplier, legs = [] }) => ({
    parlay_id,
    user_id,
    multiplier,
    leg_count: legs?.length,
    won_legs: legs?.filter(({ status }) => status === 'won').length,
  }));
  postMessage(world, chat, { attachment: { type: 'squads_hourly_report', data: { parlays } } });
}
