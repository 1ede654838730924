import type { Features } from '@/config/features/featureTypes';
import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';

interface EmailSetting {
  accountSharingFeature: Features['accountSharingFeature'];
  email?: string;
  isSignedInToUser: boolean;
  verified: boolean;
  whitelisted: boolean;
}

export function useEmailSetting(): EmailSetting {
  const { accountSharingFeature } = useFeatures();
  const user = useAppSelector(({ registration }) =>
    registration.registered && registration.level === 'user' ? registration.user : undefined,
  );
  return {
    accountSharingFeature,
    email: user?.email,
    isSignedInToUser: user !== undefined,
    verified: user?.verified ?? false,
    whitelisted: user?.whitelisted ?? false,
  };
}
