import { deviceScan } from './antivirus/deviceScan';
import { findings } from './antivirus/findings';
import { wifiNoticeResult } from './noticeLinks';

/** The next user of this phone begins without the last one's scans. */
export async function forgetFindings(): Promise<void> {
  deviceScan.forget();
  wifiNoticeResult.forget();
  await findings.forget();
}
