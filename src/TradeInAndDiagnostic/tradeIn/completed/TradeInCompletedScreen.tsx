import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useNoBrowserBack } from '@/ui/navigation/useNoBrowserBack';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { Notice } from '../parts/alerts';
import { locatorOf, openPage } from '../parts/openPage';
import { StepButton } from '../parts/stepParts';
import { endTradeIn, openStart } from '../stages';
import { DontForgetInstructions, LocateStoreCard, ReferenceNumberCard } from './completedCards';

const title = localize('TITLE');
const button = localize('BUTTON');

export function TradeInCompletedScreen({ route }: ScreenProps<'TradeInCompletedScreen'>) {
  const { referenceNumber, returnDate, store } = route.params;
  const [isThanking, setThanking] = useState(false);
  useNoBrowserBack();

  useEffect(() => {
    void endTradeIn();
  }, []);

  async function leave() {
    setThanking(false);
    await openPage(whiteLabelConfiguration.websiteBaseUrl);
    await openStart();
  }

  return (
    <FlowBody
      heading={title('Your Trade-in is Completed!')}
      buttons={<StepButton title={button('Finish')} onPress={() => setThanking(true)} />}
    >
      <Body>{title('We will send you notification via SMS and email so you are kept up to date.')}</Body>
      {!!referenceNumber && <ReferenceNumberCard number={referenceNumber} />}
      <LocateStoreCard store={store} onPress={() => openPage(locatorOf(store))} />
      <DontForgetInstructions returnDate={returnDate} />
      <Notice
        isVisible={isThanking}
        title={title('Thank you for completing your trade-in assessment')}
        body={localize('LABEL')("You'll now be re-directed back to Brelvin.")}
        buttonText={button('Done')}
        onHide={leave}
      />
    </FlowBody>
  );
}
