/*
 * Shows the system alerts for a live call, a chat or a carrier call that couldn't be started.
 * Where a phone number is known, the text names it so that the user can dial from another device.
 */
import type { ParsedPhoneNumber } from '@/config/features/parsers/phoneNumber';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

/**
 * Without a number the `&&` passes undefined as the message, and the alert has only its title.
 */
export function alertLiveHelpUnreachable(phoneNumber: ParsedPhoneNumber | undefined): void {
  systemAlert.alert(
    localize('TITLE')('Unable to Call Live Help'),
    phoneNumber &&
      localize('LABEL')('However, you can still reach live help from another device at {{phoneNumber}}.', {
        phoneNumber: phoneNumber.formatted,
      }),
  );
}

export function alertChatUnreachable(): void {
  systemAlert.alert(
    localize('TITLE')('Unable to Connect'),
    localize('LABEL')('Please check your network connection and try again.'),
  );
}

/**
 * The number is required here, so this alert always has a message.
 */
export function alertCarrierUnreachable(carrierName: string, phoneNumber: ParsedPhoneNumber): void {
  systemAlert.alert(
    localize('TITLE')('Unable to Call Customer Care'),
    localize('LABEL')(
      'However, you can still reach {{carrierName}} customer service from another device at {{phoneNumber}}.',
      { carrierName, phoneNumber: phoneNumber.formatted },
    ),
  );
}
