/*
 * Draws the MORE and LESS buttons of a line with its value between them, and turns a press into a
 * `selectLine` action. The line that is shown and the one on the slip are separate props, so the
 * selector first works out whether they are the same line and which side is picked. That answer
 * decides the look, whether a button can be pressed, and which of the two groups is sent. It keeps
 * no state: the new pick comes back through the props.
 */
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { navigateMain } from '@/navigation';
import {
  findLine,
  findOption,
  getFlattenedLineGroupInfo,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  type LineGroup,
  type PickOutcome,
} from '@/rules/picks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { AppText, FixedTextSize } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PicksTooltipSequenceNumber } from '@/ui/tooltips';
import { formatMultiplier } from '../format_multiplier';
import { OutcomeTriangle } from '../outcome_triangle';
import { selectLine } from '../slip/select_line';
import { LineHint } from './line_hint';
import { useAreCardsNarrow } from './use_are_cards_narrow';

/**
 * `triangle` is the width; the height is 0.8 of it, so 24 gives 19.2.
 */
interface SelectorSize {
  width: number;
  height: number;
  triangle: number;
}

export interface PicksLineSelectorProps {
  /** The line that the buttons act on. */
  lineGroup: LineGroup | undefined;
  /** The player's line on the slip. */
  selectedLineGroup?: LineGroup;
  /** What the slip holds of the player; a side of either group. */
  selectedLineId?: string;
  /** One of `AnalyticsSources.ContestEntryAddPlayerSource`. */
  source?: string;
  /**
   * Not used for drawing, only passed on with the action, like `source`.
   */
  isGameSelected?: boolean;
  buttonSizes?: SelectorSize;
  /** For a ground as dark as the buttons are on a card. */
  buttonColor?: string;
  /** Can't be picked, such as beside a pick with which the line can't go. What is picked can go. */
  disabled?: boolean;
  /**
   * The buttons look faded but can be pressed: a press leads to the location screen in place of
   * the slip.
   */
  isUnsupportedInArea?: boolean;
  hideMultipliers?: boolean;
  noPressFeedback?: boolean;
  showOnboardingTooltip?: boolean;
  /** Under the value, in place of the kind of line: why it can't be picked, or what it was. */
  notice?: string;
  /** The value has just moved. */
  isMoved?: boolean;
  /**
   * Called after the action is dispatched, with the same group, also when the press takes a pick
   * off. A press that is refused doesn't call it.
   */
  onPicked?: (group: LineGroup) => void;
}

const LABELS: Record<PickOutcome, string> = { over: 'MORE', under: 'LESS' };

/** Which side of the shown line is picked. The player's pick may be on another of his lines. */
function findSelectedOutcome({
  lineGroup,
  selectedLineGroup,
  selectedLineId,
}: PicksLineSelectorProps): PickOutcome | undefined {
  if (!lineGroup || !selectedLineGroup) return undefined;
  // Compared by id, not by reference, since the shown group may be a newer copy of the one on the
  // slip, with another value or status.
  const isSameLine =
    getUniqueIdForLineGroup(lineGroup) === getUniqueIdForLineGroup(selectedLineGroup);
  if (!isSameLine) return undefined;
  // The shown group is searched first. If it no longer has the picked id, the slip's own group
  // still tells the side, so the check mark survives a change of ids.
  return (findLine(lineGroup, selectedLineId) ?? findLine(selectedLineGroup, selectedLineId))
    ?.outcome;
}

