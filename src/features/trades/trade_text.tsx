import { AppText, type AppTextProps } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

const LOOKS = {
  name: Fonts.Styles.Body2Bold,
  item: { ...Fonts.Styles.Body3Bold, lineHeight: 16 },
  body: { ...Fonts.Styles.Body3, lineHeight: 16 },
  note: { ...Fonts.Styles.Caption1, lineHeight: 14 },
  label: { ...Fonts.Styles.Overline, lineHeight: 14 },
  heading: Fonts.Styles.Menu,
};

interface TradeTextProps extends AppTextProps {
  look: keyof typeof LOOKS;
  isQuiet?: boolean;
}

/** The few sizes that trades are written in. It keeps to one line unless it is given more. */
export function TradeText({ look, isQuiet, color, style, ...text }: TradeTextProps) {
  const { primaryText, secondaryText } = useAppTheme();
  const tone = { color: color ?? (isQuiet ? secondaryText : primaryText) };
  return <AppText numberOfLines={1} {...text} style={[LOOKS[look], tone, style]} />;
}
