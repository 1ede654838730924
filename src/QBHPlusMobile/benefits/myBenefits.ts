/*
 * Holds the fixed list of benefits and the drawings that go with them. An entry names its icon by
 * a key and not by the component. The same key also picks the action for a tap, so the list stays
 * plain data and the components are looked up when a card is drawn.
 */
import { localize } from '@/localization/localize';
import type { IconComponent } from '@/ui/icons/icon';
import { makeIcon } from '@/ui/icons/perilIcons';

/**
 * A new key makes the compiler ask for an icon and an action, but not for an entry in the list.
 */
export type BenefitKey = 'agent' | 'protection' | 'services';

export interface MyBenefitEntry {
  name: string;
  icon: BenefitKey;
  shortDescription: string;
}

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Shown in this order, with texts translated once as the module loads.
 */
const benefits: readonly MyBenefitEntry[] = [
  {
    name: title('Unlimited Tech Support'),
    icon: 'agent',
    shortDescription: label('Just tap Live Support for help with your smart tech issues.'),
  },
  {
    name: title('Hassle Free Protection'),
    icon: 'protection',
    shortDescription: label("Why worry about what could go wrong? You're covered."),
  },
  {
    name: title('Tech Services'),
    icon: 'services',
    shortDescription: label('These benefits are here to meet your tech needs and manage your tech life.'),
  },
];

export const getMyBenefits = () => benefits;

export const agentLight = makeIcon([
  'M11 12a5 5 0 1 0 10 0 5 5 0 1 0-10 0ZM7 15v-3a9 9 0 0 1 18 0v3c0 3-3 5.5-7 5.5M4 30c1-4 5-6 12-6s11 2 12 6',
]);
export const HassleFreeProtection = makeIcon([
  'M16 2.5l11 4V15c0 7-4.5 12-11 14.5C9.5 27 5 22 5 15V6.5ZM24 6 9 24',
]);
export const Services = makeIcon([
  'M17 21H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h20a2 2 0 0 1 2 2v2M8 26h9M13 21v5M23 13h5a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2V15a2 2 0 0 1 2-2Z',
]);

/**
 * Stands after the drawings, because a constant can't be read before its own line has run.
 */
const icons: Record<BenefitKey, IconComponent> = {
  agent: agentLight,
  protection: HassleFreeProtection,
  services: Services,
};

/**
 * A plain lookup without state. The same key gives the same component each time, so React keeps
 * the icon mounted between renders.
 */
export const useMyBenefitsIcon = (key: BenefitKey): IconComponent => icons[key];
