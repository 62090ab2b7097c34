/*
 * Showcases for the address field: one prints all parts of the chosen address beneath it, joined
 * by dots, and the other starts with a text and an error, and ignores what is chosen.
 */
import { noAction, SampleOwner, type Samples } from '../samples';
import { AppText } from '../text';
import { AddressAutocompleteInput } from '.';

export const samples: Samples = {
  'Type "12 a"': () => (
    <SampleOwner initial="Nothing chosen yet">
      {(chosen, set) => (
        <>
          <AddressAutocompleteInput
            label="Home address"
            onSelectAddress={(address) => set(Object.values(address).join(' · '))}
          />
          <AppText color="white">{chosen}</AppText>
        </>
      )}
    </SampleOwner>
  ),
  'With an error': () => (
    <AddressAutocompleteInput
      error
      initialValue="PO Box 7"
      label="Billing address"
      onSelectAddress={noAction}
    />
  ),
};
