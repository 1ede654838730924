/*
 * Draws the filter sheet over a fixed list and checks both what it shows and what it writes to the
 * store. The steps build on each other, as each press starts from the filters that the last one
 * left.
 */
import type { ContentItem } from '@/config/contentItem';
import { guideFilterList } from '@/HomeDeviceInventory/selectors';
import { draw, press, screen, state } from '@/testing/app';
import { ContentFilter } from './ContentFilter';

/**
 * Six items give three boxes: the how-to item and the one without a sub-category are left out, the
 * second USER_GUIDE is a duplicate, and ORIGAMI shows as Other.
 */
const content = [
  { type: 'LinkedManualContentItem', subCategory: 'USER_GUIDE' },
  { type: 'KorvelHowToContentItem', subCategory: 'SETTINGS' },
  { type: 'LinkedTroubleshootingContentItem' },
  { type: 'LinkedVideoContentItem', subCategory: 'BUSINESS' },
  { type: 'LinkedVideoContentItem', subCategory: 'ORIGAMI' },
  { type: 'LinkedManualContentItem', subCategory: 'USER_GUIDE' },
] as ContentItem[];

test('the sheet offers each linked sub-category once, and ticks, applies and resets in the inventory', async () => {
  const onDismiss = jest.fn();
  await draw(<ContentFilter isVisible content={content} onDismiss={onDismiss} />);
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel)).toEqual([
    'User Manual',
    'Business',
    'Other',
  ]);
  await press(screen.getByLabelText('Business'));
  expect(guideFilterList(state())).toEqual(['BUSINESS']);
  const label = screen.getByText('User Manual', { includeHiddenElements: true });
  await press(label);
  expect(guideFilterList(state())).toEqual(['BUSINESS', 'USER_GUIDE']);
  // This second press unticks User Manual, which leaves BUSINESS alone and hence the count of 1.
  await press(label);
  await press('Apply');
  expect(screen.getByText('Filtered by (1) categories')).toBeOnTheScreen();
  await press('Reset');
  expect(guideFilterList(state())).toEqual([]);
  // Once for Apply and once for Reset.
  expect(onDismiss).toHaveBeenCalledTimes(2);
});
