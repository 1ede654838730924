import type { ReactNode } from 'react';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Chevron } from '@/ui/icons/Chevron';
import { styled } from '@/ui/theme/styled';
import { RowContent } from './rowPieces';

interface SettingsDetailItemProps {
  title: string;
  description?: ReactNode;
  /** Stands before the chevron. */
  accent?: ReactNode;
  /** Without it the row only tells something. */
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const SettingsDetailItem = ({
  title,
  description,
  accent,
  onPress,
  ...control
}: SettingsDetailItemProps) => (
  <PressableRow {...control} disabled={!onPress} onPress={onPress}>
    <RowContent title={title} description={description}>
      {(accent || onPress) && (
        <>
          {accent}
          {onPress && <Chevron style={{ marginLeft: 16 }} />}
        </>
      )}
    </RowContent>
  </PressableRow>
);

const PressableRow = styled(Touchable, { width: '100%' });
