/*
 * Holds the wording of the trade-in failures and the alerts that show them. The text pairs are
 * spread into an alert as its title and body, and the registration screen does the same with an
 * alert of its own. Whoever draws an alert owns its visibility: it passes isVisible in and is told
 * through onHide when the alert should go. The two alerts for a device that can't be traded in
 * also send an analytics event, from their handlers and not when they appear.
 */
import type { DeviceType } from '@/config/deviceKinds';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { Alert } from '@/ui/alerts/Alert';
import { analyticValueOfDeviceType, TradeInUnavailableEvent } from '../../tradeInEvents';
import { openPage } from './openPage';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

export const noConnection = {
  title: title('A Network Error Occurred'),
  body: label('Please check your internet connection and try again.'),
};

export const serverError = {
  title: title('Server Error'),
  body: title("We're working on fixing the problem. Please try again later."),
};

export const unavailable = {
  title: title('Trade-In Unavailable'),
  body: title(
    "We're sorry, we cannot proceed with this trade-in. Please contact Brelvin for more information.",
  ),
};

const trackUnavailable = (reason: string, deviceType: DeviceType) =>
  analytics.trackEvent(
    TradeInUnavailableEvent('Trade-in unavailable', reason, analyticValueOfDeviceType(deviceType)),
  );

/**
 * The owner keeps the flag, so onHide has to turn it off; the alerts hold no state that would do
 * it for them.
 */
interface Shown {
  isVisible: boolean;
  onHide: () => void;
}

interface NoticeProps extends Shown {
  title: string;
  body: string;
  buttonText?: string;
}

/** An alert that only its one button ends. */
export const Notice = ({ onHide, buttonText = button('Got It'), ...alert }: NoticeProps) => (
  <Alert
    {...alert}
    hideExitButton
    setIsVisible={onHide}
    primaryButtonText={buttonText}
    onPressPrimaryButton={onHide}
  />
);

export const ServerErrorAlert = (shown: Shown) => <Notice {...serverError} {...shown} />;

export const UnavailableAlert = ({ onHide, deviceType, ...alert }: Shown & { deviceType: DeviceType }) => (
  <Notice
    {...unavailable}
    {...alert}
    onHide={() => {
      // Notice uses this handler for its button and as setIsVisible, so the event goes out by
      // whichever of the two the alert calls, and before the owner hides it.
      trackUnavailable('Unavailable for subscriber', deviceType);
      onHide();
    }}
  />
);

interface NotEligibleAlertProps extends Shown {
  /** For analytics. */
  reason: string;
  deviceType: DeviceType;
  /**
   * Reaches Alert through the spread of the remaining props; NotEligibleAlert doesn't call it
   * itself.
   */
  onPressCloseButton?: () => void;
}

/** Never in a window of the system's own: an iPhone would open the browser on that, and close it in the window's place. */
export const NotEligibleAlert = ({ reason, deviceType, onHide, ...alert }: NotEligibleAlertProps) => (
  <Alert
    {...alert}
    title={unavailable.title}
    body={title('Your device is not eligible for trade-in, however, you can still recycle it.')}
    setIsVisible={onHide}
    primaryButtonText={button('Recycle Device')}
    primaryButtonAccessibilityRole="link"
    onPressPrimaryButton={() => {
      trackUnavailable(reason, deviceType);
      onHide();
      // Not awaited, so the alert is told to go without waiting for the page to be closed. A
      // tenant without a recycling page just sees the alert end.
      void openPage(whiteLabelConfiguration.recycleDeviceUrl);
    }}
  />
);
