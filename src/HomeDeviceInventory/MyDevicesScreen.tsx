/*
 * Decides what the "My Devices" tab shows: a spinner or an error, a refresher, an upsell, or the
 * inventory itself. The outer component waits for the feature's configuration; the inner one
 * gathers token, contract and search settings, starts the load and reduces it all to one state.
 * That state is then mapped to flags and props, and the markup only follows those.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import type { DeviceInventoryFeature } from '@/config/features/featureTypes';
import { useFeatures } from '@/services/features/features';
import { useIsOffline } from '@/services/helpers/useNetworkState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isDeviceInventoryFeatureV1 } from './bootstrap/inventoryFeature';
import { useManagedAccessToken } from './bootstrap/useAccessToken';
import { useContentConfig } from './bootstrap/useContentConfig';
import { useContractIdRefresh } from './bootstrap/useContractIdRefresh';
import { useInventoryLoad } from './bootstrap/useInventoryLoad';
import { HomeDeviceInventoryScreen } from './myDevices/HomeDeviceInventoryScreen';
import { LegacyCategoriesScreen } from './myDevices/LegacyCategoriesScreen';
import { getPresenterState, getSubFeatures, mapStateToView } from './myDevices/presenterState';
import { DataRefresher, NoContractUpsell } from './myDevices/withoutContract';

/** The devices of a home whose list lies on the inventory's server. */
export function MyDevicesScreen() {
  const { deviceInventoryFeature } = useFeatures();
  // `Presenter` is a component of its own so that its hooks, which fetch a token and load data,
  // run only once the feature exists. Without the feature nothing is rendered.
  return deviceInventoryFeature && <Presenter feature={deviceInventoryFeature} />;
}

function Presenter({ feature }: { feature: DeviceInventoryFeature }) {
  const SupportButton = useContext(SupportButtonSlot);
  const { primary } = useTheme().colors;
  const { planCardsFeature, qbhPlusMobileFeature } = useFeatures();
  // The hook stands first in the expression, so it runs on every render whatever the second
  // operand is.
  const hasSearch = Boolean(useContentConfig().apiKey || qbhPlusMobileFeature);
  const { accessToken, hasFailed, retry } = useManagedAccessToken(useAppNavigation());
  // Retries only after a failed token request; otherwise the callback does nothing.
  useIsOffline(() => hasFailed && retry());
  const { firstPolicy, isRefreshing, onRefreshContracts } = useContractIdRefresh(feature);
  useInventoryLoad({ accessToken, firstPolicy, subFeatures: getSubFeatures(feature, planCardsFeature) });

  // `contractId` is undefined while there is no first policy. The version check must precede
  // `enableRefresh`, because it narrows the feature to the type that has this field.
  const state = getPresenterState({
    accessToken,
    contractId: firstPolicy?.policyNumber,
    enableRefresh: isDeviceInventoryFeatureV1(feature) && feature.enableRefresh,
    upsellUrl: feature.upsellUrl,
    hasSearch,
  });
  const { showSpinner, showRefresher, noContractProps, webviewProps } = mapStateToView(state);
  // A failed token matters only while the spinner would show: then the error with its retry takes
  // the spinner's place. The support button is rendered in every state.
  return (
    <Screen>
      {showSpinner && (hasFailed ? <ErrorView retryAction={retry} /> : <ScreenSpinner />)}
      {showRefresher && (
        <DataRefresher onRefresh={onRefreshContracts} isRefreshing={isRefreshing} spinnerColor={primary} />
      )}
      {noContractProps && <NoContractUpsell {...noContractProps} />}
      {webviewProps && (webviewProps.hasSearch ? <HomeDeviceInventoryScreen /> : <LegacyCategoriesScreen />)}
      <SupportButton extended isTabBarShown location="My devices webview" />
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
