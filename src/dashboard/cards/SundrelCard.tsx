import { useBundles } from '@/Sundrel/useBundles';
import { useCoverageCart } from '@/Sundrel/useCoverageCart';
import { useSundrelPolicy } from '@/Sundrel/useSundrelPolicy';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';

const type = DashboardCardType.SUNDREL;

/** Shows once the customer has chosen their coverages. */
export function SundrelCard({ onPress, ...texts }: DashboardCardProps) {
  // This one asks the gateway; the other reads the cache, so the card stays when the gateway can't be reached.
  useSundrelPolicy({ fetchPolicy: 'cache-and-network' });
  const policy = useSundrelPolicy();
  const [active] = useBundles({ filter: { isActive: true } });
  const { initializeCart } = useCoverageCart();
  if (!active || !policy || policy.isInitialState) return null;
  const open = () => {
    initializeCart(active);
    onPress(type);
  };
  return <CardFrame {...texts} type={type} verticalParallaxAmount={0.05} onPress={open} />;
}
