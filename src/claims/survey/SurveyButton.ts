/*
 * The button that the survey's questions and its thanks share.
 */
import { DarkButton } from '@/ui/buttons/PillButtons';
import { styled } from '@/ui/theme/styled';

export const SurveyButton = styled(DarkButton, { width: '71%', alignSelf: 'center' });
