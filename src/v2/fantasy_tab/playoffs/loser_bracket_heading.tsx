/*
 * Draws the heading above a league's lower bracket, chosen by the playoff type alone. A
 * consolation bracket gets a plain title, while a toilet bowl gets a button that shows or hides
 * its explanation through one piece of local state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PLAYOFF_TYPE } from '@/rules/playoffs';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const EXPLANATION =
  'The lower bracket teams who missed the playoffs are automatically entered into "The Toilet Bowl" where each team will battle to avoid last place (a.k.a. the 💩 King). The LOSING team from each round gets flushed to the next round. If you want the traditional consolation bracket type, please ask your commish to change it in league settings.';

/** Names the lower bracket. A toilet bowl explains itself when it is pressed. */
export function LoserBracketHeading({ playoffType = 0 }: { playoffType?: number }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Starts closed. The same flag drives aria-expanded and the text below the button, so what a
  // screen reader announces matches what is drawn.
  const [isExplained, setIsExplained] = useState(false);

  if (playoffType === PLAYOFF_TYPE.CONSOLATION) {
    return (
      <View style={styles.heading}>
        <AppText role="heading" style={styles.title}>
          CONSOLATION BRACKET
        </AppText>
      </View>
    );
  }
  // Any other type has no heading. Both returns come after the hooks, which React needs to run in
  // the same order on every render.
  if (playoffType !== PLAYOFF_TYPE.TOILET_BOWL) return null;
  return (
    <View>
      <Touchable
        aria-expanded={isExplained}
        onPress={() => setIsExplained(!isExplained)}
        style={styles.heading}
      >
        <AppText style={styles.title}>THE TOILET BOWL</AppText>
        <AppText style={styles.explanation}>💩</AppText>
        <Icon color={secondaryText} name="help-circle-outline" size={18} />
      </Touchable>
      {isExplained && <AppText style={styles.explanation}>{EXPLANATION}</AppText>}
    </View>
  );
}

/**
 * Defined below the component that uses it, which works because it is read only when the component
 * renders, after the module has loaded.
 */
const themed = createThemedStyleSheet((theme) => ({
  heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...Fonts.Styles.TextCtaLarge, color: theme.primaryText },
  explanation: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
}));
