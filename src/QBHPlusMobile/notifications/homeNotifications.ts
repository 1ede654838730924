/*
 * Holds the wording, icons and actions of the messages that the home dashboard shows as cards. An
 * offer is built for the page it leads to, while the other messages are shared constants, since
 * nothing in them varies. useNotificationData picks those that apply, and mapNotificationToProps
 * turns each into a card, with its icon looked up by name and its taps reported under
 * analytics_title. The texts go through localize once, when the module loads.
 */
import { localize } from '@/localization/localize';
import type { NotificationIcon } from './notificationIcons';

export type NotificationAction = 'wifi_scan' | 'add_device' | 'register' | 'repair_options';

/** What the app itself has to tell a customer of the home product. */
export interface HomeNotification {
  surtitle?: string;
  title: string;
  description: string;
  /** By which it is reported. */
  analytics_title: string;
  category: 'offer' | 'wifi_scan' | 'qbh';
  icon: NotificationIcon;
  /**
   * 'upsell' stands apart from NotificationAction because useNotificationCards looks up no action
   * for it, so that the tap falls through to url.
   */
  action: NotificationAction | 'upsell';
  /** The page that a tap opens where the action is no place in the app. */
  url?: string;
}

const label = localize('LABEL');

export const upsellNotification = (url: string): HomeNotification => ({
  surtitle: label('OFFER'),
  title: label('All Of Your Devices Covered Under One Plan'),
  description: label('Extended protection for the devices you rely on.'),
  analytics_title: 'Add your connected devices',
  category: 'offer',
  icon: 'homeWifi',
  action: 'upsell',
  url,
});

export const wifiScanNotification: HomeNotification = {
  title: label('Add your devices'),
  description: label('Access user manuals, how-to guides and more'),
  analytics_title: 'Add your connected devices',
  category: 'wifi_scan',
  icon: 'addDevice',
  action: 'add_device',
};

export const notCoveredNotification: HomeNotification = {
  surtitle: label('ATTENTION'),
  title: label('Your mobile phone’s not covered!'),
  description: label(
    'To add your mobile phone to your Ulmora Total Protect plan, you’ll need to successfully complete the screen tests and register it.',
  ),
  analytics_title: 'QBH + Mobile not covered',
  category: 'qbh',
  icon: 'caution',
  action: 'register',
};

/**
 * Never shown together with notCoveredNotification: useNotificationData lists this one only while
 * the lock holds, and the other only while it doesn't.
 */
export const failedDiagnosticsNotification: HomeNotification = {
  surtitle: label('ATTENTION'),
  title: label('Uh-oh. There seems to be a problem.'),
  description: label(
    'To complete registration, you will need to repair your phone or wait 24 hours to try again. Tap to see repair options.',
  ),
  analytics_title: 'Exceeded failed diagnostics attempts',
  category: 'qbh',
  icon: 'caution',
  action: 'repair_options',
};
