/*
 * Sends the three offer mutations and checks each answer before handing anything back. They share
 * the request settings above all else, and none keeps state, so the offer number has to be carried
 * by the caller from the creation to the rejection or acceptance. Accepting also needs the
 * registered line number, which it reads from the app's store.
 */
import type { DropOffStores } from '@/config/deviceKinds';
import type { OfferRejectReason } from '@/config/gatewayTypes';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { acceptTradeInOffer, createTradeInOffer, rejectTradeInOffer } from './offers.graphql';

// Each of these rejects unless the gateway has done what was asked.

const request = { context: { realm: 'appInstall' }, fetchPolicy: 'no-cache' } as const;

export async function createOffer(deviceIdentityNumber: string, modelIdentifier: string) {
  const client = await clientPromise;
  const { data } = await client.mutate({
    ...request,
    mutation: createTradeInOffer,
    variables: { input: { deviceIdentityNumber, modelIdentifier } },
  });
  const { offerNumber, offerTradeInValue, daysToReturn } = data?.createOffer ?? {};
  // An offer of 0 is valid and stands for a device without value, so the amount is compared with
  // null and not tested for truth. A missing number, a missing amount or one below 0 is refused.
  if (!offerNumber || offerTradeInValue == null || offerTradeInValue < 0)
    throw new Error('The offer is incomplete');
  // A null number of days becomes undefined, so callers have a single form of "none" to handle.
  return { offerNumber, offerTradeInValue, dayToReturn: daysToReturn ?? undefined };
}

export async function rejectOffer(offerNumber: string, offerRejectReason: OfferRejectReason): Promise<void> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    ...request,
    mutation: rejectTradeInOffer,
    variables: { input: { offerNumber, offerRejectReason } },
  });
  if (!data) throw new Error('No data returned in response');
  // Anything but a plain true counts as a refusal, including an answer without the field.
  if (data.rejectOffer?.success !== true) throw new Error('The offer was not rejected');
}

export async function invokeAcceptOffer(returnMethod: DropOffStores, offerNumber: string) {
  const { registration } = (await storePromise).getState();
  // Gives false for an unregistered install and the line number otherwise. Either a false or an
  // empty value stops the call before a request is sent.
  const mobileNumber = registration.registered && registration.appInstall.lineNumber;
  if (!mobileNumber) throw new Error('The install has no line number');
  const client = await clientPromise;
  const { data } = await client.mutate({
    ...request,
    mutation: acceptTradeInOffer,
    variables: { input: { mobileNumber, offerNumber, returnMethod } },
  });
  if (data?.acceptOffer?.success !== true) throw new Error('The offer was not accepted');
  // These are passed on unchecked, so whoever shows them has to cope with a missing or unreadable
  // return date.
  const { returnDate, referenceNumber } = data.acceptOffer;
  return { returnDate, referenceNumber };
}
