/*
 * Holds the catalogue of services that a bundle or a custom selection can draw on. A variant
 * spreads a sibling and then overrides what differs, so an edit to the base also reaches the
 * services built from it. Elsewhere a service is mostly passed around as its key, and fetchService
 * turns that key back into the object. Texts are localized once, when the module loads.
 */
import { SCREEN_REPAIR_PHONE_NUMBER } from '@/config/environment';
import { localize } from '@/localization/localize';
import { serviceNames } from '@/services/bundles/serviceNames';
import {
  AntivirusPicture,
  BackupPicture,
  LiveSupportPicture,
  ScreenRepairPicture,
  VpnPicture,
} from '../parts/pictures';
import type { DynamicBundleService } from './bundleTypes';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Sets the three fields that identify a service. The type of key lets only keys of serviceNames
 * through, so a new service needs its display name there first. Spread it after a base service;
 * placed before, the base's key and names would win.
 */
const named = (key: keyof typeof serviceNames, analyticsName: string) => ({
  key,
  name: serviceNames[key],
  analyticsName,
});

/**
 * Used by the 2-device and 5-device plans of both the antivirus and the VPN; the 5-device ones get
 * it through the spread.
 */
const desktopCallToAction = label(
  "Your services will be activated in 1-2 business days. You'll receive an email with a link to the AVAST website, your license key, and instructions to activate your service.",
);

/**
 * Has no similarServices, so it can be held together with a desktop plan, as the hacker-protection
 * bundle does. The desktop plans are built from it and take over its texts, picture and category.
 */
export const antivirusService: DynamicBundleService = {
  ...named('antivirus', 'Antivirus by Avast'),
  credits: 15,
  category: 'connected',
  image: AntivirusPicture,
  title: title('Protect your device against viruses'),
  description: title('Keep personal info safe with 24/7 protection'),
  includes: [
    label('Protects against viruses and other malware in real time'),
    label('Sends alerts about unsafe sites and blocks intrusive website trackers'),
    label('Scans for Wi-Fi security breaches and provides Wi-Fi security alerts'),
    label('Stops ransomware'),
  ],
  promotionalText: label(
    'Antivirus protection keeps you safe from even the newest, never-before-seen threats by detecting and blocking malware, spyware, malicious websites and harmful files.',
  ),
};

/**
 * Keeps the 15 credits of the base. similarServices has to be set on both variants, because
 * ticking a service drops only the keys in its own list.
 */
const antivirus2xService: DynamicBundleService = {
  ...antivirusService,
  ...named('antivirus-desktop2x', 'Antivirus by Avast for Desktop (2 Devices)'),
  similarServices: ['antivirus-desktop5x'],
  callToActionText: desktopCallToAction,
};

/**
 * Overrides the price and must name its own sibling: with the inherited list it would point at
 * itself and leave the 2-device plan selected.
 */
export const antivirus5xService: DynamicBundleService = {
  ...antivirus2xService,
  ...named('antivirus-desktop5x', 'Antivirus by Avast for Desktop (5 Devices)'),
  credits: 20,
  similarServices: ['antivirus-desktop2x'],
};

/**
 * The benefit lines also serve as React keys on the details screen, so they must differ from one
 * another within a service. This holds for the other services too.
 */
const backup50Service: DynamicBundleService = {
  ...named('backup50', 'Quenby Cloud (50 GB)'),
  credits: 20,
  category: 'connected',
  similarServices: ['backup5'],
  image: BackupPicture,
  title: title('Keep your memories safe'),
  description: title('50 GB to back up photos, videos and more'),
  includes: [
    label('Securely back up and restore photos, videos, music and more in the cloud'),
    label('Relive memories with flashbacks, highlights and slideshows'),
    label('Cast content from your phone to your smart TV'),
    label('Interact with content across various devices and operating systems'),
    label('Print your favorite memories'),
  ],
  promotionalText: label(
    'Quenby Cloud backs up the content you can’t live without, plus easily restores any previously backed-up content.',
  ),
};

/**
 * Built from the 50 GB plan and shares its title, benefits and promotional text. Only the names,
 * price, sibling and the description with the storage size differ, so a line that mentions 50 GB
 * must not go into the shared fields.
 */
export const backup5Service: DynamicBundleService = {
  ...backup50Service,
  ...named('backup5', 'Quenby Cloud (5 GB)'),
  credits: 15,
  similarServices: ['backup50'],
  description: title('5 GB to back up photos, videos and more'),
};

