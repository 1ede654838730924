import { SetContextLink } from '@apollo/client/link/context';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { storePromise } from '../../appStore';
import { getAccessToken, tokenGeneration } from '../realmTokens';
import { tokenToSend } from './refreshTokenStressTest';

export const versionHeader = {
  'X-White-Label-Version-Code': whiteLabelConfiguration.whiteLabelVersionCode,
};

/** Adds the version and the token of the operation's realm. */
export const authLink = new SetContextLink(async ({ headers, realm, sentUnder }) => {
  // A request that is tried again may have lost its token since.
  const { authorization: _, ...others } = headers ?? {};
  const store = await storePromise;
  const generation = tokenGeneration(realm);
  // What one registration has asked for, such as its sign-out, must not happen to the next one at a later try.
  if (sentUnder?.accessToken && sentUnder.generation !== generation)
    throw new Error('Registration has ended');
  const accessToken = await getAccessToken(store.getState().registration, realm);
  return {
    headers: {
      ...others,
      ...versionHeader,
      ...(accessToken && { authorization: `Bearer ${tokenToSend(accessToken)}` }),
    },
    sentUnder: { generation, accessToken },
  };
});
