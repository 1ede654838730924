import { removeDevice } from '../api/storing';
import type { Removal } from '../state/payloads';
import { required, type Steps } from './steps';

export const notDeleted = 'It was not possible to delete the device';

/** Closes the screen that asked before its device leaves the list, unless the user has left it meanwhile. */
export function* removeAndLeave({ navigation, id, inventoryId }: Removal): Steps<number> {
  const deletedId = yield* required(removeDevice, { id, inventoryId }, notDeleted);
  if (navigation.isFocused()) navigation.goBack();
  return deletedId;
}
