/*
 * Draws the form in which a user asks for content for a device, together with an information modal
 * and a thank-you modal. The categories, the comment and their handlers belong to the caller; the
 * only state here is which modal is open. Submitting the form just opens the thank-you modal, and
 * the caller's `onSubmitPress` follows when that is dismissed.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import type { ContentDevice } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { formatDeviceName } from '@/ui/text/formatDeviceName';
import { Caption1, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { AdditionalInfoTappedEvent } from '../contentEvents';
import { AsyncActionButton } from './AsyncActionButton';
import { FormPage } from './FormPage';
import { CategoryRows, CommentField, type FormFields } from './formFields';
import { ContentRequestThankYouModal, LifestyleInfoModal } from './requestModals';
import { InfoButton, requestRows } from './requestRows';
import type { RequestCategory } from './useContentRequest';

interface ContentRequestViewProps extends FormFields<RequestCategory> {
  device: ContentDevice;
  /**
   * Counts as true when it is left out.
   */
  isLegacy?: boolean;
  onSubmitPress: () => void;
  onClosePress: () => void;
}

const label = localize('LABEL');
const texts = {
  commentsLabel: label("Please provide more details about the content you're looking for."),
  placeholder: label('Let us know here'),
  minimum: label('Minimum of 10 characters'),
  required: label('Indicates required field'),
  submit: localize('BUTTON')('Submit'),
};

/**
 * A missing name, or one of blanks only, is replaced by the general word for a device. The
 * trimming serves this check alone; the formatter gets the name as it was given.
 */
const selectChoiceLabel = ({ deviceName }: ContentDevice) =>
  label('What kind of content do you want for your {{deviceName}}?', {
    deviceName: deviceName?.trim() ? formatDeviceName(deviceName) : label('device'),
  });

const Asterisk = () => <Text style={{ color: useTheme().colors.redErrorColor }}>{'* '}</Text>;

export function ContentRequestView({ onSubmitPress, ...fillable }: ContentRequestViewProps) {
  // One value for both modals, so they can't be open together. Undefined means that neither is.
  const [modal, setModal] = useState<'info' | 'thanks'>();

  function showInfo() {
    setModal('info');
    // The same tap is reported from here with the device's fields, so the form itself needs to
    // know nothing of analytics.
    analytics.trackEvent(AdditionalInfoTappedEvent({ ...fillable.device, from: 'Content Request Screen' }));
  }

  return (
    <>
      <ContentRequestFillableFormView
        {...fillable}
        onInfoPress={showInfo}
        onSubmitPress={() => setModal('thanks')}
      />
      <LifestyleInfoModal visible={modal === 'info'} onDismiss={() => setModal(undefined)} />
      <ContentRequestThankYouModal
        visible={modal === 'thanks'}
        onDismiss={() => {
          // Closes the modal before the caller is told, because the caller's handler may leave the
          // screen.
          setModal(undefined);
          onSubmitPress();
        }}
      />
    </>
  );
}

/**
 * Submitting needs a category and at least 10 characters of comment, blanks at the ends not
 * counted: 'Battery' with three spaces after it is 10 long, but trims to 7 and leaves the button
 * disabled. `form` is whatever isn't named in the parameters, and it is spread into both the rows
 * and the comment field, so a new prop ends up in both unless it is named here. The button gets no
 * `loading` and therefore acts directly after the press.
 */
function ContentRequestFillableFormView({
  device,
  isLegacy = true,
  onInfoPress,
  onSubmitPress,
  onClosePress,
  ...form
}: ContentRequestViewProps & { onInfoPress: () => void }) {
  return (
    <FormPage onClosePress={onClosePress} closeButtonTestID="content-request-fillable-form-view-close-button">
      <Headline accessibilityRole="header">
        <Asterisk />
        {selectChoiceLabel(device)}
      </Headline>
      <CategoryRows
        rows={requestRows(isLegacy)}
        infoButton={<InfoButton onPress={onInfoPress} />}
        {...form}
      />
      <Headline accessibilityRole="header">
        <Asterisk />
        {texts.commentsLabel}
      </Headline>
      <CommentField label={texts.commentsLabel} placeholder={texts.placeholder} {...form} />
      <Caption1>{texts.minimum}</Caption1>
      <Caption1>
        <Asterisk />
        {texts.required}
      </Caption1>
      <AsyncActionButton
        submitButtonText={texts.submit}
        disabled={form.selectedCategories.length === 0 || form.comments.trim().length < 10}
        onPress={onSubmitPress}
      />
    </FormPage>
  );
}
