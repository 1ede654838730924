/*
 * Defines the ready-made bundles and finds one by its key or by the services in it. A bundle holds
 * the service objects themselves, so credits and texts come straight from the catalogue. A saved
 * choice is kept as service keys alone, so the bundle behind it is worked out by comparing those
 * keys with each bundle's own. The localized texts are made once, when the module loads, while
 * keys and analytics names stay untranslated.
 */
import { localize } from '@/localization/localize';
import { VpnPicture } from '../parts/pictures';
import type { BundlePicture, ServiceBundle } from './bundleTypes';
import {
  antivirus5xService,
  antivirusService,
  backup5Service,
  screenDamageService,
  vpn5xService,
  yvkService,
} from './services';
import { useSelectedServices } from './useSelectedServices';

const title = localize('TITLE');
const label = localize('LABEL');

/** What the control group gets without being asked. */
export const defaultBundle: ServiceBundle = {
  id: '1',
  key: 'most-popular',
  analyticsName: 'Most Popular Bundle',
  title: title('Most Popular Bundle'),
  screenTitle: title('Our most popular services — all in one bundle.'),
  description: label(
    'Includes Secure Backup, Tech Support, Antivirus, Password Manager and Unlimited $29 Screen Repair. All the best services for top-notch device health!',
  ),
  header: label('This bundle includes five of our most popular services.'),
  services: [backup5Service, antivirusService, yvkService, screenDamageService],
};

/**
 * Both bundles cost 80 of the 100 credits: here 15 + 20 + 25 + 20, in the default one 15 + 15 + 25
 * + 25.
 */
export const bundles: readonly ServiceBundle[] = [
  {
    id: '2',
    key: 'hacker-protection',
    analyticsName: 'Protect Me From Hackers Bundle',
    title: title('Protect Me From Hackers Bundle'),
    screenTitle: title('Protect Me From Hackers Bundle'),
    description: label(
      'Protect against malicious apps and files, secure your internet connection, Secure Backup 5GB plan and protect personal info.',
    ),
    header: label('This bundle includes services that will protect your personal info.'),
    services: [antivirusService, antivirus5xService, yvkService, vpn5xService],
  },
  defaultBundle,
];

/**
 * A null, missing or unknown key matches no bundle and gives undefined.
 */
export const fetchBundle = (key?: string | null): ServiceBundle | undefined =>
  bundles.find((bundle) => bundle.key === key);

/**
 * Keeps the bundle's own order, so compare the result through inAnyOrder.
 */
export const serviceKeysOf = ({ services }: ServiceBundle): string[] => services.map(({ key }) => key);

/**
 * Copies before sorting, because sort changes its array in place and the caller's list must stay
 * as it is. Duplicates count: ['yvk', 'yvk'] doesn't equal ['yvk'].
 */
const inAnyOrder = (keys: readonly string[]) => JSON.stringify([...keys].sort());

/** The bundle that holds exactly these services. */
export const selectedBundleFromServices = (keys: readonly string[]): ServiceBundle | undefined =>
  bundles.find((bundle) => inAnyOrder(serviceKeysOf(bundle)) === inAnyOrder(keys));

/**
 * Gives undefined both when nothing is chosen and when the choice is a custom mix.
 */
export const useSelectedBundle = (): ServiceBundle | undefined =>
  selectedBundleFromServices(useSelectedServices() ?? []);

/** All bundles share one picture. */
export const getHeaderImage = (_bundle?: ServiceBundle): BundlePicture => VpnPicture;

/** @offered A text that no screen shows. */
export const bundleDetailsTitle = (bundle?: ServiceBundle): string =>
  bundle?.key === defaultBundle.key ? 'Our most popular services — all in one bundle.' : '';
