/*
 * Turns the nodes for getting help into feature values, or into null when a required text is blank
 * or missing. Telephone numbers go through `parseLine`, which reads plain North American ones by
 * itself and others only after `loadNumberParser` is done. So `canParseLines` has to hold for the
 * feature set first: otherwise a foreign number comes back undefined and its feature silently
 * turns into null.
 */
import type { FeatureSet, Features } from '../featureTypes';
import { configOf, isPresent, isUsable } from './nodes';
import { parseLine } from './supportLines';

export function parseCarrierSupportFeature({
  carrierSupportV1,
}: FeatureSet): Features['carrierSupportFeature'] {
  const config = configOf(carrierSupportV1);
  const phoneNumber = parseLine(config?.phoneNumber);
  return config && isUsable(config.carrierName) && phoneNumber
    ? { carrierName: config.carrierName, phoneNumber }
    : null;
}

export function parseLiveHelpFeature({ liveHelpV1 }: FeatureSet): Features['liveHelpFeature'] {
  const phoneNumber = parseLine(configOf(liveHelpV1)?.phoneNumber);
  return phoneNumber ? { phoneNumber } : null;
}

export function parsePolicySupportFeature({ policySupportV1 }: FeatureSet): Features['policySupportFeature'] {
  const phoneNumber = parseLine(configOf(policySupportV1)?.phoneNumber);
  return phoneNumber ? { phoneNumber } : null;
}

export function parseTechSupportFeature({ techSupportV1 }: FeatureSet): Features['techSupportFeature'] {
  const config = configOf(techSupportV1);
  if (!config || !isUsable(config.quenbySupportApiKey)) return null;
  const { quenbySupportApiKey, programName, appointmentUrl } = config;
  // Optional texts that are empty or missing leave their key out instead of setting it to
  // undefined.
  return {
    quenbySupportApiKey,
    ...(programName ? { programName } : {}),
    ...(appointmentUrl ? { appointmentUrl } : {}),
  };
}

export function parseIntercomFeature({ intercomV1 }: FeatureSet): Features['intercomFeature'] {
  const config = configOf(intercomV1);
  return config && isUsable(config.appId) && isUsable(config.apiKey)
    ? { appId: config.appId, apiKey: config.apiKey }
    : null;
}

export const parseClaimsViaSupportFeature = ({ claimsViaSupportV1 }: FeatureSet): boolean =>
  isPresent(claimsViaSupportV1);
