/*
 * Draws the tools tab and ties its hooks together. The lists of benefits and tools decide which
 * cards appear, feed the start of the SDKs and tell useLinkAction when a link can be followed; the
 * openers then serve cards and links alike. Hub is a component of its own so that its hooks run
 * inside Together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Together, useHold } from '@/ui/loading/Together';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import { styled, theme } from '@/ui/theme/styled';
import { BackupAd } from '../ads/BackupAd';
import { WifiSecurityAndSpeedCheckShortcutAdPersistance } from '../ads/shortcutAdPersistence';
import { WifiSecurityAndSpeedCheckShortcutAd } from '../ads/WifiSecurityAndSpeedCheckShortcutAd';
import { BenefitDetail } from '../benefits/BenefitDetail';
import { BenefitView } from '../benefits/BenefitView';
import { PendingBenefits } from '../benefits/PendingBenefits';
import type { EnrolledBenefit } from '../enrolledBenefits';
import { ToolsView } from '../tools/ToolsView';
import { useEnabledBenefits, useEnrolledBenefits, useTools } from './useBenefitLists';
import { useLinkAction } from './useLinkAction';
import { useToolOpeners } from './useToolOpeners';
import { useToolSdks } from './useToolSdks';

/** The tools tab: everything that comes with the plan. */
export const ExtraScreen = (props: Pick<ScreenProps<'ExtraScreen'>, 'route'>) => (
  <Together style={styles.screen}>
    <Hub {...props} />
  </Together>
);

function Hub({ route }: Pick<ScreenProps<'ExtraScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const benefits = useEnabledBenefits();
  const tools = useTools();
  const enrolledBenefits = useEnrolledBenefits();
  const [detail, setDetail] = useState<EnrolledBenefit>();
  useToolSdks(benefits);

  const [isShortcutAdDue, setShortcutAdDue] = useState(false);
  // The empty dependency list keeps this function the same across renders. useToolOpeners memoises
  // on it, so a new function each time would rebuild all openers at every render. If the stored
  // answer can't be read, the ad stays as it was.
  const offerShortcuts = useCallback(() => {
    WifiSecurityAndSpeedCheckShortcutAdPersistance.isWifiSecurityAndSpeedCheckShortcutAdShown().then(
      (isShown) => setShortcutAdDue(!isShown),
      ignore,
    );
  }, []);
  const openers = useToolOpeners(navigation, benefits, offerShortcuts);

  const action = route.params?.action;
  // The empty string is falsy and differs from any real action, so the same link coming a second
  // time counts as a change again.
  useLinkAction(action, benefits, openers, () => navigation.setParams({ action: '' }));
  // Whoever came by a link wants something else.
  const [hasBackupAd, setHasBackupAd] = useState(true);
  // Setting state during rendering is fine here because the condition turns false at once. The
  // state is needed besides the action: the action is soon cleared, but the ad has to stay away
  // for as long as the hub is mounted.
  if (action && hasBackupAd) setHasBackupAd(false);

  // The answer about the ad may arrive while another screen is in front; isFocused holds the ad
  // back until the hub has the focus.
  const shortcutAd = isShortcutAdDue && isFocused && (
    <WifiSecurityAndSpeedCheckShortcutAd onClosed={() => setShortcutAdDue(false)} />
  );
  const loading = useFeatureLoading();
  useHold(loading.state === 'Loading');
  // An undefined enrolledBenefits gives undefined here, not 0. The pending page therefore needs a
  // list that is known to be empty, and with the tenant's switch off it doesn't appear.
  const isPending =
    loading.state === 'Loaded' &&
    benefits.length === 0 &&
    tools.length === 0 &&
    enrolledBenefits?.length === 0;

  // While loading and after an error isPending is false, so the cards stay mounted below the
  // indicator or the error view. The shortcut ad goes into the backup ad as its child or stands in
  // its place, and so has one spot at a time.
  return (
    <Body route={route} scrollBounces={false}>
      {loading.state === 'Loading' && <BusyIndicator style={styles.waiting} />}
      {loading.state === 'Error' && <ErrorView retryAction={loading.retry} />}
      {isPending ? (
        <PendingBenefits />
      ) : (
        <>
          <BenefitView
            featureBenefits={benefits}
            enrolledBenefit={enrolledBenefits}
            onClick={openers.onClick}
            onEnrolledBenefitClick={setDetail}
            onBackgroundPhotoBackNow={openers.onClickSecureBackupHelperBtn}
          />
          {detail && <BenefitDetail benefit={detail} closeAd={() => setDetail(undefined)} />}
          <ToolsView featureTools={tools} onClick={openers.onClick} />
          {hasBackupAd ? <BackupAd onSetUpClick={openers.openBackup}>{shortcutAd}</BackupAd> : shortcutAd}
        </>
      )}
    </Body>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, waiting: { marginTop: 160 } });
const Body = styled(Container, { backgroundColor: theme.colors.lightBackground });
