/*
 * Shows one service in full: picture, icon, promotional text and numbered benefits. The route
 * carries only the service's key, and the screen looks the rest up in the catalogue. It reads and
 * changes no selection, so opening it from the selection screen leaves the choices there alone.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Body, Body1, Caption1, Title3Emphasized } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { ImageHeaderScreen } from '../parts/ImageHeaderScreen';
import { ServiceIcon } from '../parts/ServiceIcon';
import { SmallPrint } from '../parts/texts';
import type { DynamicBundleService } from '../selection/bundleTypes';
import { fetchService, screenDamageService } from '../selection/services';

export function ServiceDetailsScreen({ route }: Pick<ScreenProps<'ServiceDetailsScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const service = fetchService(route.params.service);
  // An unknown key draws nothing. The return has to stay below the navigation hook, since hooks
  // must run in the same order on every render.
  if (!service) return null;
  return (
    <ImageHeaderScreen
      navigation={navigation}
      title={service.title}
      headerImage={service.image}
      icon={<ServiceIcon serviceType={service.key} size={51} />}
      scrollableContent={<Presenter service={service} />}
    />
  );
}

/**
 * Numbers the benefits from 1 in catalogue order. The disclaimer is tied to the screen repair's
 * key, so one added to another service wouldn't show up here.
 */
const Presenter = ({ service }: { service: DynamicBundleService }) => (
  <Column>
    <Body>{service.promotionalText}</Body>
    <Title3Emphasized accessibilityRole="header">{localize('LABEL')('Benefits:')}</Title3Emphasized>
    {service.includes.map((content, index) => (
      <FeatureRow key={content} index={index + 1} content={content} />
    ))}
    {service.key === screenDamageService.key && <SmallPrint>{screenDamageService.disclaimer}</SmallPrint>}
  </Column>
);

/**
 * accessible joins number and text into one element for a screen reader.
 */
const FeatureRow = ({ index, content }: { index: number; content: string }) => (
  <Row accessible>
    <Badge>
      <Digit>{index}</Digit>
    </Badge>
    <Benefit>{content}</Benefit>
  </Row>
);

const Column = styled(View, { gap: 16 });
const Row = styled(View, { flexDirection: 'row', alignItems: 'flex-start', gap: 12 });
/**
 * Minimum sizes instead of fixed ones let the badge grow with a large font.
 */
const Badge = styled(View, {
  minWidth: 20,
  minHeight: 20,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors.inactiveTintColor,
});
const Digit = styled(Caption1, { fontWeight: '700', color: theme.colors.lightBackground });
/**
 * Takes the rest of the row, so a long benefit wraps beside the badge.
 */
const Benefit = styled(Body1, { flex: 1 });
