/*
 * Lists the services that the install has chosen and opens the right tool for the one that is
 * pressed. The list comes from the features, so a changed selection shows without being copied
 * into state. Depending on the service, a press navigates to a screen or opens one of two dialogs
 * that are mounted below the list. An empty selection is replaced by the inviting card, and the
 * way back into the choice is offered to the experiment group alone.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCloudBackupInitialScreen } from '@/backup/useCloudBackupInitialScreen';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { DynamicBundleCard } from './DynamicBundleCard';
import { ServiceCard } from './parts/ServiceCard';
import { ServiceModal } from './selected/ServiceModal';
import type { DynamicBundleService } from './selection/bundleTypes';
import { CustomizeServicesTappedEvent, ServiceTappedEvent } from './selection/dynamicBundleEvents';
import { fetchService } from './selection/services';

/** The tools of an install with service bundles: what it has chosen. */
export function SelectedServicesView({ navigation }: { navigation: AppNavigation }) {
  const feature = useFeatures().dynamicBundleFeature;
  const backup = useCloudBackupInitialScreen(navigation, 'SelectedServices');
  // One value for both dialogs, so they can't be open at the same time; undefined means that
  // neither is.
  const [dialog, setDialog] = useState<'support' | 'service'>();
  // Kept apart from `dialog`, so the closing modal still knows its service. The initial key merely
  // fills the prop: the dialog opens after a press has set the real one.
  const [dialogService, setDialogService] = useState('antivirus');
  const close = () => setDialog(undefined);

  // The returns stand below all hooks, whose order must not change when the feature arrives.
  if (!feature) return null;
  // The card draws nothing outside the experiment, so a control user without services sees an
  // empty place.
  if (feature.selectedServices.length === 0)
    return <DynamicBundleCard navigation={navigation} style={{ marginTop: 16 }} />;

  // `shouldGoBack` gives the next screen its back button and swipe, and `existingUserFlow` is
  // handed on from there through the later steps.
  const customize = () => {
    analytics.trackEvent(CustomizeServicesTappedEvent());
    navigation.navigate('BundleSelectionScreen', { shouldGoBack: true, existingUserFlow: true });
  };
  // The event is sent before the branches, so every press counts, whichever way it leads. Both
  // backup sizes share one target, which the hook above has worked out.
  const open = ({ key, analyticsName }: DynamicBundleService) => {
    analytics.trackEvent(ServiceTappedEvent(analyticsName));
    switch (key) {
      case 'backup5':
      case 'backup50':
        return navigation.navigate(backup.route, backup.params);
      case 'yvk':
        return setDialog('support');
      case 'antivirus':
        return navigation.navigate(isIOS ? 'WebShieldScreen' : 'ScanDevice');
      default:
        setDialogService(key);
        setDialog('service');
    }
  };

  // A key that `fetchService` doesn't know becomes an empty array, which `flatMap` drops: ['yvk',
  // 'unknown'] draws one card and doesn't fail.
  return (
    <Block>
      <Header>
        <Title3 accessibilityRole="header">{localize('TITLE')('Selected Services')}</Title3>
        {feature.experiment && (
          <Pill onPress={customize}>
            <PillText>{localize('BUTTON')('Customize Services')}</PillText>
          </Pill>
        )}
      </Header>
      {feature.selectedServices
        .flatMap((key) => fetchService(key) ?? [])
        .map((service) => (
          <ServiceCard key={service.key} service={service} showCredits={false} onPress={open} />
        ))}
      <DeviceSupportModal visible={dialog === 'support'} onDismiss={close} />
      <ServiceModal visible={dialog === 'service'} serviceType={dialogService} onClose={close} />
    </Block>
  );
}

const Block = styled(View, { paddingHorizontal: 16, paddingVertical: 24 });
const Header = styled(View, {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  marginBottom: 16,
});
/**
 * The radius is half of the least height, 19 of 38, which makes the ends round.
 */
const Pill = styled(Touchable, {
  minHeight: 38,
  justifyContent: 'center',
  paddingHorizontal: 16,
  borderRadius: 19,
  borderWidth: 2,
  borderColor: theme.colors.primary,
  backgroundColor: theme.colors.backgroundLightColor,
});
const PillText = styled(Text, { fontSize: 11, fontWeight: '700', color: theme.colors.primary });
