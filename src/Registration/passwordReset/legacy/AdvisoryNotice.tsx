import { useCarrier } from '@/services/carrier';
import { SubheadEmphasized } from '@/ui/text/typography';

/** What some carriers want to be known before a password changes. */
export function AdvisoryNotice() {
  const { passwordReset } = useCarrier();
  return passwordReset?.advisoryMessage ? (
    <SubheadEmphasized>{passwordReset.advisoryMessage}</SubheadEmphasized>
  ) : null;
}
