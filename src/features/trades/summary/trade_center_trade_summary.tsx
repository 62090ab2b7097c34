/*
 * Draws a trade as one section per roster, in the order of rosterIds, with what each team receives
 * and sends. The selection is turned into a list of items once, and each section picks its own
 * part from that list. The answer beside a manager comes from the offer in the store, so it
 * follows the store without new props. If no offer is found there, no answer is drawn.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  listSide,
  listTradeItems,
  type TradeItem,
  type TradeSelection,
  takesPart,
} from '@/rules/trades';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { openTeam } from '@/v2/fantasy_tab/rosters/open_team';
import { ManagerLine, type Team, useManager } from '../manager';
import { TradeText } from '../trade_text';
import { SummaryItem } from './summary_item';

/**
 * The selection's fields lie at the top level, so that a proposal can be spread in whole.
 */
interface TradeCenterTradeSummaryProps extends TradeSelection {
  leagueId: string;
  /** A trade that has not been sent has none, and no answers. */
  transactionId?: string;
  rosterIds: readonly number[];
}

/** Team by team, what it receives and what it sends. */
export function TradeCenterTradeSummary({
  leagueId,
  transactionId,
  rosterIds,
  ...selection
}: TradeCenterTradeSummaryProps) {
  const styles = themed.useThemedStyles();
  // An item names both its ends, so one serves two sections: a player going from roster 1 to
  // roster 4 stands under SENDS in the first and under RECEIVES in the other.
  const items = listTradeItems(selection);
  return (
    <View style={styles.summary}>
      {rosterIds.map((rosterId) => (
        <Section
          key={rosterId}
          leagueId={leagueId}
          rosterId={rosterId}
          transactionId={transactionId}
          items={items}
        />
      ))}
    </View>
  );
}

interface SectionProps extends Team {
  transactionId?: string;
  /**
   * Those of the whole trade, not just this team's.
   */
  items: readonly TradeItem[];
}

/**
 * Titles and columns both run through this list, which keeps them in the same order. What is
 * received leans right and what is sent leans left, so both columns meet at the divider. The const
 * assertion keeps align a literal, as the item's prop demands.
 */
const SIDES = [
  { side: 'add', title: 'RECEIVES', align: 'right' },
  { side: 'drop', title: 'SENDS', align: 'left' },
] as const;

/**
 * A team without a part in the trade gets one EMPTY across the box. A team that only receives or
 * only sends keeps both columns, one of them blank, so that the titles above still fit.
 */
function Section({ items, transactionId, ...team }: SectionProps) {
  const styles = themed.useThemedStyles();
  const { leagueId, rosterId } = team;
  // The box puts this gap on each side of its divider, while the titles have no divider and take
  // it twice: 40 between the titles against 20 + 1 + 20 between the columns, or 20 against 21 on a
  // small screen.
  const gap = useAppSelector(({ device }) => (device.isSmallScreen ? 10 : 20));
  return (
    <View style={styles.section}>
      <Row style={styles.header}>
        <Touchable onPress={() => openTeam(leagueId, rosterId)} style={styles.manager}>
          <ManagerLine {...team} missingName="[User Removed]" />
        </Touchable>
        <Answer {...team} transactionId={transactionId} />
      </Row>
      <Row style={{ gap: 2 * gap }}>
        {SIDES.map(({ title, align }) => (
          <TradeText isQuiet key={title} look="label" style={[styles.half, { textAlign: align }]}>
            {title}
          </TradeText>
        ))}
      </Row>
      <View style={[styles.box, { gap }]}>
        {takesPart(items, rosterId) ? (
          SIDES.map(({ side, align }) => (
            <Fragment key={side}>
              {side === 'drop' && <View style={styles.divider} />}
              <View style={styles.half}>
                {listSide(items, rosterId, side).map((item) => (
                  <SummaryItem
                    key={item.text}
                    {...team}
                    item={item}
                    align={align}
                    transactionId={transactionId}
                  />
                ))}
              </View>
            </Fragment>
          ))
        ) : (
          <TradeText isQuiet look="heading" style={styles.empty}>
            EMPTY
          </TradeText>
        )}
      </View>
    </View>
  );
}

/**
 * The keys are also the words shown. The colors are names in the theme, looked up when drawn, so
 * they follow a change of theme.
 */
const ANSWERS = {
  ACCEPTED: { icon: 'checkmark-circle', color: 'mint' },
  REJECTED: { icon: 'close-circle', color: 'red' },
  PENDING: { icon: 'time-outline', color: 'secondaryText' },
} as const;

function Answer({ leagueId, rosterId, transactionId }: Omit<SectionProps, 'items'>) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { owner } = useManager(leagueId, rosterId);
  // The selector returns a plain string, so a change of the offer that leaves the answer as it was
  // gives an equal value.
  const answer = useAppSelector(({ league }) => {
    const offer = league.transactionsMap[transactionId ?? ''];
    // A trade still being composed ends here, and so does an offer without a status.
    if (!offer?.status) return undefined;
    // Consent is kept by roster but refusal by user, which is why the owner is needed as well.
    // Consent is looked at first and wins.
    if (offer.consenter_ids?.includes(rosterId)) return 'ACCEPTED';
    // For a team without an owner there is no user to compare, so it stays PENDING unless it has
    // consented.
    return owner && offer.metadata?.rejecter_id === owner.user_id ? 'REJECTED' : 'PENDING';
  });
  if (!answer) return null;
  const color = theme[ANSWERS[answer].color];
  return (
    <Row style={styles.answer}>
      <Icon color={color} name={ANSWERS[answer].icon} size={16} />
      <TradeText color={color} look="label">
        {answer}
      </TradeText>
    </Row>
  );
}

/**
 * The manager may shrink, so a long name gives way to the answer beside it. The equal flex of the
 * halves holds titles and columns in line.
 */
const themed = createThemedStyleSheet((theme) => ({
  summary: { gap: 16 },
  section: { gap: 4 },
  header: { justifyContent: 'space-between', gap: 12 },
  manager: { flexShrink: 1, paddingVertical: 4 },
  answer: { gap: 4 },
  box: {
    flexDirection: 'row',
    padding: 10,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  half: { flex: 1 },
  divider: { width: 1, backgroundColor: theme.gray500 },
  empty: { flex: 1, paddingVertical: 6, textAlign: 'center' },
}));
