/*
 * Draws the filter sheet alone with a mocked filter, and checks which rows it derives from the
 * content and which callbacks its buttons call.
 */
import type { ContentItem } from '@/config/contentItem';
import { draw, press, screen } from '@/testing/app';
import { ContentFilter } from './ContentFilter';

/**
 * USER_GUIDE comes twice and must give one row. The how-to and the troubleshooting guide give
 * none, and ORIGAMI, which has no label of its own, appears as "Other".
 */
const content = [
  { type: 'LinkedManualContentItem', subCategory: 'USER_GUIDE' },
  { type: 'KorvelHowToContentItem', subCategory: 'SETTINGS' },
  { type: 'LinkedTroubleshootingContentItem' },
  { type: 'LinkedVideoContentItem', subCategory: 'BUSINESS' },
  { type: 'LinkedVideoContentItem', subCategory: 'ORIGAMI' },
  { type: 'LinkedManualContentItem', subCategory: 'USER_GUIDE' },
] as ContentItem[];

test('the sheet offers each linked sub-category once, and ticks, applies and resets', async () => {
  const onDismiss = jest.fn();
  const filter = { ticked: ['BUSINESS'], toggle: jest.fn(), apply: jest.fn(), reset: jest.fn() };
  await draw(<ContentFilter filter={filter} isVisible content={content} onDismiss={onDismiss} />);
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel)).toEqual([
    'User Manual',
    'Business',
    'Other',
  ]);
  await press(screen.getByLabelText('Business'));
  await press(screen.getByText('User Manual', { includeHiddenElements: true }));
  expect(filter.toggle.mock.calls).toEqual([['BUSINESS'], ['USER_GUIDE']]);
  await press('Apply');
  expect(filter.apply).toHaveBeenCalledTimes(1);
  // The mocked toggle leaves ticked as it was, so the count stays 1 after both presses.
  expect(screen.getByText('Filtered by (1) categories')).toBeOnTheScreen();
  await press('Reset');
  expect(filter.reset).toHaveBeenCalledTimes(1);
  // Once for "Apply" and once for "Reset", as both close the sheet.
  expect(onDismiss).toHaveBeenCalledTimes(2);
});