/**
 * With 25 credits, this and the screen repair are the dearest services. Even the cheapest choice
 * of one from each family costs 15 + 15 + 15 + 25 + 25 + 15 = 110, so a budget of 100 can't hold
 * them all.
 */
export const yvkService: DynamicBundleService = {
  ...named('yvk', 'Personal Grenvik'),
  credits: 25,
  category: 'connected',
  image: LiveSupportPicture,
  title: title('Get expert live support from the pros'),
  description: title('Get help to set up, connect and sync devices'),
  includes: [
    label('Enjoy unlimited live help from tech specialists via call or chat'),
    label('Get help with setting up, connecting and syncing your smart home devices'),
    label('Learn how to back up and transfer content to and from your smartphone'),
    label('Troubleshoot Bluetooth and Wi-Fi connection issues'),
  ],
  promotionalText: label(
    'Personal Grenvik lets you enjoy personalized tech support service from the experts for all connected devices.',
  ),
};

/**
 * The one service in the protection category and the one with a disclaimer, which the details
 * screen prints below the benefits. The phone number is passed as a parameter, so the translated
 * sentence doesn't contain it.
 */
export const screenDamageService: DynamicBundleService = {
  ...named('screen-damage', 'Discounted Unlimited $29 Screen Repair*'),
  credits: 25,
  category: 'protection',
  image: ScreenRepairPicture,
  title: title(' If your phone screen gets ruined, your day doesn’t have to'),
  description: title('Get your cracked or damaged screen fixed fast'),
  includes: [
    label('Same-day service available'),
    label('90-day warranty on all repairs'),
    label('Convenient options available: come-to-you, mail-in and walk-in '),
    label('Unlimited coverage for the life of your plan'),
  ],
  promotionalText: label(
    "Accidents happen. If your device screen cracks or gets damaged, we'll fix it for $29 each time you need it.",
  ),
  callToActionText: label(
    "Accidents happen. If your device screen cracks or gets damaged, we'll fix it for $29 each time you need it. To file a screen repair claim, call us at {{phoneNumber}}.",
    { phoneNumber: SCREEN_REPAIR_PHONE_NUMBER },
  ),
  disclaimer: label(
    '*The discounted $29 screen repair is unlimited and is outside of your accidental damage from handling claim limit.',
  ),
};

/**
 * This line and the next are used by both VPN plans, whose benefit lists otherwise differ.
 */
const protectsInformation = label(
  'Protects your information such as credit card numbers and passwords while on public Wi-Fi networks',
);
const hidesAddress = label('Hides your IP address and keeps your internet activity private');

const vpn2xService: DynamicBundleService = {
  ...named('vpn2x', 'Personal VPN by Avast (2 Devices)'),
  credits: 15,
  category: 'connected',
  similarServices: ['vpn5x'],
  image: VpnPicture,
  title: title('Secure your web activity to prevent your data from being stolen or monetized'),
  description: title('Secure your online connection against hackers'),
  includes: [
    label('Encrypts your online activity'),
    protectsInformation,
    hidesAddress,
    label('Keeps downloads private'),
    label('Enables use across different platforms'),
  ],
  promotionalText: label(
    'A Virtual Private Network (VPN) lets you check email, interact on social media and pay bills using public Wi-Fi without worrying about cybercriminals stealing your private information.',
  ),
  callToActionText: desktopCallToAction,
};

/**
 * Spreading replaces includes as a whole and doesn't merge it, so the shared lines are listed
 * again. Title, description, picture, category and call to action come from the 2-device plan.
 */
export const vpn5xService: DynamicBundleService = {
  ...vpn2xService,
  ...named('vpn5x', 'Personal VPN by Avast (5 Devices)'),
  credits: 20,
  similarServices: ['vpn2x'],
  includes: [
    label('Hides your online activities from your internet provider, hackers, and more'),
    protectsInformation,
    hidesAddress,
    label('Gives you an option to choose from a world-wide selection of servers for lightning-fast browsing'),
  ],
  promotionalText: label(
    'A Virtual Private Network (VPN) prevents you from being hacked on public Wi-Fi and stops third-parties from tracking your online activities.',
  ),
};

/** In the order in which screens list them. */
export const allServices: readonly DynamicBundleService[] = [
  antivirus2xService,
  antivirus5xService,
  antivirusService,
  backup50Service,
  backup5Service,
  yvkService,
  screenDamageService,
  vpn2xService,
  vpn5xService,
];

/**
 * Gives undefined for a null, missing or unknown key, such as a saved key of a service no longer
 * listed; callers have to handle that.
 */
export const fetchService = (key?: string | null): DynamicBundleService | undefined =>
  allServices.find((service) => service.key === key);
