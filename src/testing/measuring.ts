import { View } from 'react-native';

/** Tests lay nothing out. For one test, every view that is asked says that it stands here. */
export function measureViewsAt(x: number, y: number): void {
  const view = (
    View as unknown as { prototype: { measureInWindow(tell: (...frame: number[]) => void): void } }
  ).prototype;
  jest.spyOn(view, 'measureInWindow').mockImplementation((tell) => tell(x, y, 0, 0));
}
