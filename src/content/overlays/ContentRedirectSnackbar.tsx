import { localize } from '@/localization/localize';
import { useTimeout } from '@/services/helpers/useTimeout';
import { DarkBar } from './DarkBar';

interface ContentRedirectSnackbarProps {
  displayURL: string;
  visible: boolean;
  /** Called when it has been shown long enough; hiding it is up to the owner. */
  onDismiss: () => void;
}

const label = localize('LABEL');

export function ContentRedirectSnackbar({ displayURL, visible, onDismiss }: ContentRedirectSnackbarProps) {
  useTimeout(visible, 2000, onDismiss);
  if (!visible) return null;
  const message = displayURL
    ? label('Redirecting to {{displayUrl}}', { displayUrl: displayURL })
    : label('Redirecting');
  return <DarkBar message={message} />;
}
