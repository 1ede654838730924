/*
 * Raises two system alerts with a single OK button that carries no handler: one for a setting that
 * is still on, one for a check that failed. Both return nothing, so a caller can't wait for the
 * answer.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

const title = localize('TITLE');
const label = localize('LABEL');
const ok = [{ text: localize('BUTTON')('OK') }];

export const tellStillOn = (): void =>
  systemAlert.alert(
    title("'Find My' Is Still On"),
    label('This setting is required to be turned off for your iPhone to be eligible.'),
    ok,
  );

export const tellNotChecked = (): void =>
  systemAlert.alert(
    title('An Error Occurred When Checking Your Settings'),
    label('Please check your network connection and try again.'),
    ok,
  );
