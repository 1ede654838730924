/*
 * Checks the typed form of the device search with a small parent that holds the term, since the
 * field keeps none itself.
 */
import { useState } from 'react';
import { draw, press, screen, type } from '@/testing/app';
import { DeviceSearch, searchPrompt } from './DeviceSearch';

function Search() {
  const [term, setTerm] = useState('');
  return <DeviceSearch searchTerm={term} onTextChanged={setTerm} onClearPressed={() => setTerm('')} />;
}

test('where it opens no sheet the search is typed into, and cleared by its only button', async () => {
  await draw(<Search />);
  // With an empty term there is no clear button; it appears with the first text.
  expect(screen.queryByRole('button')).toBeNull();
  await type(searchPrompt, 'Aurel');
  expect(screen.getByLabelText(searchPrompt)).toHaveDisplayValue('Aurel');
  await press(screen.getByRole('button'));
  expect(screen.getByLabelText(searchPrompt)).toHaveDisplayValue('');
});
