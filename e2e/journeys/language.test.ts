/*
 * Checks in the browser which language the app takes from the locale of a device, and that it
 * fetches no other catalogue. The tests made from the table collect catalogue requests from before
 * the app opens until its greeting shows, and compare the tags with the expected chain. The last
 * test registers in Spanish and then deletes the account, with a second listener that tells
 * whether a deletion was really sent.
 */
import type { Page } from '@playwright/test';
import { drive, expect, expectScreen, fillIn, openApp, press, test } from '../journey';

/** The catalogues that the browser fetches from now on. */
function watchCatalogues(page: Page): string[] {
  // The caller gets this very array, and the listener goes on filling it after the function has
  // returned.
  const tags: string[] = [];
  page.on('request', (request) => {
    // The hash takes lower-case hex digits, so for `/es-ES-1f2e.js` the alternative `es` fails at
    // the capital E, and `es-ES` is captured.
    const tag = /\/(en|es|es-ES|pt|fr|it|de|ja|zh)-[0-9a-f]+\.js$/.exec(request.url())?.[1];
    if (tag) tags.push(tag);
  });
  return tags;
}

// An empty chain means that no catalogue request may be seen at all, while `es-ES` needs the
// catalogue of the language and that of the region.
for (const [locale, greeting, chain] of [
  ['en-US', 'Who referred you?', []],
  ['de-AT', 'Wer hat uns empfohlen?', ['de']],
  ['es-ES', /^¿Quién/, ['es', 'es-ES']],
] as const) {
  test(`a phone in ${locale} loads only the catalogues of its language`, async ({ page }) => {
    // The listener has to be in place before the app opens, or the first requests would be missed.
    const fetched = watchCatalogues(page);
    await openApp(page, { locale });
    await expectScreen(page, greeting);
    // Requests can start in either order, so the tags are sorted first. A catalogue fetched twice
    // would fail here too.
    expect(fetched.sort()).toEqual(chain);
  });
}

test('a customer registers in Spanish, and deletes the account with the Spanish word', async ({ page }) => {
  await openApp(page, { locale: 'es-MX' });
  await press(page, 'Arvolt');
  await drive(page, "prepareAnswer('notifications', 'grant')");
  await press(page, '¡Comencemos!');
  await expectScreen(page, 'Queremos que sepas cómo tratamos tus datos.');
  // `all()` takes the boxes that are there at that moment and does not wait, so the consent screen
  // must be up before the loop.
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await press(page, 'Aceptar y continuar');
  await page.getByText('None of the above').click();
  await page.getByRole('textbox', { name: 'Número de teléfono' }).fill('2025550143');
  await press(page, 'Enviar');
  await expectScreen(page, '¿Cómo podemos ayudarte?');

  for (const button of ['Configuración', 'Cuenta', 'Eliminar cuenta de la app', 'Eliminar cuenta']) {
    await press(page, button);
  }
  const deleted: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('deleteAccount')) deleted.push(request.url());
  });
  const prompt = 'Para eliminar tu cuenta, escribe Eliminar abajo';
  // The first word is the English one, the second has the right letters in the wrong case. The
  // emptied field shows that the press was handled before the next word is typed.
  for (const word of ['DELETE', 'ELIMINAR']) {
    await fillIn(page, { [prompt]: word });
    await press(page, 'Eliminar');
    await expect(page.getByRole('textbox', { name: prompt })).toHaveValue('');
  }
  expect(deleted).toEqual([]);
  await fillIn(page, { [prompt]: 'Eliminar' });
  await press(page, 'Eliminar');
  await expectScreen(page, '¿Quién te recomendó la app?');
  // Counted after the start screen has come back, when the request has already gone out. A second
  // deletion would fail as well.
  expect(deleted).toHaveLength(1);
});
