import { useEffect, useState } from 'react';
import { addPhoneNumberListener, showPhoneNumberPrompt } from '@/services/phoneNumberHint';
import { DevButton, DevPage, Row } from './rows';

export function PhoneNumberPrompt() {
  const [chosen, setChosen] = useState('');
  useEffect(() => {
    const listener = addPhoneNumberListener(setChosen);
    return () => listener.remove();
  }, []);
  return (
    <DevPage>
      <Row label={`Chosen number: ${chosen}`} />
      <DevButton title="prompt" onPress={showPhoneNumberPrompt} />
    </DevPage>
  );
}
