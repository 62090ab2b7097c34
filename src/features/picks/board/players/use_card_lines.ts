import { useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/store';
import {
  getUniqueIdForLineGroup,
  isLineGroupDisabledInArea,
  type LineGroup,
  type LinePromotion,
  type WagerType,
} from '@/rules/picks';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { swapPromoted } from '../../lines/line_views';
import { PicksService } from '../../lines/picks_service';
import { useSlip } from '../../slip/slip_context';
import { useBoardPlace } from './board_place';
import {
  findHeldGroup,
  findHeldLineId,
  findRival,
  listControls,
  readWagerType,
} from './wager_controls';

export interface CardSubject {
  playerId: string;
  sport: string;
  /** The game that is chosen on the board. */
  gameId?: string;
  /** The kind of line that is chosen on the board, or "ALL". */
  wagerFilter: string;
  /** Those of a running game, in place of the coming ones. */
  lines?: readonly LineGroup[];
  /** Line-group key → the line on better terms. */
  copies: ById<LineGroup>;
  /** Line-group key → the user's own promotion. */
  promotions: ById<LinePromotion>;
}

const NO_LINES: readonly LineGroup[] = [];

/** The player's open lines on one game: the chosen one, or his next. */
function usePlayerLines(subject: CardSubject): readonly LineGroup[] {
  const { sport, playerId, copies, promotions } = subject;
  const { data = NO_LINES } = PicksService.Hooks.usePreGameLineGroupsForPlayer(
    subject.lines ? '' : sport,
    playerId,
  );
  if (subject.lines) return subject.lines;
  const gameId = subject.gameId ?? data[0]?.game_id;
  return sameList(
    data
      .filter((group) => group.game_id === gameId)
      .map((group) => swapPromoted(getUniqueIdForLineGroup(group), group, copies, promotions)),
  );
}

interface ShownWager {
  owner: string;
  /** Leads the strip, and stays there whatever is chosen. */
  first?: WagerType;
  picked?: WagerType;
  chosen?: WagerType;
}

interface WagerSource {
  /** With another one, such as another player's card, all begins anew. */
  owner: string;
  /** The kind that the board asks for, where the player has it. */
  filter?: WagerType;
  picked?: WagerType;
  /** The player's main kind. */
  main?: WagerType;
  /** Not to be picked where the user is. */
  isBarred: (wagerType: WagerType) => boolean;
}

/**
 * The kind that a card shows: until another is chosen on its strip, or picked anywhere, the one that
 * the board asks for. What is taken off the slip stays in sight, unless it can't be picked again.
 */
function useShownWager({ owner, filter, picked, main, isBarred }: WagerSource) {
  const usual = filter ?? picked ?? main;
  const [held, setHeld] = useState<ShownWager>({ owner, first: usual, picked });
  let now = held;
  if (held.owner !== owner) now = { owner, first: usual, picked };
  else if (held.picked !== picked) {
    const before = filter ? undefined : held.picked;
    now = { ...held, picked, chosen: picked ?? held.chosen ?? before };
  }
  if (!now.first && usual) now = { ...now, first: usual };
  if (now !== held) setHeld(now);
  const mayStay = now.chosen && (now.chosen === picked || !isBarred(now.chosen));
  return {
    first: now.first,
    shown: mayStay ? now.chosen : usual,
    choose: (chosen: WagerType) => setHeld({ ...now, chosen }),
  };
}

/** A player's lines as his card shows them, beside what the slip holds. */
export function useCardLines(subject: CardSubject) {
  const { playerId, sport, wagerFilter } = subject;
  const store = useAppStore();
  const { place, isBlocked } = useBoardPlace();
  const record = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  const offered = usePlayerLines(subject);
  const held = useSlip((slip) => findHeldGroup(slip, sport, playerId));
  const heldLineId = useSlip((slip) => findHeldLineId(slip, held));
  // He may be picked for another of his games.
  const gameId = subject.gameId ?? offered[0]?.game_id;
  const heldHere = !gameId || held?.game_id === gameId ? held : undefined;
  const picked = heldHere && readWagerType(heldHere);

  // A pick whose line has closed keeps its place, so that it can be taken off.
  const isPickOffered = !heldHere || offered.some((group) => readWagerType(group) === picked);
  const groups = isPickOffered ? offered : [...offered, { ...heldHere, status: 'closed' as const }];
  const player = record ?? groups[0]?.options[0]?.subject;
  const isBarred = (group: LineGroup) => !isBlocked && isLineGroupDisabledInArea(group, place);

  const controls = listControls(groups, sport, player?.position ?? undefined);
  const isFilterOffered = groups.some((group) => readWagerType(group) === wagerFilter);
  const main = controls.find(({ lineGroup }) => lineGroup && !isBarred(lineGroup));
  const { first, shown, choose } = useShownWager({
    owner: `${playerId} ${wagerFilter}`,
    filter: isFilterOffered ? wagerFilter : undefined,
    picked,
    main: main?.wagerType,
    isBarred: (wagerType) =>
      groups.some((group) => readWagerType(group) === wagerType && isBarred(group)),
  });
  controls.sort(
    (one, other) => Number(other.wagerType === first) - Number(one.wagerType === first),
  );
  const index = controls.findIndex(({ wagerType }) => wagerType === shown);

  // As one text, so that a pick elsewhere draws only those cards anew for which it matters.
  const rivals = useSlip((slip) => {
    const players = store.getState().player.playerInfoMap;
    const inGame = { player_id: playerId, team: player?.team, position: player?.position };
    return controls
      .map(({ lineGroup }) => (lineGroup && findRival(lineGroup, inGame, slip, players)) ?? '')
      .join('|');
  }).split('|');

  return {
    player,
    gameId: groups[0]?.game_id,
    hasLines: groups.length > 0,
    controls,
    rivals,
    shown,
    choose,
    isBarred,
    lineGroup: controls[index]?.lineGroup,
    rival: rivals[index],
    picked,
    held,
    heldLineId,
  };
}
