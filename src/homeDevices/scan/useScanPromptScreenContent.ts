/*
 * Supplies the scan prompt's texts, either the feature's or the built-in ones. The choice is made
 * for the content as a whole, so a feature's content isn't filled up with single defaults. The
 * defaults are built once, when the module loads.
 */
import type { ScanPromptScreenContent } from '@/config/features/featureTypes';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';

const label = localize('LABEL');
const button = localize('BUTTON');

const defaultContent: ScanPromptScreenContent = {
  headline: localize('TITLE')('Scan Your Home Wi-Fi Network to Add Devices'),
  benefitItems: [
    {
      icon: 'book',
      content: label('Get the most out of your devices with our curated collection of self-help guides.'),
    },
    {
      icon: 'wifi',
      content: label('Ensure your devices are powered on and connected to the Wi-Fi network.'),
    },
  ],
  scanButtonLabel: button('Scan Home Network'),
  cancelButtonLabel: button('Not Home, Scan Later'),
};

/**
 * `??` treats null like undefined, so a feature set to null gives the defaults.
 */
export const useScanPromptScreenContent = (): ScanPromptScreenContent =>
  useFeatures().scanPromptScreenContentFeature ?? defaultContent;
