/*
 * Lists why the app needs the permissions that were refused, and offers the way to the settings.
 * The messages come from the caller, and the component keeps no state of its own. Colours are
 * looked up in the theme at each render.
 */
import { View } from 'react-native';
import { leadToSettings } from '@/core/prompts';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { Row, SafeAreaBottomContainer } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface PermissionRejectedProps {
  /** One for each permission that the user has refused for good. */
  messages: string[];
  onClose: () => void;
}

/**
 * Messages double as keys, so each must be different. An empty list still draws the card, with
 * only the button in it.
 */
export function AndroidPermissionRejectedModal({ messages, onClose }: PermissionRejectedProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();

  const openSettings = () => {
    // The modal is told to close before the settings are brought up, so it isn't left waiting when
    // the user comes back.
    onClose();
    leadToSettings();
  };

  return (
    <SafeAreaBottomContainer style={styles.frame}>
      <View style={styles.card}>
        {messages.map((message) => (
          <Row key={message} style={styles.line}>
            <Icon color={theme.secondaryText} name="lock-closed" size={18} />
            <AppText style={styles.message}>{message}</AppText>
          </Row>
        ))}
        <Touchable onPress={openSettings} style={styles.button}>
          <AppText style={styles.label}>SETTINGS</AppText>
        </Touchable>
      </View>
    </SafeAreaBottomContainer>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  frame: { paddingHorizontal: 25, paddingBottom: 25 },
  card: {
    gap: 12,
    padding: 20,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  line: { alignItems: 'center', gap: 12 },
  message: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: 'white' },
  button: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, paddingLeft: 16 },
  label: { ...Fonts.Styles.Subhead, color: theme.mint },
}));
