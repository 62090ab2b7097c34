/*
 * Shows the switches of this folder, some left to their own state and some held by a
 * `SampleOwner`, which passes a value and its setter to the children.
 */
import { AppImages } from '@/assets/catalogues/general';
import { LONG_TEXT, noAction, SampleOwner, SampleRow, type Samples } from '../samples';
import { redesignDarkTheme as theme } from '../theme';
import { AppIconSwitch, AppTextSwitch, RoundCheckbox, ThemedSwitch, TitleSwitchRow } from '.';

const words = { colorTextActive: theme.dark, colorTextInactive: theme.gray300 };
/**
 * Off comes first, as index 0 is the unchecked state. `as const` makes this a pair, which the
 * `options` prop demands; a plain array would not fit its type.
 */
const offOn = [
  { ...words, text: 'Off', colorToggleActive: theme.gray200 },
  { ...words, text: 'On', colorToggleActive: theme.mint },
] as const;
const tints = {
  colorIconActive: theme.dark,
  colorIconInactive: theme.gray300,
  colorToggleActive: theme.aqua,
};
/**
 * The words appear on the knob beside the icon, hence the ratio of 2.4 in the sample below: a
 * square knob would have no room for them.
 */
const icons = [
  { ...tints, icon: AppImages.lock, text: 'SHUT' },
  { ...tints, icon: AppImages.invite, text: 'OPEN' },
] as const;

export const samples: Samples = {
  'With words': () => (
    <SampleRow>
      <AppTextSwitch options={offOn} />
      <AppTextSwitch options={offOn} value={1} />
    </SampleRow>
  ),
  'With icons': () => <AppIconSwitch aspectRatio={2.4} options={icons} value={1} width={112} />,
  "The platform's, and a checkbox": () => (
    <SampleRow>
      {[true, false].map((initial) => (
        <SampleOwner initial={initial} key={`${initial}`}>
          {(value, set) => (
            <>
              <ThemedSwitch accessibilityLabel="Agree" onValueChange={set} value={value} />
              <RoundCheckbox accessibilityLabel="I agree" onChange={set} value={value} />
            </>
          )}
        </SampleOwner>
      ))}
    </SampleRow>
  ),
  // The first row gets its new value back from its owner. In the second a press goes to the
  // confirmation function, and the knob stays put unless that calls the `toggle` it is given.
  Rows: () => (
    <>
      <SampleOwner initial={true}>
        {(selected, set) => (
          <TitleSwitchRow
            description="When a trade is offered"
            onSelectedChange={set}
            selected={selected}
            title="Trades"
          />
        )}
      </SampleOwner>
      <TitleSwitchRow
        confirmationFunction={noAction}
        description="Never confirmed"
        title={LONG_TEXT}
      />
    </>
  ),
};
