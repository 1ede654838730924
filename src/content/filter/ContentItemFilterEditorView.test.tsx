/*
 * Draws the filter editor with two values and presses its controls by test id, while each handler
 * adds its own word to one shared list.
 */
import { draw, press } from '@/testing/app';
import { ContentItemFilterEditorView } from './ContentItemFilterEditorView';

test('each control of the editor is found by its test id, and does its own work', async () => {
  const done: string[] = [];
  await draw(
    <ContentItemFilterEditorView
      isVisible
      canApply
      items={['MUSIC', 'PHOTOS']}
      selectedItems={[]}
      itemText={(value) => value}
      itemTestIDs={['first', 'second']}
      resetButtonTestID="reset"
      applyButtonTestID="apply"
      dismissButtonTestID="dismiss"
      onItemPress={(value) => done.push(value)}
      onReset={() => done.push('emptied')}
      onApply={() => done.push('applied')}
      onDismiss={() => done.push('closed')}
    />,
  );
  // The id `second` has to give PHOTOS, because ids and items are paired by index. Each press is
  // awaited, which fixes the order of the words.
  for (const testID of ['second', 'reset', 'apply', 'dismiss']) await press(testID);
  expect(done).toEqual(['PHOTOS', 'emptied', 'applied', 'closed']);
});
