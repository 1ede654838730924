/*
 * Draws one of four bodies for the home's device inventory: a spinner or its error, a refresher,
 * an upsell, or the inventory itself. Presenter takes the access token and the first policy from
 * hooks, hands both to the inventory's loading, and lets getPresenterState choose the body from
 * the same two values. The support button and its dialog are drawn beside whichever body is
 * chosen. The dialog's visibility lives in the app store, so closing it means dispatching an
 * action.
 */
import { View } from 'react-native';
import type { DeviceInventoryFeature } from '@/config/features/featureTypes';
import { HideQB3TechSupportModal } from '@/HomeDeviceInventory/actions';
import { HomeDeviceInventoryScreen } from '@/HomeDeviceInventory/HomeDeviceInventoryScreen';
import { isDeviceInventoryFeatureV1 } from '@/HomeDeviceInventory/inventoryFeature';
import { LegacyCategoriesScreen } from '@/HomeDeviceInventory/LegacyCategoriesScreen';
import { selectDeviceDetails } from '@/HomeDeviceInventory/selectors';
import { useManagedAccessToken } from '@/HomeDeviceInventory/useAccessToken';
import { useContentConfig } from '@/HomeDeviceInventory/useContentConfig';
import { useContractIdRefresh } from '@/HomeDeviceInventory/useContractIdRefresh';
import { useInventoryLoad } from '@/HomeDeviceInventory/useInventoryLoad';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { FabWidget } from '@/techSupport/FabWidget';
import { techSupportListContent } from '@/techSupport/listContents';
import { LoadingSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { getPresenterState, getSubFeatures } from './presenterState';
import { DataRefresher, NoContractUpsell } from './withoutContract';

/** The devices of a home whose list lies on the inventory's server. */
export function MyDevicesScreen() {
  const { deviceInventoryFeature } = useFeatures();
  // Keeps Presenter unmounted, and its token and loading hooks unrun, until there is a feature.
  // Presenter can therefore rely on `feature` being set.
  return deviceInventoryFeature && <Presenter feature={deviceInventoryFeature} />;
}

function Presenter({ feature }: { feature: DeviceInventoryFeature }) {
  const { primary, closeButtonColor } = useTheme().colors;
  const dispatch = useAppDispatch();
  const { planCardsFeature, qbhPlusMobileFeature } = useFeatures();
  // Either value is enough to choose HomeDeviceInventoryScreen below. The hook call has to stay
  // first in the `||`: behind the other operand it would be skipped at times, which breaks React's
  // order of hooks.
  const hasSearch = Boolean(useContentConfig().apiKey || qbhPlusMobileFeature);
  const { accessToken, hasFailed, retry } = useManagedAccessToken(useAppNavigation());
  const { firstPolicy, isRefreshing, onRefreshContracts } = useContractIdRefresh(feature);
  // Runs on every render, since a hook can't be conditional, and so also gets a token or policy
  // that is still undefined.
  useInventoryLoad({ accessToken, firstPolicy, subFeatures: getSubFeatures(feature, planCardsFeature) });
  const isSupportOffered = useAppSelector((app) => selectDeviceDetails(app).showQB3TechSupportModal);

  // Only a V1 feature can ask for the refresher. For the others `enableRefresh` is false, and a
  // missing policy leads to 'noContract'.
  const state = getPresenterState({
    accessToken,
    contractId: firstPolicy?.policyNumber,
    enableRefresh: isDeviceInventoryFeatureV1(feature) && feature.enableRefresh,
  });
  // The 'spinner' state means just that there is no token, so `hasFailed` decides here between
  // waiting and an error that can be retried.
  return (
    <Screen>
      {state === 'spinner' &&
        (hasFailed ? (
          <ErrorView retryAction={retry} />
        ) : (
          <LoadingSpinner rate={1000} radius={90} color={primary} />
        ))}
      {state === 'refresher' && (
        <DataRefresher onRefresh={onRefreshContracts} isRefreshing={isRefreshing} spinnerColor={primary} />
      )}
      {state === 'noContract' && <NoContractUpsell upsellUrl={feature.upsellUrl} />}
      {state === 'deviceInventory' &&
        (hasSearch ? <HomeDeviceInventoryScreen /> : <LegacyCategoriesScreen />)}
      <FabWidget extended isTabBarShown location="My devices webview" />
      <DeviceSupportModal
        visible={isSupportOffered}
        openListProps={techSupportListContent(closeButtonColor)}
        onDismiss={() => dispatch(HideQB3TechSupportModal())}
      />
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
