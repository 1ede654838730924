/*
 * Judges a password by five rules on its characters and one on an e-mail address. `allValid` gives
 * a single verdict, `validatePassword` names the broken rules and `judgePassword` gives a state
 * for each rule. They share the same small checks, so a change to one of these reaches all three.
 */
import type { FormFields } from '../formFieldState';

export type PasswordRule = 'length' | 'lower' | 'num' | 'special' | 'upper' | 'username';

const lengthValidation = (password: string): boolean => password.length >= 8;
/**
 * Only A to Z count, so "Ä" is no uppercase letter; the lowercase rule is as narrow.
 */
const upperCaseValidation = (password: string): boolean => /[A-Z]/.test(password);
const lowerCaseValidation = (password: string): boolean => /[a-z]/.test(password);
const numValidation = (password: string): boolean => /[0-9]/.test(password);
const specialValidation = (password: string): boolean => /[!@#$%^&*?()]/.test(password);

/** The form's e-mail address is its first value with an at sign. */
const emailAmong = (fields: FormFields): string | undefined =>
  Object.values(fields).find(({ value }) => value?.includes('@'))?.value;

/** Without an e-mail address in the form no password passes. */
function usernameValidation(password: string, fields?: FormFields): boolean {
  // An empty password holds no part of an address, yet the rule must not show as met.
  if (!password || !fields) return false;
  const email = emailAmong(fields);
  return email !== undefined && noEmailParts(email, password);
}

/**
 * Not the opposite of `usernameValidation`: without an address both return false, so a missing
 * address is never blamed on the password.
 */
export function holdsEmailPart(password: string, fields: FormFields = {}): boolean {
  const email = emailAmong(fields);
  return email !== undefined && !noEmailParts(email, password);
}

const separators = ['.', ',', '-', '_', '#', '@'];

/**
 * Shorter parts such as "com" would turn down too many passwords.
 */
const lengthFilter = (part: string): boolean => part.length >= 4;

/** Whether the password holds no word of the address, and no run of words that another separator ends. */
export function noEmailParts(email: string, password: string): boolean {
  const address = email.toLowerCase();
  const lowerCasePassword = password.toLowerCase();
  const parts = [
    ...address.split(/[.,\-_#@]/),
    ...separators.flatMap((separator) => address.split('@').flatMap((side) => side.split(separator))),
  ];
  return !parts.filter(lengthFilter).some((part) => lowerCasePassword.includes(part));
}

const characterRules: [PasswordRule, (password: string) => boolean][] = [
  ['length', lengthValidation],
  ['lower', lowerCaseValidation],
  ['num', numValidation],
  ['special', specialValidation],
  ['upper', upperCaseValidation],
];

export const allValid = (password: string, fields?: FormFields): boolean =>
  characterRules.every(([, passes]) => passes(password)) && usernameValidation(password, fields);

export function validatePassword(
  password: string,
  email?: string,
): { valid: boolean; reasons: PasswordRule[] } {
  const reasons = characterRules.filter(([, passes]) => !passes(password)).map(([rule]) => rule);
  // Without an address this rule is skipped, whereas `allValid` fails.
  if (email && !noEmailParts(email, password)) reasons.push('username');
  return { valid: reasons.length === 0, reasons };
}

/** What a list of the rules shows: a password that is still too short isn't blamed for anything else. */
export function judgePassword(
  password: string,
  fields?: FormFields,
): Record<PasswordRule, boolean | 'indeterminate'> {
  const isLongEnough = lengthValidation(password);
  // A met rule shows as met at any length: "Ab" passes `upper` and `lower`, while its missing
  // digit is 'indeterminate' up to seven characters and false from the eighth on.
  const judge = (isMet: boolean) => isMet || (isLongEnough ? false : 'indeterminate');
  return {
    length: isLongEnough,
    upper: judge(upperCaseValidation(password)),
    lower: judge(lowerCaseValidation(password)),
    num: judge(numValidation(password)),
    special: judge(specialValidation(password)),
    username: judge(usernameValidation(password, fields)),
  };
}
