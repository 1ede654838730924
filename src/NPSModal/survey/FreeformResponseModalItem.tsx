/*
 * Asks for the reason behind the rating and keeps the text until it is submitted.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { PageTitle } from './PageTitle';
import { TextArea } from './TextArea';

interface FreeformResponseModalItemProps {
  /**
   * Passed on to the title, which then takes the screen reader's focus.
   */
  isReached: boolean;
  onSubmit: (reason: string) => void;
}

export function FreeformResponseModalItem({ isReached, onSubmit }: FreeformResponseModalItemProps) {
  const [reason, setReason] = useState('');
  // Shared by the keyboard's send key and the button. An empty reason is passed on too, since the
  // field is optional.
  const submit = () => onSubmit(reason);
  return (
    <>
      <PageTitle text={localize('TITLE')('Why did you give this rating?')} isReached={isReached} />
      <TextArea
        value={reason}
        onChangeValue={setReason}
        returnKeyType="send"
        onSubmitEditing={submit}
        testID="nps-reason"
      />
      <DarkButton title={localize('BUTTON')('Submit')} onPress={submit} testID="nps-submit-btn" />
    </>
  );
}
