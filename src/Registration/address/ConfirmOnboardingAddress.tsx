/*
 * Shows the address on file and saves it once the customer confirms it. Two copies are kept:
 * `confirmed` is what the card shows and what gets saved, while `draft` is what the modal edits.
 * Opening the modal copies the first into the second, and Save copies it back if no part is
 * missing. Nothing is sent to `onSaveAddress` until Confirm is pressed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CustomerAddress } from '@/config/customer';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomView, ErrorText, FlexContainer, Prompt, Title } from '@/ui/forms/RegistrationFormStyles';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { AddressFields } from './AddressFields';
import { EditableCard } from './EditableCard';
import { EditInfoModal } from './EditInfoModal';
import {
  type AddressViewProps,
  addressLabels,
  isBlank,
  isRequired,
  isZipCode,
  missingParts,
  trimmedAddress,
} from './typedAddress';

/** Shows the address on file; it can be changed before it is confirmed. */
export function ConfirmOnboardingAddress({ address, error, customerToken, onSaveAddress }: AddressViewProps) {
  // Takes the `address` prop only on mount; a later change of the prop doesn't reach the card.
  const [confirmed, setConfirmed] = useState(address);
  const [draft, setDraft] = useState(address);
  const [isEditing, setEditing] = useState(false);
  // Trims here too, because an address that was never edited hasn't been through `keep`.
  const [save, isSaving] = useBusyAction(() => onSaveAddress(trimmedAddress(confirmed)), ignore);
  // One line for each missing part. It is shown in preference to `error`.
  const [gaps, setGaps] = useState<string>();

  const confirm = () => {
    const missing = missingParts(confirmed);
    // With city and zip missing this gives two lines. With nothing missing it gives an empty
    // string, which is falsy, so `error` from the parent can show again.
    setGaps(missing.map(isRequired).join('\n'));
    if (missing.length === 0) save();
  };

  const edit = () => {
    // Starts over from the confirmed address, which drops whatever was typed in a modal that was
    // closed without saving.
    setDraft(confirmed);
    setEditing(true);
  };

  const keep = () => {
    // The modal stays open while a part is missing; `judge` already marks the gaps in its fields.
    if (missingParts(draft).length > 0) return;
    setConfirmed(trimmedAddress(draft));
    // The saved draft has no gaps, so messages from an earlier Confirm no longer apply.
    setGaps(undefined);
    setEditing(false);
  };

  const title = localize('TITLE');
  const label = localize('LABEL');
  const { address1, address2, city, state, zip } = confirmed;
  const cityLine = `${city}, ${state} ${zip}`;
  return (
    <FlexContainer testID="ConfirmOnboardingAddress">
      <Title>{title('Confirm the home address of the products that should be protected')}</Title>
      <Prompt>
        {label('This information will be used to show the best servicing options during the claims process.')}
      </Prompt>
      <EditableCard heading={label('Physical Address')} onEdit={edit}>
        <Body>{address1}</Body>
        {!isBlank(address2) && <Body>{address2}</Body>}
        <Body>{cityLine}</Body>
      </EditableCard>
      <ErrorText>{gaps || error}</ErrorText>
      <BottomView>
        <DarkButton
          title={localize('BUTTON')('Confirm')}
          onPress={confirm}
          isLoading={isSaving}
          style={styles.button}
        />
      </BottomView>
      <LoadingOverlay visible={isSaving} />
      <EditInfoModal
        isVisible={isEditing}
        title={title('Edit Address')}
        onPressSave={keep}
        onPressClose={() => setEditing(false)}
        inputForm={
          <AddressFields
            address={draft}
            errors={judge(draft)}
            onEdit={(part, text) =>
              setDraft((before) => ({ ...before, [part]: part === 'zip' ? text.trim() : text }))
            }
            onFind={setDraft}
            customerToken={customerToken}
          />
        }
      />
    </FlexContainer>
  );
}

/**
 * Runs on the draft at each render, so errors follow the typing. The zip entry is spread last: if
 * the zip is both missing and not valid, the "Not a valid" message replaces the "required" one.
 */
const judge = (address: CustomerAddress) => ({
  ...Object.fromEntries(missingParts(address).map((part) => [part, isRequired(part)])),
  ...(!isZipCode(address.zip) && {
    zip: localize('LABEL')('Not a valid {{label}}', { label: addressLabels.zip }),
  }),
});

const styles = StyleSheet.create({ button: { width: '75%', alignSelf: 'center' } });
