/*
 * Turns what the phone knows about itself into attributes for the gateway, and can exchange them
 * for an API key and a device id. Attributes come out complete or not at all, and the type that
 * callers pass on excludes undefined, so they must settle that case first. Failure is handled in
 * two ways: the exchange answers null, while an error from the push token lookup reaches whoever
 * asked for the attributes.
 */
import type { ApolloClient } from '@apollo/client';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/operatingSystem';
import { getPlatformPushToken } from '../pushTokens';
import { getModelForServers } from './hardwareInfo';
import { CREATE_LEGACY_DEVICE_MUTATION } from './registration.graphql';

/** The variable of the mutations under which this phone's attributes go. */
export const LEGACY_ATTRIBUTE_KEY_NAME = isIOS ? 'legacyIosAttributes' : 'legacyAndroidAttributes';

export type LegacyAttributes = NonNullable<Awaited<ReturnType<typeof getLegacyAttributes>>>;

/** How the previous generation's servers know a phone; nothing for tenants that weren't on them. */
export async function getLegacyAttributes({
  lineNumber,
  userLanguage,
}: {
  lineNumber?: string | null;
  userLanguage: string;
}) {
  if (!whiteLabelConfiguration.legacyRegistration) return undefined;
  // Keeps the digits alone: '(202) 555-0143' becomes '2025550143'. Null, an empty text and a text
  // without digits all end in the return below.
  const lineNumberOverride = lineNumber?.replace(/\D/g, '');
  if (!lineNumberOverride) return undefined;

  const { asTokensObject } = await getPlatformPushToken();
  const common = {
    buildBrand: deviceInfo.getBrand(),
    buildRelease: deviceInfo.getSystemVersion(),
    lineNumberOverride,
    userLanguage,
    ...asTokensObject,
    buildModel: getModelForServers(),
  };
  return isIOS
    ? { ...common, deviceSoftwareVersion: deviceInfo.getSystemVersion() }
    : { ...common, buildSdk: String(deviceInfo.getApiLevel()), lineNumber: lineNumberOverride };
}

/** An identity for the device-metrics SDK; null when the gateway gives none. */
export async function createLegacyDevice(
  client: ApolloClient,
  attributes: LegacyAttributes,
): Promise<{ legacyApiKey: string; legacyDeviceId: string } | null> {
  try {
    const { data } = await client.mutate({
      mutation: CREATE_LEGACY_DEVICE_MUTATION,
      variables: { [LEGACY_ATTRIBUTE_KEY_NAME]: attributes },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
    const { legacyApiKey, legacyDeviceId } = data?.createLegacyDevice?.legacyDeviceAttributes ?? {};
    // Blank text counts as no value, so a caller gets both values or null, never half a pair.
    if (!legacyApiKey?.trim() || !legacyDeviceId?.trim()) return null;
    return { legacyApiKey, legacyDeviceId };
  } catch {
    // A network or gateway error looks the same to the caller as an answer without values.
    return null;
  }
}
