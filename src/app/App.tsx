/*
 * Starts the app's background work and chooses what to draw: the app itself once the store and the
 * client exist, a failure view if they can't be made, and nothing while they are on their way. The
 * effects don't wait for that choice, and they ignore errors of work the app can do without.
 */
import { useEffect } from 'react';
import { localize } from '@/localization/localize';
import { pushMessaging } from '@/platform/pushMessaging';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { ignore } from '@/services/helpers/ignore';
import { createOktaConfig } from '@/services/okta';
import { incrementAndSaveLaunchCounts } from '@/services/rating/launchCounts';
import { startSessionDurationCounter, triggerAppRating } from '@/services/rating/launchRating';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { usePushNotificationhandler } from '@/services/usePushNotificationhandler';
import { ErrorBoundary } from '@/ui/screen/ErrorBoundary';
import { Pyramid } from './Pyramid';
import { StartFailure } from './StartFailure';
import { UIRoot } from './UIRoot';
import { useSingletons } from './useSingletons';

export function App() {
  const history = useInAppPersistence();
  const { store, client, hasFailed, retry } = useSingletons();

  useEffect(() => {
    void startSessionDurationCounter(history);
    incrementAndSaveLaunchCounts();
    triggerAppRating(history).catch(ignore);
    // Push tokens can change while the app runs, so the new one is passed on to analytics each
    // time.
    pushMessaging.onTokenRefresh(() => mixpanelAnalyticsTracker.addPushDeviceToken().catch(ignore));
  }, [history]);

  useEffect(() => {
    createOktaConfig().catch(ignore);
  }, []);

  // Stands above the returns because React needs the same hooks in the same order on each render.
  usePushNotificationhandler();

  if (store && client) {
    return (
      <ErrorBoundary
        failure={(restart) => (
          <StartFailure message={localize('LABEL')('An error occurred')} onRetry={restart} />
        )}
      >
        <Pyramid store={store} apolloClient={client}>
          <UIRoot />
        </Pyramid>
      </ErrorBoundary>
    );
  }
  // No failure yet means the start is still going on.
  if (!hasFailed) return null;
  return (
    <StartFailure
      message={localize('LABEL')('Something went wrong while the app was starting.')}
      onRetry={retry}
    />
  );
}
