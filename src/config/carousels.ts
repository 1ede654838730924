/*
 * Composes the welcome carousel for each name in carousels. Single steps come first, then the
 * choices between an iPhone's and an Android phone's tools step, and last the lists that put them
 * in order. Texts and pictures are settled while the module loads, so every constant must stand
 * above those that use it.
 */
import { localize } from '@/localization/localize';
import { selectByPlatform } from '@/platform/operatingSystem';
import type { IllustrationName } from './illustrationNames';

export interface OnboardingCarouselStep {
  /** May hold "{whiteLabelName}", which the welcome screen replaces. */
  top: string;
  bottom: string;
  image: IllustrationName;
}

/** The pictures of devices, live help, content, tools, upgrade and review. */
const onboardingImagesForPlatform = () =>
  selectByPlatform({
    ios: [
      'carouselDevicesIos',
      'carouselLiveHelpIos',
      'carouselContentIos',
      'carouselToolsIos',
      'carouselUpgradeIos',
      'carouselReviewIos',
    ],
    android: [
      'carouselDevicesAndroid',
      'carouselLiveHelpAndroid',
      'carouselContentAndroid',
      'carouselToolsAndroid',
      'carouselUpgradeAndroid',
      'carouselReviewAndroid',
    ],
  } as const);

/**
 * Taken apart by position: both platform lists must keep this same order, or a step shows another
 * step's picture. The types don't notice a swap, as each entry is a valid illustration name.
 */
const [devicesImage, liveHelpImage, contentImage, toolsImage, upgradeImage, reviewImage] =
  onboardingImagesForPlatform();

/**
 * Steps made here share their title and the tools picture, and differ only in the sentence that
 * names the tools.
 */
const quickAccess = (bottom: string): OnboardingCarouselStep => ({
  top: localize('TITLE')("Quick access to your device's safety & security tools."),
  bottom,
  image: toolsImage,
});
/**
 * Shared by the general tools step and the one that names Find My Device alone.
 */
const peaceOfMind = localize('TITLE')('Peace of mind and so much more...');

/**
 * The placeholder is still in the title after localize, so a translation has to keep it letter for
 * letter.
 */
const review: OnboardingCarouselStep = {
  top: localize('TITLE')('Our users love {whiteLabelName}!'),
  bottom: localize('LABEL')('"An awesome app to have!"\n-Real User Review'),
  image: reviewImage,
};
const devices: OnboardingCarouselStep = {
  top: localize('TITLE')('Get the most out of your devices.'),
  bottom: localize('LABEL')("Let's introduce you to a better device experience."),
  image: devicesImage,
};
/**
 * Left out of the Lorvesk, Zastrel, Fostrin and Pyxlor Mobile carousels, which otherwise begin
 * like the introduction.
 */
const liveHelp: OnboardingCarouselStep = {
  top: localize('TITLE')("We're here for those unexpected moments."),
  bottom: localize('LABEL')('No worries—live help from a tech analyst is just a tap away.'),
  image: liveHelpImage,
};
const content: OnboardingCarouselStep = {
  top: localize('TITLE')('Outsmart your smart devices.'),
  bottom: localize('LABEL')('Browse our curated collection of helpful information.'),
  image: contentImage,
};
const tools: OnboardingCarouselStep = {
  top: peaceOfMind,
  bottom: localize('LABEL')("Check out the Tools tab to view what's available to you."),
  image: toolsImage,
};
const toolsFind: OnboardingCarouselStep = {
  top: peaceOfMind,
  bottom: localize('TITLE')('Check out the Tools tab for Find My Device.'),
  image: toolsImage,
};
const toolsAntivirusStorageFind = quickAccess(
  localize('TITLE')('Check out the Tools tab for Antivirus, Storage Manager and Find My Device.'),
);
/**
 * Serves iPhones through backupTools, and both systems in celvaniCarousel, which names it
 * directly.
 */
