/*
 * Builds forms from short descriptions and works them through their test ids the way a user would,
 * by typing into `form-field-0`, `form-field-1` and pressing `continue-btn`. Two shared mocks
 * record which values the buttons hand on, in the order of the inputs. The last test puts wrapped
 * inputs straight into a `Form`, because it has to swap one field for another while the form stays
 * mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EmailInput } from '../inputs/email/EmailInput';
import { PhoneNumberInput } from '../inputs/phone/PhoneNumberInput';
import { SubmitButton } from './buttons';
import { Form } from './Form';
import type { FormConfig } from './formConfig';
import { makeForm } from './makeForm';
import { wrapInput } from './wrapInput';

const onContinue = jest.fn();
const onExtra = jest.fn();

/**
 * `config` is spread last, so a test replaces just the parts it names. `helpers` is a plain string
 * here, which makes it easy to recognise among the arguments of a callback.
 */
const show = async (config: Partial<FormConfig<string>>, working = false) => {
  const FormContent = makeForm<string>({
    title: 'Title',
    prompt: 'Prompt',
    inputs: [],
    extraButtons: [{ title: 'Extra', onPress: onExtra }],
    ...config,
  });
  await render(
    <FormContent onContinue={onContinue} working={working} secondaryWorking={false} helpers="helpers" />,
  );
};
const type = (position: number, text: string) =>
  fireEvent.changeText(screen.getByTestId(`form-field-${position}`), text);
const submit = () => fireEvent.press(screen.getByTestId('continue-btn'));
const emailError = 'Please enter the email in a valid format.';

beforeEach(() => jest.clearAllMocks());

// The first press meets an empty second field, so the button is disabled and the malformed address
// isn't marked yet. Once both are filled, the press gets through and shows the error instead of
// sending.
test('sends what its fields hold once all of them are filled and valid', async () => {
  await show({ inputs: ['EmailInput', 'GenericInput'] });
  await type(0, 'mia@example');
  await submit();
  expect(screen.queryByText(emailError)).toBeNull();

  await type(1, 'Mia');
  await submit();
  expect(screen.getByText(emailError)).toBeOnTheScreen();
  expect(onContinue).not.toHaveBeenCalled();

  // Typing alone takes the message away; the next press judges the field anew.
  await type(0, 'mia@example.com');
  expect(screen.queryByText(emailError)).toBeNull();
  await submit();
  expect(onContinue).toHaveBeenCalledWith('mia@example.com', 'Mia');
});

test('judges a password by the e-mail address that stands in the form at the press', async () => {
  await show({ inputs: ['EmailInput', 'PasswordInput'] });
  await type(0, 'mia@example.com');
  await type(1, 'Miranda-77!');
  await type(0, 'miranda@example.com');
  await submit();
  expect(onContinue).not.toHaveBeenCalled();
  expect(screen.getByText('The password must not contain parts of your email.')).toBeOnTheScreen();
  await type(0, 'mia@example.com');
  await submit();
  expect(onContinue).toHaveBeenCalledWith('mia@example.com', 'Miranda-77!');
});

test('starts with what its pre-fill brings, and clears up after it', async () => {
  const clearUp = jest.fn();
  // Keeps the first field's setter, so that the test can fill the field well after the form has
  // mounted.
  let fillLater = (_: string): void => undefined;
  await show({
    inputs: ['HiddenInput', { type: 'EmailInput', editable: false }],
    // The setters come in the order of the inputs. The second field gets "helpers@example", which
    // is filled but no valid address; the first stays empty and holds the button back until
    // `fillLater` runs.
    preFillEffect: (helpers, setFirst, setSecond) => {
      setSecond?.(`${helpers}@example`);
      if (setFirst) fillLater = setFirst;
      return clearUp;
    },
  });
  await submit();
  expect(screen.queryByText(emailError)).toBeNull();
  await act(async () => fillLater('*'));
  await submit();
  expect(screen.getByText(emailError)).toBeOnTheScreen();
  expect(onContinue).not.toHaveBeenCalled();
  await screen.unmount();
  expect(clearUp).toHaveBeenCalledTimes(1);
});

// `working` is true and the e-mail field is untouched, which would each disable the continue
// button. The extra button still runs and gets '' for the untouched field.
test('extra buttons work without any field filled, also while the form is being sent', async () => {
  await show({ inputs: ['EmailInput', 'PhoneNumberInput'] }, true);
  await type(1, '555');
  await fireEvent.press(screen.getByTestId('extra-button-0'));
  expect(onExtra).toHaveBeenCalledWith('helpers', '', '555');
});

test('a field that has gone no longer holds up the form', async () => {
  const Email = wrapInput(EmailInput);
  const Phone = wrapInput(PhoneNumberInput);
  // The two branches are different components, so the switch unmounts the e-mail field with its
  // unfinished "mia@" and mounts the phone field under another name.
  const showTab = (isEmail: boolean) => (
    <Form>
      {isEmail ? <Email name="email" testID="field" /> : <Phone name="phone" testID="field" />}
      <SubmitButton title="Go" onPress={({ phone }) => onContinue(phone?.value)} />
    </Form>
  );
  await render(showTab(true));
  await fireEvent.changeText(screen.getByTestId('field'), 'mia@');
  await screen.rerender(showTab(false));
  await fireEvent.changeText(screen.getByTestId('field'), '(202) 555-0143');
  await fireEvent.press(screen.getByText('Go'));
  expect(onContinue).toHaveBeenCalledWith('(202) 555-0143');
});
