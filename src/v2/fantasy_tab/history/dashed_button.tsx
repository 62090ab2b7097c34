/*
 * Draws a full row button with a dashed outline, an icon and a text, both in mint. It holds no
 * state: the caller chooses icon and text, and a press goes straight to `onPress`.
 */
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Stands where something can be added. */
export function DashedButton(props: { icon: IconName; text: string; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  return (
    <Touchable onPress={props.onPress} style={styles.button}>
      <Icon color={mint} name={props.icon} size={18} />
      <AppText color={mint} style={Fonts.Styles.ButtonSmall}>
        {props.text}
      </AppText>
    </Touchable>
  );
}

/**
 * The outline is grey and comes from the theme, which is why the styles are themed and not a plain
 * style sheet.
 */
const themed = createThemedStyleSheet((theme) => ({
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: theme.gray400,
  },
}));
