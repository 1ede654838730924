/*
 * Draws a card for the first active bundle and nothing when there is none. A tap puts that bundle
 * into the coverage cart and then hands over to the caller, which decides where to go.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { useBundles } from '@/Sundrel/useBundles';
import { useCoverageCart } from '@/Sundrel/useCoverageCart';
import { CategoryCard } from '@/ui/cards/CategoryCard';
import { SUNDREL } from '@/ui/icons/cardIcons';

/** Leads to the customer's coverages, once they are known. */
export function MyDeviceCard({ onPress }: { onPress: () => void }) {
  const [active] = useBundles({ filter: { isActive: true } });
  const { initializeCart } = useCoverageCart();
  // Stands below both hooks, as React needs the same hooks in each render.
  if (!active) return null;
  const open = () => {
    initializeCart(active);
    onPress();
  };
  return (
    <CategoryCard
      expanded
      title={localize('TITLE')('Sundrel')}
      description="View and edit your services here."
      icon={SUNDREL}
      onPress={open}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { minHeight: 80, marginHorizontal: 16, marginVertical: 8 } });
