/*
 * Picks a localized heading and body for the kind of text that a carrier asks for.
 */
import { localize } from '@/localization/localize';

const label = localize('LABEL');
const title = localize('TITLE');

/** Why to allow notifications, in the words that suit what the carrier sells. */
export function notificationTexts(kind?: string): { heading: string; text: string } {
  const text = label('Allowing notifications will help you get the most from the app!');
  switch (kind) {
    case 'yelto-upgrade':
      return { heading: label('Keep up to date on the status of your phone upgrade.'), text };
    // These kinds share one heading: 'qrv-home' gets the same words as 'home-support'.
    case 'home-support':
    case 'ulmora-mobile-care':
    case 'qrv-home':
      return { heading: title('Stay connected with tech support.'), text };
    case 'home-support-and-claims':
      return {
        heading: title('Stay connected with tech support and get instant claims status updates.'),
        text,
      };
    // Reached by an unknown kind and also by undefined, so a carrier needn't name one. Only this
    // case replaces the common body text.
    default:
      return {
        heading: title('Get the most out of our app with Push Notifications.'),
        text: label('Keep your device performing like new and stay connected with our Tech Support.'),
      };
  }
}
