/*
 * Keeps trade-in offers and lets an install create, reject or accept its own. An offer can only be
 * created after a hardware test submission for the same identity number and model, whose findings
 * lower the price. It starts open and ends up accepted, rejected or, when a newer assessment is
 * priced, replaced. Lookups go through a filter on the asking install, so another install's offer
 * number finds nothing.
 */
import { type Submission, submissionsOf } from '../areas/hardwareTests.ts';
import { requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { type CatalogueDevice, catalogue } from './catalogue.ts';
import { caseOf } from './numbers.ts';

export interface DeviceInput {
  deviceIdentityNumber: string;
  modelIdentifier: string;
}

interface Offer {
  offerNumber: string;
  installId: string;
  identityNumber: string;
  sessionId: number;
  /**
   * Null when no price can be given; acceptance then fails just as it does for zero.
   */
  offerTradeInValue: number | null;
  daysToReturn: number | null;
  status: 'open' | 'accepted' | 'rejected' | 'replaced';
}

const daysToReturn = 21;
const day = 24 * 60 * 60 * 1000;

const makeOffers = () => ({ offers: [] as Offer[], failedOnce: new Set<string>() });

/**
 * The array is a new one, but the offers in it are the stored objects, so a status set on one of
 * them lasts.
 */
function ownOffers(context: Context): Offer[] {
  const { id } = requireInstall(context);
  return context.stateOf(makeOffers).offers.filter(({ installId }) => installId === id);
}

export function refuseIfAccepted(context: Context, number: string): void {
  if (ownOffers(context).some((offer) => offer.identityNumber === number && offer.status === 'accepted')) {
    throw refusal('accepted_offer_already_exists', 'An offer for this device has been accepted.');
  }
}

export function deviceOf({ modelIdentifier }: DeviceInput): CatalogueDevice {
  const device = catalogue.find((each) => each.modelIdentifier === modelIdentifier);
  if (!device) throw badInput('There is no such model.');
  return device;
}

/**
 * Each fault takes a fifth off, down to a floor of one fifth. A device worth 400 with 2 faults
 * brings 400 * 3 / 5 = 240; with 4 or more it brings 80.
 */
export const offerFor = ({ value }: CatalogueDevice, faults: number) => (value * Math.max(5 - faults, 1)) / 5;

function amountOf(input: DeviceInput, { testResults, deviceConditionAnswers }: Submission): number | null {
  const testCase = caseOf(input.deviceIdentityNumber);
  if (testCase === 'noValue') return null;
  if (testCase === 'worthless') return 0;
  if (testCase === 'halfDollar') return 0.5;
  // Both sets are merged by key, so a condition answer replaces a test result of the same name and
  // the pair counts once.
  const findings = Object.values({ ...testResults, ...deviceConditionAnswers });
  // Whatever is neither "PASSED" nor true counts as a fault, including null and false.
  return offerFor(deviceOf(input), findings.filter((found) => found !== 'PASSED' && found !== true).length);
}

/** The asking install's offer, if it can take this decision. A phone that never got the answer repeats its decision. */
function offerToDecide(context: Context, offerNumber: string, decision: Offer['status']): Offer | undefined {
  const offer = ownOffers(context).find((each) => each.offerNumber === offerNumber);
  if (!offer || caseOf(offer.identityNumber) === 'decisionRefused') return undefined;
  // A replaced offer can't be decided any more, nor can a rejected one be accepted or the other
  // way round.
  return offer.status === 'open' || offer.status === decision ? offer : undefined;
}

export const tradeInOffers: Resolvers = {
  Mutation: {
    createOffer(_, { input }: { input: DeviceInput }, context) {
      const installId = requireInstall(context).id;
      const identityNumber = input.deviceIdentityNumber;
      const { offers, failedOnce } = context.stateOf(makeOffers);
      refuseIfAccepted(context, identityNumber);
      // The latest matching submission counts, so a device that was tested again is priced by its
      // new results.
      const assessment = submissionsOf(context).findLast(
        (run) => run.deviceIdentityNumber === identityNumber && run.modelIdentifier === input.modelIdentifier,
      );
      if (!assessment) throw refusal('error', 'The device has not been assessed.');
      if (caseOf(identityNumber) === 'offerFailsOnce' && !failedOnce.has(installId)) {
        // Noted before the throw, so that the next try gets through. The note is kept per install,
        // not per device.
        failedOnce.add(installId);
        throw refusal('error', 'The pricing service is restarting.');
      }

      const open = ownOffers(context).find(
        (each) => each.identityNumber === identityNumber && each.status === 'open',
      );
      // Asking again after the same assessment returns the same offer. Only another session
      // replaces it, which leaves at most one open offer per install and identity number.
      if (open?.sessionId === assessment.sessionId) return open;
      if (open) open.status = 'replaced';
      // Offers are only ever added, so the length of the list gives a fresh number: 100001 for the
      // first, 100002 for the second.
      const offer: Offer = {
        offerNumber: String(100_001 + offers.length),
        installId,
        identityNumber,
        sessionId: assessment.sessionId,
        offerTradeInValue: amountOf(input, assessment),
        daysToReturn: caseOf(identityNumber) === 'noDays' ? null : daysToReturn,
        status: 'open',
      };
      offers.push(offer);
      return offer;
    },
    rejectOffer(_, { input }: { input: { offerNumber: string } }, context) {
      const offer = offerToDecide(context, input.offerNumber, 'rejected');
      if (offer) offer.status = 'rejected';
      return { success: offer !== undefined };
    },
    acceptOffer(_, { input }: { input: { offerNumber: string; mobileNumber: string } }, context) {
      const offer = offerToDecide(context, input.offerNumber, 'accepted');
      // Null and 0 both stop here, while an offer of 0.5 can be accepted. The mobile number must
      // equal the install's line number character for character.
      if (!offer?.offerTradeInValue || input.mobileNumber !== requireInstall(context).lineNumber) {
        return { success: false };
      }
      offer.status = 'accepted';
      // The Swedish locale writes the date as year-month-day. It counts from this call, so a
      // repeated acceptance can return a later date.
      return {
        success: true,
        returnDate: new Date(Date.now() + daysToReturn * day).toLocaleDateString('sv'),
        referenceNumber: `TI-${offer.offerNumber}`,
      };
    },
  },
};
