import { LEAGUE_STATUS } from '@/constants/league';
import { showAlert, showToastModal } from '@/core/message_bus';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { getOwnerName } from '@/rules/trades/owner_name';
import {
  addPlayerOrPickTradeBlock,
  getIsOwnerOfPlayer,
  getIsPlayerOwned,
  getIsShowLeagueTrade,
  getKeeperDeadline,
  getMyRosterId,
  getPlayerStatusLikesData,
  likePlayerOrPick,
  removePlayerOrPickTradeBlock,
  unlikePlayerOrPick,
} from '@/state/league';
import { ActionBox } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';

interface TradeButtonProps {
  leagueId: string;
  playerId: string;
  /** The team that has him. */
  rosterId: number;
  /** Without it the first error is told in a toast. */
  onErrors?: (errors: string[]) => void;
}

export const TRADE_ICONS = { block: 'pricetag', interest: 'heart' } as const;

/** How the user can start a talk about a player: his owner offers him, the others ask for him. */
export function getTradeMarkKind(state: RootState, leagueId: string, playerId: string) {
  const isTraded =
    getIsPlayerOwned(state, leagueId, playerId) &&
    getIsShowLeagueTrade(state, leagueId) &&
    !state.league.leaguesMap[leagueId].settings.disable_trades;
  if (!isTraded) return undefined;
  return getIsOwnerOfPlayer(state, leagueId, playerId, state.auth.user?.user_id)
    ? 'block'
    : 'interest';
}

type Mark = [state: RootState, leagueId: string, playerId: string, ownerId: number];

/** Whether the mark is set already. */
export const TRADE_MARKS = {
  block: (...[{ league }, leagueId, playerId, ownerId]: Mark) =>
    league.leaguePlayersStatusMap[leagueId]?.[playerId]?.settings?.otb === ownerId,
  interest: (...[state, leagueId, playerId, ownerId]: Mark) =>
    getPlayerStatusLikesData(state, leagueId, playerId, ownerId, getMyRosterId(state, leagueId))
      .isInterested,
};

const toastFirst = ([text]: string[]) => showToastModal({ icon: 'error', text });

export function TradeBlockButton({
  leagueId,
  playerId,
  rosterId,
  onErrors = toastFirst,
}: TradeButtonProps) {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const isOnBlock = useAppSelector((state) =>
    TRADE_MARKS.block(state, leagueId, playerId, rosterId),
  );
  const keptFrom = useAppSelector((state) => {
    const { leaguesMap, rostersInLeagueMap } = state.league;
    const isKeeper =
      leaguesMap[leagueId]?.status === LEAGUE_STATUS.PRE_DRAFT &&
      rostersInLeagueMap[leagueId]?.[rosterId]?.keepers?.includes(playerId);
    return isKeeper ? getKeeperDeadline(state, leagueId) : undefined;
  });

  const toggle = () => {
    if (!isOnBlock && keptFrom?.isBefore()) {
      return showAlert({ title: 'Cannot trade a keeper after the deadline.' });
    }
    const change = isOnBlock ? removePlayerOrPickTradeBlock : addPlayerOrPickTradeBlock;
    const ask = {
      title: 'Are you sure?',
      message: 'Please confirm you want to put this player on the trade block',
      confirm: 'Yes',
    };
    send({
      ask: isOnBlock ? undefined : ask,
      request: () => dispatch(change(leagueId, playerId)),
      onErrors,
    });
  };

  return (
    <ActionBox
      icon={isOnBlock ? TRADE_ICONS.block : `${TRADE_ICONS.block}-outline`}
      isOn={isOnBlock}
      label={isOnBlock ? 'Take off the trade block' : 'Place on trade block'}
      loading={loading}
      onPress={toggle}
    />
  );
}

export function TradeInterestButton({
  leagueId,
  playerId,
  rosterId,
  onErrors = toastFirst,
}: TradeButtonProps) {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const isInterested = useAppSelector((state) =>
    TRADE_MARKS.interest(state, leagueId, playerId, rosterId),
  );
  const ownerUsername = useAppSelector(({ league }) =>
    getOwnerName(rosterId, league.rostersInLeagueMap[leagueId], league.usersInLeagueMap[leagueId]),
  );

  const toggle = () => {
    const change = isInterested ? unlikePlayerOrPick : likePlayerOrPick;
    const message = `Let @${ownerUsername} know you are interested in this player`;
    send({
      ask: isInterested ? undefined : { title: 'Indicate Interest', message },
      request: () => dispatch(change(leagueId, playerId)),
      onErrors,
    });
  };

  return (
    <ActionBox
      icon={isInterested ? TRADE_ICONS.interest : `${TRADE_ICONS.interest}-outline`}
      iconColor="#2C3749"
      isOn={isInterested}
      label={isInterested ? 'Withdraw trade interest' : 'Send trade interest'}
      loading={loading}
      onPress={toggle}
    />
  );
}
