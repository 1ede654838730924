export interface BackupState {
  currentState: string;
  deltaState: string;
  failureReason: string;
  progressInPercent: number;
}

declare module '@/services/store/appState' {
  interface AppState {
    backup: BackupState;
  }
}

export const initialState: BackupState = {
  currentState: 'ready',
  deltaState: 'checking',
  failureReason: 'none',
  progressInPercent: -1,
};

export const backupReducer = (state: BackupState = initialState): BackupState => state;
