import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PlayerMultipleModal } from '@/features/player_card/player_multiple_modal';
import { findSelectionFault, type LineGroup } from '@/rules/picks';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useIsWindowLow } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText, GradientText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ContestEntryCardFrame } from '../entries/contest_entry_card_frame';
import { InGameOverUnderDataHandler } from '../lines/in_game_over_under_data_handler';
import { ActiveContestEntryHeader } from './active_contest_entry_header';
import { ContestEntryPaymentFooter, OtherAmountSheet } from './contest_entry_payment_footer';
import { PlayerLineSelectionCard } from './player_line_selection_card';
import { type SlipLine, useSlipLines } from './use_slip_lines';

interface CardProps {
  /** The user wants to add more players. */
  closeModal: () => void;
  /** A line is to leave the slip. */
  onEditLine: (line: SlipLine) => void;
}

const ROOM_ABOVE_MOVED = 24;

/** The slip: its lines, which scroll, above what they cost and pay. In a low window all of it scrolls. */
export function ActiveContestEntryCard({ closeModal, onEditLine }: CardProps) {
  const styles = themed.useThemedStyles();
  const lines = useSlipLines();
  const isLow = useIsWindowLow();
  const [isEditing, setIsEditing] = useState(false);
  const [shown, setShown] = useState<{ player?: Player; group: LineGroup }>();
  const [isPlayerShown, setIsPlayerShown] = useState(false);
  const [isAmountOpen, setIsAmountOpen] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const hasRevealed = useRef(false);

  const sports = [...new Set(lines.map(({ held }) => held.sport))];
  const ordered = sports.flatMap((sport) => lines.filter(({ held }) => held.sport === sport));
  const firstMoved = ordered.find(({ state }) => state === 'moved');
  const fault = findSelectionFault(lines.map(({ option }) => option));

  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!hasRevealed.current)
      scroller.current?.scrollTo({ y: layout.y - ROOM_ABOVE_MOVED, animated: false });
    hasRevealed.current = true;
  };

  const payment = <ContestEntryPaymentFooter onOtherAmount={() => setIsAmountOpen(true)} />;

  return (
    <ContestEntryCardFrame.Container style={styles.card}>
      <ActiveContestEntryHeader isEditing={isEditing} setIsEditing={setIsEditing} sports={sports} />
      <DragScrollView ref={scroller} style={styles.lines}>
        {sports.length > 1 && <View style={styles.space} />}
        {ordered.map((line, index) => (
          <View
            key={line.key}
            onLayout={line === firstMoved ? reveal : undefined}
            style={index > 0 && sports.length === 1 && styles.next}
          >
            <PlayerLineSelectionCard
              line={line}
              onDelete={onEditLine}
              onPress={(player, group) => {
                setShown({ player, group });
                setIsPlayerShown(true);
              }}
              showDelete={isEditing}
              showSportHeader={
                sports.length > 1 && ordered[index - 1]?.held.sport !== line.held.sport
              }
            />
          </View>
        ))}
        {(fault === 'too_few' || fault === 'one_team') && <AddMorePlayers onPress={closeModal} />}
        {isLow && payment}
      </DragScrollView>
      {!isLow && payment}
      <OtherAmountSheet onClose={() => setIsAmountOpen(false)} visible={isAmountOpen} />
      {shown && (
        <PlayerMultipleModal
          gameId={shown.group.game_id}
          isPicks
          onClose={() => setIsPlayerShown(false)}
          playerId={shown.group.options[0].subject_id}
          playerInjuryStatus={shown.player?.injury_status}
          sport={shown.group.sport}
          team={shown.player?.team}
          usePicksPlayerCard
          visible={isPlayerShown}
          wagerType={shown.group.options[0].wager_type}
        />
      )}
      <LiveGames lines={lines} />
    </ContestEntryCardFrame.Container>
  );
}

function AddMorePlayers({ onPress }: { onPress: () => void }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <Touchable onPress={onPress} style={styles.more}>
      <View style={styles.plus}>
        <Icon color={theme.lilac} name="add" size={20} />
      </View>
      <View style={styles.words}>
        <GradientText colors={theme.gradients.lilac} style={styles.invitation}>
          Add more players
        </GradientText>
        <AppText style={styles.rule}>Players from 2+ teams required</AppText>
      </View>
    </Touchable>
  );
}

/** Follows the lines of the slip's games that are being played. */
function LiveGames({ lines }: { lines: readonly SlipLine[] }) {
  const scores = useAppSelector(({ dfs }) => dfs.scoresForDfs);
  const games = new Map(lines.map(({ held }) => [held.game_id, held.sport]));
  return [...games]
    .filter(([gameId, sport]) => scores[sport]?.[gameId]?.status === 'in_game')
    .map(([gameId, sport]) => (
      <InGameOverUnderDataHandler gameId={gameId} key={gameId} sport={sport} />
    ));
}

const themed = createThemedStyleSheet((theme) => ({
  card: { flexShrink: 1, marginHorizontal: 0 },
  lines: { flexShrink: 1, flexGrow: 0 },
  space: { height: 8 },
  next: { borderTopWidth: 1, borderColor: theme.backgroundCard },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 66,
    paddingHorizontal: 16,
  },
  plus: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.lilac,
  },
  words: { flex: 1, alignItems: 'flex-start' },
  invitation: { ...Fonts.Styles.Subhead },
  rule: { ...Fonts.Styles.Body3, color: theme.gray300 },
}));
