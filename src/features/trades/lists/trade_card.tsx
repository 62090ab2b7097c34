/*
 * Shows one trade as a card that can be pressed to open the offer. TradeCard first finds out
 * whether the user made the offer, and that one answer sets the icon, the title and which side
 * stands left. Standing fills the right end of the header from the trade's status. Each Half then
 * picks the user's own items for one side out of the trade and passes them to TradeAssets.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { playerActionImages } from '@/assets/catalogues/player_actions';
import { TRANSACTION_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { getIsOfferMaker, listOfferItems, listSide, type TradeSide } from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { RelativeTime } from '@/ui/text';
import {
  createThemedStyleSheet,
  getLabelColor,
  getMainColorForSport,
  useAppTheme,
} from '@/ui/theme';
import { useLeagueSport, useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { openOffer } from '../open_trade_center';
import { TradeOfferCountdown } from '../summary/trade_offer_countdown';
import { PAGE_MARGIN } from '../trade_page';
import { TradeText } from '../trade_text';
import { TradeAssets } from './trade_assets';
import { TradePartiesHeader } from './trade_parties_header';

interface TradeCardProps {
  leagueId: string;
  transaction: Transaction;
}

/** What the maker gives stands on the left. */
const DIRECTIONS = {
  outgoing: { icon: AppImages.outgoing_offer, title: 'OUTGOING', sides: ['drop', 'add'] },
  incoming: { icon: AppImages.incoming_offer, title: 'INCOMING', sides: ['add', 'drop'] },
} as const;

/** A trade from the user's side: who made it, how it stands, what goes and what comes. */
export function TradeCard({ leagueId, transaction }: TradeCardProps) {
  const styles = themed.useThemedStyles();
  const myRosterId = useMyRosterId(leagueId);
  // Both the roster and the user id are handed over, and both may still be undefined while the
  // league or the session loads.
  const isOutgoing = useAppSelector(({ auth }) =>
    getIsOfferMaker(transaction, myRosterId, auth.user?.user_id),
  );
  // The sides are named from the user's view, so they swap with the direction. For an offer the
  // user made, 'drop' comes first and "YOU GIVE" stands left; for one received, what its maker
  // gives is what the user gets, so 'add' and "YOU GET" stand left.
  const { icon, title, sides } = DIRECTIONS[isOutgoing ? 'outgoing' : 'incoming'];
  // Shared by both halves, which then differ only in their side and in isLeft.
  const half = { trade: transaction, rosterId: myRosterId };

  // Only the ids are passed on, so the offer's page has to find the trade by itself and does not
  // depend on this object.
  return (
    <Touchable onPress={() => openOffer(leagueId, transaction.transaction_id)} style={styles.card}>
      <Row style={styles.header}>
        <Picture size={16} source={icon} />
        <TradeText isQuiet look="label" style={styles.direction}>
          {title}
        </TradeText>
        <Standing leagueId={leagueId} transaction={transaction} />
      </Row>
      <TradePartiesHeader leagueId={leagueId} rosters={transaction.roster_ids} />
      <View style={styles.assets}>
        <Half {...half} isLeft side={sides[0]} />
        <Center style={styles.divider}>
          <View style={styles.slash} />
          <Center style={styles.badge}>
            <Picture size={16} source={playerActionImages.icon_trade_player} />
          </Center>
        </Center>
        <Half {...half} side={sides[1]} />
      </View>
    </Touchable>
  );
}

