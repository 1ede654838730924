/*
 * Shows one permission step and decides when the user may leave it. The permission is checked when
 * the screen gains focus and when the app's state changes, so that a choice made in the system's
 * settings is noticed on return. Once it is held, the step's categories are switched on and the
 * button changes from asking to moving on.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { appState } from '@/platform/appState';
import { BackupSdk } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { Container } from '@/ui/screen/Container';
import type { SetupIcon } from '../parts/SetupIcons';
import { UserActionItem, useUserActionBody } from '../parts/UserActionItem';
import { permissionScreenSource } from '../permissions/permissionAnalytics';
import type { PermissionState, PermissionType } from '../permissions/permissionTypes';
import { checkPermission, requestPermission } from '../permissions/platformPermissions';
import { showAlert } from '../permissions/settingsAlerts';

export interface PermissionStep {
  position: '1' | '2';
  permissionType: PermissionType;
  /** What is switched on once the permission is held. */
  categories: readonly Category[];
  icon: SetupIcon;
  permissionTitle: string;
  description: string;
  enableButtonText: string;
  GrantedEvent: (from: string) => AnalyticsEvent;
  DeniedEvent: (from: string) => AnalyticsEvent;
}

const button = localize('BUTTON');

/** One of an iPhone's two permission steps. */
export function PermissionView({ step, onNext }: { step: PermissionStep; onNext: () => void }) {
  const { permissionType: type, categories } = step;
  // Undefined until the first check has answered, which counts as not granted. A check that fails
  // leaves the former state standing.
  const [state, setState] = useState<PermissionState>();
  const permissionStatus = state === 'Granted';
  // Such a tenant's users must answer the question, but may refuse.
  const isMandated = whiteLabelConfiguration.mandateBackupPermissions === true;

  // The callback must keep its identity between renders, because useFocusEffect runs again for
  // each new one. The void matters too: a returned promise would be taken for a cleanup function.
  const configurePermissionStatus = useCallback(
    () => void checkPermission(type).then(setState, ignore),
    [type],
  );
  useFocusEffect(configurePermissionStatus);
  useSubscription(appState.addListener, configurePermissionStatus);

  // This hangs on the state and not on the answer in ask, so that a permission granted in the
  // settings switches the categories on as well. The categories must be a constant array: a new
  // one in each render would repeat the calls. Each call catches its own failure, so one category
  // can't stop the next.
  useEffect(() => {
    if (!permissionStatus) return;
    for (const category of categories) BackupSdk.enableDataTypeForBackup(category, true).catch(ignore);
  }, [permissionStatus, categories]);

  async function ask(): Promise<void> {
    // A known refusal leads to the alert instead of another request. Its "Not Now" moves on only
    // where the question is mandated; elsewhere the user stays here and still has the skip button.
    if (state === 'Denied') return showAlert({ type, onNotNowClicked: isMandated ? onNext : undefined });
    const answer = await requestPermission(type);
    setState(answer);
    // Without the mandate, a refusal ends here, untracked and on the same step. With it, the
    // refusal is tracked through DeniedEvent and the user goes on.
    if (answer !== 'Granted' && !isMandated) return;
    analytics.trackEvent(
      (answer === 'Granted' ? step.GrantedEvent : step.DeniedEvent)(permissionScreenSource),
    );
    onNext();
  }

  return (
    <Container contentContainerStyle={useUserActionBody()}>
      <UserActionItem
        icon={step.icon}
        tagLine={step.permissionTitle}
        description={step.description}
        stepsDescription={`Step ${step.position} of 2`}
        enableButtonText={permissionStatus ? button('Next') : step.enableButtonText}
        skipButtonText={permissionStatus ? '' : button('Skip for Now')}
        hideSkipBtn={isMandated}
        onEnablePress={permissionStatus ? onNext : ask}
        onSkip={onNext}
      />
    </Container>
  );
}
