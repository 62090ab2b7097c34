/** Brings drafts on by themselves: made-up managers move, clocks run out, nights are rested through. */
import { isMadeUp } from '../accounts/people';
import { DAY, MINUTE, SECOND } from '../clock';
import { Refusal, type World } from '../domain';
import { findLeagueCalled } from '../leagues/state';
import { findRivals, nominate, sell, standingBidOf } from './bidding';
import { makePick, setAutopick, setStatus } from './course';
import { bid, isPlayed } from './managers';
import { choosePlayer } from './players';
import { currentPickOf, findDraft, holderOf, managersOf, paceOf } from './state';
import type { DraftState } from './types';

type Plays = (slot: number) => boolean;

interface Step {
  at: number;
  take(): void;
}

function pickFor(world: World, state: DraftState): void {
  const pickNo = currentPickOf(state)!;
  const slot = holderOf(world, state, pickNo);
  makePick(world, state, { pickNo, slot, player: choosePlayer(world, state, slot) });
}

/** The next move that is up to a made-up manager. */
function findMove(world: World, state: DraftState, plays: Plays): (() => void) | undefined {
  const { type, metadata } = state.draft;
  if (type !== 'auction') {
    const isTheirs = plays(holderOf(world, state, currentPickOf(state)!));
    return isTheirs ? () => pickFor(world, state) : undefined;
  }
  if (!metadata.nominated_player_id) {
    return plays(Number(metadata.nominating_slot)) ? () => nominate(world, state) : undefined;
  }
  const rivals = findRivals(world, state);
  if (rivals.length === 0) return () => sell(world, state, standingBidOf(state));
  const bidders = rivals.filter(plays);
  return bidders.length > 0 ? () => bid(world, state, bidders) : undefined;
}

/** The first moment from now on at so many minutes after midnight UTC. */
const nextTimeOfDay = (now: number, minutes: number) =>
  now + ((((minutes * MINUTE - now) % DAY) + DAY) % DAY || DAY);

function findRest({ draft: { settings } }: DraftState) {
  const {
    autopause_enabled: isOn,
    autopause_start_time: start,
    autopause_end_time: end,
  } = settings;
  return isOn && start !== undefined && end !== undefined && start !== end
    ? { start, end }
    : undefined;
}

/** Whoever lets the clock run out is drafted for from then on, until he takes over again. */
function runOut(world: World, state: DraftState): void {
  const [userId] = managersOf(world, state, holderOf(world, state, currentPickOf(state)!));
  if (userId) setAutopick(world, state, userId, true);
  pickFor(world, state);
}

function endPhase(world: World, state: DraftState): void {
  if (state.draft.metadata.nominated_player_id) sell(world, state, standingBidOf(state));
  else nominate(world, state);
}

function* listSteps(world: World, state: DraftState): Generator<Step> {
  const { status, type, settings, metadata, creators, start_time, last_picked } = state.draft;
  const now = world.now();
  const rest = findRest(state);
  const pace = paceOf(world, state);
  const isHostPlayed = pace > 0 && creators.every((userId) => isMadeUp(world, userId));
  if (status === 'pre_draft' && (settings.autostart || isHostPlayed) && start_time) {
    yield { at: start_time, take: () => setStatus(world, state, 'drafting') };
  } else if (status === 'pre_draft' && start_time && start_time > now) {
    yield { at: start_time, take: () => world.tell('draft_due', { state }) };
  }
  if (status === 'paused' && rest && metadata.is_autopaused === 'true') {
    yield { at: nextTimeOfDay(now, rest.end), take: () => setStatus(world, state, 'drafting') };
  }
  if (status !== 'drafting') return;

  if (rest) {
    yield {
      at: nextTimeOfDay(now, rest.start),
      take() {
        metadata.is_autopaused = 'true';
        setStatus(world, state, 'paused');
      },
    };
  }
  const since = last_picked ?? now;
  const move = pace ? findMove(world, state, (slot) => isPlayed(world, state, slot)) : undefined;
  if (move) yield { at: since + pace * SECOND, take: move };
  if (type === 'auction') {
    const end = Date.parse(metadata.timer_end_at);
    if (end) yield { at: end, take: () => endPhase(world, state) };
  } else if (settings.cpu_autopick && settings.pick_timer) {
    yield { at: since + settings.pick_timer * SECOND, take: () => runOut(world, state) };
  }
}

/** Makes the draft's one appointment: with whatever comes first. */
export function planNext(world: World, state: DraftState): void {
  state.cancelNext?.();
  const steps = [...listSteps(world, state)].sort((a, b) => a.at - b.at);
  const next = steps.at(0);
  state.cancelNext =
    next &&
    world.at(Math.max(next.at, world.now()), () => {
      // A draft that was set up anew has the same id, and appointments of its own.
      if (world.drafts.get(state.draft.draft_id) === state) next.take();
    });
}

export function welcome(world: World, draftId: string, userId: string): void {
  const state = world.drafts.get(draftId);
  if (!state || state.visitors.has(userId)) return;
  state.visitors.add(userId);
  planNext(world, state);
}

interface DraftCommand {
  league?: string;
  draft?: string;
  /** The pick that is to be on the clock next. */
  to?: number;
  pace?: number;
  status?: 'drafting' | 'paused' | 'complete';
}

/** Sets a draft's pace, plays it up to a pick, whoever takes part, or starts, pauses or ends it. */
export function steerDraft(world: World, { league, draft, to, pace, status }: DraftCommand) {
  const state = findDraft(world, String(draft ?? findLeagueCalled(world, league).league.draft_id));
  if (pace !== undefined) state.pace = pace;
  if (to !== undefined && state.draft.status !== 'complete') {
    if (state.draft.status !== 'drafting') setStatus(world, state, 'drafting');
    for (let pick = currentPickOf(state); pick && pick < to; pick = currentPickOf(state)) {
      const move = findMove(world, state, () => true);
      if (!move) throw new Refusal('Nobody can move in this draft.');
      move();
    }
  }
  if (status && status !== state.draft.status) setStatus(world, state, status);
  planNext(world, state);
  return { draft_id: state.draft.draft_id, status: state.draft.status, pick: currentPickOf(state) };
}
