/*
 * Lists the saved payment methods with a button to remove them, and below them the services that
 * are yet to come. The list reads the methods from the store, and this screen changes them there:
 * it dispatches the removal and then loads the methods again, upon which the rows follow. The
 * question whether to remove comes earlier, in the row itself.
 */
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { myPaymentMethods, type PaymentMethod, removePaymentMethod } from '@/state/wallet';
import { DashedRule } from '@/ui/decoration';
import { Picture } from '@/ui/images';
import { ShownOnceLoaded } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PaymentMethodsList } from './payment_methods_list';

/**
 * Only for show: these rows have no press handler. The name is also the React key, so it must stay
 * unique.
 */
const COMING_SOON = [
  { name: 'Google Pay', logo: walletImages.google_pay },
  { name: 'Mastercard', logo: walletImages.mastercard },
];

/** The saved ways to pay, each of which can be removed. */
export function WalletPaymentMethodsScreen() {
  const { secondaryText } = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();

  // Called after the user has said yes, so it doesn't ask again.
  const remove = async (method: PaymentMethod) => {
    const { errors } = await dispatch(removePaymentMethod(method));
    // An empty list of errors still counts as a failure, as an array is truthy; its missing first
    // text then reads `Error: Unknown`.
    if (errors) showToast({ icon: 'error', text: `Error: ${errors[0] || 'Unknown'}` });
    // Runs after a failure too, so that the rows show what is really saved and not what the
    // removal was meant to leave.
    await dispatch(myPaymentMethods());
  };

  return (
    <CollapsingTitleScreen title="Payment methods">
      <ShownOnceLoaded style={styles.content}>
        <View style={styles.heading}>
          <Picture size={20} source={walletImages.credit_card_icon} tintColor={secondaryText} />
          <AppText role="heading" style={styles.label}>
            CURRENT PAYMENT METHODS
          </AppText>
        </View>
        <PaymentMethodsList onDelete={remove} />
        <AppText role="heading" style={[styles.label, styles.later]}>
          COMING SOON
        </AppText>
        {COMING_SOON.map(({ name, logo }) => (
          <View key={name}>
            <View style={styles.row}>
              <Picture source={logo} style={styles.logo} />
              <AppText style={styles.name}>{name}</AppText>
            </View>
            <DashedRule />
          </View>
        ))}
      </ShownOnceLoaded>
    </CollapsingTitleScreen>
  );
}

/**
 * `minHeight` lets a row grow with larger text, where a fixed height would cut it off.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  label: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 12,
    letterSpacing: 0.5,
    color: theme.secondaryText,
  },
  later: { marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  logo: { width: 32, height: 19 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.secondaryText },
}));
