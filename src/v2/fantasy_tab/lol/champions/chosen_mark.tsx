import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

interface ChosenMarkProps {
  isChosen: boolean;
  color: string;
  size: number;
  /** What an empty one is filled with. */
  ground?: string;
}

/** The circle of a champion that can be chosen, with a tick in the one that is. */
export function ChosenMark({ isChosen, color, size, ground }: ChosenMarkProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View
      style={[
        styles.circle,
        circle,
        { backgroundColor: ground },
        isChosen && { backgroundColor: color, borderColor: color },
      ]}
    >
      {isChosen && <Icon color={backgroundDark} name="checkmark" size={0.7 * size} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  circle: {
    borderWidth: 1,
    borderColor: theme.secondaryText,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
