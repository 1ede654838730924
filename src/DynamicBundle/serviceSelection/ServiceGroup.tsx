/*
 * Lists the services of one category as cards that can be ticked or opened. It holds no state: a
 * tick or untick is turned into a complete new selection and passed to the parent, which decides
 * whether to take it. The cards change only when the parent hands the new selection back as a
 * prop.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { Headline, Title3 } from '@/ui/text/typography';
import { SelectionCard } from '../parts/SelectionCard';
import { ServiceIcon } from '../parts/ServiceIcon';
import { Emphasis } from '../parts/texts';
import type { DynamicBundleService } from '../selection/bundleTypes';
import { ServiceSelectedEvent, ServiceUnselectedEvent } from '../selection/dynamicBundleEvents';

/**
 * Drops the variants that the service names. Ticking backup5 with ['backup50', 'yvk'] selected
 * leaves ['yvk']. A service without similarServices drops nothing.
 */
const unselectSimilar = ({ similarServices = [] }: DynamicBundleService, selection: readonly string[]) =>
  selection.filter((key) => !similarServices.includes(key));

interface ServiceGroupProps {
  title: string;
  services: readonly DynamicBundleService[];
  /**
   * The whole selection across categories, not just this group's part; the new selection is built
   * from it, so a shortened list would lose the other groups' choices.
   */
  selectedServices: readonly string[];
  /** Only a proposal: the budget may refuse it. */
  onValueChanged: (selection: string[], isTick: boolean) => void;
  onPressService: (service: DynamicBundleService) => void;
}

export function ServiceGroup({
  title,
  services,
  selectedServices,
  onValueChanged,
  onPressService,
}: ServiceGroupProps) {
  const change = (service: DynamicBundleService, isTick: boolean) => {
    const Event = isTick ? ServiceSelectedEvent : ServiceUnselectedEvent;
    analytics.trackEvent(Event(service.analyticsName, 'Service selection'));
    // Taking the key out first means that a repeated tick can't store it twice.
    const others = selectedServices.filter((key) => key !== service.key);
    // A ticked service goes to the end, so the summary shows icons in the order of ticking.
    // Unticking removes only the service itself and doesn't bring back a variant dropped earlier.
    onValueChanged(isTick ? [...unselectSimilar(service, others), service.key] : others, isTick);
  };
  // Without this, a category with no services would show a bare title.
  if (services.length === 0) return null;
  return (
    <>
      <Title3 accessibilityRole="header" style={styles.title}>
        {title}
      </Title3>
      {services.map((service) => (
        <ServiceSelectionCard
          key={service.key}
          service={service}
          isSelected={selectedServices.includes(service.key)}
          onValueChange={(isTick) => change(service, isTick)}
          onPress={() => onPressService(service)}
        />
      ))}
    </>
  );
}

interface ServiceSelectionCardProps {
  service: DynamicBundleService;
  isSelected: boolean;
  onValueChange: (isSelected: boolean) => void;
  onPress: () => void;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The rest props carry the selected state, both handlers and the style on to SelectionCard; only
 * the contents of the card are laid out here.
 */
const ServiceSelectionCard = ({
  service: { key, name, credits },
  iconSize = 52,
  ...card
}: ServiceSelectionCardProps) => (
  <SelectionCard {...card} name={name}>
    <View style={styles.row}>
      <ServiceIcon serviceType={key} size={iconSize} />
      <View style={styles.texts}>
        <Headline>{name}</Headline>
        <Emphasis>{localize('LABEL')('{{credits}} Credits', { credits })}</Emphasis>
      </View>
    </View>
  </SelectionCard>
);

/**
 * flex lets a long service name wrap beside the icon and not run out of the card.
 */
const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
