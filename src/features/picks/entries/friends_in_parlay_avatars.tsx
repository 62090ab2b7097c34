/*
 * Shows who in a league has picked a player, either on any line or on given sides of one line. The
 * store's selectors supply the users, and the avatars become pressable only in the second case and
 * only if someone besides the user is among them. A press looks up one matching leg in the loaded
 * entries and hands it to a modal.
 */
import type { ComponentProps } from 'react';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector, useAppStore } from '@/core/store';
import type { ParlayLeg, PickOutcome, WagerType } from '@/rules/picks';
import {
  getParlayUsersInLeagueByPlayerIdAndType,
  getParlayUsersInLeagueByPlayerIdForGameId,
  type ParlayUser,
} from '@/state/dfs';
import { AvatarStack } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import type { ById } from '@/utils/records';

interface FriendsInParlayAvatarsProps extends Omit<ComponentProps<typeof AvatarStack>, 'users'> {
  leagueId: string;
  gameId: string;
  playerId: string;
  /** With `outcomes`, only those who have picked these sides of that line. */
  wagerType?: WagerType;
  outcomes?: readonly PickOutcome[];
}

/**
 * One shared empty record for all misses. It must stay empty, so merging goes into a fresh object.
 */
const NOBODY: ById<ParlayUser> = {};

/** The members of a league who have picked a player in a game. For a line, a press tells their entries. */
export function FriendsInParlayAvatars({
  leagueId,
  gameId,
  playerId,
  wagerType,
  outcomes,
  ...stack
}: FriendsInParlayAvatarsProps) {
  // Lets a press read the newest entries and players without a subscription that would render this
  // again.
  const store = useAppStore();
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const byLine = useAppSelector((state) =>
    getParlayUsersInLeagueByPlayerIdAndType(state, { leagueId, gameId }),
  );
  const byPlayer = useAppSelector((state) =>
    getParlayUsersInLeagueByPlayerIdForGameId(state, { leagueId, gameId }),
  );
  // Both props are needed; with only one of them, all who picked the player are shown.
  const isForLine = !!outcomes && !!wagerType;
  const sides = (outcomes ?? []).map((outcome) => ({
    outcome,
    users: byLine[[gameId, playerId, wagerType, outcome].join('__')] ?? NOBODY,
  }));
  // Merging by id shows somebody who has picked both sides just once.
  const friends: ById<ParlayUser> = isForLine
    ? Object.assign({}, ...sides.map(({ users }) => users))
    : (byPlayer[playerId] ?? NOBODY);
  const users = Object.values(friends).map(({ user }) => user);
  const avatars = <AvatarStack {...stack} users={users} />;
  const countOthers = (some: ById<ParlayUser>) =>
    Object.keys(some).filter((id) => id !== ownId).length;
  if (!isForLine || countOthers(friends) === 0) return avatars;

  /** Of the side that more of them have picked. */
  function openEntries() {
    // Sorted as a copy, most others first: with 1 on over and 3 on under, under is taken. On a tie
    // the side listed first in outcomes stays ahead.
    const [side] = [...sides].sort(
      (one, other) => countOthers(other.users) - countOthers(one.users),
    );
    const { dfs, player } = store.getState();
    const isThisPick = ({ line }: ParlayLeg) =>
      line?.subject_id === playerId &&
      line.game_id === gameId &&
      line.wager_type === wagerType &&
      line.outcome === side.outcome;
    // Entries missing from parlaysMap are skipped. If no leg matches, the press does nothing.
    const [leg] = Object.values(side.users)
      .flatMap(({ parlays }) => [...parlays])
      .flatMap((id) => dfs.parlaysMap[id]?.legs?.find(isThisPick) ?? []);
    const line = leg?.line;
    if (!line) return;
    const { sport, subject, outcome_value: overUnderValue, wager_type: statType } = line;
    // A player who isn't in the store is put together from the line's subject, with the id and
    // sport added.
    openGlobalModal({
      modal: 'player_friends_contests',
      modalPosition: 'bottom',
      modalParams: {
        ...{ leagueId, gameId, leg, statType, overUnderValue, overOrUnder: side.outcome },
        player: player.playerInfoMap[sport]?.[playerId] ?? {
          ...subject,
          player_id: playerId,
          sport,
        },
      },
    });
  }
  return (
    <Touchable accessibilityLabel="Who has this pick" hitSlop={8} onPress={openEntries}>
      {avatars}
    </Touchable>
  );
}
