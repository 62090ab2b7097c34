/*
 * Shows the checkbox captcha in a sheet and closes the sheet after a token has come. Tokens pass
 * through deliver on their way to the caller, errors go straight to onError, and a failed load
 * only changes the text above the widget.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppWindowDimensions } from '@/ui/hooks';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { CheckboxRecaptcha, type CheckboxRecaptchaProps } from './checkbox_recaptcha';

interface ReCaptchaModalProps extends Pick<CheckboxRecaptchaProps, 'onReceiveToken' | 'onError'> {
  modalTitle?: string;
  modalDescription?: string;
  loadCaptchaFailedDescription?: string;
  onClose: () => void;
}

/**
 * A window 800 high gives a sheet of 630, and one 500 high a sheet of 500.
 */
const GREATEST_HEIGHT = 630;

export function ReCaptchaModal(props: ReCaptchaModalProps) {
  const { height } = useAppWindowDimensions();
  // Nothing here sets this back to false, so the failure text stays until the sheet is drawn anew.
  const [hasFailedToLoad, setHasFailedToLoad] = useState(false);

  const deliver = (token: string) => {
    props.onReceiveToken?.(token);
    // Closing waits for a later turn, so the token is out first. A caller that takes closing as
    // "unsolved", as useCaptcha does, would otherwise lose it.
    setTimeout(props.onClose);
  };

  return (
    <SheetCard
      onClose={props.onClose}
      style={{ height: Math.min(height, GREATEST_HEIGHT) }}
      title={props.modalTitle}
    >
      {!!props.modalDescription && (
        <AppText aria-live="polite" style={styles.description}>
          {hasFailedToLoad ? props.loadCaptchaFailedDescription : props.modalDescription}
        </AppText>
      )}
      <CheckboxRecaptcha
        onError={props.onError}
        onLoadFailed={() => setHasFailedToLoad(true)}
        onReceiveToken={deliver}
      />
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  description: {
    ...Fonts.Styles.Body1,
    marginHorizontal: 24,
    marginBottom: 20,
    textAlign: 'center',
    color: ColorsV2.APP_LIGHT_GREY_BLUE,
  },
});
