/*
 * Holds the two mutations that selectionStore sends to the gateway.
 */
import { graphql } from '@/services/graphql/graphql';

/**
 * Keep rawData in the answer: saveServiceSelections counts a save as done only when it comes back.
 */
export const SAVE_SELECTED_SERVICES = graphql(`
  mutation saveSelectedDynamicBundlingServices($input: SaveSelectedDynamicBundlingServicesInput!) {
    saveSelectedDynamicBundlingServices(input: $input) {
      rawData
    }
  }
`);

export const UPDATE_BACKUP_LIMIT = graphql(`
  mutation updateBackupLimit($input: UpdateBackupLimitInput!) {
    updateBackupLimit(input: $input) {
      backupLimit
    }
  }
`);
