import { type HelpContent, presentIntercomContent } from '@/core/support';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';

interface TermsLineProps {
  article: HelpContent;
  /** "Restrictions apply." or the like. */
  text: string;
}

/** The small print at the foot of a card, which leads to the terms as a whole. */
export function TermsLine({ article, text }: TermsLineProps) {
  const { backgroundCard, lilac } = useAppTheme();
  return (
    <Touchable hitSlop={8} onPress={() => presentIntercomContent(article)}>
      <AppText style={themed.useThemedStyles().terms}>
        {`*${text} `}
        <AppText inheritStyles color={toLegible(lilac, backgroundCard)}>
          View terms.
        </AppText>
      </AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  terms: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
}));
