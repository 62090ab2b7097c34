/*
 * Draws one player or pick as a box, in one of two modes set by choice. With it, the whole box is
 * a checkbox that reports a trade item to the column; without it, the box carries separate buttons
 * for interest and the trade block. Both modes share the same face and the same marks, which are
 * read through one hook. The caller supplies the texts and colours, so the box needs no knowledge
 * of how a player or a pick is worded.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TradeItem } from '@/rules/trades';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { useAppTheme } from '@/ui/theme';
import { type PlayerOrPick, type TradeMarks, useTradeMarks } from '../block/use_trade_marks';
import type { Team } from '../manager';
import { TradeText } from '../trade_text';
import { Band, boxStyles, RouteBand, SelectionMark } from './box_parts';

/** A box's part in a trade that is being put together. */
export interface BoxChoice {
  /** Set while it is in the trade: whom it goes to or, in the receiver's column, comes from. */
  route?: { way: 'from' | 'to'; rosterId: number | undefined };
  /** The same function for all boxes of a column, so that a press draws only its own anew. */
  onToggle: (item: TradeItem) => void;
}

export interface BoxProps extends Team {
  /** Without it, the box has the buttons for the trade block and for interest. */
  choice?: BoxChoice;
}

interface TradeBoxProps extends BoxProps {
  /**
   * Besides filling the face, it decides the key of the marks and the kind and text of the item
   * that a press reports.
   */
  subject: PlayerOrPick;
  /** For its buttons. */
  name: string;
  /**
   * Small top line, main line and an optional note, from top to bottom. An empty note is left out,
   * so callers can pass '' when they have nothing to add.
   */
  lines: [top: string, main: string, note?: string];
  /**
   * Border colour on the user's own boxes; other teams' boxes use the fill for their border as
   * well.
   */
  outline: string;
  /** The user's own boxes have none. */
  fill: string;
  /** At a press; while it can be chosen, at a long one. */
  onOpen?: () => void;
}

