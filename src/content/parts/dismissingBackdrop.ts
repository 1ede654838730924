import { localize } from '@/localization/localize';

/** What a screen reader says of the dimmed area above a sheet. */
export const dismissingBackdrop = {
  accessible: true,
  accessibilityLabel: localize('LABEL')('Dismiss'),
  accessibilityHint: localize('LABEL')('Activate to dismiss'),
};
