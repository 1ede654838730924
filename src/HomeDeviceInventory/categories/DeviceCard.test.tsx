/*
 * Presses the name and then the model of one card, enabled and disabled, and checks which handlers
 * ran.
 */
import { draw, press } from '@/testing/app';
import type { InventoryDevice } from '../records';
import { DeviceCard } from './DeviceCard';

const device = { id: 7, nickName: 'Kitchen', model: 'Aurel 2' } as InventoryDevice;

test.each([
  [false, [[7]], 1],
  [true, [], 0],
])(
  'with cardDisabled %p the card opens %j, and its model edits %d times',
  async (cardDisabled, opened, edits) => {
    const handlers = { onCardPress: jest.fn(), onEditDevice: jest.fn(), onMenuPress: jest.fn() };
    await draw(<DeviceCard device={device} categorySvg="" cardDisabled={cardDisabled} {...handlers} />);
    await press('Kitchen');
    await press('Aurel 2');
    // `[[7]]` stands for a single call with the id: the second press, on the model, must not open
    // the card too.
    expect(handlers.onCardPress.mock.calls).toEqual(opened);
    expect(handlers.onEditDevice).toHaveBeenCalledTimes(edits);
  },
);