/** Takes one side of a line, or says why that can't be done. What the slip makes of it is its own affair. */
export function PicksLineSelector(props: PicksLineSelectorProps) {
  const { lineGroup, selectedLineGroup, notice } = props;
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const isNarrow = useAreCardsNarrow();
  const { width, height, triangle } = props.buttonSizes ?? BASE;
  // Without a line the empty object leaves the fields undefined: the value is drawn as "-" and
  // both buttons are off.
  const {
    status,
    outcomeValue,
    wagerType,
    sport = '',
  } = getFlattenedLineGroupInfo(lineGroup ?? {});
  const isSuspended = status === 'suspended';
  const isClosed = status === 'closed';
  const selected = findSelectedOutcome(props);
  // `disabled` gives way once either side of this line is picked. With MORE on the slip, MORE can
  // be taken off and LESS can take its place; with nothing picked, both are shut.
  const disabled = !lineGroup || (props.disabled && !selected);
  // Governs only the fading. A suspended or unsupported line is faded as well, yet its buttons
  // stay live so that `choose` can give the reason.
  const isQuiet = disabled || isSuspended || isClosed || props.isUnsupportedInArea;

  const choose = (outcome: PickOutcome) => {
    if (!lineGroup) return;
    // Suspension is checked first, so a line that is both suspended and unsupported gives the
    // toast and doesn't leave the screen.
    if (isSuspended) {
      showToast({ text: 'Line is currently suspended', time: 1500 });
      return;
    }
    if (props.isUnsupportedInArea) {
      navigateMain('LocationAvailabilityCheckScreen', { variant: 'unsupported-line' });
      return;
    }
    // For the side that is already picked, the slip's own group is sent, so that what it holds can
    // be matched even if the shown copy has changed since. Any other press sends the shown line:
    // with MORE picked, LESS goes out with `lineGroup`.
    const group = (outcome === selected && selectedLineGroup) || lineGroup;
    const { source, isGameSelected } = props;
    dispatch(selectLine({ selectedLineGroup: group, outcome, source, isGameSelected }));
    props.onPicked?.(group);
  };

  // Called as a plain function. As a component defined in here it would be a new type at each
  // render, and React would mount the buttons anew each time.
  const renderButton = (outcome: PickOutcome) => {
    const isSelected = outcome === selected;
    const color = isSelected ? theme.primaryText : theme.secondaryText;
    const multiplier = findOption(lineGroup, outcome)?.payout_multiplier;
    const label = (
      <AppText numberOfLines={1} style={[styles.label, { color: theme.primaryText }]}>
        {LABELS[outcome]}
      </AppText>
    );
    // On a closed line only the picked side accepts a press, so a pick can be dropped but not made
    // or switched. Suspension is left out of `disabled` on purpose, or its toast could never show.
    return (
      <OptionPressable
        activeOpacity={props.noPressFeedback ? 1 : undefined}
        disabled={disabled || (isClosed && !isSelected)}
        kind="checkbox"
        onPress={() => choose(outcome)}
        selected={isSelected}
        style={[
          styles.button,
          { width, height },
          !!props.buttonColor && { backgroundColor: props.buttonColor },
          isSelected && styles.selected,
        ]}
      >
        <View style={[styles.face, isQuiet && styles.quiet]}>
          {outcome === 'over' && label}
          <OutcomeTriangle
            color={isSelected ? theme.lilac : theme.gray400}
            height={triangle * 0.8}
            outcome={outcome}
            width={triangle}
          />
          {outcome === 'under' && label}
        </View>
        {!props.hideMultipliers && (
          <View style={styles.badge}>
            <Row style={[styles.payout, isQuiet && styles.quiet]}>
              {!!multiplier && <Icon color={color} name="trending-up" size={9} />}
              <AppText style={[styles.multiplier, { color }]}>
                {formatMultiplier(multiplier)}
              </AppText>
            </Row>
          </View>
        )}
      </OptionPressable>
    );
  };

  // Under the value `notice` comes first, then "Paused", then the short name of the wager. Yellow
  // marks a moved or a suspended line, whichever text stands there.
  return (
    <FixedTextSize>
      <View style={styles.row}>
        <LineHint
          isWanted={props.showOnboardingTooltip}
          step={PicksTooltipSequenceNumber.Multipliers}
        >
          {renderButton('over')}
        </LineHint>
        <View style={styles.middle}>
          <LineHint
            isWanted={props.showOnboardingTooltip}
            step={PicksTooltipSequenceNumber.MoreLess}
          >
            <AppText
              numberOfLines={1}
              style={[
                styles.value,
                isNarrow && styles.smallValue,
                props.isMoved && { color: theme.yellow },
                isQuiet && styles.quiet,
              ]}
            >
              {outcomeValue ?? '-'}
            </AppText>
          </LineHint>
          <AppText
            numberOfLines={2}
            style={[styles.wager, (props.isMoved || isSuspended) && { color: theme.yellow }]}
          >
            {notice ?? (isSuspended ? 'Paused' : getShortLabelFromWagerType(sport, wagerType))}
          </AppText>
        </View>
        {renderButton('under')}
      </View>
    </FixedTextSize>
  );
}

/** Half a phone holds two of them with the whole number between, which is what one bets on. */
const BASE: SelectorSize = { width: 48, height: 56, triangle: 24 };

/**
 * `quiet` is set on the face and the payout rather than on the button, so its ground, its border
 * and the badge behind the multiplier stay opaque while their contents fade to 0.4.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'transparent',
    backgroundColor: theme.backgroundDark,
  },
  selected: { borderColor: theme.lilac, backgroundColor: ColorsV2.SQUADS_MEDIUM_PURPLE },
  face: { alignItems: 'center', gap: 2, paddingBottom: 6 },
  quiet: { opacity: 0.4 },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 13, letterSpacing: 0.4 },
  badge: {
    position: 'absolute',
    bottom: -4,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: theme.backgroundBase,
  },
  payout: { gap: 2 },
  multiplier: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 10,
    lineHeight: 15,
    fontVariant: ['tabular-nums'],
  },
  // In the narrowest window the buttons make room for "240.5".
  middle: { flex: 1, minWidth: 54, alignItems: 'center', paddingHorizontal: 2 },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    lineHeight: 25,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  smallValue: { fontSize: 17 },
  wager: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
}));
