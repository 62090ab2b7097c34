import { View } from 'react-native';
import { Touchable } from '../buttons';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface SettingsMenuItemProps {
  title: string;
  description?: string;
  icon?: PictureSource;
  /** Of the title. */
  tintColor?: string;
  onPress: () => void;
}

/** A row of a settings menu. */
export function SettingsMenuItem({ title, description, icon, ...props }: SettingsMenuItemProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <Touchable onPress={props.onPress} style={styles.row} underlayColor={theme.backgroundCard}>
      <View style={styles.texts}>
        <AppText color={props.tintColor ?? theme.primaryText} style={Fonts.Styles.Title}>
          {title}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
      <Picture size={32} source={icon} tintColor={theme.secondaryText} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: theme.backgroundDark },
  texts: { flex: 1, gap: 2 },
  description: { fontSize: 13, color: theme.secondaryText },
}));
