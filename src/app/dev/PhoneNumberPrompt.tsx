/*
 * Opens the phone number prompt on a press and shows the chosen number. The number arrives through
 * the subscribed listener, not as the result of the press.
 */
import { useState } from 'react';
import { useSubscription } from '@/services/helpers/useSubscription';
import { addPhoneNumberListener, showPhoneNumberPrompt } from '@/services/phoneNumberHint';
import { DevButton, DevPage, Row } from '@/ui/dev/rows';

export function PhoneNumberPrompt() {
  const [chosen, setChosen] = useState('');
  useSubscription(addPhoneNumberListener, setChosen);
  return (
    <DevPage>
      <Row label={`Chosen number: ${chosen}`} />
      <DevButton title="prompt" onPress={showPhoneNumberPrompt} />
    </DevPage>
  );
}
