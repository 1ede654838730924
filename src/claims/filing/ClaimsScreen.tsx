import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScreenProps } from '@/config/routes';
import { hardwareBack } from '@/platform/hardwareBack';
import { useFeatures } from '@/services/features/features';
import { isClaimFilingFeatureV2 } from '../claimFilingFeature';
import { ClaimsEmbeddedWebView } from '../pages/ClaimsEmbeddedWebView';
import { handleNavigationBack } from '../pages/handleNavigationBack';

/** The claim itself, on the page of the claims integration. */
export function ClaimsScreen({ navigation, route }: ScreenProps<'ClaimsScreen'>) {
  const { claimFilingFeature } = useFeatures();
  const isFiledInApp = claimFilingFeature && isClaimFilingFeatureV2(claimFilingFeature);

  useFocusEffect(
    useCallback(() => {
      const backButton = hardwareBack.addListener(() => {
        handleNavigationBack(navigation, route);
        return true;
      });
      const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
      // The tab that is open leads back to its first screen.
      const stopListening = tab?.addListener('tabPress', (event) => {
        event.preventDefault();
        handleNavigationBack(navigation, route);
      });
      return () => {
        backButton.remove();
        stopListening?.();
      };
    }, [navigation, route]),
  );

  return (
    <ClaimsEmbeddedWebView
      uri={route.params.uri}
      integration={isFiledInApp ? claimFilingFeature.integration : undefined}
    />
  );
}
