/*
 * Adds to a team's header card the keeper deadline and a row of buttons for trades, transactions,
 * news and messages. What is shown depends on whether the team is one of the user's, whether it is
 * his first in the league, and whether it has an owner. Selectors read these from the store, and a
 * press navigates, starts a trade or opens a conversation. Only the message has a busy state,
 * which `useSending` holds.
 */
import { useAppDispatch, useAppSelector } from '@/core/store';
import { messagePeople } from '@/features/direct_messages/message_people';
import { checkTradeDeadline, startTrade } from '@/features/trades/open_trade_center';
import { navigateMain } from '@/navigation';
import { hasPassedTradeDeadline } from '@/rules/league';
import {
  getIsAwaitingKeepers,
  getIsShowLeagueTrade,
  getKeeperDeadline,
  getMyRosterId,
  getNumberOfPendingWaiversForRoster,
  getUserRosterIds,
} from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppTabView } from '@/ui/tabs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { formatMoment } from '@/utils/dates';
import { useMyRosterId, useNumTrades } from '../../hooks';
import { useTeam } from '../use_team';
import { TeamAction } from './team_action';
import { TeamHeaderCard, type TeamHeaderCardProps } from './team_header_card';

interface UserTeamActionCardProps extends Omit<TeamHeaderCardProps, 'children'> {
  /** A conversation opens in the league's chat panel, not as a page of its own. */
  hasChatPanel?: boolean;
  /** There picks are traded: the way leads straight to the partners, and none to the settings. */
  forDraftScreen?: boolean;
}

/** The user's trades are a page of the league's players tab, which may be the tab next door. */
function useOpenOwnTrades(leagueId: string) {
  const tab = AppTabView.useTabViewContext();
  const { setInnerKey } = AppTabView.useInnerTabViewContext();
  return () => {
    // The deadline is checked before either way is taken, so a refused trade leaves the user where
    // he is.
    if (!checkTradeDeadline(leagueId)) return;
    // Without a surrounding tab view there is nothing to jump in, so the league's screen is opened
    // with keys that name the same tab and page.
    if (!tab) {
      const page = { deepLinkTabKey: 'players', deepLinkSubTabKey: 'trade' };
      return navigateMain('LeaguesDetailScreen:Screen', { leagueId, ...page });
    }
    // Picks the inner page and then jumps to the tab that contains it. Both are needed: the jump
    // alone names only the players tab, not its trade page.
    setInnerKey('trade');
    tab.jumpTo('players');
  };
}

/** A team with what the user can do with it. */
export function UserTeamActionCard({
  hasChatPanel,
  forDraftScreen,
  ...card
}: UserTeamActionCardProps) {
  const { leagueId, rosterId } = card;
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  const dispatch = useAppDispatch();
  const { owner } = useTeam(leagueId, rosterId);
  // A user can hold several rosters in a league, and each of them counts as his here. `isFirstOwn`
  // below is narrower.
  const isMyRoster = useAppSelector((state) =>
    getUserRosterIds(state, leagueId, state.auth.user?.user_id).includes(rosterId),
  );
  // Undefined unless the league is waiting for keepers, and that also hides the line with the
  // deadline.
  const keeperDeadline = useAppSelector((state) =>
    getIsAwaitingKeepers(state, leagueId) ? getKeeperDeadline(state, leagueId) : undefined,
  );
  // After the deadline it stays, to say why there are no more trades.
  const hasTrades = useAppSelector((state) => {
    // A late league still has trades switched on and is not complete. There the button stays for a
    // user with a team even when `getIsShowLeagueTrade` says no; once the status is `complete`,
    // only that getter can keep it.
    const league = state.league.leaguesMap[leagueId];
    const isLate =
      hasPassedTradeDeadline(league) &&
      !league.settings.disable_trades &&
      league.status !== 'complete';
    return getIsShowLeagueTrade(state, leagueId) || (isLate && !!getMyRosterId(state, leagueId));
  });
  const { loading, send } = useSending();
  // False for the user's own team and empty for a team without an owner, so it decides both
  // whether the message button shows and whom it writes to.
  const recipient = !isMyRoster && owner;
  // Another team needs an owner who can answer an offer. The user's own team needs none, as its
  // button leads to his trades or to the choice of a partner.
  const canTrade = hasTrades && (isMyRoster || !!owner);

  // Without a team the screen shows the user's first one, together with its claims.
  const isFirstOwn = useMyRosterId(leagueId) === rosterId;
  // Other teams get 0, and so does a second team of the user, so their transactions button carries
  // no count.
  const claims = useAppSelector((state) =>
    isFirstOwn ? getNumberOfPendingWaiversForRoster(state, leagueId, rosterId) : 0,
  );
  // Counted for the league without a roster id, which is why the button shows the number only on
  // the user's first team.
  const trades = useNumTrades(leagueId);
  const openOwnTrades = useOpenOwnTrades(leagueId);
  const openTrades = forDraftScreen ? () => startTrade(leagueId) : openOwnTrades;
  const openTransactions = () =>
    navigateMain('LeagueTransactionsScreen', {
      leagueId,
      rosterId: isFirstOwn ? undefined : rosterId,
    });

  // `send` runs this and supplies `loading` for the button. The check repeats the button's own
  // condition, because TypeScript needs it here before the fields can be read.
  const message = async () => {
    if (!recipient) return undefined;
    const { user_id, display_name, avatar } = recipient;
    const place = { leagueChatPanelId: hasChatPanel ? leagueId : undefined };
    await dispatch(messagePeople([{ user_id, display_name, avatar }], place));
    return undefined;
  };

  // `hasSettings` stands after the spread and so overrides a value that came in with the card's
  // props. The settings screen is given the league alone, so the link is offered only on the
  // user's first team.
  return (
    <TeamHeaderCard {...card} hasSettings={isFirstOwn && !forDraftScreen}>
      {keeperDeadline && (
        <Touchable
          disabled={!isMyRoster}
          hitSlop={12}
          onPress={() => navigateMain('EditLeagueKeepersScreen', { leagueId, rosterId })}
          style={styles.keepers}
        >
          <AppText style={styles.deadline}>
            {`Keeper deadline: ${formatMoment(keeperDeadline)}`}
          </AppText>
          {isMyRoster && <Icon color={yellow} name="chevron-forward" size={14} />}
        </Touchable>
      )}
      <Row style={styles.actions}>
        {canTrade && (
          <TeamAction
            count={isFirstOwn ? trades : 0}
            icon="swap-horizontal"
            onPress={isMyRoster ? openTrades : () => startTrade(leagueId, rosterId)}
            text="Trade"
          />
        )}
        <TeamAction count={claims} icon="list" onPress={openTransactions} text="Transactions" />
        {isFirstOwn && (
          <TeamAction
            icon="newspaper"
            onPress={() => navigateMain('PlayerNewsModal', { leagueId })}
            text="News"
          />
        )}
        {recipient && (
          <TeamAction
            icon="chatbubble"
            loading={loading}
            onPress={() => send({ request: message })}
            text="Message"
          />
        )}
      </Row>
    </TeamHeaderCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  keepers: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  deadline: { ...Fonts.Styles.Body3, color: theme.yellow },
  actions: { gap: 8 },
}));
