import { AppText } from '../text';
import { useAppTheme } from '../theme';
import { chipStyles, getHighlight } from './chip_styles';
import { OptionPressable, type OptionPressableProps } from './option_pressable';

interface ChipProps extends OptionPressableProps {
  text?: string;
  /** Gives the chosen chip its colour. */
  sport?: string;
  /** Wins over the sport. */
  gameType?: string;
}

/** One of a few short choices that stand side by side. A picture may take the place of its text. */
export function Chip({ text, sport, gameType, style, children, ...option }: ChipProps) {
  const { chip, label } = chipStyles.useThemedStyles();
  const { primaryText, gray300 } = useAppTheme();
  return (
    <OptionPressable
      hitSlop={{ top: 6, bottom: 6 }}
      {...option}
      style={[chip, style, option.selected && getHighlight({ sport, gameType })]}
    >
      {children || (
        <AppText color={option.selected ? primaryText : gray300} style={label}>
          {text}
        </AppText>
      )}
    </OptionPressable>
  );
}
