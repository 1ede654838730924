/*
 * The sheet for the nickname of an enrolled phone. Its visibility, busy state and failure are read
 * from the store, and only the draft of the name is held locally. Confirming dispatches the update
 * and leaves the rest to the store.
 */
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { FormInput } from '@/ui/inputs/sheetFields/FormInput';
import { HideMobileDeviceDetailsForm, UpdateMobileDevice } from '../actions';
import { Status } from '../records';
import { selectDeviceDetails, selectUserData, seleczUvozavDevices } from '../selectors';
import { FormSheet, FormTitle, useRequiredText } from './formPieces';

/** Renames an enrolled phone. */
export function EdizUvozavDeviceDetailsForm({
  mobileDeviceId,
  nickName,
}: {
  mobileDeviceId: number;
  nickName: string;
}) {
  const dispatch = useAppDispatch();
  const { mobileInventoryId } = useAppSelector(selectUserData);
  const { showMobileDeviceDetailsForm, mobileDeviceDetailsFormError } = useAppSelector(selectDeviceDetails);
  // While the update runs, the field is locked and the sheet is told that it is busy.
  const isBusy = useAppSelector(seleczUvozavDevices).updateMobileDeviceStatus === Status.Loading;
  const name = useRequiredText(nickName);
  const hide = () => dispatch(HideMobileDeviceDetailsForm());

  function confirm() {
    // Comes before the guard, so that a blank name is marked at the field and doesn't just do
    // nothing.
    name.check();
    // Compared with undefined, so an inventory id of 0 would still count.
    if (name.isBlank || mobileInventoryId === undefined) return;
    // The sheet isn't hidden here: after a failure it must still be open, with its message and the
    // typed name, for another try.
    dispatch(UpdateMobileDevice({ inventoryId: mobileInventoryId, id: mobileDeviceId, nickName: name.text }));
  }

  return (
    <FormSheet
      isVisible={showMobileDeviceDetailsForm}
      onDismiss={hide}
      isBusy={isBusy}
      cancel={{ title: 'Cancel', onPress: hide }}
      submit={{ title: 'Confirm', onPress: confirm }}
      failure={{ header: 'Unable to submit form.', isVisible: mobileDeviceDetailsFormError.error }}
    >
      {nickName !== '' && <FormTitle accessibilityRole="header">{nickName}</FormTitle>}
      <FormInput
        {...name.input}
        error={name.isMissed}
        label="Phone Nickname"
        placeholder="e.g. My iPhone"
        editable={!isBusy}
      />
    </FormSheet>
  );
}
