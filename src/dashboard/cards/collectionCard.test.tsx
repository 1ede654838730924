/*
 * Checks that CollectionCard passes on presses and picture failures, and that it drops a picture
 * without a failure handler.
 */
import { Animated } from 'react-native';
import { draw, fireEvent, press, screen } from '@/testing/app';
import { CollectionCard } from './CollectionCard';

const card = {
  parallaxY: new Animated.Value(0),
  title: 'Save your battery',
  backgroundImageSource: { uri: 'https://example.com/battery.png' },
};
const pictures = () => screen.container.queryAll(({ type }) => type === 'Image');

test('the card answers a press, and reports a picture that fails', async () => {
  const [onPress, onError] = [jest.fn(), jest.fn()];
  await draw(<CollectionCard {...card} category="Tips" onPress={onPress} onBackgroundImageError={onError} />);
  await press('TIPS');
  // Fires on each picture found, so the single onError call below also proves that there is just
  // one.
  for (const picture of pictures()) await fireEvent(picture, 'error');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a picture whose failure nobody would hear of is left out', async () => {
  await draw(<CollectionCard {...card} />);
  // The title shows that the card was drawn, so the empty list means something.
  expect(screen.getByText(card.title)).toBeOnTheScreen();
  expect(pictures()).toEqual([]);
});
