/*
 * Maps names to functions that render the input components in typical and extreme states. Most of
 * the fields are given no value and keep their own text, while the withdrawal amount is held by a
 * SampleOwner, which passes down the amount and its setter. LONG_TEXT shows how errors and
 * contents wrap or get cut.
 */
import { LONG_TEXT, SampleOwner, type Samples } from '../samples';
import { AppText } from '../text';
import {
  AppCodeInput,
  BirthdateTextInput,
  LabeledTextInput,
  PrefixedTextInput,
  RowTextInput,
} from '.';

const tip = (
  <AppText color="white" style={{ padding: 12 }}>
    Everybody in your leagues sees this name.
  </AppText>
);

export const samples: Samples = {
  'With a label': () => (
    <>
      <LabeledTextInput
        label="Team name"
        placeholder="Gridiron Owls"
        subText="Up to 25 letters"
        tooltipContent={tip}
        type="dark"
      />
      <LabeledTextInput
        defaultValue="secret"
        error={LONG_TEXT}
        isPasswordType
        label="Password"
        type="dark"
      />
    </>
  ),
  'An amount': () => (
    <>
      <SampleOwner initial="20">
        {(amount, set) => (
          <PrefixedTextInput
            inputPrefix="$"
            label="Withdraw"
            maxValue="148.50"
            onChangeText={set}
            type="dark"
            value={amount}
          />
        )}
      </SampleOwner>
      <PrefixedTextInput
        defaultValue="5"
        error="At least $10"
        inputPrefix="$"
        label="Deposit"
        type="dark"
      />
    </>
  ),
  // RowTextInput asks for the focus unless told otherwise, so both rows turn that off; otherwise
  // they would compete for it. The second has loading set, which puts a spinner at its right end.
  Rows: () => (
    <>
      <RowTextInput
        autoFocus={false}
        placeholder="Division name"
        rightIcon="trash"
        rightIconLabel="Remove"
      />
      <RowTextInput
        autoFocus={false}
        defaultValue={LONG_TEXT}
        error={LONG_TEXT}
        loading
        placeholder="Question"
      />
    </>
  ),
  'A code, always refused': () => (
    <AppCodeInput codeLength={6} error="That is not the code we sent." label="Verification code" />
  ),
  // The second one shows its date as 07 / 04 / 1990.
  Birthdate: () => (
    <>
      <BirthdateTextInput label="Date of birth" />
      <BirthdateTextInput label="Filled in" prefilledDate="1990-07-04" />
    </>
  ),
};
