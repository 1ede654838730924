import { Touchable } from '@/ui/accessibility/Touchable';
import { styled } from '@/ui/theme/styled';
import { DefaultAppTheme } from './DefaultAppTheme';
import { hexToRGBA } from './hexToRGBA';

const { accent } = DefaultAppTheme.colors;

/** @offered One of the kit; no screen shows it. */
export const BasicButton = styled(Touchable, { width: '100%', height: 40 });

/** @offered One of the kit; no screen shows it. */
export const AccentButton = styled(
  BasicButton,
  { borderRadius: 20 },
  ({ disabled }: { disabled?: boolean }) => ({
    backgroundColor: disabled ? hexToRGBA(accent, 0.6) : accent,
  }),
);

/** @offered One of the kit; no screen shows it. */
export const TabButton = styled(Touchable, { margin: 0, padding: 0 });
