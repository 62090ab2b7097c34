/*
 * Collects a postal address and leaves the page, the amount and the sending to
 * OfflineWithdrawalMethod. The texts held by useTextFields fill the inputs, decide whether the
 * button works, and go into the request under the type 'check'.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { LabeledTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type OfflineWithdrawal, OfflineWithdrawalMethod } from './offline_withdrawal_method';
import { useTextFields } from './use_text_fields';

/**
 * The type of field(...) comes from these keys, so an input can only be drawn for a name that
 * stands here. Each key is sent, a blank one too.
 */
const EMPTY = { address1: '', address2: '', city: '', locationState: '', zip: '' };

/** Asks where a check should be sent. */
export function OfflineWithdrawalCheckScreen(withdrawal: OfflineWithdrawal) {
  const styles = themed.useThemedStyles();
  const userEmail = useAppSelector(({ auth }) => auth.user?.email ?? '');
  const { values: address, field } = useTextFields(EMPTY);
  // The second address line may stay blank, so it is left out of what the button waits for. With
  // the other four filled and address2 '', the button works, and address2 is still sent, as ''.
  const { address2: _, ...required } = address;

  return (
    <OfflineWithdrawalMethod
      {...withdrawal}
      disableConfirmButton={!Object.values(required).every((text) => text.trim())}
      fieldInputValues={{ withdrawalType: 'check', userEmail, ...address }}
      fields={
        <>
          <AppText style={styles.caption}>send check to:</AppText>
          <LabeledTextInput {...field('address1', 'address 1')} autoComplete="address-line1" />
          <LabeledTextInput {...field('address2', 'address 2')} autoComplete="address-line2" />
          <View style={styles.place}>
            <View style={styles.city}>
              <LabeledTextInput {...field('city', 'city')} />
            </View>
            <View style={styles.state}>
              <LabeledTextInput {...field('locationState', 'state')} autoCapitalize="characters" />
            </View>
            <View style={styles.zip}>
              <LabeledTextInput
                {...field('zip', 'zip')}
                autoComplete="postal-code"
                keyboardType="number-pad"
              />
            </View>
          </View>
        </>
      }
      subtitleText="Takes up to 10-15 business days"
      titleText="Withdraw via Check"
    />
  );
}

/**
 * City, state and zip share what the two gaps leave in the ratio 5 : 2 : 3. Of 332 points, 32 go
 * to the gaps, and the rest is split into 150, 60 and 90.
 */
const themed = createThemedStyleSheet((theme) => ({
  caption: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  place: { flexDirection: 'row', gap: 16 },
  city: { flex: 5 },
  state: { flex: 2 },
  zip: { flex: 3 },
}));
