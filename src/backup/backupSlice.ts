import type { UnknownAction } from '@reduxjs/toolkit';
import type { SNCRError } from '@/platform/backupSdk';
import type { AppState } from '@/services/store/appState';

export type RunState = 'ready' | 'in_progress' | 'failed' | 'cancelled' | 'complete' | 'paused';
export type DeltaState = 'checking' | 'disabled' | 'missing_permission' | 'present' | 'absent';
export type FailureReason = 'none' | 'charging_disconnected' | SNCRError;

/** What the backup home last learnt; it stands still while that screen is closed. */
export interface BackupSliceState {
  currentState: RunState;
  /** Whether content waits; it counts while the state is "ready". */
  deltaState: DeltaState;
  failureReason?: FailureReason;
  /** From 0 to 1, despite its name; -1 before the first report. It changes many times a second. */
  progressInPercent?: number;
}

declare module '@/services/store/appState' {
  interface AppState {
    backup: BackupSliceState;
  }
}

export const BackupActionType = {
  BackupComplete: 'BACKUP/COMPLETE',
  OnCancelling: 'BACKUP/ON_CANCELLING',
  OnCancelled: 'BACKUP/ON_CANCELLED',
  OnFailure: 'BACKUP/ON_FAILURE',
  OnPause: 'BACKUP/ON_PAUSE',
  OnProgress: 'BACKUP/ON_PROGRESS',
  Reconcile: 'BACKUP/RECONCILE',
  ReconcileComplete: 'BACKUP/RECONCILE_COMPLETE',
} as const;

const initialState: BackupSliceState = {
  currentState: 'ready',
  deltaState: 'checking',
  failureReason: 'none',
  progressInPercent: -1,
};

export function backupReducer(state = initialState, { type, payload }: UnknownAction): BackupSliceState {
  switch (type) {
    case BackupActionType.ReconcileComplete:
      return { ...state, currentState: 'ready', deltaState: payload as DeltaState };
    case BackupActionType.Reconcile:
      return { ...state, currentState: 'ready', deltaState: 'checking' };
    case BackupActionType.OnProgress:
      return { ...state, currentState: 'in_progress', progressInPercent: payload as number | undefined };
    case BackupActionType.OnFailure:
      return { ...state, currentState: 'failed', failureReason: payload as FailureReason };
    case BackupActionType.OnPause:
      return { ...state, currentState: 'paused', failureReason: payload as FailureReason | undefined };
    case BackupActionType.OnCancelled:
      return { ...state, currentState: 'cancelled', failureReason: 'none' };
    case BackupActionType.BackupComplete:
      return { ...state, currentState: 'complete', failureReason: 'none' };
    default:
      return state;
  }
}

/** Whoever needs only the states selects those: the whole record changes with every progress report. */
export const backupSelector = (state: AppState): BackupSliceState => state.backup;
