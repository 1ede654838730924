/*
 * Texts of the completed screen, its reference card and its closing notice, translated once when
 * the module loads.
 */
import { localize } from '@/localization/localize';

const title = localize('TITLE');
const button = localize('BUTTON');

export const presenter = {
  screenTitleText: title('Trade-in Completed'),
  tradeInScreenTitle: title('Your Trade-in is Completed!'),
  tradeInScreenBody: title('We will send you notification via SMS and email so you are kept up to date.'),
  primaryButtonText: button('Finish'),
};

export const referenceNumberCard = { referenceCardText: title('Reference number') };

/**
 * Shown by the notice that Finish opens. The body announces the website, which opens once the
 * notice is hidden.
 */
export const thankYou = {
  alertTitle: title('Thank you for completing your trade-in assessment'),
  alertBody: localize('LABEL')("You'll now be re-directed back to Brelvin."),
  alertPrimaryButtonText: button('Done'),
};
