/*
 * Sets trade texts in one of six named looks, and chooses the component that draws them: a bare
 * string without a line limit or role goes to TightText, everything else to AppText.
 */
import { AppText, type AppTextProps, TightText } from '@/ui/text';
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
export function TradeText({ look, isQuiet, color, style: own, ...text }: TradeTextProps) {
  const { primaryText, secondaryText } = useAppTheme();
  // Later entries win in a style array, so the caller's style can override both look and colour.
  // An explicit `color` beats `isQuiet`.
  const style = [LOOKS[look], { color: color ?? (isQuiet ? secondaryText : primaryText) }, own];
  if (typeof text.children === 'string' && !text.numberOfLines && !text.role) {
    return <TightText style={style}>{text.children}</TightText>;
  }
  // The spread follows `numberOfLines`, so that a caller's limit replaces the 1.
  return <AppText numberOfLines={1} {...text} style={style} />;
}
