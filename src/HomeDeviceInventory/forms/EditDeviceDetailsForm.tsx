/*
 * The sheet in which a home device is added or changed. useDeviceForm holds the drafts, the checks
 * and the saving; this component decides what to show and where a submit goes. A type of a mobile
 * kind isn't saved here but handed to the caller, which starts the flow for phones, watches and
 * tablets. Whether the sheet is open comes from the form, and closing goes through the store.
 */
import type { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { useAppDispatch } from '@/services/appStore';
import { FormDropdown } from '@/ui/inputs/sheetFields/FormDropdown';
import { FormInput } from '@/ui/inputs/sheetFields/FormInput';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { styled } from '@/ui/theme/styled';
import { CloseSearch, HideDeviceDetailsForm, SetErrorState } from '../actions';
import { SheetText } from '../ui/texts';
import { FormSheet, FormTitle } from './formPieces';
import { type DeviceFormProps, useDeviceForm } from './useDeviceForm';

const texts = {
  addDevice: localize('TITLE')('Add Device'),
  giveNickname: localize('TITLE')('Give your device a nickname'),
  why: localize('LABEL')('This will help you easily identify the device \nwithin your account.'),
  brand: localize('LABEL')('Brand'),
  model: localize('LABEL')('Model'),
  nickname: localize('LABEL')('Device Nickname'),
  cancel: localize('BUTTON')('Cancel'),
  add: localize('BUTTON')('Add'),
  save: localize('BUTTON')('Save'),
};

const longestNickname = 100;
/**
 * In milliseconds, as setTimeout takes it.
 */
const handOverTime = 500;

interface EditDeviceDetailsFormProps extends DeviceFormProps {
  /**
   * Called in place of saving when the chosen type has a mobile kind.
   */
  addNewPhoneSmartWatchTablet: (kind: DeviceType) => void;
}

/** Adds a home device or changes it. Of a device from a catalogue it asks only for what the catalogue doesn't know. */
export function EditDeviceDetailsForm({
  addNewPhoneSmartWatchTablet,
  ...device
}: EditDeviceDetailsFormProps) {
  const dispatch = useAppDispatch();
  const form = useDeviceForm(device);
  // The values that the caller passed in, used for the headings. What the user types lives in the
  // form, so the headings don't follow it.
  const { makeInput, modelInput, nickNameInput } = device.formInput;
  const { isNew, editNicknameOnly, asks, types, nickName, errors, isDuplicate } = form;
  const editable = !form.isBusy;
  const hide = () => dispatch(HideDeviceDetailsForm());

  // Clears the error before hiding, so that an old failure isn't waiting at the next opening.
  function dismiss() {
    dispatch(SetErrorState({ error: false }));
    hide();
  }

  // Cancel also closes the search, which a mere dismissal leaves alone.
  function onPressCancel() {
    hide();
    dispatch(CloseSearch());
  }

  function submit() {
    // Home devices take this branch and are checked and saved by the form; void drops the result,
    // as the button expects none.
    if (!types.mobileKind) return void form.onSubmit();
    addNewPhoneSmartWatchTablet(types.mobileKind);
    // The sheet stays up for half a second after the hand-over and is then hidden.
    setTimeout(hide, handOverTime);
  }

  // The submit button is disabled only above the limit: 100 characters pass, 101 don't. Blank
  // fields leave it enabled, and the errors at the fields tell of them after a submit. At the
  // nickname a duplicate takes precedence over the message that one is required. With
  // editNicknameOnly, a new device gets its make and model as a caption, and a stored one the name
  // of its type.
  return (
    <FormSheet
      isVisible={form.isOpen}
      onDismiss={dismiss}
      isBusy={form.isBusy}
      cancel={{ title: texts.cancel, onPress: onPressCancel }}
      submit={{
        title: isNew ? texts.add : texts.save,
        onPress: submit,
        disabled: nickName.text.length > longestNickname,
      }}
      failure={{ header: "We Couldn't submit the form.", isVisible: form.hasFailed }}
    >
      {!isNew && editNicknameOnly && device.deviceType && <Caption>{device.deviceType.name}</Caption>}
      {isNew && editNicknameOnly && <Caption>{makeAndModel({ make: makeInput, model: modelInput })}</Caption>}
      {isNew && (
        <FormTitle accessibilityRole="header">
          {editNicknameOnly ? texts.giveNickname : texts.addDevice}
        </FormTitle>
      )}
      {isNew && editNicknameOnly && <Centered>{texts.why}</Centered>}
      {!!nickNameInput && (
        <FormTitle accessibilityRole={isNew ? undefined : 'header'} style={isNew && { fontWeight: '400' }}>
          {nickNameInput}
        </FormTitle>
      )}
      {asks.type && (
        <FormDropdown
          label={types.type?.name ?? 'Choose Device Type'}
          dropdownOptions={types.options}
          labelExtractor={({ name }) => name}
          setDropDownValue={types.choose}
          error={errors.deviceTypeIdInputError}
        />
      )}
      {asks.make && (
        <FormInput
          {...form.make.input}
          error={errors.makeInputError}
          label={texts.brand}
          editable={editable}
        />
      )}
      {asks.model && (
        <FormInput
          {...form.model.input}
          error={errors.modelInputError}
          label={texts.model}
          editable={editable}
        />
      )}
      {/* The field keeps its own text, so each opening has a new one. */}
      <FormInput
        {...nickName.input}
        key={form.opening}
        label={texts.nickname}
        placeholder="e.g. Kitchen Device"
        editable={editable}
        characterLimit={longestNickname}
        initialTextLength={nickName.text.length}
        error={isDuplicate || errors.nickNameInputError}
        errorMessage={isDuplicate ? 'Name in use by another device' : 'Nickname required to add this device'}
      />
    </FormSheet>
  );
}

const Centered = styled(SheetText, { textAlign: 'center' });
/**
 * Builds on Centered while the module loads, so it has to stay below it. The component above may
 * use both, since it renders only later.
 */
const Caption = styled(Centered, { fontSize: 12, letterSpacing: 1.5, textTransform: 'uppercase' });
