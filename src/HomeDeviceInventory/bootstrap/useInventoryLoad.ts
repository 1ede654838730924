/*
 * Gathers what the inventory needs to know about the user from the features, the content settings,
 * the registration and the phone's hardware into one record. The record is undefined until token,
 * policy, phone and branding key are all there, and nothing is dispatched before that. Later a
 * change in one field is enough to dispatch the whole record again.
 */
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { HOME_DEVICE_INVENTORY_API } from '@/config/environment';
import { getClaimUrl } from '@/config/features/getClaimUrl';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { getBrandAndModel } from '@/services/registration/hardwareInfo';
import { GetInitialSettings } from '../actions';
import type { InventoryUserData, SubFeature } from '../records';
import { isDeviceInventoryFeatureV2 } from './inventoryFeature';
import { useContentConfig } from './useContentConfig';
import type { FirstPolicy } from './useContractIdRefresh';

interface Contract {
  accessToken?: string;
  firstPolicy?: FirstPolicy;
  /** In place of those that the feature names. */
  subFeatures?: readonly SubFeature[];
}

/**
 * Undefined means that the hardware hasn't answered yet, which holds back the load. A failure
 * therefore gives empty names instead, or the inventory would never load on such a phone.
 */
function usePhone() {
  const [phone, setPhone] = useState<{ phoneBrand: string; phoneModel: string }>();
  useEffect(() => {
    getBrandAndModel().then(
      ({ brand, model }) => setPhone({ phoneBrand: brand ?? '', phoneModel: model ?? '' }),
      () => setPhone({ phoneBrand: '', phoneModel: '' }),
    );
  }, []);
  return phone;
}

function useUserData({ accessToken, firstPolicy, subFeatures }: Contract): InventoryUserData | undefined {
  const { deviceInventoryFeature, planCardsFeature, qbhPlusMobileFeature } = useFeatures();
  const content = useContentConfig();
  const phone = usePhone();
  // The selector builds a new object at each run, and `shallowEqual` keeps that from causing a
  // render while the three texts are the same. A registration below the level of a user has an
  // empty email and number but still its branding key, so it can load too.
  const user = useAppSelector(({ registration }) => {
    const signedIn = registration.registered && registration.level === 'user' ? registration : undefined;
    return {
      appBrandingKey: registration.registered ? registration.appInstall.appBrandingKey : '',
      email: signedIn?.user.email ?? '',
      phoneNumber: signedIn?.appInstall.lineNumber ?? '',
    };
  }, shallowEqual);
  // A screen outlives a sign-out for a moment, with the former user's token and policy.
  if (!accessToken || !firstPolicy || !phone || !user.appBrandingKey) return undefined;

  // With the first version of the feature this is undefined, so the catalogue fields become null
  // and the sub-features an empty list, unless the caller names its own.
  const feature = isDeviceInventoryFeatureV2(deviceInventoryFeature) ? deviceInventoryFeature : undefined;
  return {
    ...user,
    ...phone,
    accessToken,
    catalogApiKey: feature?.catalogApiKey ?? null,
    catalogSource: feature?.catalogSource ?? null,
    catalogUrl: feature?.catalogUrl ?? null,
    contractId: firstPolicy.policyNumber,
    dealerCode: firstPolicy.dealerId,
    deviceInventoryBaseUrl: HOME_DEVICE_INVENTORY_API,
    fileClaimUrl: getClaimUrl(planCardsFeature),
    showEnrolledDevices: qbhPlusMobileFeature !== null,
    subFeatures: subFeatures ?? feature?.subFeatures ?? [],
    whiteLabeledAppKey: whiteLabelConfiguration.whiteLabelKey,
    contentApiKey: content.apiKey,
    contentEnvironment: content.environment,
  };
}

/** Loads the inventory once token and policy are known, and again whenever anything about the user changes. */
export function useInventoryLoad(contract: Contract): void {
  const dispatch = useAppDispatch();
  // As text, equal data are the same data, wherever their lists were made.
  const userData: string | undefined = JSON.stringify(useUserData(contract));
  // Undefined data give undefined instead of a text, hence the check. Fields that are undefined,
  // such as a missing `contentApiKey`, drop out of the text and are absent from what is
  // dispatched.
  useEffect(() => {
    if (userData) dispatch(GetInitialSettings(JSON.parse(userData)));
  }, [dispatch, userData]);
}