const toolsBackupSpeedFind = quickAccess(
  localize('TITLE')('Check out the Tools tab for Secure Backup, Speed Check and Find My Device.'),
);
const toolsBackupAntivirusWifiSpeedStorageFind = quickAccess(
  localize('TITLE')(
    'Check out the Tools tab for Secure Backup, Antivirus, Wi-Fi Security, Speed Check, Storage Manager and Find My Device.',
  ),
);
const toolsSpeedFind = quickAccess(
  localize('TITLE')('Check out the Tools tab for Speed Check and Find My Device.'),
);
const toolsAntivirusSpeedWifiStorageFind = quickAccess(
  localize('LABEL')(
    'Check out the Tools tab for Antivirus, Speed Check, Wi-Fi Security, Storage Manager and Find My Device.',
  ),
);
const toolsAntivirusSpeedStorageFind = quickAccess(
  localize('TITLE')(
    'Check out the Tools tab for Antivirus, Speed Check, Storage Manager and Find My Device.',
  ),
);
const toolsBackupAntivirusWifiStorageFind = quickAccess(
  localize('TITLE')(
    'Check out the Tools tab for Secure Backup, Antivirus, Wi-Fi Security, Storage Manager and Find My Device.',
  ),
);
const toolsBackupWifiBrowsingFind = quickAccess(
  localize('TITLE')(
    'Check out the Tools tab for Secure Backup, Wi-Fi Security, Safe Browsing and Find My Device.',
  ),
);
/**
 * For carousels that point to an Extras tab instead of the Tools tab; the picture stays the same.
 */
const extras = quickAccess(localize('LABEL')("Check out the Extras tab to view what's available to you."));
/**
 * Stands alone: a carousel that has this step has no other.
 */
const upgrade: OnboardingCarouselStep = {
  top: localize('TITLE')('You deserve an upgrade!'),
  bottom: localize('LABEL')(
    'Check if your phone is eligible for an upgrade and earn credit towards a new one.',
  ),
  image: upgradeImage,
};

// The tools differ by system.
const findTools = selectByPlatform({ ios: toolsFind, android: toolsAntivirusStorageFind });
/**
 * iPhones get the same step as in findTools; only the Android text adds Speed Check.
 */
const findAndSpeedTools = selectByPlatform({ ios: toolsFind, android: toolsAntivirusSpeedStorageFind });
/**
 * Here Speed Check is named on both systems, and Android also gets Antivirus, Wi-Fi Security and
 * Storage Manager.
 */
const speedTools = selectByPlatform({ ios: toolsSpeedFind, android: toolsAntivirusSpeedWifiStorageFind });
const backupTools = selectByPlatform({
  ios: toolsBackupSpeedFind,
  android: toolsBackupAntivirusWifiSpeedStorageFind,
});
/**
 * Neither text names Speed Check. The iPhone's has Safe Browsing, where Android's has Antivirus
 * and Storage Manager.
 */
const safetyTools = selectByPlatform({
  ios: toolsBackupWifiBrowsingFind,
  android: toolsBackupAntivirusWifiStorageFind,
});

/**
 * Five carousels are this very array and not copies of it, so changing it in place would change
 * them all. Those that spread it have arrays of their own, though they share the step objects.
 */
const introduction = [review, devices, liveHelp, content];

/**
 * satisfies checks the steps and still keeps the exact keys for CarouselName. For example,
 * kelvaroCarousel has five steps: review, devices, live help, content and the platform's
 * speedTools. lorveskCarousel skips live help and has four.
 */
export const carousels = {
  defaultCarousel: [...introduction, tools],
  homeCarousel: introduction,
  ulmoraCarousel: [...introduction, findTools],
  arvoltCarousel: [...introduction, backupTools],
  lorveskCarousel: [review, devices, content, speedTools],
  kelvaroCarousel: [...introduction, speedTools],
  zastrelCarousel: [review, devices, content, backupTools],
  orvantoCarousel: [...introduction, speedTools],
  fostrinCarousel: [review, devices, content, findAndSpeedTools],
  pyxlorMobileCarousel: [review, devices, content, findAndSpeedTools],
  quarnCarousel: [...introduction, tools],
  korvelMobileCarousel: [...introduction, backupTools],
  jandoriCarousel: [...introduction, backupTools],
  soltaviCarousel: [...introduction, speedTools],
  celvaniCarousel: [devices, liveHelp, content, toolsBackupSpeedFind],
  z418Carousel: [...introduction, extras],
  idravaProtectionCarousel: [...introduction, extras],
  qjvzCarousel: [...introduction, safetyTools],
  drimzaHomeCarousel: introduction,
  grenvikHomeCarousel: introduction,
  qrvHomeCarousel: introduction,
  ulmoraTotalDeviceProtectionCarousel: introduction,
  tolvendCarousel: [devices, liveHelp, content],
  plenvoCarousel: [devices, liveHelp, content],
  jqvCarousel: [devices, liveHelp, content, speedTools],
  yeltoCarousel: [upgrade],
  tolvendVistrelCarousel: [upgrade],
  brelvinCarousel: [upgrade],
} satisfies Record<string, readonly OnboardingCarouselStep[]>;

/**
 * Derived from the keys, so a new carousel needs no second entry here, and a removed one makes
 * code that still names it fail to compile.
 */
export type CarouselName = keyof typeof carousels;
