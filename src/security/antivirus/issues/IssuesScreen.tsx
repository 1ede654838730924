/*
 * Lists the open malware findings together with the unused shields, and lets the user act on both.
 * Findings come from the shared store and shield states from their own hook, and the screen stays
 * blank until both are loaded. Turning on a shield either enables it at once or first leads
 * through a permission screen, which reports back by callback.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { triggerHistory } from '@/services/rating/triggerHistory';
import { useBackAction } from '@/ui/navigation/useBackAction';
import { Container } from '@/ui/screen/Container';
import { CardList, ListHeading } from '../../shared/CardList';
import { EmptyView } from '../../shared/EmptyView';
import { useIgnoredMenu } from '../../shared/IgnoredMenu';
import { hasShieldPermission, SHIELD } from '../../shields';
import { UnUsedAntivirusFeatureIgnoreTapped, UnUsedAntivirusFeatureTurnOnTapped } from '../antivirusEvents';
import { useScanResult } from '../findings';
import { issuesDetected } from '../issuesDetected';
import { isOpen } from '../scanRecord';
import { ShieldActionType, unusedShields, useShieldStates } from '../shieldStates';
import { useScanBookkeeping } from '../useScanBookkeeping';
import { findingCards, UnusedFeatureCard } from './issueCards';

const label = localize('LABEL');

/** What the user has not yet dealt with: malware, and shields that are off. */
export function IssuesScreen({ route }: ScreenProps<'IssuesScreen'>) {
  const navigation = useAppNavigation();
  const record = useScanResult();
  const { loading, shieldStates, dispatch } = useShieldStates();
  useScanBookkeeping();
  useIgnoredMenu(route.name, 'IgnoredIssuesScreen');
  // The caller's count is refreshed before leaving; the callback is optional, as the screen can be
  // opened without it.
  useBackAction(() => {
    route.params?.updateIssueCount?.();
    navigation.goBack();
  });

  const malware = record ? findingCards(record, isOpen) : [];
  const unused = unusedShields(shieldStates);
  const total = malware.length + unused.length;
  // An unread record also gives an empty malware list, so without the first check the issues would
  // count as resolved before storage had answered.
  const isAllResolved = record !== undefined && total === 0;
  // Depends on the boolean alone, so further renders with nothing left to resolve don't ask for a
  // rating again.
  useEffect(() => {
    if (isAllResolved) appRating(false, ReviewTrigger.MALWARE_ISSUES_RESOLVED, triggerHistory).catch(ignore);
  }, [isAllResolved]);

  async function turnOn(shield: SHIELD): Promise<void> {
    const setEnabled = (value: boolean) => dispatch({ type: ShieldActionType.SET_ENABLE, shield, value });
    if (await hasShieldPermission(shield)) return setEnabled(true);
    // Asks for the permission anew instead of trusting the callback, and stores the answer either
    // way: a refusal sets the shield to off.
    const onAnswered = () => {
      hasShieldPermission(shield).then(setEnabled).catch(ignore);
    };
    // The web shield needs the accessibility service, the other shields need storage access, and
    // each permission screen has its own name for the callback.
    if (shield === SHIELD.WEB_SHIELD) navigation.navigate('AdditionalPermission', { onSuccess: onAnswered });
    else navigation.navigate('StoragePermissionView', { onStoragePermissionUpdate: onAnswered });
  }

  const shieldCards = unused.map((shield) => (
    <UnusedFeatureCard
      key={shield}
      shield={shield}
      onClickIgnoreFeauture={() => {
        void dispatch({ type: ShieldActionType.IGNORE, shield });
        analytics.trackEvent(UnUsedAntivirusFeatureIgnoreTapped(shield));
      }}
      onClickTurnOnFeauture={() => {
        turnOn(shield).catch(ignore);
        analytics.trackEvent(UnUsedAntivirusFeatureTurnOnTapped(shield));
      }}
    />
  ));
  const shieldsHeading = (
    <ListHeading key="shields" accessibilityRole="header">
      {label('Unused Protection Features')}
    </ListHeading>
  );

  // This return must stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!record || loading) return <Container />;
  return (
    <CardList
      heading={issuesDetected(total)}
      cards={unused.length > 0 ? [...malware, shieldsHeading, ...shieldCards] : malware}
      empty={
        <EmptyView
          title={label('No other issues found')}
          btnTitle={localize('BUTTON')('View Ignored Issues')}
          onActionPress={() => navigation.navigate('IgnoredIssuesScreen')}
        />
      }
    />
  );
}
