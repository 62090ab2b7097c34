import { StyleSheet } from 'react-native';
import { AppText, type AppTextProps } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';

const looks = StyleSheet.create({
  body: { fontSize: 15, lineHeight: 21 },
  strong: { fontFamily: Fonts.INTER_BOLD, fontSize: 15, lineHeight: 21 },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, lineHeight: 19 },
  detail: { fontSize: 13, lineHeight: 18 },
  note: { fontSize: 12, lineHeight: 16 },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 14, letterSpacing: 0.3 },
});

const styles = StyleSheet.create({
  // A right-to-left text stays beside its author, and a long word breaks instead of pushing.
  contained: { flexShrink: 1, textAlign: 'left' },
});

interface ChatTextProps extends AppTextProps {
  look?: keyof typeof looks;
  isQuiet?: boolean;
}

/** The few kinds of text that messages and their cards are set in. */
export function ChatText({ look = 'body', isQuiet, color, style, ...props }: ChatTextProps) {
  const theme = useGetTheme();
  const ownColor = color ?? (isQuiet ? theme.secondaryTextColor : theme.primaryTextColor);
  return <AppText {...props} color={ownColor} style={[styles.contained, looks[look], style]} />;
}
