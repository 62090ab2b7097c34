/*
 * Draws a row of cards of which one is chosen, and below it the words of that choice. It keeps no
 * state: the parent passes the chosen value in, a press hands the new one back through onChoose,
 * and the next render marks it. The picture is left to the parent, which is told whether its card
 * is the chosen one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useChoiceLook } from './choice_look';

export interface Choice<Value> {
  /**
   * Serves as the React key and is matched by ===, so it must be unique within a list.
   */
  value: Value;
  title: string;
  /** Stands beside the title once the choice is made. */
  note?: string;
  /** Above the description. */
  duration?: string;
  description: string;
}

interface ChoiceCardsProps<Value> {
  choices: readonly Choice<Value>[];
  /**
   * Should be the value of one of the choices; see the fallback in the component.
   */
  chosen: Value;
  onChoose: (value: Value) => void;
  renderPicture: (value: Value, isChosen: boolean) => ReactNode;
  sport: string;
}

/** Side by side, with the words for the chosen one below. These have room for the longest. */
export function ChoiceCards<Value extends string | number>(props: ChoiceCardsProps<Value>) {
  const { choices, chosen, onChoose, renderPicture, sport } = props;
  const styles = themed.useThemedStyles();
  const getLook = useChoiceLook(sport);
  // A value that isn't in the list still gets words, those of the first choice, though no card is
  // marked. With 'auction' chosen and only snake and linear on offer, the snake text shows. The
  // list must not be empty, or there would be no title to read.
  const choice = choices.find(({ value }) => value === chosen) ?? choices[0];
  return (
    <>
      <View accessibilityRole="radiogroup" style={styles.cards}>
        {choices.map(({ value, title }) => {
          const isChosen = value === chosen;
          return (
            <OptionPressable
              key={value}
              onPress={() => onChoose(value)}
              selected={isChosen}
              style={styles.card}
            >
              <Animated.View style={[styles.face, getLook(isChosen)]}>
                <AppText
                  numberOfLines={1}
                  style={[styles.cardTitle, isChosen && styles.chosenTitle]}
                >
                  {title.toUpperCase()}
                </AppText>
                {renderPicture(value, isChosen)}
              </Animated.View>
            </OptionPressable>
          );
        })}
      </View>
      <View style={styles.words}>
        <View style={styles.heading}>
          <AppText style={styles.title}>{choice.title}</AppText>
          {!!choice.note && <AppText style={styles.text}>{choice.note}</AppText>}
        </View>
        {!!choice.duration && (
          <AppText style={styles.text}>{`Duration: ${choice.duration}`}</AppText>
        )}
        <AppText style={styles.text}>{choice.description}</AppText>
      </View>
    </>
  );
}

/**
 * The face has its border in both states and only the colour changes, so choosing a card doesn't
 * shift its content.
 */
const themed = createThemedStyleSheet((theme) => ({
  cards: { flexDirection: 'row', gap: 12 },
  card: { flex: 1, borderRadius: 16 },
  face: {
    height: 152,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 16,
    borderWidth: 1,
  },
  cardTitle: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  chosenTitle: { color: theme.primaryText },
  words: { minHeight: 124, marginTop: 16, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: 8 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