/** A ribbon once it has been answered; until then the time it has left, or its age. */
function Standing({ leagueId, transaction: { status, settings, created } }: TradeCardProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const sport = useLeagueSport(leagueId);
  // This is the one status without a ribbon. An end time of 0 or none at all leads to the age
  // since the trade was created instead of a countdown.
  if (status === TRANSACTION_STATUS.PROPOSED) {
    return (
      <View style={styles.time}>
        {settings?.expires_at ? (
          <TradeOfferCountdown expiresAt={settings.expires_at} isDark />
        ) : (
          <TradeText isQuiet look="body">
            <RelativeTime since={created} />
          </TradeText>
        )}
      </View>
    );
  }
  // Only a completed trade gets the sport's colour. Any other status that reaches this point, such
  // as an expired or a pending one, gets the dark fill.
  const fill =
    status === TRANSACTION_STATUS.COMPLETE ? getMainColorForSport(sport) : backgroundDark;
  // The skewed strip sticks out 5 to the left of the ribbon and has the same fill, which gives the
  // ribbon a slanted left edge. Both must therefore take their colour from the same value, and the
  // label's colour is derived from it too.
  return (
    <Center style={[styles.ribbon, { backgroundColor: fill }]}>
      <View style={[styles.ribbonCorner, { backgroundColor: fill }]} />
      <TradeText color={getLabelColor(fill)} look="label">
        {status.toUpperCase()}
      </TradeText>
    </Center>
  );
}

interface HalfProps {
  trade: Transaction;
  /**
   * Undefined as long as the user's roster in this league is not known.
   */
  rosterId: number | undefined;
  side: TradeSide;
  isLeft?: boolean;
}

/** What the user gives sinks into the dark towards the card's edge. */
function Half({ trade, rosterId, side, isLeft }: HalfProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, backgroundDark } = useAppTheme();
  // Without a roster there is nothing to pick by, so both halves get an empty list and read
  // "Nothing".
  const items = rosterId ? listSide(listOfferItems(trade), rosterId, side) : [];
  // The shade lies behind the text and runs from the divider to the outer edge: on the left half
  // from x 1 to x 0, on the right half from x 0 to x 1. Only the 'drop' side has it, wherever that
  // side stands.
  return (
    <Row style={styles.half}>
      {side === 'drop' && (
        <GradientBox
          end={{ x: isLeft ? 0 : 1, y: 0 }}
          gradient={[backgroundCard, backgroundDark]}
          start={{ x: isLeft ? 1 : 0, y: 0 }}
          style={styles.shade}
        />
      )}
      <View style={styles.assetsOfHalf}>
        <TradeText isQuiet look="label">
          {side === 'drop' ? 'YOU GIVE' : 'YOU GET'}
        </TradeText>
        <Row style={styles.tokens}>
          <TradeAssets items={items} trade={trade} />
        </Row>
      </View>
    </Row>
  );
}

/**
 * Used for the row and for the slash in it. Turned by 16 degrees, a line of 92 is still about 88
 * high and leans over about 25, the width of the divider, so these numbers should change together.
 */
const ASSETS_HEIGHT = 92;

/**
 * The clipping at the card's edge matters: it cuts the shade and the ribbon to the rounded
 * corners. The header has no padding on the right, so the ribbon reaches the edge, while the time
 * brings its own 12.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    gap: 8,
    marginHorizontal: PAGE_MARGIN,
    marginBottom: 12,
    borderRadius: 16,
    // Its dark half keeps an edge on a ground of the same colour.
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  header: { height: 28, gap: 6, marginTop: 6, paddingLeft: 12 },
  direction: { flex: 1 },
  time: { paddingRight: 12 },
  ribbon: { height: 22, paddingLeft: 6, paddingRight: 12 },
  ribbonCorner: {
    position: 'absolute',
    left: -5,
    width: 10,
    height: 22,
    transform: [{ skewX: '-20deg' }],
  },
  assets: { flexDirection: 'row', height: ASSETS_HEIGHT },
  half: { flex: 1, justifyContent: 'center', paddingHorizontal: 4 },
  assetsOfHalf: { flexShrink: 1, alignItems: 'center', gap: 4 },
  tokens: { justifyContent: 'center' },
  shade: { position: 'absolute', inset: 0, borderRadius: 0 },
  divider: { width: 25 },
  slash: {
    position: 'absolute',
    width: 1,
    height: ASSETS_HEIGHT,
    backgroundColor: theme.gray600,
    transform: [{ rotate: '16deg' }],
  },
  badge: { width: 25, height: 25, borderRadius: 13, backgroundColor: theme.backgroundDark },
}));
