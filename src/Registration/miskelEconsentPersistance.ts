import { formatISO } from 'date-fns/formatISO';
import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue, storeValues } from '@/services/storage/storedValues';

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
  getMiseklEconsentDate: () => getValue(MISKEL_ECONSENT_DATE),
  getMiseklEconsentLevel: () => getValue(MISKEL_ECONSENT_LEVEL),
  getMiseklEconsented: () => getValue(IS_MISKEL_ECONSENTED),

  async setMiseklEconsent({ level, consented }: PaperlessChoice): Promise<void> {
    const date = formatISO(new Date());
    await storeValues([
      [MISKEL_ECONSENT_LEVEL, level],
      [IS_MISKEL_ECONSENTED, consented],
      [MISKEL_ECONSENT_DATE, date],
      [unsentPaperlessDate, date],
    ]);
  },

  isUnsent: async () => Boolean(await getValue(unsentPaperlessDate)),
  giveUpSending: () => storeValue(unsentPaperlessDate, null),
  /** A choice that was made meanwhile still has to be sent. */
  async markSent(date: string): Promise<void> {
    if ((await getValue(unsentPaperlessDate)) === date) await storeValue(unsentPaperlessDate, null);
  },
};
