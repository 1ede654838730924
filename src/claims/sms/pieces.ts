/*
 * Styles the bold line number and the centred button that the verification steps share.
 */
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';

export const LineNumber = styled(Body1, { fontWeight: '600' });
export const StepButton = styled(DarkButton, { width: '80%', alignSelf: 'center' });
