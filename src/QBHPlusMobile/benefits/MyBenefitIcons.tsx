import type { ComponentProps } from 'react';
import type { IconComponent } from '@/ui/icons/icon';
import { agentLight, HassleFreeProtection, Services } from './myBenefits';

export enum MyBenefit {
  UNLIMITED_TECH_SUPPORT = 'UNLIMITED_TECH_SUPPORT',
  HASSLE_FREE_PROTECTION = 'HASSLE_FREE_PROTECTION',
  CONVEINENT_SERVICES = 'CONVEINENT_SERVICES',
}

const icons = new Map<string, IconComponent>([
  [MyBenefit.UNLIMITED_TECH_SUPPORT, agentLight],
  [MyBenefit.HASSLE_FREE_PROTECTION, HassleFreeProtection],
  [MyBenefit.CONVEINENT_SERVICES, Services],
]);

interface MyBenefitIconsProps extends Pick<ComponentProps<IconComponent>, 'style' | 'width' | 'height'> {
  deductibleType: string;
}

/**
 * The picture of a benefit; none for one that this version of the app doesn't know.
 * @offered The screens ask by `useMyBenefitsIcon`.
 */
export function MyBenefitIcons({ deductibleType, ...look }: MyBenefitIconsProps) {
  const Icon = icons.get(deductibleType);
  return Icon ? <Icon {...look} /> : null;
}
