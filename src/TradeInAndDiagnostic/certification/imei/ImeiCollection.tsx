/*
 * Asks for the phone's IMEI and hands it to the submit callback. The field starts empty and is
 * filled from the stored IMEI once that has been read, unless something was typed first. Continue
 * stays disabled until defaultValidation accepts the value, and while a submission runs the field
 * is locked.
 */
import { useEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { getImei } from '@/services/imeiStore';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { CalloutCard } from '@/ui/cards/CalloutCard';
import { ImeiInput } from '@/ui/inputs/imei/ImeiInput';
import { defaultValidation } from '@/ui/inputs/imei/imei';
import { NumberedList } from '@/ui/text/NumberedList';
import { Body } from '@/ui/text/typography';
import { Bold } from '../../parts/Bold';
import { FlowBody } from '../../parts/FlowBody';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The space is added outside the localized text, to keep the words apart from the bold path that
 * follows.
 */
const goTo = `${label('Go to')} `;
const firstStep = (
  <>
    {goTo}
    <Bold>{label('Settings > General > About')}</Bold>
  </>
);
const steps = [
  firstStep,
  label('Scroll down to find the IMEI number'),
  label('Touch and hold the number to copy'),
];

interface ImeiCollectionProps {
  submit: (imei: string) => void;
  isSubmitting: boolean;
}

export function ImeiCollection({ submit, isSubmitting }: ImeiCollectionProps) {
  const [imei, setImei] = useState('');
  useEffect(() => {
    // What was typed during the read wins: with '35' in the field, a stored number is dropped.
    // With nothing typed and nothing stored the value stays '', and a failed read leaves the field
    // as it is.
    getImei().then((stored) => setImei((typed) => typed || stored || ''), ignore);
  }, []);
  return (
    <FlowBody heading={title("Enter your phone's IMEI")}>
      <Body>{label('Your IMEI will be used to identify your device.')}</Body>
      <CalloutCard title={title('HOW TO FIND YOUR IMEI')} style={{ marginBottom: 8 }}>
        <NumberedList lines={steps} />
      </CalloutCard>
      <ImeiInput value={imei} onChangeValue={setImei} editable={!isSubmitting} />
      <DarkButton
        testID="continue-btn"
        title={localize('BUTTON')('Continue')}
        disabled={!defaultValidation(imei)}
        isLoading={isSubmitting}
        onPress={() => submit(imei)}
      />
    </FlowBody>
  );
}
