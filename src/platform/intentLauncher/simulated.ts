/*
 * Records the intents it is given and opens the simulated settings page in place of the activity,
 * whatever the action.
 */
import { usageAccess } from '../additionalPermissions/simulatedAccess';
import { openSettingsPage } from '../phone/otherApps';
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { Intent, IntentLauncherModule } from '.';

const started = untilRestart(() => ({ intents: [] as Intent[] }));

/** The simulated phone has one settings page, for all of them. */
export const IntentLauncher: IntentLauncherModule = standIn('IntentLauncher', {
  startActivity(intent: Intent) {
    started.intents.push(intent);
    // Only the end is compared, because Android's actions carry a prefix, as in
    // "android.settings.USAGE_ACCESS_SETTINGS".
    if (intent.action.endsWith('USAGE_ACCESS_SETTINGS')) usageAccess.offer();
    openSettingsPage();
  },
});

export const controls = { started: (): readonly Intent[] => started.intents };
