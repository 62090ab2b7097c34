import { memo } from 'react';
import { View } from 'react-native';
import { isFantasyPointsWagerType, isLineGroupDisabledInArea } from '@/rules/picks';
import { SidewaysStrip } from '@/ui/drag';
import { Icon, type IconName } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { useBoardPlace } from './board_place';
import { describeWager, type WagerTypeControl } from './wager_controls';

export const STRIP_HEIGHT = 44;
/** Four of them fill a card on most phones. */
const WIDTH = 44;

interface WagerTypeListProps {
  /** Whose strip it is. */
  subject: string;
  sport: string;
  controls: readonly WagerTypeControl[];
  selected?: string;
  /** The kind that the slip holds of this player. */
  picked?: string;
  /** By place: whose pick on the slip a line can't go with. */
  rivals: readonly (string | undefined)[];
  onSelect: (control: WagerTypeControl) => void;
}

/** The kinds of lines that a player has, with their values, to choose one from. */
export function PicksPlayerWagerTypeList(props: WagerTypeListProps) {
  const styles = themed.useThemedStyles();
  return (
    <SidewaysStrip style={styles.strip} subject={props.subject}>
      {props.controls.map((control, index) => (
        <PicksPlayerWagerTypeListItem
          isCorrelated={!!props.rivals[index]}
          isInSlip={control.wagerType === props.picked}
          isSelected={control.wagerType === props.selected}
          // By place: a card that is given to another player keeps its views.
          key={index}
          lineGroup={control.lineGroup}
          onSelect={props.onSelect}
          sport={props.sport}
          wagerType={control.wagerType}
        />
      ))}
    </SidewaysStrip>
  );
}

interface ItemProps extends WagerTypeControl {
  sport: string;
  isSelected: boolean;
  isInSlip: boolean;
  isCorrelated: boolean;
  onSelect: (control: WagerTypeControl) => void;
}

const PicksPlayerWagerTypeListItem = memo(function PicksPlayerWagerTypeListItem({
  wagerType,
  lineGroup,
  sport,
  isSelected,
  isInSlip,
  isCorrelated,
  onSelect,
}: ItemProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { place, isLimited, isBlocked } = useBoardPlace();
  const isClosed = isInSlip && lineGroup?.status === 'closed';
  const isSuspended = lineGroup?.status === 'suspended';
  const isBarred = lineGroup
    ? !isBlocked && isLineGroupDisabledInArea(lineGroup, place)
    : isLimited && !isFantasyPointsWagerType(wagerType);
  const mark = findMark({ isClosed, isSuspended, isCorrelated });
  const isDimmed = isBarred || !!mark;
  const { label, fontSize } = describeWager(sport, wagerType);

  const accent = toLegible(theme.lilac, theme.backgroundCard);
  const labelColor = isSelected ? theme.primaryText : theme.secondaryText;
  return (
    <OptionPressable
      onPress={() => onSelect({ wagerType, lineGroup })}
      selected={isSelected}
      style={[styles.item, label.includes('\n') ? styles.wide : styles.narrow]}
    >
      <View style={[styles.texts, isDimmed && styles.dimmed]}>
        <AppText
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.value, { color: isInSlip ? accent : theme.secondaryText }]}
        >
          {lineGroup?.options[0]?.outcome_value ?? 'N/A'}
        </AppText>
        <AppText
          allowFontScaling={false}
          numberOfLines={2}
          style={[styles.label, { fontSize, color: isInSlip ? accent : labelColor }]}
        >
          {label}
        </AppText>
      </View>
      {isSelected && <View style={[styles.bar, isDimmed && styles.dimmed]} />}
      {mark && (
        <View style={styles.mark}>
          <Icon
            color={
              mark === 'link'
                ? theme.gray200
                : mark === 'pause-circle'
                  ? theme.yellow
                  : theme.salmon
            }
            name={mark}
            size={18}
          />
        </View>
      )}
    </OptionPressable>
  );
});

interface Faults {
  isClosed: boolean;
  isSuspended: boolean;
  isCorrelated: boolean;
}

function findMark({ isClosed, isSuspended, isCorrelated }: Faults): IconName | undefined {
  if (isClosed) return 'close-circle';
  if (isCorrelated) return 'link';
  return isSuspended ? 'pause-circle' : undefined;
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { height: STRIP_HEIGHT },
  item: { height: STRIP_HEIGHT, alignItems: 'center' },
  narrow: { width: WIDTH },
  // A text that says where its lines end is as wide as these.
  wide: { minWidth: WIDTH, paddingHorizontal: 3 },
  texts: { alignSelf: 'stretch', alignItems: 'center' },
  dimmed: { opacity: 0.3 },
  value: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
  },
  label: {
    maxWidth: '100%',
    fontFamily: Fonts.INTER_BOLD,
    lineHeight: 11,
    textAlign: 'center',
  },
  bar: {
    position: 'absolute',
    left: 4,
    right: 4,
    bottom: 0,
    height: 3,
    borderTopLeftRadius: 2,
    borderTopRightRadius: 2,
    backgroundColor: theme.primaryText,
    boxShadow: `0 0 6px ${theme.lilac}`,
  },
  mark: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
}));
