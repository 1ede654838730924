import { deviceScan } from './antivirus/deviceScan';
import { findings } from './antivirus/findings';

/** The next user of this phone begins without the last one's scans. */
export async function forgetFindings(): Promise<void> {
  deviceScan.forget();
  await findings.forget();
}
