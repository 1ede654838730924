// Values that reach the rarer answers; the table in `README.md` tells what each one shows.

export type LineCase =
  | 'noSharesLeft'
  | 'sharedAccount'
  | 'accountChangesRefused'
  | 'noClaimFiling'
  | 'claimCodeUnsent'
  | 'supportClosed'
  | 'supportSilent'
  | 'supportByTheClock'
  | 'supportRefused'
  | 'everySupportOption'
  | 'bundleControl'
  | 'bundleRefused'
  | 'backupLimitRefused'
  | 'benefitsPending'
  | 'otherTools'
  | 'cloudTokenRefused'
  | 'cloudBusy'
  | 'cloudTokenInvalid'
  | 'cloudTooSmall'
  | 'testResultsRefused'
  | 'testResultsFailOnce'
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
  | 'changesRefused'
  | 'coveragesRefused'
  | 'coveragesFail'
  | 'noCustomBundle';

/**
 * The keys are text because a number would lose its leading zero. Keep new ones below 2000: the
 * numbers that customers.ts makes up for unknown e-mail addresses end in 2000 to 9999 and must not
 * hit a case by chance.
 */
const lineCases: Record<string, LineCase> = {
  '0116': 'noSharesLeft',
  '0117': 'sharedAccount',
  '0118': 'accountChangesRefused',
  '0126': 'noClaimFiling',
  '0127': 'claimCodeUnsent',
  '0130': 'supportClosed',
  '0131': 'supportSilent',
  '0132': 'supportByTheClock',
  '0133': 'supportRefused',
  '0134': 'everySupportOption',
  '0135': 'bundleControl',
  '0136': 'bundleRefused',
  '0137': 'backupLimitRefused',
  '0148': 'benefitsPending',
  '0149': 'otherTools',
  '0155': 'cloudTokenRefused',
  '0156': 'cloudBusy',
  '0157': 'cloudTokenInvalid',
  '0158': 'cloudTooSmall',
  '0175': 'testResultsRefused',
  '0176': 'testResultsFailOnce',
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
  '0195': 'coveragesRefused',
  '0196': 'coveragesFail',
  '0197': 'noCustomBundle',
};

/** The last four digits, which tell phone numbers apart here, so that they work in every country. */
export const endingOf = (lineNumber: string) => lineNumber.replace(/\D/g, '').slice(-4);

/**
 * "+1 202-555-0183" is cut to "0183" and gives 'retry'; null, an empty number or an ending without
 * an entry gives undefined. A plain index will do, since an ending holds nothing but digits and so
 * can't name an inherited property.
 */
export const lineCaseOf = (lineNumber: string | null | undefined): LineCase | undefined =>
  lineNumber ? lineCases[endingOf(lineNumber)] : undefined;

export type EmailCase = 'locked' | 'unknown' | 'unsent' | 'nouser';

/**
 * Typed as plain strings so that `includes` takes any name. `satisfies` still catches a misspelt
 * case, but not a missing one: a case added to the type must be added here, too.
 */
const emailCases: readonly string[] = ['locked', 'unknown', 'unsent', 'nouser'] satisfies EmailCase[];

export function emailCaseOf(email: string | null | undefined): EmailCase | undefined {
  const name = email?.trim().toLowerCase().split('@')[0] ?? '';
  return emailCases.includes(name) ? (name as EmailCase) : undefined;
}

/** An account with such an address finds the backup of an earlier phone in its cloud. */
export const hasEarlierBackup = (email: string): boolean => /^earlier[.@]/i.test(email);

/** Phone numbers with this ending are no customer's. */
export const unknownLineEnding = '0199';

/**
 * Each outcome has a code of its own, so a new entry must not repeat a value.
 */
export const codes = {
  right: '123456',
  expired: '111111',
  locked: '222222',
  rejected: '333333',
  withoutToken: '444444',
  withExpiredToken: '555555',
};

export const store = { unknownNumber: '000000000000', refusedInvoice: '0000000' };