/** A player or a pick in a team's column. */
export function TradeBox({ subject, name, lines, choice, onOpen, ...props }: TradeBoxProps) {
  const { leagueId, outline, fill } = props;
  const theme = useAppTheme();
  const marks = useTradeMarks(props, subject);
  const [top, main, note] = lines;
  const route = choice?.route;
  // Only a box that is being given away changes colour. One with the way 'from', in the receiver's
  // column, keeps its look and just gains the route band.
  const isLeaving = route?.way === 'to';
  // Order matters, since later styles win in React Native: the mint border and dark background of
  // a leaving box must come after the ownership colours to replace them.
  const look: StyleProp<ViewStyle> = [
    marks.isOwnRoster ? { borderColor: outline } : { borderColor: fill, backgroundColor: fill },
    isLeaving && { borderColor: theme.mint, backgroundColor: theme.backgroundDark },
  ];
  // The tag button is for the user's own boxes outside a trade. The same flag makes room for it in
  // the face, so the button and its space come and go together.
  const hasBlockButton = !choice && marks.isOwnRoster;

  // Shared by both modes. The route band takes precedence over the trade block band, so a box
  // shows at most one strip along its foot. The interest mark sits in the top line here only while
  // choosing, because the selection mark then occupies the corner.
  const face = (
    <>
      <View style={boxStyles.texts}>
        <Row style={[styles.top, !choice && marks.numInterested > 0 && styles.besideCount]}>
          <TradeText isQuiet={isLeaving} look="note">
            {top}
          </TradeText>
          {choice && (marks.isInterested || marks.numInterested > 0) && (
            <InterestMark marks={marks} size={12} />
          )}
        </Row>
        <TradeText isQuiet={isLeaving} look="item">
          {main}
        </TradeText>
        {!!note && (
          <TradeText isQuiet={isLeaving} look="note" style={hasBlockButton && styles.besideMark}>
            {note}
          </TradeText>
        )}
      </View>
      {route && <RouteBand leagueId={leagueId} {...route} />}
      {!route && marks.isOnTradeBlock && (
        <Band color={theme.gray100} style={hasBlockButton && styles.tallBand}>
          <TradeText color={theme.dark} look="label" style={styles.bandText}>
            TRADE BLOCK
          </TradeText>
        </Band>
      )}
    </>
  );

  // The item is built from the box's own subject and roster, so one onToggle can serve a whole
  // column. Being selected is not stored here: a box counts as selected exactly when its choice
  // has a route.
  if (choice) {
    const text = subject.type === 'player' ? subject.player.player_id : subject.pickTradeFormat;
    return (
      <OptionPressable
        kind="checkbox"
        onLongPress={onOpen}
        onPress={() => choice.onToggle({ kind: subject.type, text, from: props.rosterId })}
        selected={!!route}
        style={[boxStyles.box, look]}
      >
        {face}
        <View style={boxStyles.corner}>
          <SelectionMark isSelected={!!route} ringColor={theme.gray200} size={18} />
        </View>
      </OptionPressable>
    );
  }

  // The buttons are siblings of the touchable face and not its children, so a press on one does
  // not also open the player. A user without a team in the league gets no interest button.
  return (
    <View style={[boxStyles.box, look]}>
      {onOpen ? (
        <Touchable onPress={onOpen} style={styles.face}>
          {face}
        </Touchable>
      ) : (
        face
      )}
      {marks.hasTeam && (
        <Touchable
          accessibilityLabel={describeInterest(name, marks)}
          hitSlop={4}
          onPress={marks.pressInterest}
          style={boxStyles.corner}
        >
          <InterestMark marks={marks} size={16} />
        </Touchable>
      )}
      {hasBlockButton && (
        <Touchable
          accessibilityLabel={
            marks.isOnTradeBlock ? `Take ${name} off the block` : `Put ${name} on the block`
          }
          hitSlop={4}
          onPress={marks.pressTradeBlock}
          style={styles.blockButton}
        >
          <Icon
            color={marks.isOnTradeBlock ? theme.dark : theme.secondaryText}
            name="pricetag"
            size={13}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * On the user's own box the press opens a list, so the label gives the count; elsewhere it names
 * what the press will do.
 */
function describeInterest(name: string, { isOwnRoster, numInterested, isInterested }: TradeMarks) {
  if (isOwnRoster) return `${numInterested} interested in ${name}`;
  return `${isInterested ? 'Withdraw' : 'Show'} interest in ${name}`;
}

/**
 * An own box has a filled heart, salmon once somebody is interested and grey before. On another
 * team's box the heart is white, and filled only if the user is interested. A count of zero is not
 * written.
 */
function InterestMark({ marks, size }: { marks: TradeMarks; size: number }) {
  const { white, gray500, salmon } = useAppTheme();
  const { isOwnRoster, isInterested, numInterested } = marks;
  const ownColor = numInterested ? salmon : gray500;
  return (
    <Row style={styles.interest}>
      {numInterested > 0 && <TradeText look="label">{numInterested}</TradeText>}
      <Icon
        color={isOwnRoster ? ownColor : white}
        name={isOwnRoster || isInterested ? 'heart' : 'heart-outline'}
        size={size}
      />
    </Row>
  );
}

/**
 * The paddings keep text clear of the absolutely placed buttons. With a count, 26 plus the 6 of
 * the text block leaves 32, more than the corner's minimum width of 30. Beside the tag, 14 plus 6
 * leaves 20, enough for its 13 wide icon and 4 of padding.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1 },
  top: { gap: 4, minHeight: 18, paddingRight: 16 },
  besideCount: { paddingRight: 26 },
  besideMark: { marginRight: 14 },
  tallBand: { minHeight: 20 },
  bandText: { fontSize: 9, letterSpacing: 0 },
  interest: { gap: 1 },
  blockButton: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 30,
    height: 28,
    padding: 4,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
});
