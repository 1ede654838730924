/*
 * Builds the ordered, localized instructions for switching on the accessibility service. The two
 * opening steps and the closing one are the same for each phone; those between depend on the maker
 * and, for samsung, on the Android version.
 */
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';

const label = localize('LABEL');
const title = localize('TITLE');
const app = { appName: longName };

function stepsWithinSettings(maker: string, version: number): string[] {
  if (maker !== 'samsung') {
    return [
      title('Tap on {{appName}} under "Downloaded Services"', app),
      label('Toggle the switch on "Use Service" and Tap Allow'),
    ];
  }
  const confirm =
    version >= 10 ? label('Toggle the switch on and tap Allow') : label('Toggle the switch on and tap OK');
  // Version 9 gets the Installed services path with the OK wording, version 10 the same path with
  // Allow. A version that parses to NaN fails both comparisons and gets the scroll-down step with
  // OK.
  return version >= 9
    ? [label('Tap on Installed services'), label('Tap {{appName}}', app), confirm]
    : [title('Scroll down and Tap on {{appName}} under "Services"', app), confirm];
}

/** How the app's accessibility service is switched on, on a phone of this maker and Android version. */
export const accessibilitySteps = (maker: string, systemVersion: string): string[] => [
  label('Open the Settings app on your device'),
  label('Tap on Accessibility'),
  ...stepsWithinSettings(maker, Number.parseInt(systemVersion, 10)),
  title('Return to {{appName}} and Go to Antivirus. Web Shield would be enabled.', app),
];
