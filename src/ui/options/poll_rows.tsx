/*
 * Draws one option of a poll or vote as a row: checkbox, text, an optional bar for its share and
 * an optional round chip with the vote count. Two thin components choose a look and settle who
 * holds the tick, then both hand over to `OptionRow`, which keeps no state. The option and the
 * chip are pressed separately: one leads to `onPress`, the other to `votesPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { pluralOf } from '@/utils/text';
import { Touchable } from '../buttons';
import { useLocalCopy } from '../hooks/use_local_copy';
import { Icon } from '../icons';
import { AppText, FixedTextSize } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';
import { OptionPressable } from './option_pressable';

interface CommonProps<Id> {
  text: string;
  selected?: boolean;
  /** The box or its text was pressed. */
  onPress?: () => void;
  /** With one, even 0, the share of the votes is shown. */
  id?: Id;
  /** From 0 to 1. */
  percentVote?: number;
  /**
   * Shown as it is given. The chip is left out when this is missing or empty, but "0" is a text
   * like any other and keeps it.
   */
  numVotes?: string;
  /** Only a public poll tells who has voted. */
  isPublic?: boolean;
  votesPress?: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
}

interface PollOptionRowProps<Id> extends CommonProps<Id> {
  selected: boolean;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Drawn in place of the icon, and dimmed with it when disabled. If it returns null, the icon
   * comes back.
   */
  renderCustomCheckboxes?: () => ReactNode;
}

interface VoteOptionRowProps<Id> extends CommonProps<Id> {
  disabled?: boolean;
  bottomText?: string;
}

/**
 * `as const` keeps the icon names and theme keys as literals, so they can be checked as an icon's
 * `name` and used to index the theme. `publicFill` is such a key, not a colour.
 */
const looks = {
  poll: {
    tick: 'checkbox',
    chip: 48,
    border: 1,
    count: 13,
    word: 12,
    publicFill: 'primaryBackgroundColor',
    restRadius: 0,
  },
  vote: {
    tick: 'checkbox-outline',
    chip: 32,
    border: 0,
    count: 10,
    word: 9,
    publicFill: 'selectedBackgroundColor',
    restRadius: 2,
  },
} as const;
type Look = (typeof looks)[keyof typeof looks];

/** An option of a poll whose owner holds the ticks; without votes, a plain row with a checkbox. */
export function PollOptionRow<Id>(props: PollOptionRowProps<Id>) {
  return <OptionRow {...props} look={looks.poll} />;
}

/** An option that ticks itself at once, until its owner says otherwise. */
export function VoteOptionRow<Id>(props: VoteOptionRowProps<Id>) {
  // The copy is tied to the props object, so each render by the owner puts `props.selected` back
  // in force, even with equal values. A missing one counts as false.
  const [selected, setSelected] = useLocalCopy(!!props.selected, props);
  const flip = () => {
    setSelected(!selected);
    // The owner is told in a later task, after the tick has been set, so its work does not hold up
    // the tick. If it then renders this row, its answer is the one that stays.
    setTimeout(() => props.onPress?.(), 0);
  };
  // The spread must come first: `onPress` and `selected` after it replace those of the owner. The
  // other way round, a press would skip the local tick.
  return <OptionRow {...props} look={looks.vote} onPress={flip} selected={selected} />;
}

function OptionRow<Id>(props: PollOptionRowProps<Id> & VoteOptionRowProps<Id> & { look: Look }) {
  // Without a share the bar is empty, while 0.7 fills '70%' of it. A share above 1 is cut off by
  // the bar's hidden overflow.
  const { look, text, selected, id, percentVote = 0, bottomText } = props;
  const theme = useGetTheme();
  // The chip stands beside the pressable, not in it, so asking who voted does not tick the option.
  // The label joins both texts, as in "Veto, Ann and Ben", or is the text alone. Wrapping
  // `onPress` keeps the press event from the owner.
  return (
    <View style={[styles.row, props.style]}>
      <OptionPressable
        accessibilityLabel={[text, bottomText].filter(Boolean).join(', ')}
        disabled={props.disabled}
        hitSlop={6}
        kind="checkbox"
        onPress={() => props.onPress?.()}
        selected={selected}
        style={styles.option}
      >
        <View style={props.disabled && styles.disabled}>
          {props.renderCustomCheckboxes?.() ?? (
            <Icon
              color={selected ? ColorsV2.APP_VERY_LIGHT_GREEN : theme.secondaryTextColor}
              name={selected ? look.tick : 'square-outline'}
              size={32}
            />
          )}
        </View>
        <View style={styles.column}>
          <AppText style={[{ fontSize: 15, color: theme.primaryTextColor }, props.textStyle]}>
            {text}
          </AppText>
          {id !== undefined && (
            <View
              style={[
                styles.bar,
                { borderRadius: look.restRadius, backgroundColor: theme.selectedBackgroundColor },
              ]}
            >
              <View style={[styles.share, { width: `${percentVote * 100}%` }]} />
            </View>
          )}
          {!!bottomText && (
            <AppText color={theme.secondaryTextColor} numberOfLines={1} style={styles.bottomText}>
              {bottomText}
            </AppText>
          )}
        </View>
      </OptionPressable>
      {!!props.numVotes && <VoteChip {...props} />}
    </View>
  );
}

/**
 * Pressable only for a public poll, which also gets the fill of its look. The cast drops
 * `undefined` from the type without a check, so a row with `votesPress` needs an `id`.
 */
function VoteChip<Id>({
  look,
  id,
  numVotes,
  isPublic,
  votesPress,
}: CommonProps<Id> & { look: Look }) {
  const theme = useGetTheme();
  return (
    <Touchable
      disabled={!isPublic}
      hitSlop={6}
      onPress={() => votesPress?.(id as Id)}
      style={[
        styles.chip,
        {
          width: look.chip,
          height: look.chip,
          borderWidth: look.border,
          borderColor: theme.selectedBackgroundColor,
          backgroundColor: theme[isPublic ? look.publicFill : 'chatBackgroundColor'],
        },
      ]}
    >
      <FixedTextSize>
        <AppText
          color={theme.primaryTextColor}
          style={{ fontFamily: Fonts.INTER_BOLD, fontSize: look.count }}
        >
          {numVotes}
        </AppText>
        <AppText
          color={theme.primaryTextColor}
          style={{ fontSize: look.word, lineHeight: look.word + 1 }}
        >
          {pluralOf(numVotes ?? 0, 'vote')}
        </AppText>
      </FixedTextSize>
    </Touchable>
  );
}

/**
 * The chip's radius of 24 is half of the larger side, 48, and more than half of 32, so both sizes
 * come out round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  column: { flex: 1, gap: 6 },
  bar: { height: 4, overflow: 'hidden' },
  share: { height: 4, borderRadius: 2, backgroundColor: ColorsV2.APP_VERY_LIGHT_GREEN },
  bottomText: { fontSize: 10 },
  chip: { borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
});
