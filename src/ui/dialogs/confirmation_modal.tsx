/*
 * Asks a question on a modal screen of its own and runs the given callback only when the filled
 * button is pressed. Both buttons go through one function, which closes the screen through
 * navigation, so the caller need not do so.
 */
import { useNavigation } from '@react-navigation/native';
import { Pill } from '../buttons';
import { DragScrollView } from '../drag';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { Row, SafeAreaBottomContainer } from '../layout';
import { OverlayModal } from '../sheets';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

interface ConfirmationModalProps {
  title: string;
  description: string;
  onConfirm?: () => void;
}

/**
 * In a window 800 high the content is at least 256 high. A short description grows to fill that,
 * which keeps the buttons at the bottom; a longer one makes the content taller, and it scrolls.
 */
const SHARE_OF_WINDOW = 0.32;

/** The screen that asks "are you sure?". Leaving it any other way than by its button means no. */
export function ConfirmationModal({ title, description, onConfirm }: ConfirmationModalProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const minHeight = useAppWindowDimensions().height * SHARE_OF_WINDOW;

  const answer = (action?: () => void) => {
    // It can still be pressed while it slides away.
    if (!navigation.isFocused()) return;
    // The action is not awaited, so the screen closes while asynchronous work may still be
    // running. If it throws at once, the screen stays open.
    action?.();
    navigation.goBack();
  };
  // A plain function rather than a component: defined anew on each render, a component would be
  // remounted every time.
  const button = (text: string, isFilled: boolean, action?: () => void) => (
    <Pill
      height={48}
      onPress={() => answer(action)}
      style={[styles.button, isFilled && styles.filled]}
    >
      <AppText style={[styles.label, isFilled && styles.filledLabel]}>{text}</AppText>
    </Pill>
  );

  return (
    <OverlayModal label={title}>
      <SafeAreaBottomContainer style={styles.card}>
        <DragScrollView contentContainerStyle={[styles.content, { minHeight }]}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          <AppText style={styles.description}>{description}</AppText>
          <Row style={styles.buttons}>
            {button('BACK', false)}
            {button('CONFIRM', true, onConfirm)}
          </Row>
        </DragScrollView>
      </SafeAreaBottomContainer>
    </OverlayModal>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { flexShrink: 1, backgroundColor: theme.backgroundCard },
  content: { padding: 24, gap: 12 },
  title: { ...Fonts.Styles.H4, color: theme.primaryText },
  description: { ...Fonts.Styles.Body2, flexGrow: 1, lineHeight: 20, color: theme.secondaryText },
  buttons: { gap: 12, marginTop: 12 },
  button: { flex: 1, borderWidth: 1, borderColor: theme.salmon },
  filled: { backgroundColor: theme.salmon },
  label: { ...Fonts.Styles.ButtonLarge, color: theme.salmon },
  filledLabel: { color: theme.dark },
}));
