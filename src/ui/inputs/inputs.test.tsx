/*
 * Renders the inputs and checks what a user or a screen reader meets: when errors show, which
 * verdicts reach the form, how a password is revealed and where the focus goes. Most steps find
 * their element through `field` and `error`, by label and role, and `phone` carries the device
 * state that the screen reader test sets and reads back.
 */
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { phone } from '@/platform/phone/phone';
import { ThemedTextInput } from './field/ThemedTextInput';
import type { FormFields } from './formFieldState';
import { ImeiInput } from './imei/ImeiInput';
import { ImeiSerialInput } from './imei/ImeiSerialInput';
import { PinInput } from './PinInput';
import { PasswordInput } from './password/PasswordInput';

beforeEach(() => phone.reset());

/**
 * `getByLabelText` throws on more than one match, so this serves only tests that render a single
 * field.
 */
const field = () => screen.getByLabelText(/textfield/);
const error = () => screen.queryByRole('alert');

test('a password is judged again when the e-mail address beside it changes', async () => {
  const onValid = jest.fn();
  const form = (email: string) => {
    const fields: FormFields = { 0: { value: email }, 1: { value: 'Ana-Lee12!' } };
    return (
      <PasswordInput
        value="Ana-Lee12!"
        fields={fields}
        onChangeValue={jest.fn()}
        onChangeValidationState={onValid}
      />
    );
  };
  // No address gives false, bob's gives true, and the same form again reports nothing because
  // value, verdict and callback are unchanged. The last address fails on "ana-lee" as a whole, as
  // "ana" and "lee" alone are under four characters.
  await render(form(''));
  await screen.rerender(form('bob@mail.com'));
  await screen.rerender(form('bob@mail.com'));
  await screen.rerender(form('ana-lee@mail.com'));
  expect(onValid.mock.calls).toEqual([[false], [true], [false]]);
});

test('the list of password rules takes the place of the error while the field is filled in', async () => {
  await render(<PasswordInput value="short" showError onChangeValue={jest.fn()} />);
  expect(error()).toHaveTextContent('Invalid password.');
  await fireEvent(field(), 'focus');
  expect(error()).toBeNull();
  screen.getByText('At least 8 characters');
});

/**
 * Keeps the value as a form would; with a fixed value the typed text would never come back to be
 * judged.
 */
function Filled({ Input }: { Input: typeof ImeiInput }) {
  const [value, setValue] = useState('');
  return <Input value={value} onChangeValue={setValue} />;
}

const ImeiOfTwo: typeof ImeiInput = (props) => <ImeiSerialInput {...props} contentType="imei" />;
/**
 * "no imei" is neither of the two known content types and so picks the serial number field.
 */
const SerialNumber: typeof ImeiInput = (props) => <ImeiSerialInput {...props} contentType="no imei" />;

test.each([
  ['a complete valid IMEI', ImeiInput, '490154203237518', false, false],
  ['a complete wrong IMEI', ImeiInput, '490154203237519', true, true],
  ['an incomplete IMEI', ImeiInput, '49015420323751', false, true],
  ['an incomplete IMEI, by content type', ImeiOfTwo, '49015420323751', false, true],
  ['a serial number', SerialNumber, 'X', false, false],
])('%s shows an error', async (_case, Input, typed, whileTyping, afterwards) => {
  const errors: boolean[] = [];
  await render(<Filled Input={Input} />);
  // Focus comes first, since a filled field without focus counts as finished and 14 digits would
  // show the error at once.
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), typed);
  errors.push(error() !== null);
  await fireEvent(field(), 'blur');
  errors.push(error() !== null);
  expect(errors).toEqual([whileTyping, afterwards]);
});

test('an input without a value reports what is typed at once', async () => {
  const onValid = jest.fn();
  await render(<PinInput onChangeValue={jest.fn()} onChangeValidationState={onValid} />);
  // Without a value there is nothing to judge on mounting; the verdict comes from the change
  // handler.
  expect(onValid).not.toHaveBeenCalled();
  await fireEvent.changeText(field(), '123456');
  expect(onValid).toHaveBeenCalledWith(true);
});

test('a hidden password shows when asked', async () => {
  await render(<PasswordInput value="secret" onChangeValue={jest.fn()} />);
  expect(field().props.secureTextEntry).toBe(true);
  await userEvent.press(screen.getByLabelText('Show password'));
  expect(field().props.secureTextEntry).toBe(false);
  screen.getByLabelText('Hide password');
});

test('every field has a keyboard bar of its own, since an iPhone gives a bar to one field only', async () => {
  await render(
    <>
      <PinInput onChangeValue={jest.fn()} />
      <PasswordInput onChangeValue={jest.fn()} />
    </>,
  );
  // Missing ids are dropped before counting, or one id beside one undefined would pass for two.
  const bars = screen.getAllByLabelText(/textfield/).map(({ props }) => props.inputAccessoryViewID);
  expect(new Set(bars.filter(Boolean)).size).toBe(2);
});

test('of the errors that appear together, the first takes the screen reader', async () => {
  phone.change({ isScreenReaderOn: true });
  const form = (errorMessage: string) => (
    <>
      <ThemedTextInput label="E-mail" errorMessage={errorMessage} />
      <ThemedTextInput label="Phone number" errorMessage={errorMessage} />
    </>
  );
  // Both fields mount without an error, so that the message appears on both in the same later
  // render.
  await render(form(''));
  await screen.rerender(form('This field is required'));
  await waitFor(() => expect(phone.received.focused).toHaveLength(1));
  expect(phone.received.focused[0]).toHaveProperty(
    'props.accessibilityLabel',
    expect.stringMatching(/E-mail/),
  );
});
