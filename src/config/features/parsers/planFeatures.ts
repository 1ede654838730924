/*
 * Turns the nodes about claims, plan cards, policies, offers, stores, trainings and bundles into
 * feature values. Each parser works on its own nodes and gives null when a required part is
 * missing, so a caller can treat null as "not offered". Single texts are checked with `isUsable`,
 * which refuses blanks, whereas list entries are only checked for null by `entriesWith`. A list
 * that is there but empty still gives a feature, with nothing in it.
 */
import {
  type ClaimFilingFeature,
  ClaimTrackingIntegration,
  type FeatureSet,
  type Features,
} from '../featureTypes';
import { configOf, entriesWith, isUsable } from './nodes';

/** A second version that can't be used isn't replaced by the first one. */
export function parseClaimFilingFeature({
  claimFilingV1,
  claimFilingV2,
}: FeatureSet): ClaimFilingFeature | null {
  if (claimFilingV2) {
    const config = configOf(claimFilingV2);
    // Here both texts are required, while `claimInformationUrl` is passed on as it came, even if
    // it is missing.
    if (!config || !isUsable(config.claimsUrl) || !isUsable(config.integration)) return null;
    const { claimsUrl, integration, claimInformationUrl } = config;
    return { claimsUrl, integration, claimInformationUrl };
  }
  const claimsUrl = configOf(claimFilingV1)?.claimsUrl;
  return isUsable(claimsUrl) ? { claimsUrl } : null;
}

export function parseClaimTrackingFeature({ claimTrackingV1 }: FeatureSet): Features['claimTrackingFeature'] {
  const config = configOf(claimTrackingV1);
  if (!config) return null;
  // A JKV configuration without a usable embedded address falls through to the external one below,
  // so it gives null only if that is blank, too.
  if (config.integration === ClaimTrackingIntegration.JKV && isUsable(config.embeddedUrl)) {
    const { embeddedUrl, integration } = config;
    return { kind: 'ClaimTrackingFeatureEmbeddedUrl', embeddedUrl, integration };
  }
  return isUsable(config.url) ? { kind: 'ClaimTrackingFeatureExternalUrl', url: config.url.trim() } : null;
}

export function parsePlanCards({ planCardsV1 }: FeatureSet): Features['planCardsFeature'] {
  const config = configOf(planCardsV1);
  if (!config?.cards) return null;
  // A 'FILE_CLAIM_MODAL' card gets no `url` key at all, even if the server sent one; other cards
  // keep theirs, null included.
  return {
    sectionHeader: config.sectionHeader,
    cards: entriesWith('type', config.cards).map(({ type, url, disabled }) => ({
      type,
      ...(type === 'FILE_CLAIM_MODAL' ? {} : { url }),
      disabled: disabled ?? false,
    })),
  };
}

export function parseStaticPolicyFeature({
  staticPolicyInformationV1,
}: FeatureSet): Features['staticPolicyFeature'] {
  // The empty object lets the destructuring work when there is no configuration; both texts are
  // then undefined and the result is null.
  const { coverageDocumentsUrl, coverageFaqsUrl } = configOf(staticPolicyInformationV1) ?? {};
  return isUsable(coverageDocumentsUrl) && isUsable(coverageFaqsUrl)
    ? { coverageDocumentsUrl, coverageFaqsUrl }
    : null;
}

export function parseOffersFeature({ offersV1 }: FeatureSet): Features['offersFeature'] {
  const offers = configOf(offersV1)?.offers;
  // An empty or missing address leaves the `url` key out, but the offer itself stays.
  return offers
    ? { offers: entriesWith('type', offers).map(({ type, url }) => (url ? { type, url } : { type })) }
    : null;
}

export function parseStoreLocatorFeature({ storeLocatorV1 }: FeatureSet): Features['storeLocatorFeature'] {
  const storeUrl = configOf(storeLocatorV1)?.storeUrl;
  return isUsable(storeUrl) ? { storeUrl } : null;
}

export function parseQuillorFeature({ quillorTrainingsV1 }: FeatureSet): Features['quillorTrainingFeature'] {
  const trainings = configOf(quillorTrainingsV1)?.trainings;
  // The two nested calls keep a training only if it has both a title and a link.
  return trainings
    ? {
        trainings: entriesWith('link', entriesWith('title', trainings)).map(({ title, link }) => ({
          title,
          link,
        })),
      }
    : null;
}

export function parseDynamicBundlingFeature({
  dynamicBundlingV1,
}: FeatureSet): Features['dynamicBundleFeature'] {
  const config = configOf(dynamicBundlingV1);
  // Only null and undefined end it here, so an experiment of 0, false or '' would still count.
  if (config?.experiment == null) return null;
  const { experiment, rawData } = config;
  // 'a,b' gives ['a', 'b']. The check for an empty text matters because ''.split(',') would give
  // [''], one service without a name. Blanks around a comma stay.
  return { experiment, selectedServices: rawData ? rawData.split(',') : [] };
}
