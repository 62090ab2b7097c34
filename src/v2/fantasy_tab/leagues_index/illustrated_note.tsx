/*
 * Centres a picture above a line of text, with an optional small icon before the words.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

export interface IllustratedNoteProps {
  picture: PictureSource;
  text: string;
  /** Before the text. */
  icon?: IconName;
}

/** Stands in a list of leagues that holds none. */
export function IllustratedNote({ picture, text, icon }: IllustratedNoteProps) {
  const styles = themed.useThemedStyles();
  // The icon takes its colour as a prop, so it is read here; the text gets the same one through
  // its style.
  const { secondaryText } = useAppTheme();
  return (
    <View style={styles.note}>
      <Picture size={160} source={picture} />
      <Row style={styles.line}>
        {icon && <Icon color={secondaryText} name={icon} size={16} />}
        <AppText style={styles.text}>{text}</AppText>
      </Row>
    </View>
  );
}

/**
 * In `text` the colour follows the spread, so it wins over one the font style might bring.
 */
const themed = createThemedStyleSheet((theme) => ({
  note: { alignItems: 'center', padding: 24 },
  line: { gap: 6 },
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
