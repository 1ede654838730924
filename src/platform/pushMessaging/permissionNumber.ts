/*
 * Maps the app's permission results to the numbers the messaging interface answers with.
 */
import type { PermissionResult } from '../permissions/names';

export const permissionNumber = {
  denied: -1,
  blocked: 0,
  unavailable: 0,
  granted: 1,
  limited: 2,
} as const satisfies Record<PermissionResult, number>;
