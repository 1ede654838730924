import type { PropsWithChildren } from 'react';
import type { Benefit } from '@/config/benefits';
import { BenefitIcon, benefitDescription, benefitName } from '../benefitLooks';
import { ToolRow } from '../ToolCard';

export const BenefitRow = ({
  benefit,
  ...rest
}: PropsWithChildren<{ benefit: Benefit; hasChevron?: boolean }>) => (
  <ToolRow
    icon={<BenefitIcon benefit={benefit} />}
    name={benefitName(benefit)}
    description={benefitDescription(benefit)}
    {...rest}
  />
);
