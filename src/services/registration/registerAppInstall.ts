/*
 * Sends a description of the phone to the gateway and turns the answer into one store action. A
 * new install and an upgrade share the description and the final dispatch; they differ in the
 * mutation and in where the SDK's key and device id come from. The store changes after the gateway
 * has answered with an install, so a rejected request or an empty answer leaves the registration
 * as it was.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { mixpanelAnalyticsTracker } from '../analytics/mixpanelAnalyticsTracker';
import { storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { withTimeLimit } from '../helpers/withTimeLimit';
import { getPlatformPushToken } from '../pushTokens';
import { teardownSettled } from './ending';
import { getHardwareInfo } from './hardwareInfo';
import { getLegacyAttributes, LEGACY_ATTRIBUTE_KEY_NAME, type LegacyAttributes } from './legacyDevice';
import { CREATE_APP_INSTALL, CREATE_QB2_UPGRADE } from './registration.graphql';
import { type AppInstallResponse, makeRegisterAppInstallAction } from './registrationActions';
import { getConsents } from './registrationConsents';
import type { LegacySdkInfo } from './registrationState';

/**
 * The type field decides which other fields exist. A new install may bring attributes for the
 * gateway to make an SDK identity from, while an upgrade has to bring the identity it already has.
 */
type Options = { lineNumber?: string | null } & (
  | { type: 'new'; appBrandingKey?: string; legacyAttributes?: LegacyAttributes }
  | { type: 'upgrade'; tenantId: string; sdkInfo: LegacySdkInfo }
);

/** Registers this phone with the gateway. False when the gateway created no install. */
export async function registerNewAppInstall(
  lineNumber: string | null | undefined,
  carrierKey: string,
): Promise<boolean> {
  // An empty number is treated like none, so that '' is not sent as if it were a number.
  const number = lineNumber || undefined;
  return doRegistration({
    type: 'new',
    lineNumber: number,
    appBrandingKey: whiteLabelConfiguration.carriers[carrierKey]?.appBrandingKey,
    legacyAttributes: await getLegacyAttributes({ lineNumber: number, userLanguage: 'en-US' }),
  });
}

/** What every registration tells of this phone. */
export async function describePhone(lineNumber?: string | null) {
  // Comes before the reads below, so that they don't run while the end of an earlier registration
  // is still being worked off.
  await teardownSettled();
  return {
    hardwareInfo: await getHardwareInfo(lineNumber),
    consents: await getConsents(),
    analyticsId: await withTimeLimit(mixpanelAnalyticsTracker.getDistinctId()),
    pushToken: await getPlatformPushToken(),
  };
}

export async function doRegistration(options: Options): Promise<boolean> {
  const client = await clientPromise;
  const store = await storePromise;
  // The push token is used twice: its plain value goes to the gateway, and its form by token type
  // goes into the action after success. A null consent becomes undefined and so drops out of the
  // request.
  const { pushToken, consents, ...description } = await describePhone(options.lineNumber);
  const common = { ...description, consents: consents ?? undefined, pushToken: pushToken.value };

  let response: AppInstallResponse | null | undefined;
  let sdkInfo: LegacySdkInfo | undefined;
  if (options.type === 'new') {
    const { appBrandingKey, legacyAttributes } = options;
    const { data } = await client.mutate({
      mutation: CREATE_APP_INSTALL,
      variables: {
        ...common,
        appBrandingKey,
        ...(legacyAttributes && { [LEGACY_ATTRIBUTE_KEY_NAME]: legacyAttributes }),
      },
      fetchPolicy: 'no-cache',
    });
    const created = data?.createAppInstall;
    const { legacyApiKey, legacyDeviceId } = created?.legacyDeviceAttributes ?? {};
    // An SDK identity needs both parts; with one of them the install is still registered, but
    // without sdkInfo.
    if (legacyApiKey && legacyDeviceId) sdkInfo = { apiKey: legacyApiKey, deviceId: legacyDeviceId };
    response = created;
  } else {
    // The mutation takes numbers while the store keeps the original texts: device id '17' is sent
    // as 17 and stays '17' in sdkInfo.
    sdkInfo = options.sdkInfo;
    const { data } = await client.mutate({
      mutation: CREATE_QB2_UPGRADE,
      variables: {
        ...common,
        legacyTenantId: Number(options.tenantId),
        apiKey: sdkInfo.apiKey,
        legacyDeviceId: Number(sdkInfo.deviceId),
      },
      fetchPolicy: 'no-cache',
    });
    response = data?.createQb2Upgrade;
  }
  // No install in the answer means false without a dispatch. Errors thrown by the mutation are not
  // caught here and reject instead.
  if (!response) return false;

  store.dispatch(
    makeRegisterAppInstallAction({
      response,
      uploadedPushTokens: pushToken.asTokensObject,
      isUpgrade: options.type === 'upgrade',
      sdkInfo,
    }),
  );
  return true;
}
