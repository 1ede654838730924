/** As much of a browser as decides which phone it plays. */
function makeStorage() {
  const texts: Record<string, string> = {};
  const methods = {
    getItem: (key: string) => texts[key] ?? null,
    setItem(key: string, text: string) {
      texts[key] = text;
    },
    removeItem: (key: string) => delete texts[key],
  };
  // Object.keys on this storage has to list the stored keys, not the methods, because wipeStorage
  // finds what to remove that way.
  return new Proxy(methods, {
    ownKeys: () => Object.keys(texts),
    // Object.keys drops a key without an enumerable descriptor, and the target has none for stored
    // keys. A proxy may report such a key only as configurable, or it throws a TypeError.
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  });
}

/**
 * Shared by the whole file, so what one test leaves in the tab is still there in the next.
 */
const [localStorage, sessionStorage] = [makeStorage(), makeStorage()];
const deleteDatabase = jest.fn();
let href = '';

function start(address: string) {
  href = `http://localhost:8081${address}`;
  Object.assign(window, {
    location: { href },
    localStorage,
    sessionStorage,
    indexedDB: { deleteDatabase },
    history: {
      replaceState: (_state: unknown, _title: string, url: URL) => {
        href = url.href;
      },
    },
  });
  let identity: typeof import('./identity.web') | undefined;
  // The module settles everything while it loads, so each start needs a fresh copy of it.
  jest.isolateModules(() => {
    identity = require('./identity.web');
  });
  return identity as typeof import('./identity.web');
}

test('a tab stays the phone that its address asked for', () => {
  expect(start('/?tenant=home&os=ios&locale=es-ES').identity).toEqual({
    operatingSystem: 'ios',
    tenant: 'home',
    locale: 'es-ES',
  });
  expect(start('/home/dashboard').identity).toMatchObject({ operatingSystem: 'ios', tenant: 'home' });
  // "windows" fails isSystem, so the remembered "ios" is found next; a tenant is taken unchecked.
  expect(start('/?tenant=nobody&os=windows').identity).toMatchObject({
    operatingSystem: 'ios',
    tenant: 'nobody',
  });
});

// "en_US" becomes "en-US", the second text makes getCanonicalLocales throw, and the empty one is
// falsy.
test.each([
  ['en_US', 'en-US'],
  ['no such thing', undefined],
  ['', undefined],
])('the locale "%s" becomes %s, also in a tab whose memory is unreadable', (asked, locale) => {
  sessionStorage.setItem('phone', '{broken');
  expect(start(`/?locale=${asked}`).identity).toEqual({ operatingSystem: 'android', tenant: 'qb3', locale });
});

test('"fresh" wipes this phone once, and no other', () => {
  const other = start('/?tenant=home&os=ios').storageName;
  const { storageName } = start('/?tenant=qb3&os=ios');
  localStorage.setItem(`${storageName}app/key`, 'mine');
  localStorage.setItem(`${other}app/key`, 'other');

  start('/?tenant=qb3&os=ios');
  expect(localStorage.getItem(`${storageName}app/key`)).toBe('mine');

  expect(start('/?tenant=qb3&os=ios&fresh&link=quenby://features/backup').launchLink).toBe(
    'quenby://features/backup',
  );
  expect(localStorage.getItem(`${storageName}app/key`)).toBeNull();
  expect(localStorage.getItem(`${other}app/key`)).toBe('other');
  // Of all the starts in this file, only the one with "fresh" deletes a database.
  expect(deleteDatabase.mock.calls).toEqual([[storageName]]);
  expect(href).toBe('http://localhost:8081/?tenant=qb3&os=ios');
});
