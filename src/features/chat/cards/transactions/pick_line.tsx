import { type RootState, useAppSelector } from '@/core/store';
import { getDraftOrderForRound, getSlotsByRoster } from '@/rules/draft';
import type { LeagueUser } from '@/state/league';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { AssetLine, type Move } from '../player_line';
import type { MovedPick } from './types';

interface PickLineProps {
  pick: MovedPick;
  move: Move;
  leagueId: string;
  /** Named in place of the pick's first owner. */
  pickOwner?: LeagueUser;
}

/** A pick's place in its round is known once that season's draft has an order. */
function selectPickInRound(state: RootState, leagueId: string, pick: MovedPick) {
  const draft = state.draft.draftsMap[state.league.leaguesMap[leagueId]?.draft_id ?? ''];
  const slots = getSlotsByRoster(draft, state.league.rostersInLeagueMap[leagueId]);
  const slot = slots[pick.roster_id];
  if (!slot || !draft.settings?.teams || draft.season !== String(pick.season)) return undefined;
  return getDraftOrderForRound(pick.round, slot, draft.settings.teams, draft.type, draft.settings);
}

export function PickLine({ pick, move, leagueId, pickOwner }: PickLineProps) {
  const { season, round, roster_id: rosterId } = pick;
  const ownerId = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]?.owner_id ?? '',
  );
  const firstOwner = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]?.[ownerId]);
  const place = useAppSelector((state) => selectPickInRound(state, leagueId, pick));
  const isHomeAgain = pick.owner_id === rosterId;
  const ownerName =
    pickOwner?.display_name ?? (!isHomeAgain && (firstOwner?.display_name ?? `Team ${rosterId}`));
  const title = place
    ? `${season} - Rd ${round}.${String(place).padStart(2, '0')}`
    : `${season} ${getOrdinalFromNumber(round)} Rd`;
  return (
    <AssetLine detail={ownerName ? `(${ownerName})` : ''} emblem="PICK" move={move} title={title} />
  );
}
