import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { of, throwError } from 'rxjs';
import { analytics } from '@/services/analytics/analytics';
import { provideClient } from '@/services/client/client';
import { navigationRef } from '@/services/navigation/navigationRef';
import { getSamlHtml } from '@/ui/web/signOnToPortal';
import { isPdf } from './isPdf';
import { PDFViewer } from './PDFViewer';
import { QBHPortalWebViewScreen } from './QBHPortalWebViewScreen';

jest.mock('@/ui/loading/LoadingSpinner', () => ({ LoadingSpinner: () => null }));

const gateway = jest.fn<object | Error, []>();
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(() => {
    const data = gateway();
    return data instanceof Error ? throwError(() => data) : of({ data });
  }),
});
const assertion = (samlAssertion: string | null) => ({ createSamlAssertion: { samlAssertion } });
const contract = (fileContent: string | null) => ({
  contractPdf: fileContent === null ? null : { __typename: 'ContractPdf', fileContent },
});
const inBase64 = (text: string) => Buffer.from(text).toString('base64');

const Stack = createNativeStackNavigator();
const uri = 'https://portal.example/account';
const trackEvent = jest.spyOn(analytics, 'trackEvent');

const open = (name: 'QBHPortal' | 'PDFViewer') =>
  render(
    <ApolloProvider client={client}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName={name}>
          <Stack.Screen
            name="QBHPortal"
            component={QBHPortalWebViewScreen as never}
            initialParams={{ uri }}
          />
          <Stack.Screen name="PDFViewer" component={PDFViewer} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );

const say = (message: object, url = uri) =>
  fireEvent(screen.getByTestId('web-view'), 'message', {
    nativeEvent: { data: JSON.stringify(message), url },
  });

beforeAll(() => provideClient(client));

beforeEach(async () => {
  await client.clearStore();
  jest.clearAllMocks();
});

test('the portal gets the user’s assertion, and speaks to the app', async () => {
  gateway.mockReturnValue({ ...assertion('signed'), ...contract(null) });
  await open('QBHPortal');
  const { html } = (await screen.findByTestId('web-view')).props.source;
  expect(html).toContain('name="SAMLResponse" value="signed"');
  expect(html).toContain(`name="RelayState" value="${uri}"`);

  await say({ action: 'loginError' });
  await say({ action: 'loginError', args: { message: '' } });
  expect(trackEvent).not.toHaveBeenCalled();
  await say({ action: 'loginError', args: { message: 'No session' } });
  expect(trackEvent.mock.calls).toEqual([[{ name: 'QBH login error', extras: { Message: 'No session' } }]]);

  await say({ action: 'openContract' }, 'https://elsewhere.example/');
  expect(navigationRef.getCurrentRoute()?.name).toBe('QBHPortal');
  await say({ action: 'openContract' });
  expect(navigationRef.getCurrentRoute()?.name).toBe('PDFViewer');
});

test('a sign-on that failed can be tried again', async () => {
  gateway.mockReturnValue(assertion(null));
  await open('QBHPortal');
  await screen.findByText('Oops');
  const extras = { Message: 'No assertion returned', Code: 'sso' };
  expect(trackEvent.mock.calls).toEqual([[{ name: 'QBH login error', extras }]]);

  gateway.mockReturnValue(assertion('signed'));
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByTestId('web-view')).toBeTruthy();
});

test('nothing can break out of the form for the identity provider', () => {
  const html = getSamlHtml('https://idp.example/?a=1&b=2', 'x"><script>', uri);
  expect(html).toContain('action="https://idp.example/?a=1&amp;b=2"');
  expect(html).toContain('value="x&quot;>&lt;script>"');
});

test.each([
  ['no answer', new Error('Network request failed'), 'Network request failed'],
  ['no contract', contract(null), 'There is no contract to show.'],
  ['an empty document', contract(''), 'There is no contract to show.'],
  ['something else', contract(inBase64('<html>')), "The document can't be shown."],
])('instead of a contract there is %s: it can be tried again', async (_, answer, message) => {
  gateway.mockReturnValue(answer);
  await open('PDFViewer');
  await screen.findByText(message);
  gateway.mockReturnValue(contract(inBase64('%PDF-1.7')));
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await waitFor(() => expect(screen.getByTestId('contract')).toBeTruthy());
});

test.each([
  [`${' '.repeat(900)}%PDF-1.7${' '.repeat(9000)}`, true],
  ['<html>%PD', false],
])('a document is known by its mark', (text, expected) => {
  expect(isPdf(inBase64(text))).toBe(expected);
});
