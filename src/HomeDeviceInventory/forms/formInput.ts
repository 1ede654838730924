import type { DeviceDetails } from '../details/useDeviceDetails';
import { CatalogSource } from '../records';

/** What the device form starts with. */
export interface DeviceFormInput {
  /** Absent while the device isn't stored. */
  id?: number;
  inventoryId?: number;
  makeInput?: string | null;
  modelInput?: string | null;
  nickNameInput?: string;
  description?: string | null;
}

export function formInputOf(device: DeviceDetails, inventoryId?: number): DeviceFormInput {
  const { id, catalogSource, make, model, nickName, description } = device;
  // What the user has searched for in vain is neither brand nor model.
  if (id === undefined && catalogSource === CatalogSource.User) return { inventoryId };
  return { id, inventoryId, makeInput: make, modelInput: model, nickNameInput: nickName, description };
}
