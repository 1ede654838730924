/*
 * Plays the Wi-Fi security module for a simulated phone, with the calls and events of the real
 * interface. The network, its threats and the lists are kept in wifi; whether the module is
 * started and who watches the network are kept in sdk. A scan that is asked for reports through
 * scanned after a wait, while a scan in the background shows a notice and reaches listeners once
 * that notice is opened. controls.join drives both the network event and the background scan.
 */
import { vendorNotices } from '../localNotices/simulatedVendorNotices';
import { network } from '../network/simulated';
import { isAndroid } from '../operatingSystem';
import { PERMISSIONS } from '../permissions/names';
import { setStatus, statusOf } from '../permissions/simulatedGrants';
import { facts } from '../phone/facts';
import { openSettingsPage } from '../phone/otherApps';
import { untilRestart } from '../phone/reset';
import { type Signal, signal } from '../phone/signal';
import { standIn, time } from '../phone/standIn';
import type { AddWifiSecurityListener, WifiSecurityEvents, WifiSecurityModule } from '.';
import { constants, unknownSSID } from './constants';
import { examineNetwork, type Threat, wifi } from './simulatedNetwork';

const { ACCESS_FINE_LOCATION, ACCESS_BACKGROUND_LOCATION } = PERMISSIONS.ANDROID;

/**
 * Outside Android the module counts as started from the outset, so scanNetwork works there without
 * initialize.
 */
const sdk = untilRestart(() => ({
  isStarted: !isAndroid,
  endWatching: undefined as (() => void) | undefined,
}));
const scanned = signal<WifiSecurityEvents['WifiSecurityScanEvent']>();
const networkChanged = signal<unknown>();
const notices = vendorNotices<WifiSecurityEvents['AutoScanEvent']>();

const connection = async () => (await network.fetch()).type;
/**
 * Compares the bare network name, without the quotes that getWifiSSID adds on Android.
 */
const isListed = (list: 'trusted' | 'ofCarrier') => wifi.get()[list].includes(wifi.get().ssid);
const trustedBut = (ssid: string) => wifi.get().trusted.filter((other) => other !== ssid);

async function scan(): Promise<void> {
  // The name is noted before the wait. If the phone has left Wi-Fi or joined another network by
  // the end, no event is sent, so a result can't be taken for that of the new network.
  const { ssid } = wifi.get();
  await time(900);
  if ((await connection()) === 'wifi' && wifi.get().ssid === ssid) scanned.emit(examineNetwork());
}

function scanInBackground(): void {
  const mayScan = isAndroid && sdk.isStarted && statusOf(ACCESS_BACKGROUND_LOCATION) === 'granted';
  // A listed network ends here, before examineNetwork, so it doesn't count as a finished scan
  // either.
  if (!mayScan || isListed('trusted') || isListed('ofCarrier')) return;
  // Must come before the check for threats: examineNetwork also announces the scan to
  // networkScanned, and a secure network has to be announced even though it gets no notice.
  const NotificationResult = examineNetwork();
  if (wifi.get().threats.length === 0) return;
  notices.show('network', 'Insecure network detected', wifi.get().ssid, {
    NotificationType: constants.AutoScanIssueFound,
    NotificationResult,
  });
}

export const AvastWifiSecuritySdk: WifiSecurityModule = {
  ...constants,
  ...standIn(
    'RNAvastWifiSecurity',
    {
      initialize(_apiKey: string) {
        sdk.isStarted = true;
      },
      saveCarrierWhitelistedSSID: (ofCarrier: string[]) => wifi.change({ ofCarrier }),
      registerNetworkCallback() {
        let last = facts.get().network;
        // A second registration keeps the first watcher, so one change gives one event. The
        // comparison with last lets through only a change of network: from 'wifi' to 'none' emits,
        // a change of some other fact doesn't.
        sdk.endWatching ??= facts.onChange(({ network: now }) => {
          if (now !== last) networkChanged.emit({});
          last = now;
        });
      },
      unRegisterNetworkCallback() {
        sdk.endWatching?.();
        // Cleared so that a later registration can start a new watcher.
        sdk.endWatching = undefined;
      },
      isNetworkConnected: async () => (await connection()) !== 'none',
      isWifiConnected: async () => (await connection()) === 'wifi',
      getWifiSSID() {
        if (!isAndroid) return wifi.get().ssid;
        return statusOf(ACCESS_FINE_LOCATION) === 'granted' ? `"${wifi.get().ssid}"` : unknownSSID;
      },
      isWhitelistedNetwork: () => isListed('trusted'),
      isCarrierWhitelistedNetwork: () => isListed('ofCarrier'),
      scanNetwork() {
        if (!sdk.isStarted) throw new Error('Wi-Fi security has not been started');
        // Not awaited: the call is done once the scan has begun, and the result follows as an
        // event.
        void scan();
      },
      // Taking the name out first keeps the list free of duplicates and moves it to the end:
      // saving 'A' in ['A', 'B'] gives ['B', 'A'].
      saveWhitelistedSSID: (ssid: string) => wifi.change({ trusted: [...trustedBut(ssid), ssid] }),
      deleteWhitelistedSSID: (ssid: string) => wifi.change({ trusted: trustedBut(ssid) }),
      getWhitelistedSSIDs: () => wifi.get().trusted,
      // "All the time" is given only in the settings, which list what has been asked for.
      requestBackgroundLocationPermission() {
        setStatus(ACCESS_BACKGROUND_LOCATION, statusOf(ACCESS_BACKGROUND_LOCATION));
        openSettingsPage();
      },
    },
    20,
  ),
};

/**
 * The mapped type demands a source for each event, with the payload that belongs to it.
 */
const sources: { [Name in keyof WifiSecurityEvents]: Signal<WifiSecurityEvents[Name]>['listen'] } = {
  WifiSecurityScanEvent: scanned.listen,
  NetworkEvent: networkChanged.listen,
  AutoScanEvent: notices.onOpened,
};

/**
 * Listening returns the function that ends it, which is handed on as remove.
 */
export const addWifiSecurityListener: AddWifiSecurityListener = (name, listener) => ({
  remove: sources[name](listener),
});

export const controls = {
  state: wifi.get,
  /** `phone.wifiSecurity.join('Harbour Cafe', ['UNSECURED_WIFI', 'SslStrip'])` */
  join(ssid: string, threats: Threat[] = []): void {
    // Comes first, so that whoever hears of the change below already reads the new name and
    // threats.
    wifi.change({ ssid, threats });
    // Coming from another kind of network, the change of facts sets off the watcher. From Wi-Fi to
    // Wi-Fi the facts stay the same, so the event is sent by hand, and only while someone has
    // registered.
    if (facts.get().network !== 'wifi') facts.change({ network: 'wifi' });
    else if (sdk.endWatching) networkChanged.emit({});
    scanInBackground();
  },
  /** A result as the SDK might send it, also a late one. */
  emitResult: scanned.emit,
  notices: notices.titles,
  openNotice: notices.open,
};
