import type { registerOrSignInUsingOktaMutation } from '@/config/gatewayTypes';
import { storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { oktaClient } from '../client/oktaClient';
import type { PushTokens } from '../pushTokens';
import { LEGACY_ATTRIBUTE_KEY_NAME, type LegacyAttributes } from '../registration/legacyDevice';
import { describePhone } from '../registration/registerAppInstall';
import { makeRegisterAppInstallAction } from '../registration/registrationActions';
import {
  REGISTER_FOR_OKTA,
  REGISTER_FOR_OKTA_AND_SERVER_CORE,
  REGISTER_OR_SIGN_IN_USING_OKTA,
} from './okta.graphql';

type Mode = 'register' | 'signIn';

export interface NewAccount {
  email?: string;
  firstName?: string;
  lastName?: string;
  lineNumber?: string;
  password: string;
  appBrandingKey: string;
}

/** Creates an account at the identity provider; the answer is its id. */
export async function createOktaAccount(oktaInfo: NewAccount): Promise<string | undefined> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: REGISTER_FOR_OKTA,
    variables: { input: { oktaInfo } },
    fetchPolicy: 'no-cache',
  });
  return data?.registerForOkta?.oktaId ?? undefined;
}

const legacyVariable = (attributes?: LegacyAttributes) =>
  attributes && { [LEGACY_ATTRIBUTE_KEY_NAME]: attributes };

/** Creates the account, the install and the user at once. The answer is the e-mail address of the account. */
export async function registerForOktaAndServerCore(
  oktaInfo: NewAccount,
  legacyAttributes?: LegacyAttributes,
): Promise<string | undefined> {
  const client = await clientPromise;
  const { lineNumber } = oktaInfo;
  const { hardwareInfo, consents, analyticsId, pushToken } = await describePhone(lineNumber);
  const { data } = await client.mutate({
    mutation: REGISTER_FOR_OKTA_AND_SERVER_CORE,
    variables: {
      input: { analyticsId, consents, ...legacyVariable(legacyAttributes), oktaInfo, hardwareInfo },
    },
    fetchPolicy: 'no-cache',
  });
  const payload = data?.registerForOktaAndSc;
  await applyPayload(payload, pushToken.asTokensObject, 'register', lineNumber);
  return payload?.user?.email;
}

/** Turns the identity provider's access token into an install with a signed-in user. */
export async function registerOrSignInOkta({
  lineNumber,
  accessToken,
  appBrandingKey,
  legacyAttributes,
  mode,
}: {
  lineNumber?: string;
  accessToken: string;
  appBrandingKey: string;
  legacyAttributes?: LegacyAttributes;
  mode: Mode;
}): Promise<boolean> {
  const client = await oktaClient(accessToken);
  const { hardwareInfo, consents, analyticsId, pushToken } = await describePhone(lineNumber);
  const { data } = await client.mutate({
    mutation: REGISTER_OR_SIGN_IN_USING_OKTA,
    variables: {
      hardwareInfo,
      analyticsId,
      ...(consents && { consents }),
      pushToken: pushToken.value,
      appBrandingKey,
      ...legacyVariable(legacyAttributes),
    },
    fetchPolicy: 'no-cache',
  });
  return applyPayload(data?.registerOrSignInUsingOkta, pushToken.asTokensObject, mode);
}

type Payload = registerOrSignInUsingOktaMutation['registerOrSignInUsingOkta'];

/** Registers what the gateway has created; false when nobody is signed in after it. */
async function applyPayload(
  payload: Payload | undefined,
  uploadedPushTokens: PushTokens,
  mode: Mode,
  lineNumber?: string,
): Promise<boolean> {
  if (!payload) return false;
  const { appInstall, legacyDeviceAttributes, user, userTokenResponse } = payload;
  const { legacyApiKey, legacyDeviceId } = legacyDeviceAttributes ?? {};
  const store = await storePromise;
  store.dispatch(
    makeRegisterAppInstallAction({
      response: payload,
      uploadedPushTokens,
      isUpgrade: false,
      sdkInfo:
        legacyApiKey && legacyDeviceId ? { apiKey: legacyApiKey, deviceId: legacyDeviceId } : undefined,
    }),
  );
  if (!user || !userTokenResponse) return false;
  store.dispatch({
    type: 'REGISTRATION/REGISTER_USER',
    access: userTokenResponse.accessToken,
    refresh: userTokenResponse.refreshToken,
    email: user.email,
    userId: user.id,
    legacyIntercomIdentifier: user.legacyIntercomIdentifier ?? undefined,
    lineNumber: lineNumber || appInstall.consumerDevice.lineNumber,
    isSignIn: mode === 'signIn',
    verified: user.emailVerified ?? false,
    whitelisted: user.whitelisted ?? false,
  });
  return true;
}
