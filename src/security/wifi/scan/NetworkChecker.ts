import { network } from '@/platform/network';
import { isAndroid } from '@/platform/operatingSystem';
import { AvastWifiSecuritySdk as sdk, type WifiCheck, type WifiScanResult } from '@/platform/wifiSecurity';
import { analytics } from '@/services/analytics/analytics';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { startWifiSecurity } from '../../startWifiSecurity';
import { isWifiScanResult, readSSID, Vulnerable, WeakWifiSetting } from '../wifiSdk';
import { WiFiSecurityScanCompletedEvent } from '../wifiSecurityEvents';
import type { ScanStatus } from './scanStatus';

const scanDelay = 2000;
const answerLimit = 5000;
const resultLimit = 20_000;
const retryDelay = 3000;
const retries = 2;

/** The states that need no scan, as analytics names them. */
const withoutScan = {
  NO_NETWORK: 'No network connection',
  MOBILE_DATA: 'Using mobile data',
  IS_TRUSTED: 'Trusted network',
  IS_CARRIER_TRUSTED: 'Carrier trusted network',
};

const getUnSecureList = (issues: WifiCheck[]) =>
  issues.map(({ SecurityName, VulnerableReason }) =>
    SecurityName === WeakWifiSetting ? (VulnerableReason ?? SecurityName) : SecurityName,
  );

const track = (seconds: number, result: string, which: string[] = []) =>
  analytics.trackEvent(WiFiSecurityScanCompletedEvent(String(seconds), result, false, which));

/** Finds out how the phone is connected, and scans its network. Each check takes the place of the one before. */
export class NetworkChecker {
  private turn = 0;
  private timer?: ReturnType<typeof setTimeout>;
  /** Set from the issue of a scan until its result: at any other time a result is about another network. */
  private scan?: { issuedAt: number; wifiSSID?: string };
  private isSdkStarted = !isAndroid;
  private noticed?: WifiScanResult;

  constructor(private readonly show: (change: Partial<ScanStatus>) => void) {}

  /** The next check shows this at once. Its own scan follows, as the phone may have left that network since. */
  takeFromNotice(result: WifiScanResult | undefined): void {
    this.noticed = result;
  }

  check(attempt = 0): void {
    this.stop();
    const { turn } = this;
    const fail = () => void (turn === this.turn && this.tryAgain(attempt));
    this.after(answerLimit, fail);
    this.updateWifiState(() => turn === this.turn, fail).catch(fail);
  }

  async onResultHandle(result: unknown): Promise<void> {
    const { scan, turn } = this;
    if (!scan || !isWifiScanResult(result)) return;
    this.scan = undefined;
    const seconds = (Date.now() - scan.issuedAt) / 1000;
    const wifiSSID = await readSSID().catch(ignore);
    if (turn !== this.turn) return;
    if (wifiSSID !== scan.wifiSSID) return this.check();
    clearTimeout(this.timer);
    this.showResult(result, seconds);
  }

  /** Drops all that is under way. */
  stop(): void {
    this.turn++;
    this.scan = undefined;
    clearTimeout(this.timer);
  }

  private async updateWifiState(isLatest: () => boolean, fail: () => void): Promise<void> {
    await this.startSdk();
    const state = await this.stateWithoutScan(isLatest);
    if (!isLatest()) return;
    clearTimeout(this.timer);
    const { noticed } = this;
    this.noticed = undefined;

    if (state) {
      this.show({ scanState: state });
      return track(0, withoutScan[state]);
    }
    if (noticed) this.showResult(noticed, 0);
    else this.show({ scanState: 'SCANNING' });
    this.after(scanDelay, () => {
      this.after(resultLimit, fail);
      this.scanNetwork(isLatest).catch(fail);
    });
  }

  private async scanNetwork(isLatest: () => boolean): Promise<void> {
    const wifiSSID = await readSSID().catch(ignore);
    if (!isLatest()) return;
    this.show({ wifiSSID });
    this.scan = { issuedAt: Date.now(), wifiSSID };
    await sdk.scanNetwork();
  }

  /** A link may open the scan before the tools screen has started the SDK. */
  async startSdk(): Promise<void> {
    if (this.isSdkStarted) return;
    const { avastWifiSecurityFeature } = await getFeatures();
    if (!avastWifiSecurityFeature) return;
    await startWifiSecurity(avastWifiSecurityFeature.apiKey);
    this.isSdkStarted = true;
  }

  private async stateWithoutScan(isLatest: () => boolean): Promise<keyof typeof withoutScan | undefined> {
    if (!(await sdk.isNetworkConnected())) return 'NO_NETWORK';
    if (!(await sdk.isWifiConnected())) return 'MOBILE_DATA';
    // Where the name can't be read, that of an earlier network must not stay.
    void readSSID()
      .catch(ignore)
      .then((wifiSSID) => isLatest() && this.show({ wifiSSID }));
    if (!isAndroid) return undefined;
    if (await sdk.isWhitelistedNetwork()) return 'IS_TRUSTED';
    return (await sdk.isCarrierWhitelistedNetwork()) ? 'IS_CARRIER_TRUSTED' : undefined;
  }

  private showResult({ SecurityScanResult: checks }: WifiScanResult, seconds: number): void {
    const issues = checks.filter(({ Result }) => Result === Vulnerable);
    this.show({ scanState: issues.length > 0 ? 'DEFECT' : 'NO_DEFECT', issues });
    if (!isAndroid) return;
    track(seconds, issues.length > 0 ? 'Insecure' : 'Secure', getUnSecureList(issues));
  }

  private tryAgain(attempt: number): void {
    this.stop();
    // What is shown may be about the network before this one.
    this.show({ scanState: 'SCANNING' });
    if (attempt < retries) this.after(retryDelay, () => this.check(attempt + 1));
    else void this.giveUp();
  }

  private async giveUp(): Promise<void> {
    const { turn } = this;
    const type = (await network.fetch().catch(ignore))?.type;
    if (turn !== this.turn) return;
    this.show({ scanState: type === 'none' ? 'NO_NETWORK' : type === 'cellular' ? 'MOBILE_DATA' : 'FAILED' });
  }

  private after(delay: number, work: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(work, delay);
  }
}
