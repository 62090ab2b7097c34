import { useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { toReasons } from '@/core/api';
import { type Operation, useAppDispatch } from '@/core/store';
import { getPromoById, type PromoDetail } from '@/state/dfs';
import { getLocation } from '@/state/location';
import { getIsWalletPromoCodeValid } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { useKeyboardHidden, useTimeout } from '@/ui/hooks';
import { SheetCard } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';
import { PromoCodeField } from './promo_code_field';

interface WalletPromoCodeEntryModalProps {
  onUpdatePromo: (promo: PromoDetail) => void;
  onClose: () => void;
}

/** On Android a field that asks for the keyboard before the sheet has risen doesn't get it. */
const FIELD_DELAY = Platform.OS === 'android' ? 200 : null;

interface Answer {
  promo?: PromoDetail;
  error?: string;
}

const firstOf = (errors: readonly string[]) => toReasons(errors)[0] ?? 'Error';

/** Whether the code holds where the user is, and what it brings. */
const findPromo =
  (code: string): Operation<Promise<Answer>> =>
  async (dispatch) => {
    const place = await dispatch(getLocation()).catch(() => undefined);
    const { state: region, country } = place ?? {};
    if (place?.errors || !region || !country) return { error: 'Error confirming your location' };
    const { errors } = await dispatch(getIsWalletPromoCodeValid(code, { region, country }));
    if (errors) return { error: firstOf(errors) };
    const { data, errors: failures } = await dispatch(getPromoById(code));
    if (failures) return { error: firstOf(failures) };
    // Under the code that was typed the promotion is asked for later.
    return data?.type ? { promo: { ...data, promoId: code } } : {};
  };

/** Takes a promotion's code, checks it, and gives back what it brings. */
export function WalletPromoCodeEntryModal({
  onUpdatePromo,
  onClose,
}: WalletPromoCodeEntryModalProps) {
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [refused, setRefused] = useState({ code: '', error: '' });
  const [isLoading, setIsLoading] = useState(false);
  const [hasField, setHasField] = useState(FIELD_DELAY === null);
  useTimeout(() => setHasField(true), FIELD_DELAY);
  // Android's back button closes the keyboard and leaves the field focused, so that no press reopens it.
  useKeyboardHidden(() => Platform.OS === 'android' && Keyboard.dismiss());
  const error = refused.code === code ? refused.error : '';

  const submit = async () => {
    if (isLoading) return;
    setIsLoading(true);
    const answer = await dispatch(findPromo(code));
    setIsLoading(false);
    if (answer.error) {
      setRefused({ code, error: answer.error });
      return;
    }
    if (answer.promo) onUpdatePromo(answer.promo);
    onClose();
  };

  return (
    <SheetCard
      footer={
        <GradientButton
          disable={!code || !!error}
          loading={isLoading}
          loadingColor={theme.backgroundDark}
          onPress={submit}
          text="CONTINUE"
        />
      }
      onClose={onClose}
      title="Add promo code"
    >
      <View style={styles.content}>
        <PromoCodeField
          autoFocus
          editable={!isLoading}
          error={error}
          isWaiting={!hasField}
          onChangeText={setCode}
          onSubmitEditing={() => code && !error && submit()}
          value={code}
        />
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, paddingHorizontal: 16 } });
