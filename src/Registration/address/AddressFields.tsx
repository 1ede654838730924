/*
 * Draws the fields of a physical address and fills them from a chosen suggestion. The address
 * belongs to the parent: typing goes up through `onEdit`, and a looked-up address through
 * `onFind`. The state kept here is just the suggestion being loaded, which an effect turns into a
 * lookup by place ID. Typing in any field cancels that state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomerAddress } from '@/config/customer';
import { localize } from '@/localization/localize';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { GenericInput } from '@/ui/inputs/plainInputs';
import { Headline } from '@/ui/text/typography';
import { AddressTypeahead } from './AddressTypeahead';
import { type AddressSuggestion, addressLookupByPlaceId } from './addressLookup';
import { type AddressPart, addressLabels, missingParts } from './typedAddress';

interface AddressFieldsProps {
  address: CustomerAddress;
  /**
   * A part that has an entry is drawn as wrong, with the entry as its message.
   */
  errors: Partial<Record<AddressPart, string>>;
  onEdit: (part: AddressPart, text: string) => void;
  /** Gets the whole address of a suggestion. */
  onFind: (address: CustomerAddress) => void;
  customerToken: string;
}

const label = localize('LABEL');

export function AddressFields({ address, errors, onEdit, onFind, customerToken }: AddressFieldsProps) {
  // Undefined while nothing is going on, a suggestion while its address is loading, and 'failed'
  // after a lookup without a usable answer. As 'failed' replaces the suggestion, picking the same
  // one again changes the state and starts a new lookup.
  const [chosen, setChosen] = useState<AddressSuggestion | 'failed'>();
  const isLoading = typeof chosen === 'object';

  // An effect event sees the latest `customerToken` and `onFind` without being a dependency, so a
  // parent that passes a new callback at each render doesn't restart the lookup.
  const load = useEffectEvent(({ placeId }: AddressSuggestion) =>
    whenAnswered(addressLookupByPlaceId(placeId, customerToken), (found) => {
      // An answer that lacks four parts counts as no answer. One with fewer gaps, say just the
      // zip, is still taken over, and the customer fills in the rest.
      const isEmpty = !found || missingParts(found).length === 4;
      setChosen(isEmpty ? 'failed' : undefined);
      if (!isEmpty) onFind(found);
    }),
  );
  // What `whenAnswered` returns serves as the effect's cleanup, so it runs when `chosen` changes
  // or the fields unmount.
  useEffect(() => (typeof chosen === 'object' ? load(chosen) : undefined), [chosen]);

  const edit = (part: AddressPart) => (text: string) => {
    // What is typed while an address is on its way counts more.
    setChosen(undefined);
    onEdit(part, text);
  };

  const field = (part: AddressPart) => (
    <GenericInput
      label={addressLabels[part]}
      value={address[part] ?? ''}
      onChangeValue={edit(part)}
      showError={errors[part] !== undefined}
      errorMessage={errors[part]}
    />
  );
  // A failed lookup is reported at the first line and takes precedence over that line's own error
  // until the next edit or choice.
  const firstError =
    chosen === 'failed'
      ? label('This address could not be loaded. Please type it in or try again.')
      : errors.address1;

  return (
    <View style={styles.aboveSiblings}>
      <Headline style={styles.heading}>{label('Physical Address')}</Headline>
      <AddressTypeahead
        customerToken={customerToken}
        textInputLabel={addressLabels.address1}
        textInputValue={address.address1 ?? ''}
        onChangeTextInputValue={edit('address1')}
        onPressDropdownItem={setChosen}
        showError={firstError !== undefined}
        errorMessage={firstError}
        hintMessage={isLoading ? label('Loading') : undefined}
      />
      {field('address2')}
      <View style={styles.row}>
        <View style={styles.city}>{field('city')}</View>
        <View style={styles.state}>{field('state')}</View>
      </View>
      {field('zip')}
    </View>
  );
}

const styles = StyleSheet.create({
  aboveSiblings: { zIndex: 1 },
  heading: { marginBottom: 16 },
  row: { flexDirection: 'row', gap: 16 },
  city: { flex: 2 },
  state: { flex: 1 },
});
