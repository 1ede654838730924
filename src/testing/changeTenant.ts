import type { WhiteLabelConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';

const original = { ...whiteLabelConfiguration };

/** Changes the tenant's record for this test. What a module has read while it loaded stays as it is. */
export function changeTenant(changes: Partial<WhiteLabelConfiguration>): void {
  Object.assign(whiteLabelConfiguration, changes);
}

export function restoreTenant(): void {
  for (const key of Object.keys(whiteLabelConfiguration)) {
    if (!(key in original)) Reflect.deleteProperty(whiteLabelConfiguration, key);
  }
  changeTenant(original);
}
