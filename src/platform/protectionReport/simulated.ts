import { vendorNotices } from '../localNotices/simulatedVendorNotices';
import { device } from '../malwareSdk/simulatedDevice';
import { events } from '../phone/events';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import type { AddProtectionReportListener, ProtectionReportModule } from '.';
import { cachedRecords, sources } from './simulatedSources';

const reminder = remember('protectionReport', () => ({ isScheduled: false }));
const notices = vendorNotices<string>();
const taps = untilRestart(() => ({ end: undefined as (() => void) | undefined }));

export const ProtectionReport: ProtectionReportModule = {
  scheduleProtectionReportReminder: () => reminder.change({ isScheduled: true }),
  // The simulated shield blocks only while the app runs, so nothing is ever left to tell.
  sendWebShieldProtectionReport: () => undefined,
};

export const addProtectionReportListener: AddProtectionReportListener = (name, listener) => {
  const ends = sources[name](listener);
  return {
    remove() {
      for (const end of ends) end();
    },
  };
};

export const controls = {
  isReminderScheduled: () => reminder.get().isScheduled,
  /** A month has passed: the reminder waits on the home screen. */
  remind(): void {
    if (!reminder.get().isScheduled) return;
    taps.end ??= notices.onOpened(events.link.emit);
    notices.show('report', 'Your Protection Report', 'See the past 30 days.', '/shortcuts/protection_report');
  },
  openNotice: notices.open,
  /** Android: says whether the antivirus's web shield blocked it. */
  visitHarmfulSite(): boolean {
    const { webShield } = device.get();
    if (webShield)
      cachedRecords.emit([
        { maliciousItemsCount: 1, scannedAtInMs: String(Date.now()), scannableType: 'WEBSITE' },
      ]);
    return webShield;
  },
};
