/*
 * Lays out a sheet with a list of teams, each with a button of its own. TeamSheet gives the frame,
 * with the player or title on top, a heading and a scrolling area for its children. TeamRow is a
 * line for that area. Neither keeps state: the caller supplies the rows and decides what a press
 * and closing do.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { RowButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { FlexFill, Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ManagerLine, type Team, useManager } from './manager';
import { PlayerDisc, PositionText } from './trade_player';
import { TradeText } from './trade_text';

interface TeamSheetProps {
  leagueId: string;
  /** What it is about: a player, or else a title. */
  player?: Player;
  title?: string;
  /**
   * Stands right above the list and does not scroll with it, unlike the rows.
   */
  heading: string;
  onClose: () => void;
  children: ReactNode;
}

/** A sheet that lists teams for one player or pick. */
export function TeamSheet({ leagueId, player, title, heading, onClose, children }: TeamSheetProps) {
  const styles = themed.useThemedStyles();
  // Leaves 300 of the window's height to what surrounds the list, but at least 160 to the list: a
  // window of 800 gives 500, one of 400 gives 160 and not 100. It is an upper bound, so a short
  // list takes less.
  const maxHeight = Math.max(160, useAppWindowDimensions().height - 300);
  // Undefined without a player, in which case the card has the title to go by.
  const subject = player && (
    <Row style={styles.header}>
      <PlayerDisc leagueId={leagueId} player={player} width={40} />
      <FlexFill>
        <TradeText look="name" role="heading">
          {getShortName(player)}
        </TradeText>
        <TradeText isQuiet look="body">
          <PositionText player={player} />
          {!!player.team && ` - ${player.team}`}
        </TradeText>
      </FlexFill>
    </Row>
  );
  return (
    <SheetCard heading={subject} onClose={onClose} title={title}>
      <View style={styles.heading}>
        <TradeText isQuiet look="heading">
          {heading}
        </TradeText>
      </View>
      <DragScrollView contentContainerStyle={styles.rows} style={{ maxHeight }}>
        {children}
      </DragScrollView>
    </SheetCard>
  );
}

/**
 * What remains after text and onPress is the team itself, passed on whole to the manager's line.
 */
export function TeamRow({ text, onPress, ...team }: Team & { text: string; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const { lavender } = useAppTheme();
  // The button gets the name as its subject, because rows may share the same button text and would
  // otherwise be hard to tell apart.
  const { name } = useManager(team.leagueId, team.rosterId);
  return (
    <Row style={styles.row}>
      <ManagerLine {...team} width={32} />
      <RowButton color={lavender} onPress={onPress} subject={name} text={text} />
    </Row>
  );
}

/**
 * The bottom padding of the rows belongs to the scrolled content, so the last row can be moved
 * clear of the sheet's edge.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { gap: 12 },
  heading: {
    padding: 16,
    paddingBottom: 6,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
  },
  rows: { paddingHorizontal: 16, paddingBottom: 40 },
  row: { justifyContent: 'space-between', gap: 12, paddingVertical: 8 },
}));
