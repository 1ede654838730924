/*
 * Joins the fields, the type choice and the two ways of saving into what a device form needs. Each
 * opening refreshes the form's state, and a submit first marks the asked fields as checked, then
 * stops if something is missing. A new device is added and its outcome awaited, while a stored one
 * is edited by an action whose progress and failure come back through the store. So the busy and
 * failure flags each combine local state with store state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { EditDevice, GetDeviceTypes, SetErrorState } from '../actions';
import type { DeviceDetails } from '../details/useDeviceDetails';
import { isDuplicateNickname } from '../failures';
import { CatalogSource, type InventoryDevice, Status } from '../records';
import { selectDeviceDetails, selectDevices, selectError } from '../selectors';
import type { DeviceFormInput } from './formInput';
import { useRequiredText } from './formPieces';
import { useAddDevice } from './useAddDevice';
import { useDeviceTypeChoice } from './useDeviceTypeChoice';

export interface DeviceFormProps extends Pick<DeviceDetails, 'deviceType' | 'catalogSource'> {
  formInput: DeviceFormInput;
  onAdded: (device: InventoryDevice) => void;
}

/** What the device form asks, holds and sends. */
export function useDeviceForm({ formInput, deviceType, catalogSource, onAdded }: DeviceFormProps) {
  const dispatch = useAppDispatch();
  const { showDeviceDetailsForm: isOpen, deviceDetailsFormError } = useAppSelector(selectDeviceDetails);
  const { editDeviceStatus } = useAppSelector(selectDevices);
  const isDuplicate = isDuplicateNickname(useAppSelector(selectError));
  const { add, isAdding } = useAddDevice(onAdded);

  const { id, inventoryId, makeInput, modelInput, nickNameInput, description } = formInput;
  const isNew = id === undefined;
  // Holds for a new device as well, as long as its catalog source isn't the user; make and model
  // can still be asked for then.
  const editNicknameOnly = catalogSource !== CatalogSource.User;
  const make = useRequiredText(makeInput ?? '');
  const model = useRequiredText(modelInput ?? '');
  const nickName = useRequiredText(nickNameInput ?? '');
  const types = useDeviceTypeChoice(deviceType);
  // A new catalog device with make "Aurel" and no model asks for the model alone; once it has an
  // id it asks for neither. The type is also asked for where the device has none.
  const asks = {
    type: !editNicknameOnly || !deviceType,
    make: !editNicknameOnly || (isNew && !makeInput?.trim()),
    model: !editNicknameOnly || (isNew && !modelInput?.trim()),
  };

  const [isTypeChecked, setTypeChecked] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [opening, setOpening] = useState(0);
  /** The name that the user has sent for a stored device is still there at the next opening. */
  const isSent = useRef(false);

  /** Their first load may have failed, and a new device needs one. */
  function loadMissingTypes() {
    if (types.options.length === 0) dispatch(GetDeviceTypes());
  }

  // An effect event sees the latest props and state, so the effect below can depend on `isOpen`
  // alone and doesn't reset the name while the user types.
  const startAnew = useEffectEvent(() => {
    if (!isSent.current) nickName.reset(nickNameInput ?? '');
    // The sent name is kept for one opening only; the one after that starts from `nickNameInput`
    // again unless another edit was sent.
    isSent.current = false;
    setOpening(opening + 1);
    setFailed(false);
    // A name that was refused elsewhere isn't this form's.
    if (isDuplicate) dispatch(SetErrorState({ error: false }));
    loadMissingTypes();
  });
  useEffect(() => {
    if (isOpen) startAnew();
  }, [isOpen]);

  async function onSubmit() {
    // A field that isn't asked for can't hold up the submit, since the user would have no way to
    // fill it in.
    const fields = [nickName, ...(asks.make ? [make] : []), ...(asks.model ? [model] : [])];
    for (const field of fields) field.check();
    setTypeChecked(true);
    loadMissingTypes();
    // A missing type stops only a new device; a stored one can be saved without.
    if (fields.some(({ isBlank }) => isBlank) || (isNew && !types.type)) return;
    // Clears an earlier failure, or shows one at once where there is no inventory to save to.
    setFailed(inventoryId === undefined);
    if (inventoryId === undefined) return;

    isSent.current = !isNew;
    const named = { inventoryId, nickName: nickName.text };
    const described = { ...named, make: make.text, model: model.text, deviceTypeId: types.type?.id };
    if (!isNew) {
      // `chosen` rather than `type`: the device's own type isn't sent back as if it were a change.
      const changes = editNicknameOnly
        ? { ...named, ...(types.chosen && { deviceTypeId: types.chosen.id }) }
        : described;
      dispatch(EditDevice({ device: { ...changes, id } }));
      return;
    }
    const outcome = await add({
      ...described,
      catalogSource,
      deviceTypeCode: deviceType?.code,
      description,
    });
    // A duplicate nickname isn't a general failure; it shows through `isDuplicate`, which is read
    // from the store.
    setFailed(outcome === 'failed');
  }

  return {
    isOpen,
    /** Counts the times that the form came up. */
    opening,
    isNew,
    editNicknameOnly,
    asks,
    make,
    model,
    nickName,
    types,
    errors: {
      makeInputError: make.isMissed,
      modelInputError: model.isMissed,
      nickNameInputError: nickName.isMissed,
      deviceTypeIdInputError: isTypeChecked && isNew && !types.type,
    },
    isDuplicate,
    isBusy: isAdding || editDeviceStatus === Status.Loading,
    hasFailed: hasFailed || deviceDetailsFormError.error,
    onSubmit,
  };
}
