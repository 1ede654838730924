/** The registered install as the gateway knows it. */
export type AppInstallRecord = {
  id: string;
  lineNumber: string | null;
  friendlyModelName: string | null;
  appBrandingKey: string;
  appBrandingName: string;
  featureSetId: string;
  featureSetKey: string;
  featureSetName: string;
  fcmToken?: string;
  apnsId?: string;
  /** Whether the gateway already has that push token. */
  fcmTokenUploaded: boolean;
  apnsTokenUploaded: boolean;
  sdkInfo?: LegacySdkInfo;
};

/** The identity under which the device-metrics SDK knew this phone before. */
export interface LegacySdkInfo {
  deviceId: string;
  apiKey: string;
}

export type RegisteredUser = {
  userId: string;
  email: string;
  legacyIntercomIdentifier?: string;
  verified: boolean;
  whitelisted: boolean;
};

export type RegistrationState =
  | { registered: false; consented: boolean }
  | { registered: true; level: 'appInstall'; appInstall: AppInstallRecord; consented?: boolean }
  | {
      registered: true;
      level: 'user';
      appInstall: AppInstallRecord;
      user: RegisteredUser;
      consented?: boolean;
    };

export const initialState: RegistrationState = { registered: false, consented: false };
