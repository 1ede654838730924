// Values that reach the rarer answers; the table in `README.md` tells what each one shows.

export type LineCase =
  | 'supportClosed'
  | 'supportSilent'
  | 'supportByTheClock'
  | 'supportRefused'
  | 'everySupportOption'
  | 'bundleControl'
  | 'bundleRefused'
  | 'backupLimitRefused'
  | 'restricted'
  | 'shortTokens'
  | 'refreshRefused'
  | 'retry'
  | 'ineligible'
  | 'registrationFails'
  | 'registrationEmpty'
  | 'updateRecommended'
  | 'updateRequired'
  | 'ratingDue'
  | 'bundleExperiment'
  | 'changesRefused';

const lineCases: Record<string, LineCase> = {
  '0130': 'supportClosed',
  '0131': 'supportSilent',
  '0132': 'supportByTheClock',
  '0133': 'supportRefused',
  '0134': 'everySupportOption',
  '0135': 'bundleControl',
  '0136': 'bundleRefused',
  '0137': 'backupLimitRefused',
  '0180': 'restricted',
  '0181': 'shortTokens',
  '0182': 'refreshRefused',
  '0183': 'retry',
  '0184': 'ineligible',
  '0185': 'registrationFails',
  '0186': 'registrationEmpty',
  '0187': 'updateRecommended',
  '0188': 'updateRequired',
  '0189': 'ratingDue',
  '0190': 'bundleExperiment',
  '0191': 'changesRefused',
};

/** The last four digits, which tell phone numbers apart here, so that they work in every country. */
export const endingOf = (lineNumber: string) => lineNumber.replace(/\D/g, '').slice(-4);

export const lineCaseOf = (lineNumber: string | null | undefined): LineCase | undefined =>
  lineNumber ? lineCases[endingOf(lineNumber)] : undefined;

export type EmailCase = 'locked' | 'unknown' | 'unsent' | 'nouser';

const emailCases: readonly string[] = ['locked', 'unknown', 'unsent', 'nouser'] satisfies EmailCase[];

export function emailCaseOf(email: string | null | undefined): EmailCase | undefined {
  const name = email?.trim().toLowerCase().split('@')[0] ?? '';
  return emailCases.includes(name) ? (name as EmailCase) : undefined;
}

/** Phone numbers with this ending are no customer's. */
export const unknownLineEnding = '0199';

export const codes = {
  right: '123456',
  expired: '111111',
  locked: '222222',
  rejected: '333333',
  withoutToken: '444444',
  withExpiredToken: '555555',
};

export const store = { unknownNumber: '000000000000', refusedInvoice: '0000000' };
