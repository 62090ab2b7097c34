import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type HelpContent, presentIntercomContent } from '@/core/support';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface PromoFrameProps {
  /** All that it says, for screen readers. */
  label: string;
  onPress: () => void;
  /** Fills the card behind everything. */
  ground: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  /** At the right, with a press of its own. */
  control?: ReactNode;
  /** Below the words: what may have links in it. */
  footer?: ReactNode;
  /** Like the footer, but over the whole width. */
  notes?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that is one button, though links and a second button may stand in it. */
export function PromoFrame(props: PromoFrameProps) {
  const { label, onPress, ground, left, right, control, footer } = props;
  return (
    <View style={[styles.card, props.style]}>
      {ground}
      <Touchable
        accessibilityLabel={label}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        underlayColor="#00000026"
      />
      <Row style={[styles.content, props.contentStyle]}>
        {left && <Face>{left}</Face>}
        <View style={styles.words}>
          <Face>{props.children}</Face>
          {footer}
        </View>
        {right && <Face>{right}</Face>}
        {control}
      </Row>
      {props.notes}
    </View>
  );
}

/** The button beneath takes its touches, and says it. */
const Face = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={styles.face}>
    {children}
  </View>
);

interface RestrictionsProps {
  article: HelpContent;
  /** What is underlined, and what follows it. */
  text?: string;
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** "*Restrictions apply.", which leads to the rules. */
export function Restrictions({
  article,
  text = 'Restrictions apply.',
  after,
  style,
  textStyle,
}: RestrictionsProps) {
  const notes = themed.useThemedStyles();
  return (
    <View style={[styles.note, style]}>
      <AppText style={[notes.text, textStyle]}>
        {'*'}
        <AppText
          inheritStyles
          onPress={() => presentIntercomContent(article)}
          role="link"
          style={notes.link}
        >
          {text}
        </AppText>
        {after}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  content: { flexGrow: 1, pointerEvents: 'box-none' },
  words: { flex: 1, pointerEvents: 'box-none' },
  face: { pointerEvents: 'none' },
  note: { alignSelf: 'flex-start' },
});

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Body3, color: theme.gray200 },
  link: { textDecorationLine: 'underline' },
}));
