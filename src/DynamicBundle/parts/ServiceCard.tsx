/*
 * Draws one service as a pressable row: icon, name, price, description and a chevron. It reads
 * everything from the service it is given and looks up nothing but the drawing, which ServiceIcon
 * finds by the service's key.
 */
import { View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Body1, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import type { DynamicBundleService } from '../selection/bundleTypes';
import { ServiceIcon } from './ServiceIcon';
import { Emphasis } from './texts';

interface ServiceCardProps {
  service: DynamicBundleService;
  /**
   * Gets the whole service, so a list can share one handler among its cards.
   */
  onPress: (service: DynamicBundleService) => void;
  showCredits?: boolean;
}

/**
 * A service with 40 credits reads "40 Credits".
 */
const priceOf = ({ credits }: DynamicBundleService) => `${credits} Credits`;

export const ServiceCard = ({ service, onPress, showCredits = true }: ServiceCardProps) => (
  <Surface onPress={() => onPress(service)}>
    <Row>
      <ServiceIcon serviceType={service.key} size={64} />
      <Texts>
        <Headline>{service.name}</Headline>
        {showCredits && <Emphasis>{priceOf(service)}</Emphasis>}
        <Body1>{service.description}</Body1>
      </Texts>
      <Chevron />
    </Row>
  </Surface>
);

/**
 * Unlike its inner parts, the surface is the Card itself, so a press anywhere on the row counts.
 */
const Surface = styled(Card, { marginBottom: 8, backgroundColor: theme.colors.backgroundColor });
const Row = styled(View, { flexDirection: 'row', alignItems: 'center', padding: 16 });
const Texts = styled(View, { flex: 1, marginHorizontal: 16 });
