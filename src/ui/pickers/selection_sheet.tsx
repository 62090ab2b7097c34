/*
 * Lays out the common frame of pickers that are confirmed by a button: a title, an optional
 * subtitle, the owner's content and the button beneath it. It holds no state of its own:
 * visibility, closing and confirming all come in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../buttons';
import { BottomSheetModal, SHEET_LOOK } from '../sheets';
import { AppText } from '../text';
import { Fonts, type Gradient, useGetTheme } from '../theme';

export interface SelectionSheetProps {
  title: string;
  subTitle?: string;
  buttonText?: string;
  isVisible: boolean;
  onClose: () => void;
}

/**
 * A modal built on this sheet can pass the props above straight through from its own owner and
 * supply these itself.
 */
interface OwnProps extends SelectionSheetProps {
  /**
   * False disables the button; the content and onClose are passed on as before.
   */
  canConfirm?: boolean;
  onConfirm: () => void;
  children: ReactNode;
}

const GRADIENT: Gradient = ['#33CEB8', '#5ceeda'];

/** A sheet in which something is set first and then confirmed. Confirming does not close it. */
export function SelectionSheet({ buttonText = 'Select', canConfirm = true, ...props }: OwnProps) {
  const { secondaryTextColor } = useGetTheme();
  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      isVisible={props.isVisible}
      onClose={props.onClose}
      title={props.title}
    >
      {!!props.subTitle && (
        <AppText color={secondaryTextColor} style={styles.subTitle}>
          {props.subTitle}
        </AppText>
      )}
      {props.children}
      <GradientButton
        disable={!canConfirm}
        gradient={GRADIENT}
        height={48}
        onPress={props.onConfirm}
        text={buttonText.toUpperCase()}
      />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  subTitle: { ...Fonts.Styles.Body2, lineHeight: 20 },
});
