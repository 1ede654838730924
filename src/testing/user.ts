import { fireEvent, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { settled } from './settled';

type Element = ReturnType<typeof screen.getByText>;

/** An element, or its text, label, placeholder or test id. */
type Target = Element | string | RegExp;

function find(target: Target, ways: ((name: string | RegExp) => Element[])[]): Element {
  if (typeof target !== 'string' && !(target instanceof RegExp)) return target;
  // Of several, the last one lies on top: a dialog's button over the screen's own.
  const found = ways.map((way) => way(target).at(-1)).find(Boolean);
  return found ?? screen.getByText(target);
}

export function press(target: Target): Promise<void> {
  const element = find(target, [
    (name) => screen.queryAllByRole('button', { name }),
    screen.queryAllByText,
    screen.queryAllByLabelText,
    screen.queryAllByTestId,
  ]);
  return settled(() => fireEvent.press(element));
}

export function type(field: Target, text: string): Promise<void> {
  const element = find(field, [
    (name) => screen.queryAllByLabelText(name).filter((one) => one.type === 'TextInput'),
    screen.queryAllByPlaceholderText,
    screen.queryAllByTestId,
  ]);
  return settled(() => fireEvent.changeText(element, text));
}

/** Presses a button of the dialog that the system shows. */
export const answer = (button: string, typed?: string) => settled(() => phone.press(button, typed));

/** Goes to another app, and comes back. */
export async function leaveAndReturn(): Promise<void> {
  await settled(() => void phone.leaveApp());
  await settled(phone.returnToApp);
}
