/*
 * Gathers the backup's listener hooks in one component, so that they share its lifetime and need
 * no screen of their own.
 */
import { useEffect } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { useAppInBackgroundNotifier } from './listeners/useAppInBackgroundNotifier';
import { useAutoBackUpTipState } from './listeners/useAutoBackUpTipState';
import { useBackUpNotificationListener, useBackupWidgetDeeplinkHandler } from './listeners/useBackupLinks';
import { useSmsRole } from './listeners/useSmsRole';
import { settleInterruptedRestore } from './restore/contacts/contactsRun';
import { useRestoreState } from './restore/useRestoreState';

/** Draws nothing: what the backup hears on every screen. */
export function BackupListeners(): null {
  useBackUpNotificationListener();
  useBackupWidgetDeeplinkHandler();
  useAutoBackUpTipState();
  useAppInBackgroundNotifier();
  useRestoreState('NONE', true);
  useSmsRole();
  // Runs on mount, not on each render. `void` keeps the promise from being returned to React,
  // which expects a cleanup function or nothing.
  useEffect(() => void settleInterruptedRestore().catch(ignore), []);
  return null;
}
