/**
 * Keeps a state without entries: the reducer returns what it gets, whatever the action.
 */
export type HomeDeviceInventoryState = Readonly<Record<string, never>>;

const initialState: HomeDeviceInventoryState = {};

export const homeDeviceInventoryReducer = (
  state: HomeDeviceInventoryState = initialState,
): HomeDeviceInventoryState => state;
