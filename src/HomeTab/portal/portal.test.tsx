// @tenant home

import { getSamlHtml } from '@/services/account/signOnToPortal';
import {
  currentRoute,
  fireEvent,
  goBack,
  goTo,
  openApp,
  screen,
  servers,
  settled,
  tracked,
  waitFor,
} from '@/testing/app';
import { beginsAsPdf } from '@/ui/pdf/beginsAsPdf';

/**
 * A null assertion plays a gateway that answers, but doesn't sign the user on.
 */
const assertion = (samlAssertion: string | null) => ({ createSamlAssertion: { samlAssertion } });
/**
 * Null means there is no contract at all, while an empty string gives a contract whose file is
 * empty. The viewer has to treat both alike.
 */
const contract = (fileContent: string | null) => ({
  contractPdf: fileContent === null ? null : { __typename: 'ContractPdf', fileContent },
});
/**
 * The viewer's check expects base64, so plain text is encoded before it serves as a document.
 */
const inBase64 = (text: string) => Buffer.from(text).toString('base64');

const uri = 'https://portal.example/account';

/**
 * Only the portal takes a parameter, the address it should lead to.
 */
const open = (route: 'QBHPortal' | 'PDFViewer') =>
  openApp({ registered: true, route, params: route === 'QBHPortal' ? { uri } : undefined });

function gatewayAnswers(data: object | Error): void {
  // Both operations get the same data, so a test can merge the fields of both into one object. An
  // `Error` makes both of them fail, and a later call replaces the earlier answers.
  for (const operation of ['contractPdf', 'createSamlAssertion']) {
    servers.answer(operation, async () => (data instanceof Error ? Promise.reject(data) : { data }));
  }
}

/** The form that signs the user on has led to the portal. */
const enterPortal = async () =>
  fireEvent(await screen.findByTestId('web-view'), 'navigationStateChange', { url: uri });

/**
 * Sends a message as the page would. Another `url` plays a page that isn't the portal.
 */
const say = (message: object, url = uri) =>
  settled(() =>
    fireEvent(screen.getByTestId('web-view'), 'message', {
      nativeEvent: { data: JSON.stringify(message), url },
    }),
  );

test('the portal gets the user’s assertion, and speaks to the app', async () => {
  gatewayAnswers({ ...assertion('signed'), ...contract(null) });
  await open('QBHPortal');
  const { html } = (await screen.findByTestId('web-view')).props.source;
  expect(html).toContain('name="SAMLResponse" value="signed"');
  expect(html).toContain(`name="RelayState" value="${uri}"`);

  await enterPortal();
  // Neither a missing nor an empty message may leave an event behind.
  await say({ action: 'loginError' });
  await say({ action: 'loginError', args: { message: '' } });
  expect(tracked('QBH login error')).toEqual([]);
  await say({ action: 'loginError', args: { message: 'No session' } });
  expect(tracked('QBH login error')).toEqual([
    { name: 'QBH login error', extras: { Message: 'No session' } },
  ]);

  // The same message from another site must not move the app; from the portal's own address it
  // does.
  await say({ action: 'openContract' }, 'https://elsewhere.example/');
  expect(currentRoute().name).toBe('QBHPortal');
  await say({ action: 'openContract' });
  expect(currentRoute().name).toBe('PDFViewer');
});

// Here the portal is opened from a tab instead of as the first route, so going back from the
// contract must find it on the stack.
test('a portal that stands over the tabs is still there after a look at the contract', async () => {
  gatewayAnswers({ ...assertion('signed'), ...contract(null) });
  await openApp({ registered: true });
  await goTo('MyDevicesStackNavigator');
  await goTo('QBHPortal', { uri });
  await enterPortal();
  await say({ action: 'openContract' });
  await waitFor(() => expect(currentRoute().name).toBe('PDFViewer'));
  await goBack();
  expect(currentRoute().name).toBe('QBHPortal');
});

test('a sign-on that failed can be tried again', async () => {
  gatewayAnswers(assertion(null));
  await open('QBHPortal');
  await screen.findByText('Oops');
  // This failure comes from the sign-on and not from a message of the page, so the event carries a
  // code as well.
  const extras = { Message: 'No assertion returned', Code: 'sso' };
  expect(tracked('QBH login error')).toEqual([{ name: 'QBH login error', extras }]);

  // The retry must ask for a new assertion, as the first answer held none.
  gatewayAnswers(assertion('signed'));
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByTestId('web-view')).toBeTruthy();
});

// The ampersand, the quote and the opening bracket are escaped. A bare `>` may stay, since it
// can't end a quoted attribute.
test('nothing can break out of the form for the identity provider', () => {
  const html = getSamlHtml('https://idp.example/?a=1&b=2', 'x"><script>', uri);
  expect(html).toContain('action="https://idp.example/?a=1&amp;b=2"');
  expect(html).toContain('value="x&quot;>&lt;script>"');
});

// Each row starts with a different failure and its message, then a good document arrives and the
// same button has to lead to it.
test.each([
  ['no answer', new Error('Network request failed'), 'Network request failed'],
  ['no contract', contract(null), 'There is no contract to show.'],
  ['an empty document', contract(''), 'There is no contract to show.'],
  ['something else', contract(inBase64('<html>')), "The document can't be shown."],
])('instead of a contract there is %s: it can be tried again', async (_, answer, message) => {
  gatewayAnswers(answer);
  await open('PDFViewer');
  await screen.findByText(message);
  // The bare mark is enough here, because the viewer looks only at how the content begins.
  gatewayAnswers(contract(inBase64('%PDF-1.7')));
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await waitFor(() => expect(screen.getByTestId('contract')).toBeTruthy());
});

// Blanks before the mark are tolerated, 900 of them here, but a mark that is cut off doesn't
// count.
test.each([
  [`${' '.repeat(900)}%PDF-1.7${' '.repeat(9000)}`, true],
  ['<html>%PD', false],
])('a document is known by its mark', (text, expected) => {
  expect(beginsAsPdf(inBase64(text))).toBe(expected);
});
