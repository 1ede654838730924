/*
 * Fills a ToolRow from a benefit's looks, showing a chevron unless the benefit has a call-out.
 * `rest` is spread last so that a caller's `hasChevron` wins, and it also carries the children.
 */
import type { PropsWithChildren } from 'react';
import type { Benefit } from '@/config/benefits';
import { ToolRow } from '../parts/ToolCard';
import { BenefitIcon, benefitCallOutOption, benefitDescription, benefitName } from './benefitLooks';

export const BenefitRow = ({
  benefit,
  ...rest
}: PropsWithChildren<{ benefit: Benefit; hasChevron?: boolean }>) => (
  <ToolRow
    icon={<BenefitIcon benefit={benefit} />}
    name={benefitName(benefit)}
    description={benefitDescription(benefit)}
    hasChevron={!benefitCallOutOption(benefit)}
    {...rest}
  />
);
