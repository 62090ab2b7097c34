/*
 * Collects examples of the pickers and option lists under readable names. Sheets that are driven
 * by props go through Opener, which hands them what they need to open and close, while the others
 * are opened by a message to the global modal. Nearly all answers end in the same toast, so that a
 * press shows what a component reports.
 */
import { useState } from 'react';
import { closeGlobalModal, openGlobalModal, showToast } from '@/core/message_bus';
import { OutlineButton } from '../buttons';
import { HorizontalOptionPicker, VerticalOptionList } from '../options';
import type { Samples } from '../samples';
import { type Opened, Opener } from '../sheets/sample_opener';
import {
  CountryCodeSelector,
  DatePickerModal,
  DropdownSelect,
  MultiSliderModal,
  RadioSelectionModal,
} from '.';

/**
 * Turns whatever it gets into text: a range of 0 and 150 reads "0,150", and a Date reads as its
 * full text.
 */
const tell = (choice: unknown) => showToast({ text: `Chosen: ${choice}` });

/**
 * The values are text because the global picker accepts nothing else as a value.
 */
const sizes = [4, 6, 8, 10, 12, 14, 16, 18, 20, 32].map((teams) => ({
  value: String(teams),
  name: `${teams} teams`,
}));

/**
 * The first value is 0, so the sample also shows that 0 can be a selected value. Descriptions are
 * optional, and the last option can't be chosen.
 */
const waivers = [
  { value: 0, name: 'Rolling', description: 'Whoever wins a claim goes to the end of the line.' },
  { value: 1, name: 'Reverse standings' },
  { value: 2, name: 'Bidding', description: 'Not while the draft is running.', disable: true },
];

/**
 * Has to hold the choice itself, since DropdownSelect shows what its owner passes and would
 * otherwise stay on 12.
 */
function Dropdown() {
  const [size, setSize] = useState('12');
  return <DropdownSelect headerText="Size" items={sizes} onSelect={setSize} selectedValue={size} />;
}

/**
 * The start values are a new array on every render. That does no harm, as the modal compares the
 * numbers in it.
 */
const BuyIn = (sheet: Opened) => (
  <MultiSliderModal
    {...sheet}
    buttonText="Apply"
    initValues={[0, 150]}
    maxValue={500}
    onConfirm={tell}
    sport="nfl"
    subTitle="What each manager pays to take part."
    title="Buy-in"
  />
);

/**
 * Months count from 0, so the earliest day is 1 January 2020. Today can still be chosen, because
 * the picker drops the time of day from its limits.
 */
const Day = (sheet: Opened) => (
  <DatePickerModal
    {...sheet}
    earliest={new Date(2020, 0, 1)}
    latest={new Date()}
    onConfirm={tell}
    title="Start date"
  />
);

const Sizes = (sheet: Opened) => (
  <RadioSelectionModal
    {...sheet}
    allowMultiselect
    items={sizes}
    onConfirm={tell}
    subTitle="Choose as many as you like."
    title="League size"
    wrap
  />
);

const openPicker = () =>
  openGlobalModal({
    modal: 'picker',
    modalParams: {
      modalTitle: 'League size',
      pickerData: sizes.map(({ value, name }) => ({ value, label: name })),
      selectedValue: '14',
      // The picker doesn't close itself, so its owner does; the toast is handed over as a callback
      // of the closing.
      onValueChange: (size) => closeGlobalModal(() => tell(size)),
    },
  });

const openTime = () =>
  openGlobalModal({
    modal: 'time_picker',
    modalParams: {
      modalTitle: 'Pause the draft',
      modalDescription: 'The clock stops at this time every night.',
      selectedValue: new Date(2026, 8, 1, 22, 30),
      // Keeps the hours and minutes: "22:30:00 GMT..." becomes "22:30".
      onValueChange: (time) => tell(time.toTimeString().slice(0, 5)),
    },
  });

/**
 * Opens the same modal as openTime, but with an earliest moment and no selected value.
 */
const openMoment = () =>
  openGlobalModal({
    modal: 'time_picker',
    modalParams: {
      modalTitle: 'Draft start time',
      earliest: new Date(),
      // Includes the date, which matters here as much as the time.
      onValueChange: (time) => tell(time.toLocaleString()),
    },
  });

const openSeason = () =>
  openGlobalModal({
    modal: 'select_season',
    modalParams: { seasons: ['2026', '2025', '2024'], selected: '2025', onSelect: tell },
  });

export const samples: Samples = {
  Dropdown,
  'Option list': () => <VerticalOptionList items={waivers} onSelected={tell} selectedValue={0} />,
  'Option cards': () => (
    <HorizontalOptionPicker
      items={sizes.map(({ value }) => ({ value, name: value, description: 'teams' }))}
      label="Teams"
      onSelected={tell}
      selectedValue="8"
    />
  ),
  // The selector reports two codes and the toast takes the first, so choosing Austria says
  // "Chosen: AT".
  Country: () => <CountryCodeSelector countryCode="US" dialCode="+1" onPress={tell} />,
  'A range of amounts': () => <Opener sheet={BuyIn} text="Range" />,
  'Several options': () => <Opener sheet={Sizes} text="Radio" />,
  'A day': () => <Opener sheet={Day} text="Day" />,
  'One value': () => <OutlineButton height={44} onPress={openPicker} text="Picker" />,
  'A time of day': () => <OutlineButton height={44} onPress={openTime} text="Time" />,
  'A moment of the year': () => <OutlineButton height={44} onPress={openMoment} text="Moment" />,
  'A season': () => <OutlineButton height={44} onPress={openSeason} text="Season" />,
};
