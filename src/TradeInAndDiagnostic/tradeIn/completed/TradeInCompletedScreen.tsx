/*
 * Last screen of a trade-in, with the reference number, a way to find a store and reminders for
 * the return. The trade-in is ended as soon as the screen appears. Finish merely opens a thank-you
 * notice, and hiding that notice leads to the website and then to the start screen.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { Notice } from '../parts/alerts';
import { locatorOf, openPage } from '../parts/openPage';
import { StepButton } from '../parts/stepParts';
import { endTradeIn, openStart } from '../stages';
import { DontForgetInstructions, LocateStoreCard, ReferenceNumberCard } from './completedCards';
import { presenter, thankYou } from './completedTexts';

export function TradeInCompletedScreen({ route }: ScreenProps<'TradeInCompletedScreen'>) {
  const { referenceNumber, returnDate, store } = route.params;
  const [isThanking, setThanking] = useState(false);

  // The empty dependency list ties this to mounting, so the trade-in ends even if the user never
  // presses Finish.
  useEffect(() => {
    void endTradeIn();
  }, []);

  // Runs when the notice is hidden. The notice goes first, so it no longer covers the screen on
  // return from the website, and the start screen opens once openPage has settled.
  async function leave() {
    setThanking(false);
    await openPage(whiteLabelConfiguration.websiteBaseUrl);
    await openStart();
  }

  return (
    <FlowBody
      heading={presenter.tradeInScreenTitle}
      buttons={<StepButton title={presenter.primaryButtonText} onPress={() => setThanking(true)} />}
    >
      <Body>{presenter.tradeInScreenBody}</Body>
      {!!referenceNumber && <ReferenceNumberCard number={referenceNumber} />}
      <LocateStoreCard store={store} onPress={() => openPage(locatorOf(store))} />
      <DontForgetInstructions returnDate={returnDate} />
      <Notice
        isVisible={isThanking}
        title={thankYou.alertTitle}
        body={thankYou.alertBody}
        buttonText={thankYou.alertPrimaryButtonText}
        onHide={leave}
      />
    </FlowBody>
  );
}
