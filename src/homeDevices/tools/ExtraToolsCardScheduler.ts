import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';

/** Keeps the tools card away for a week after a tap. */
export const ExtraToolsCardScheduler = {
  /** Whether the card is due. So it is when the stored day can't be read. */
  async getScheduleExtraToolsCard(): Promise<boolean> {
    const dueFrom = Date.parse((await getValue(storageKeys.toolsCardDueDay)) ?? '');
    return Number.isNaN(dueFrom) || Date.now() > dueFrom;
  },

  setScheduleExtraToolsCard(): Promise<void> {
    const day = new Date();
    day.setDate(day.getDate() + 7);
    return storeValue(storageKeys.toolsCardDueDay, day.toDateString());
  },
};

export const useExtraToolsCardScheduler = () => ExtraToolsCardScheduler;
