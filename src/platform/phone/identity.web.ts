import { readRecord } from './readRecord';

/**
 * Which phone the browser plays and which tenant's app runs on it. Features ask while they load, so this module
 * needs no other part and settles it first: `?tenant=home&os=ios&locale=es-ES` sets the phone up, `?fresh` wipes what it
 * has stored, and `?link=…` is the link that starts the app. A tab stays the phone that it is.
 */
interface Identity {
  operatingSystem: 'android' | 'ios';
  tenant: string;
  locale?: string;
  /** Build switches that are turned on for a look, separated by commas. */
  switches?: string;
}

const sessionKey = 'phone';
const address = new URL(window.location.href);
const asked = address.searchParams;
const before = readRecord<Identity>(window.sessionStorage.getItem(sessionKey)) ?? {};
const isSystem = (name: unknown): name is Identity['operatingSystem'] => name === 'android' || name === 'ios';

/** "es_ES" is read as "es-ES"; what is no locale at all leaves the browser's own. */
function languageTag(text: string | undefined): string | undefined {
  try {
    return text ? Intl.getCanonicalLocales(text.replaceAll('_', '-'))[0] : undefined;
  } catch {
    return undefined;
  }
}

export const identity: Identity = {
  operatingSystem: [asked.get('os'), before.operatingSystem].find(isSystem) ?? 'android',
  tenant: asked.get('tenant') ?? before.tenant ?? 'qb3',
  locale: languageTag(asked.get('locale') ?? before.locale),
  switches: asked.get('switches') ?? before.switches,
};
window.sessionStorage.setItem(sessionKey, JSON.stringify(identity));

export const launchLink = asked.get('link');

/** Each tenant's app on each system has a storage of its own. */
export const storageName = `phone/${identity.operatingSystem}/${identity.tenant}/`;

export function wipeStorage(): void {
  for (const key of Object.keys(window.localStorage)) {
    if (key.startsWith(storageName)) window.localStorage.removeItem(key);
  }
  window.indexedDB.deleteDatabase(storageName);
}

if (asked.has('fresh')) wipeStorage();

// A reload is a restart: it neither wipes again nor opens the link again.
if (asked.has('fresh') || asked.has('link')) {
  asked.delete('fresh');
  asked.delete('link');
  window.history.replaceState(window.history.state, '', address);
}
