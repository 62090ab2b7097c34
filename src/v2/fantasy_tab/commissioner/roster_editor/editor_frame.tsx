/*
 * Provides the sheet and the footer buttons that the steps of the editor share. Both parts hold no
 * progress of their own: the modal passes in the content, says whether the user may continue and
 * handles the presses. The frame fits its height to the window and the keyboard.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { useAppWindowDimensions, useKeyboardHeight } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const SPACE_ABOVE = 70;
const BUTTON_HEIGHT = 44;

interface EditorFrameProps {
  name: string;
  avatar?: string | null;
  footer?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** The sheet around every step, headed by whose team is edited. */
export function EditorFrame({ name, avatar, footer, onClose, children }: EditorFrameProps) {
  const styles = themed.useThemedStyles();
  // In a window 800 high the sheet takes 730, and with a keyboard of 300 it shrinks to 430, so
  // that the footer stays above the keys.
  const height = useAppWindowDimensions().height - SPACE_ABOVE;
  const { keyboardHeight } = useKeyboardHeight();
  return (
    <SheetCard
      footer={footer}
      heading={
        <Row style={styles.owner}>
          <Avatar avatar={avatar} displayName={name} width={32} />
          <AppText numberOfLines={1} role="heading" style={styles.name}>
            {name}
          </AppText>
        </Row>
      }
      onClose={onClose}
      style={{ height: height - keyboardHeight }}
    >
      <View style={styles.content}>{children}</View>
    </SheetCard>
  );
}

interface EditorFooterProps {
  isLast: boolean;
  canContinue: boolean;
  /**
   * Shown as loading on the last step only, so going back during a request leaves a plain CONTINUE
   * button there.
   */
  isSending: boolean;
  onBack: () => void;
  onContinue: () => void;
}

export function EditorFooter({ isLast, canContinue, isSending, ...props }: EditorFooterProps) {
  const styles = themed.useThemedStyles();
  // In a window 400 wide half is 192, so BACK is 102 wide and CONTINUE 252. CONFIRM has a fixed
  // width of 100, and the row pushes the two buttons to its ends.
  const half = (useAppWindowDimensions().width - 16) / 2;
  return (
    <Row style={styles.footer}>
      <OutlineButton
        height={BUTTON_HEIGHT}
        onPress={props.onBack}
        style={[styles.narrow, { width: half - 90 }]}
        text="BACK"
      />
      <GradientButton
        buttonStyles={styles.narrow}
        disable={!canContinue}
        height={BUTTON_HEIGHT}
        loading={isLast && isSending}
        onPress={props.onContinue}
        shadowHeight={0}
        showDisableGrayBackground
        style={{ width: isLast ? 100 : half + 60 }}
        text={isLast ? 'CONFIRM' : 'CONTINUE'}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  owner: { gap: 12 },
  name: { ...Fonts.Styles.Title, flexShrink: 1, color: theme.primaryText },
  content: { flex: 1 },
  footer: { justifyContent: 'space-between' },
  narrow: { paddingHorizontal: 0 },
}));
