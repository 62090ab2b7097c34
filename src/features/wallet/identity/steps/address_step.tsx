/*
 * Asks for the postal address, with street suggestions or as plain text fields. `address` is what
 * goes on to the wizard, while `street` is the text in the suggestion field; NEXT stays disabled
 * until the two agree. Choosing a suggestion fills both and the other fields too, and the switch
 * copies one into the other so that no typed text is lost. Drafts go to useKeptAnswers, and goOn
 * tests the state before it hands the address over.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { readStateCode } from '@/rules/wallet';
import { GradientButton } from '@/ui/buttons';
import { AddressAutocompleteInput, type Focusable, LabeledTextInput } from '@/ui/inputs';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { QuestionPage, StrongText } from '../../question_page';
import { fieldStyles } from './field_styles';
import type { StepProps } from './step_props';
import { useKeptAnswers } from './use_kept_answers';

/**
 * The keys double as property names of the address, which is why they must stay literal types. The
 * order is also the order in which the keyboard's next key moves through the fields.
 */
const FIELDS = [
  { key: 'address1', label: 'address line 1', placeholder: 'Enter street address' },
  {
    key: 'address2',
    label: 'address line 2 (optional)',
    placeholder: 'Enter apartment, suite, unit, etc',
  },
  { key: 'city', label: 'city', placeholder: 'Enter city' },
  { key: 'region', label: 'state', placeholder: 'Enter state' },
  { key: 'postalCode', label: 'zip code', placeholder: 'Enter zip code' },
] as const;

/**
 * The street has to come first: it is drawn apart from the rest because it has two forms.
 */
const [STREET, ...OTHERS] = FIELDS;
/**
 * Leaves out address2, which is optional.
 */
const REQUIRED = ['address1', 'city', 'region', 'postalCode'] as const;
const LONGEST_LINE = 60;

export function Address(step: StepProps) {
  const { inputData, assignDataAndStep } = step;
  const styles = themed.useThemedStyles();
  // Missing answers start as empty strings, so the inputs stay controlled and trim can be called
  // on them. The country has no field: it comes from earlier answers or from a chosen suggestion.
  const [address, setAddress] = useState({
    address1: inputData.address1 ?? '',
    address2: inputData.address2 ?? '',
    city: inputData.city ?? '',
    region: inputData.region ?? '',
    postalCode: inputData.postalCode ?? '',
    country: inputData.country,
  });
  const [stateFault, setStateFault] = useState<string>();
  const [isPlain, setIsPlain] = useState(false);
  // With suggestions, only a chosen one counts as the street address.
  const [street, setStreet] = useState(inputData.typedStreet ?? address.address1);
  // The initial value for the suggestion field, kept apart from `street` so that it doesn't change
  // with each letter typed.
  const [firstStreet, setFirstStreet] = useState(street);
  // Keeps a half-typed street as well, so that coming back shows it still unchosen. In plain mode
  // address1 already is the typed text, and `street` may be stale, so it is left out.
  useKeptAnswers(step, { ...address, typedStreet: isPlain ? undefined : street });
  const fields = useRef<(Focusable | null)[]>([]);

  // If "12 Oak St" was chosen and the user then types "12 Oak St 5", the two differ and NEXT is
  // disabled until another choice. In plain mode there is nothing to choose.
  const isUnchosen = !isPlain && street !== address.address1;
  // A field of nothing but spaces counts as empty.
  const isWhole = REQUIRED.every((key) => address[key].trim()) && !isUnchosen;
  // Any edit removes the complaint about the state, which may no longer apply. Merging into the
  // held value keeps the fields that aren't named in the changes.
  const change = (changes: Partial<typeof address>) => {
    setStateFault(undefined);
    setAddress((held) => ({ ...held, ...changes }));
  };

  const goOn = () => {
    // The keyboard's go key on the zip code comes here too, without passing the button's disabled
    // state.
    if (!isWhole) return;
    // Serves only as a test: the region goes on as it was entered, not as the code read from it.
    if (!readStateCode(address.region)) {
      setStateFault('Please enter a U.S. state');
      return;
    }
    AnalyticsTracker.trackKycStep('complete_address');
    assignDataAndStep(address);
  };
  // Switching to plain mode makes the typed street the address, chosen or not. Switching back does
  // the reverse: "5 Elm Rd" typed by hand becomes `street` too, so it counts as chosen and needn't
  // be looked up again.
  const switchSuggestions = (isOff: boolean) => {
    setIsPlain(isOff);
    if (isOff) {
      change({ address1: street });
      return;
    }
    setStreet(address.address1);
    // The suggestion field is mounted anew after the switch and takes its text from here.
    setFirstStreet(address.address1);
  };

  return (
    <QuestionPage
      footer={<GradientButton disable={!isWhole} onPress={goOn} text="NEXT" />}
      hasInfoIcon
      text={
        <AppText inheritStyles>
          {'Enter your address as it appears on your '}
          <StrongText>state-issued ID.</StrongText>
        </AppText>
      }
      title="What's your address?"
    >
      <View style={fieldStyles.fields}>
        {isPlain ? (
          <LabeledTextInput
            autoComplete="street-address"
            label={STREET.label}
            maxLength={LONGEST_LINE}
            onChangeText={(address1) => change({ address1 })}
            onSubmitEditing={() => fields.current[0]?.focus()}
            placeholder={STREET.placeholder}
            returnKeyType="next"
            submitBehavior="submit"
            type="dark"
            value={address.address1}
          />
        ) : (
          <View>
            <AddressAutocompleteInput
              initialValue={firstStreet}
              label={STREET.label}
              onSelectAddress={(chosen) => {
                // Has to be the same text as address1 below, or the choice would count as
                // unchosen.
                setStreet(chosen.address);
                change({
                  address1: chosen.address,
                  city: chosen.city,
                  region: chosen.state,
                  postalCode: chosen.postal,
                  country: chosen.country,
                });
              }}
              placeholder={STREET.placeholder}
              textInputProps={{
                autoComplete: 'street-address',
                autoFocus: true,
                maxLength: LONGEST_LINE,
                onChangeText: setStreet,
                style: styles.street,
              }}
            />
            {isUnchosen && (
              <AppText style={styles.hint}>
                Choose a suggestion. If none fits, disable autocomplete below and type your address.
              </AppText>
            )}
          </View>
        )}
        {OTHERS.map(({ key, label, placeholder }, index) => (
          <LabeledTextInput
            error={key === 'region' ? stateFault : undefined}
            key={key}
            label={label}
            maxLength={LONGEST_LINE}
            onChangeText={(text) => change({ [key]: text })}
            onSubmitEditing={key === 'postalCode' ? goOn : () => fields.current[index + 1]?.focus()}
            placeholder={placeholder}
            ref={(field) => {
              // Positions follow OTHERS, without the street: address2 is 0 and the zip code is 3.
              // So the plain street field focuses 0, and the city, at 1, focuses the state at 2.
              fields.current[index] = field;
            }}
            returnKeyType={key === 'postalCode' ? 'go' : 'next'}
            submitBehavior="submit"
            type="dark"
            value={address[key]}
          />
        ))}
        <View style={styles.choice}>
          <AppText style={styles.label}>Disable Autocomplete</AppText>
          <ThemedSwitch
            accessibilityLabel="Disable Autocomplete"
            onValueChange={switchSuggestions}
            value={isPlain}
          />
        </View>
      </View>
    </QuestionPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  street: { fontSize: 18 },
  hint: { ...Fonts.Styles.Body3, marginTop: 6, color: theme.secondaryText },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  label: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
