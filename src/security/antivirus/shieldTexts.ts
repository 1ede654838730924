/*
 * Gives each shield its localized name and description. The texts are made once, when the module
 * loads, so the localization has to be ready by then.
 */
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { SHIELD } from '../shields';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The lookups below index this table without a fallback, so a new shield needs an entry here.
 */
const texts = {
  [SHIELD.APP_INSTALL_SHIELD]: {
    name: title('App Install Shield'),
    description: label('Protects against malicious apps by scanning your device daily.'),
  },
  [SHIELD.FILE_SHIELD]: {
    name: title('File Shield'),
    description: label('Protects against malicious files by scanning your device daily.'),
  },
  [SHIELD.WEB_SHIELD]: {
    name: isAndroid ? title('Web Shield') : title('Safe Browsing'),
    description: label(
      'Protects against malicious websites by alerting you if you visit one on your device.',
    ),
  },
};

export const shieldName = (shield: SHIELD): string => texts[shield].name;
export const shieldDescription = (shield: SHIELD): string => texts[shield].description;
