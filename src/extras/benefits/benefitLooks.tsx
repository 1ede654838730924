/*
 * Holds the name, texts and icon of each benefit in one table, which cards and rows read through
 * the small functions at the end. The texts are translated when the module loads, so a later
 * change of language doesn't reach them.
 */
import type { ComponentType } from 'react';
import { Benefit } from '@/config/benefits';
import { localize } from '@/localization/localize';
import { BackupIcon } from '@/ui/icons/BackupIcon';
import { AntiVirusIcon, SafeBrowsingIcon, SpeedCheckIcon, WiFiIcon } from '@/ui/icons/toolIcons';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * An absent `additionalDescription` means there is no such text. `hasCallOut` is either true or
 * left out.
 */
interface Look {
  name: string;
  description: string;
  additionalDescription?: string;
  /** The card ends in a line with the additional description, in place of its chevron. */
  hasCallOut?: true;
  Icon: ComponentType;
}

/**
 * The Record type demands an entry for each Benefit, so a new one fails to compile until its looks
 * are added. That is why the functions below can read a field without checking for a missing
 * entry.
 */
const looks: Record<Benefit, Look> = {
  [Benefit.CLOUD_BACKUP]: {
    name: title('Secure Backup'),
    description: label(
      'In the event that you lose your device, Secure Backup keeps your data safe and secure.',
    ),
    additionalDescription: label('Set Up Secure Backup Now'),
    Icon: BackupIcon,
  },
  [Benefit.SPEED_CHECK]: {
    name: title('Speed Check'),
    description: label('Check your internet speed, whether on Wi‑Fi or mobile'),
    Icon: SpeedCheckIcon,
  },
  [Benefit.ANTIVIRUS]: {
    name: title('Antivirus by Avast'),
    description: label('Protect against malicious apps and files'),
    Icon: AntiVirusIcon,
  },
  [Benefit.WIFI_SECURITY]: {
    name: title('Wi-Fi Security by Avast'),
    description: label('Scan for Wi-Fi security threats and vulnerabilities'),
    Icon: WiFiIcon,
  },
  [Benefit.WebShield]: {
    name: title('Safe Browsing by Avast'),
    description: label('Protect against malicious websites'),
    Icon: SafeBrowsingIcon,
  },
};

export const benefitName = (benefit: Benefit) => looks[benefit].name;
export const benefitDescription = (benefit: Benefit) => looks[benefit].description;
/**
 * Callers must allow for undefined: `BenefitCard` falls back to an empty text, `SecureBackUpCard`
 * leaves the call-out out.
 */
export const benefitAdditionalDescription = (benefit: Benefit) => looks[benefit].additionalDescription;
/**
 * Without `hasCallOut` this gives false, and `BenefitRow` then shows its chevron.
 */
export const benefitCallOutOption = (benefit: Benefit): boolean => looks[benefit].hasCallOut ?? false;

export function BenefitIcon({ benefit }: { benefit: Benefit }) {
  const { Icon } = looks[benefit];
  return <Icon />;
}
