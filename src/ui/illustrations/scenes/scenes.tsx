/*
 * Maps each scene name to the component that draws it. Pictures that need to know the phone's
 * system are wrapped by `withPhone` once for Android and once for iOS, so that a caller needs only
 * a name and the room for the picture. The other pictures are entered as they are.
 */
import type { ComponentType } from 'react';
import type { Drawing, SceneName } from '../drawings';
import type { PhoneSystem } from '../pieces/devices';
import { Articles } from './Articles';
import { DeviceLock } from './DeviceLock';
import { Devices } from './Devices';
import { HouseholdInvite } from './HouseholdInvite';
import { LiveHelp } from './LiveHelp';
import { HomeNotification, PhoneNotification, UpgradeNotification } from './PushPermission';
import { Review } from './Review';
import { ShortcutsAd } from './ShortcutsAd';
import { StoreBanner } from './StoreBanner';
import { TechSupportCall } from './TechSupportCall';
import { Tools } from './Tools';
import { Upgrade } from './Upgrade';
import type { WelcomePictureProps } from './welcomePicture';

/**
 * Fixes the system of a picture and returns a component that takes only the room. Call it at
 * module level, as below: a call during rendering would make a new component type each time, and
 * React would mount the picture anew.
 */
const withPhone = (Picture: ComponentType<WelcomePictureProps>, system: PhoneSystem): Drawing => {
  const WithPhone: Drawing = (room) => <Picture {...room} system={system} />;
  return WithPhone;
};

/**
 * The `Record` type makes the compiler demand an entry for every `SceneName`, so a new name does
 * not build until it has a drawing here.
 */
export const scenes: Record<SceneName, Drawing> = {
  carouselDevicesAndroid: withPhone(Devices, 'android'),
  carouselDevicesIos: withPhone(Devices, 'ios'),
  carouselLiveHelpAndroid: withPhone(LiveHelp, 'android'),
  carouselLiveHelpIos: withPhone(LiveHelp, 'ios'),
  carouselContentAndroid: withPhone(Articles, 'android'),
  carouselContentIos: withPhone(Articles, 'ios'),
  carouselToolsAndroid: withPhone(Tools, 'android'),
  carouselToolsIos: withPhone(Tools, 'ios'),
  carouselUpgradeAndroid: withPhone(Upgrade, 'android'),
  carouselUpgradeIos: withPhone(Upgrade, 'ios'),
  carouselReviewAndroid: withPhone(Review, 'android'),
  carouselReviewIos: withPhone(Review, 'ios'),
  pushPermissionHome: HomeNotification,
  pushPermissionMobile: PhoneNotification,
  pushPermissionUpgrade: UpgradeNotification,
  deviceLock: DeviceLock,
  householdInvite: HouseholdInvite,
  techSupportCall: TechSupportCall,
  vistrelBanner: StoreBanner,
  shortcutsAdAndroid: withPhone(ShortcutsAd, 'android'),
  shortcutsAdIos: withPhone(ShortcutsAd, 'ios'),
};
