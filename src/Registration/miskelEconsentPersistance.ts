import { formatISO } from 'date-fns/formatISO';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';

/** Who chose: the holder of the account for all of it, or a user for their own number. */
export type PaperlessLevel = 'Account' | 'MobileNumber';

export interface PaperlessChoice {
  level: PaperlessLevel;
  consented: 'Yes' | 'No';
}

const { MISKEL_ECONSENT_DATE, MISKEL_ECONSENT_LEVEL, IS_MISKEL_ECONSENTED, unsentPaperlessDate } =
  storageKeys;

/** How the user wants to get the documents of the coverage: on the phone, or by mail. */
export const MiskelEconsentPersistance = {
  getMiseklEconsentDate: () => keyValueStore.getItem(MISKEL_ECONSENT_DATE),
  getMiseklEconsentLevel: () => keyValueStore.getItem(MISKEL_ECONSENT_LEVEL),
  getMiseklEconsented: () => keyValueStore.getItem(IS_MISKEL_ECONSENTED),

  /** All in one write: parts of two choices would make a third one. */
  async setMiseklEconsent({ level, consented }: PaperlessChoice): Promise<void> {
    const date = formatISO(new Date());
    await keyValueStore.multiSet([
      [MISKEL_ECONSENT_LEVEL, level],
      [IS_MISKEL_ECONSENTED, consented],
      [MISKEL_ECONSENT_DATE, date],
      [unsentPaperlessDate, date],
    ]);
  },

  isUnsent: async () => Boolean(await keyValueStore.getItem(unsentPaperlessDate)),
  giveUpSending: () => keyValueStore.removeItem(unsentPaperlessDate),
  /** A choice that was made meanwhile still has to be sent. */
  async markSent(date: string): Promise<void> {
    if ((await keyValueStore.getItem(unsentPaperlessDate)) === date)
      await keyValueStore.removeItem(unsentPaperlessDate);
  },
};
