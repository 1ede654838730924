/*
 * Draws the common settings row in two forms, chosen by onPress. With it the row is touchable and
 * ends in a chevron; without it the row is a plain container that only informs.
 */
import type { ReactNode } from 'react';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Chevron } from '@/ui/icons/Chevron';
import { styled } from '@/ui/theme/styled';
import { Container, RowContent } from './rowPieces';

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
}: SettingsDetailItemProps) =>
  onPress ? (
    <PressableRow {...control} onPress={onPress}>
      <RowContent title={title} description={description}>
        {accent}
        <Chevron style={{ marginLeft: 16 }} />
      </RowContent>
    </PressableRow>
  ) : (
    <Container {...control} accessible>
      <RowContent title={title} description={description}>
        {accent}
      </RowContent>
    </Container>
  );

const PressableRow = styled(Touchable, { width: '100%' });
