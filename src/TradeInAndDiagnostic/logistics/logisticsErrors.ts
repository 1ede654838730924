/*
 * Turns a failed device search into an error class that callers can tell apart with `instanceof`.
 * The server's code of the first GraphQL error selects the class; failures of another kind become
 * a `GenericError` with a message.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { messageForError } from '@/services/account/authErrors';

export class GenericError extends Error {}
export class IsKorvelCustomerError extends Error {}
/**
 * Not exported, like the next class: other modules ask `isInvalidNumberError`, which covers both.
 */
class InvalidDeviceIdentityNumberError extends Error {}
class InvalidIMEIError extends Error {}
export class AcceptedOfferAlreadyExistsError extends Error {}

const FetchDeviceMakeAndModelsError = {
  IsKorvelCustomer: 'is_korvel_customer',
  InvalidDeviceIdentityNumber: 'invalid_device_identity_number',
  InvalidIMEI: 'invalid_imei',
  AcceptedOfferAlreadtExists: 'accepted_offer_already_exists',
  Error: 'error',
} as const;

/**
 * The key type is unknown, so a code of any type can be looked up unchecked.
 */
const classes = new Map<unknown, new () => Error>([
  [FetchDeviceMakeAndModelsError.IsKorvelCustomer, IsKorvelCustomerError],
  [FetchDeviceMakeAndModelsError.InvalidDeviceIdentityNumber, InvalidDeviceIdentityNumberError],
  [FetchDeviceMakeAndModelsError.InvalidIMEI, InvalidIMEIError],
  [FetchDeviceMakeAndModelsError.AcceptedOfferAlreadtExists, AcceptedOfferAlreadyExistsError],
  [FetchDeviceMakeAndModelsError.Error, GenericError],
]);

export function toSearchError(failure: unknown): Error {
  const first = CombinedGraphQLErrors.is(failure) ? failure.errors[0] : undefined;
  if (!first) return new GenericError(messageForError(failure));
  // 'invalid_imei' gives an `InvalidIMEIError`; an unlisted or absent code gives a plain `Error`,
  // which is no `GenericError`.
  return new (classes.get(first.extensions?.code) ?? Error)();
}

export const isInvalidNumberError = (error: unknown): boolean =>
  error instanceof InvalidDeviceIdentityNumberError || error instanceof InvalidIMEIError;
