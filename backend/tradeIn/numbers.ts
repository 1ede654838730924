/*
 * Ties certain device identity numbers to unusual outcomes, so that a caller can reach them by the
 * number alone. One table names behaviours on which searches, estimates and offers branch; the
 * other holds refusal codes.
 */
import { lookUp } from '../core/lookUp.ts';

// Numbers that reach the rarer answers; `README.md` tells what each one shows.

const numbers = {
  '351000010000003': 'variantOpen',
  '351000020000001': 'modelOpen',
  '351000030000009': 'makeOpen',
  '351000040000007': 'notFound',
  '351000110000002': 'estimateFails',
  '351000120000000': 'worthless',
  '351000130000008': 'halfDollar',
  '351000140000006': 'noDays',
  '351000150000003': 'offerFailsOnce',
  '351000160000001': 'noValue',
  '351000170000009': 'decisionRefused',
} as const;

/**
 * Search throws these codes unchanged, before it looks for any device.
 */
const errorCodes = {
  '351000050000004': 'error',
  '351000060000002': 'is_korvel_customer',
  '351000070000000': 'invalid_device_identity_number',
  '351000080000008': 'invalid_imei',
  '351000090000006': 'accepted_offer_already_exists',
  '351000100000004': 'warehouse_closed',
};

export const caseOf = (identityNumber: string) => lookUp(numbers, identityNumber);

export const errorCodeOf = (identityNumber: string) => lookUp(errorCodes, identityNumber);
