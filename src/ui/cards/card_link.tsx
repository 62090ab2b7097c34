import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons';
import { Icon, type IconName } from '../icons';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';

interface CardLinkProps {
  text: string;
  onPress: () => void;
  /** Stands before the text; without one, an arrow follows it. */
  icon?: IconName;
}

/** A small way on, at the end of a heading. */
export function CardLink({ text, onPress, icon }: CardLinkProps) {
  const { mint } = useAppTheme();
  return (
    <Touchable activeOpacity={0.6} onPress={onPress} style={styles.link}>
      {icon && <Icon color={mint} name={icon} size={16} />}
      <AppText color={mint} style={Fonts.Styles.TextCtaSmall}>
        {text}
      </AppText>
      {!icon && <Icon color={mint} name="chevron-forward" size={14} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Higher than it looks, so that a finger finds it.
  link: { minHeight: 44, marginVertical: -10, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
