/*
 * Draws what a team holds as a column of boxes, with two kinds of column around it. One has a
 * portrait on top; the other has a head that can be selected as trade partner and is raised as a
 * card when it is. Both pass their team and readiness down to the shared holdings, which show
 * placeholders until the data is ready and then players, picks and budget in that order.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getSortedRosterPlayers } from '@/rules/lineup';
import type { TradeItem } from '@/rules/trades';
import { Center } from '@/ui/layout';
import { PlainSkeleton, repeat } from '@/ui/loading/skeleton_parts';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { BOX_GAP, BOX_HEIGHT } from '../boxes/box_parts';
import type { BoxChoice } from '../boxes/trade_box';
import { RosterTradePicksList } from '../boxes/trade_draft_pick_box';
import { BudgetBox } from '../boxes/trade_faab_card';
import { TradePlayerBox } from '../boxes/trade_player_box';
import { ManagerAvatar, type Team, useManager } from '../manager';
import { TradeText } from '../trade_text';
import { ColumnHead, type PartnerChoice } from './column_head';

export const COLUMN_WIDTH = 104;
/** With the edge of the card that a chosen column is. */
export const PARTNER_COLUMN_WIDTH = COLUMN_WIDTH + 8;
/**
 * With boxes of 64 and gaps of 4, eleven placeholders make a column 744 high.
 */
const PLACEHOLDERS = 11;

export interface ColumnProps extends Team {
  isReady: boolean;
}

/**
 * Whether getChoice is given sets the mode of the whole column: with it the boxes are checkboxes,
 * without it they have their own buttons.
 */
interface HoldingsProps extends ColumnProps {
  active?: boolean;
  /** Lets its players and picks be chosen for a trade, which offers the budget in its own way. */
  getChoice?: (item: TradeItem) => BoxChoice;
}

/** All that a team could trade: players, picks and budget. */
export function Holdings({ isReady, active, getChoice, ...team }: HoldingsProps) {
  const styles = themed.useThemedStyles();
  const { leagueId, rosterId: from } = team;
  const sport = useLeagueSport(leagueId) ?? '';
  const roster = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[from]);
  // Checked after the hooks, so their order stays the same when the column becomes ready.
  if (!isReady) {
    return (
      <PlainSkeleton style={styles.boxes}>
        {repeat(PLACEHOLDERS, () => (
          <View style={styles.placeholder} />
        ))}
      </PlainSkeleton>
    );
  }
  // Each box gets its choice from an item of the same shape that its press will report, so the
  // caller can match the two. For picks the wrapper is made only if getChoice exists; otherwise
  // the list must receive undefined for its boxes to keep their buttons.
  return (
    <View style={styles.boxes}>
      {getSortedRosterPlayers(roster, sport).map((player) => (
        <TradePlayerBox
          {...team}
          choice={getChoice?.({ kind: 'player', text: player.player_id, from })}
          key={player.player_id}
          player={player}
        />
      ))}
      <RosterTradePicksList
        {...team}
        active={active}
        getChoice={getChoice && ((text) => getChoice({ kind: 'pick', text, from }))}
      />
      {!getChoice && <BudgetBox {...team} active={active} />}
    </View>
  );
}

/**
 * Passes no getChoice, so its boxes have the buttons and the budget is shown.
 */
export function TradeRosterColumn(column: ColumnProps) {
  const styles = themed.useThemedStyles();
  const { leagueId, rosterId } = column;
  const { name } = useManager(leagueId, rosterId);
  return (
    <View>
      <Center style={styles.portrait}>
        <ManagerAvatar leagueId={leagueId} rosterId={rosterId} width={48} />
        <TradeText look="item">{name}</TradeText>
      </Center>
      <Holdings {...column} />
    </View>
  );
}

/**
 * Selection concerns the team and not single boxes: the head toggles it, and the holdings merely
 * change their fill through active.
 */
export function TradePartnerRosterColumn({ isReady, ...head }: ColumnProps & PartnerChoice) {
  const styles = themed.useThemedStyles();
  const { leagueId, rosterId, isSelected } = head;
  return (
    <View style={[styles.partner, isSelected && styles.raised]}>
      <ColumnHead {...head} />
      <Holdings leagueId={leagueId} rosterId={rosterId} isReady={isReady} active={isSelected} />
    </View>
  );
}

/**
 * The partner's padding of 3 and border of 1 take 4 on each side, the 8 that its column is wider,
 * so its boxes are still 104 wide. The border is there but transparent before selection, so
 * raising the card does not shift its content.
 */
const themed = createThemedStyleSheet((theme) => ({
  boxes: { flex: 0, flexBasis: 'auto', gap: BOX_GAP },
  placeholder: { height: BOX_HEIGHT, borderRadius: 8, backgroundColor: theme.backgroundDark },
  portrait: { gap: 6, paddingTop: 4, paddingBottom: 10 },
  partner: {
    padding: 3,
    paddingTop: 0,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  raised: { borderColor: theme.mint, backgroundColor: theme.backgroundCard },
}));
