/*
 * Puts an information button into the claims header, if the current claim filing feature has a
 * page to show. The address comes from the features at each drawing, so the button appears or goes
 * as they change.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { ClaimsInfoIcon } from '@/ui/icons/ClaimsInfoIcon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { isClaimFilingFeatureV2 } from '../claimFilingFeature';
import { FileAClaimContactUsEvent } from './claimEvents';

/** Opens what the claims integration has to say about claims, where it has such a page. */
export function InfoButton() {
  const { headerTintColor } = useTheme().colors;
  const analytics = useAnalytics();
  const { claimFilingFeature: feature } = useFeatures();
  // Ends up falsy with no feature, with one that names no integration, or with no address; all
  // three draw nothing. The hooks stand above that early return, as they must run at every
  // drawing.
  const url = feature && isClaimFilingFeatureV2(feature) && feature.claimInformationUrl;
  if (!url) return null;
  return (
    <Touchable
      accessibilityLabel={localize('LABEL')('Information about claims')}
      testID="info-nav-bar-button"
      style={styles.button}
      onPress={() => {
        // Tracked before the page opens, so the tap counts even if opening fails, which is
        // ignored.
        analytics.trackEvent(FileAClaimContactUsEvent(url));
        openWebUrl(url).catch(ignore);
      }}
    >
      <ClaimsInfoIcon fill={headerTintColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 16 } });
