/*
 * Sets up the shared input for the survey's reason, which takes at most 200 characters.
 */
import { localize } from '@/localization/localize';
import { genericInput } from '@/ui/inputs/genericInput';

/** A few lines of the user's own words. */
export const TextArea = genericInput({
  textInputProps: {
    multiline: true,
    numberOfLines: 5,
    textAlignVertical: 'top',
    keyboardType: 'default',
    maxLength: 200,
    blurOnSubmit: true,
    minTextInputHeight: 110,
  },
  defaultLabel: localize('LABEL')('Enter reason (optional)'),
  defaultPlaceholder: localize('LABEL')('Feedback'),
  defaultErrorMessage: localize('LABEL')('An error occurred'),
  // Any text will do, even none, because the reason is optional.
  defaultValidate: () => true,
});
