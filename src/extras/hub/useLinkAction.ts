/*
 * Follows an action from the route once its tool is available. Two effects share act: one fires
 * when the action counts as ready, the other serves the antivirus after initialiseAvastSDK has
 * answered. Clearing the action is what keeps it from being followed twice.
 */
import { useEffect, useEffectEvent } from 'react';
import { Benefit } from '@/config/benefits';
import {
  actionOpenAntivirus,
  actionOpenProtectionReport,
  actionOpenSpeedCheck,
  actionOpenWifiSecurity,
} from '@/config/linkActions';
import { isAndroid } from '@/platform/operatingSystem';
import { initialiseAvastSDK } from '@/security/initialiseAvastSDK';
import { ignore } from '@/services/helpers/ignore';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { Tool } from '../tools/featureTools';
import type { ToolOpeners } from './useToolOpeners';

/** Does what a link, a notice or a shortcut asks of the tools screen: once, and as soon as the tool is there. */
export function useLinkAction(
  action: string | undefined,
  benefits: Benefit[],
  openers: ToolOpeners,
  clear: () => void,
): void {
  // An effect event sees the latest openers without making them a dependency, so rebuilt openers
  // don't fire the effects again. After clear, action still has its old value here, as it belongs
  // to the render that ran.
  const act = useEffectEvent(() => {
    clear();
    if (action === actionOpenProtectionReport) openers.onClick(Tool.PROTECTION_REPORT);
    if (action === actionOpenWifiSecurity) openers.openWifiSecurity().catch(ignore);
    if (action === actionOpenSpeedCheck) openers.openSpeedCheckInApp();
    if (action === actionOpenAntivirus && isAndroid) openers.openAntivirus();
  });

  // Wi-Fi security waits for nothing, the report for at least one benefit, the speed check for its
  // own. The antivirus is left to the second effect.
  const isReady =
    action === actionOpenWifiSecurity ||
    (action === actionOpenProtectionReport && benefits.length > 0) ||
    (action === actionOpenSpeedCheck && benefits.includes(Benefit.SPEED_CHECK));
  const readyAction = isReady ? action : undefined;
  useEffect(() => {
    if (readyAction) act();
  }, [readyAction]);

  useEffect(
    () => whenAnswered(initialiseAvastSDK(), () => action === actionOpenAntivirus && act()),
    [action],
  );
}
