/*
 * Gathers what the settings need to know about the signed-in user and account sharing into one
 * plain object.
 */
import type { Features } from '@/config/features/featureTypes';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { useFeatures } from '@/services/features/features';

export interface EmailSetting {
  accountSharingFeature: Features['accountSharingFeature'];
  email?: string;
  isSignedInToUser: boolean;
  verified: boolean;
  whitelisted: boolean;
}

export function useEmailSetting(): EmailSetting {
  const { accountSharingFeature } = useFeatures();
  const user = useSignedInUser();
  // Without a user both flags are false, so `isSignedInToUser` is what tells "nobody" from "not
  // verified".
  return {
    accountSharingFeature,
    email: user?.email,
    isSignedInToUser: user !== undefined,
    verified: user?.verified ?? false,
    whitelisted: user?.whitelisted ?? false,
  };
}
