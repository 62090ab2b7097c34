import { useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { type Failure, toReasons } from '@/core/api';
import { type Operation, useAppDispatch } from '@/core/store';
import { getPromoById, type PromoDetail } from '@/state/dfs';
import { getLocation } from '@/state/location';
import { getIsWalletPromoCodeValid } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { useKeyboardHidden, useTimeout } from '@/ui/hooks';
import { SheetCard } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';
import { PromoCodeField, UNKNOWN_CODE } from './promo_code_field';

interface WalletPromoCodeEntryModalProps {
  onUpdatePromo: (promo: PromoDetail) => void;
  onClose: () => void;
}

/** On Android a field that asks for the keyboard before the sheet has risen doesn't get it. */
const FIELD_DELAY = Platform.OS === 'android' ? 200 : null;

interface Answer {
  promo?: PromoDetail;
  error?: string;
  /** The platform has said no. Without an answer, the same code can be sent again. */
  isRefused?: boolean;
}

const explain = ({ errors = [], errors_with_code: refusals }: Partial<Failure>): Answer => ({
  error: toReasons(errors)[0] ?? 'Error',
  isRefused: !!refusals?.length,
});

/** Whether the code holds where the user is, and what it brings. */
const findPromo =
  (code: string): Operation<Promise<Answer>> =>
  async (dispatch) => {
    const place = await dispatch(getLocation()).catch(() => undefined);
    const { state: region, country } = place ?? {};
    if (place?.errors || !region || !country) return { error: 'Error confirming your location' };
    const check = await dispatch(getIsWalletPromoCodeValid(code, { region, country }));
    if (check.errors) return explain(check);
    if (!check.data.is_eligible_for_promo) return { error: UNKNOWN_CODE, isRefused: true };
    const { data, ...failure } = await dispatch(getPromoById(code));
    if (failure.errors) return explain(failure);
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
  const [last, setLast] = useState<Answer & { code: string }>({ code: '' });
  const [isLoading, setIsLoading] = useState(false);
  const [hasField, setHasField] = useState(FIELD_DELAY === null);
  useTimeout(() => setHasField(true), FIELD_DELAY);
  // Android's back button closes the keyboard and leaves the field focused, so that no press reopens it.
  useKeyboardHidden(() => Platform.OS === 'android' && Keyboard.dismiss());
  const { error = '', isRefused = false }: Answer = last.code === code ? last : {};

  const submit = async () => {
    if (isLoading) return;
    setIsLoading(true);
    const answer = await dispatch(findPromo(code));
    setIsLoading(false);
    if (answer.error) {
      setLast({ ...answer, code });
      return;
    }
    if (answer.promo) onUpdatePromo(answer.promo);
    onClose();
  };

  return (
    <SheetCard
      footer={
        <GradientButton
          disable={!code || isRefused}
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
          onSubmitEditing={() => code && !isRefused && submit()}
          value={code}
        />
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, paddingHorizontal: 16 } });
