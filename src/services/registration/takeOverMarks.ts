import { keyValueStore } from '@/platform/keyValueStore';
import { nativePreferences } from '../storage/nativePreferences';

/** Says that what an earlier app left on this phone has been taken over. */
export const takeOverMarks = {
  /** An earlier native build of this app. */
  nativeBuild: 'IS_NATIVE_UPGRADE',
  /** The app of the 2.x generation. */
  generation2: 'IS_QB2_UPGRADE',
} as const;

type Mark = (typeof takeOverMarks)[keyof typeof takeOverMarks];

/** Lies where a sign-out leaves it: whoever signed out must not be registered again by the earlier app's data. */
export const markTakenOver = (mark: Mark): Promise<void> => nativePreferences.setBool(mark, true);

export async function isTakenOver(mark: Mark): Promise<boolean> {
  if (await nativePreferences.getBool(mark)) return true;
  if (!(await keyValueStore.getItem(mark))) return false;
  // Earlier versions kept the mark where a sign-out deletes it.
  await markTakenOver(mark);
  return true;
}
