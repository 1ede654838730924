import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { splitOnSubstring } from './splitOnSubstring';
import { TouchableSubstring } from './TouchableSubstring';
import { TouchableURLText } from './TouchableURLText';
import { Body } from './typography';

beforeEach(() => phone.reset());

// In "aaa" the search goes on after the first "aa", where a single "a" is left, so overlapping
// matches don't count as a second occurrence.
test.each([
  ['I accept the terms here', 'the terms', { prefix: 'I accept ', suffix: ' here' }],
  ['the terms', 'the terms', { prefix: '', suffix: '' }],
  ['aaa', 'aa', { prefix: '', suffix: 'a' }],
  ['the terms and the terms', 'the terms', undefined],
  ['I accept The Terms', 'the terms', undefined],
  ['I accept', '', undefined],
])('"%s" around "%s"', (text, substring, expected) => {
  // Rows without a cut stay undefined; the others get the phrase added, which the result returns
  // as well.
  expect(splitOnSubstring({ text, substring })).toEqual(expected && { ...expected, substring });
});

test('only the phrase is a link, and a phrase that is not there leaves the whole text', async () => {
  const onPress = jest.fn();
  const consent = (text: string) => (
    <TouchableSubstring text={text} substring="the terms" baseTextStyle={Body} onPress={onPress} />
  );
  await render(consent('I accept the terms'));
  await userEvent.press(screen.getByText('I accept'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('link', { name: 'the terms' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // A translation may lack the phrase; the text must then still appear in full.
  await screen.rerender(consent('Acepto las condiciones'));
  screen.getByText('Acepto las condiciones');
  expect(screen.queryByRole('link')).toBeNull();
});

test('a web address shows and opens its host; other addresses open nothing', async () => {
  const address = 'https://www.example.com:8443/help?id=1';
  await render(<TouchableURLText url={address} baseTextStyle={Body} />);
  await fireEvent.press(screen.getByText('www.example.com'));
  // The label is the host name alone, yet port, path and query must reach `openURL`.
  expect(phone.received.opened).toEqual([address]);

  // The first parses but has another scheme, the second makes `new URL` throw; both end up as
  // plain text.
  for (const url of ['javascript:alert(1)', 'not an address']) {
    await screen.rerender(<TouchableURLText url={url} baseTextStyle={Body} />);
    screen.getByText(url);
    expect(screen.queryByRole('button')).toBeNull();
  }
});
