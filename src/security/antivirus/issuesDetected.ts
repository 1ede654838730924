/*
 * Gives the localized heading for a number of issues, with separate wording for 0 and 1.
 */
import { localize } from '@/localization/localize';

export const issuesDetected = (count: number): string =>
  localize('LABEL')(
    { other: '{{count}} Issues Detected', zero: '0 Issue Detected', one: '1 Issue Detected' },
    { count },
  );
