/*
 * Starts the app through side effects at import, in the order written. Nothing here is awaited, so
 * storage, links and consent proceed while the root component is registered.
 */
import { registerRootComponent } from 'expo';
import { initializeNotifications, runCommandInBackground } from '@/diagnostics/initializeNotifications';
import { registerBackgroundTask } from '@/platform/backgroundTasks';
import { isIOS } from '@/platform/operatingSystem';
import { backgroundMessageTaskName } from '@/platform/pushMessaging/backgroundTaskName';
import { analytics } from '@/services/analytics/analytics';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { propogateNeededConsentInformationToNative } from '@/services/consent/consents';
import { ignore } from '@/services/helpers/ignore';
import { App } from './App';
import { openIncomingLinks } from './navigation/openIncomingLinks';
import { preloadTabs } from './navigation/preloadTabs';

/** On Android campaigns come after the start, which opens its own link without them. */
const campaignDelay = isIOS ? 0 : 8000;

/**
 * One `catch` covers both a failed import and a failed handler, so neither surfaces as an
 * unhandled rejection.
 */
const openCampaigns = () =>
  import('./links/handleCampaignDeepLink')
    .then(({ handleCampaignDeepLink }) => handleCampaignDeepLink())
    .catch(ignore);

preloadTabs().catch(ignore);
// Listening starts before the first drawing; the links themselves wait for the first screen.
openIncomingLinks();

// A delay of 0 is falsy, so iOS makes the call at once instead of through a timer.
if (campaignDelay) setTimeout(openCampaigns, campaignDelay);
else void openCampaigns();

initializeNotifications();

registerRootComponent(App);

registerBackgroundTask(backgroundMessageTaskName, runCommandInBackground);

// If passing on the consent fails, the tracker isn't initialized.
propogateNeededConsentInformationToNative()
  .then(() => mixpanelAnalyticsTracker.initializeIfNeeded())
  .catch(ignore);
// Runs before the callbacks above, so the tracker is in place before its initialization begins.
analytics.setTrackers([mixpanelAnalyticsTracker]);
