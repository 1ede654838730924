import { operatingSystem } from '../../operatingSystem';
import { baseStyle } from './baseStyle';
import { element } from './element';

interface Modal {
  className: string;
  label: string;
  /** An alert is read out with this text. */
  alert?: string;
  style: string;
  /** Escape, or a tap beside what it holds. */
  onBack?: () => void;
}

/** Puts a surface over the whole app, keeps the focus in it, and returns what takes it away. */
export function openModal(
  { className, label, alert, style, onBack }: Modal,
  ...children: Node[]
): () => void {
  const modal = element(
    'dialog',
    { className: `phone ${operatingSystem} ${className}`, ariaLabel: label },
    element('style', { textContent: baseStyle + style }),
    ...children,
  );
  if (alert !== undefined) Object.assign(modal, { role: 'alertdialog', ariaDescription: alert });
  // The browser would close it at Escape, asked or not.
  modal.setAttribute('closedby', 'none');
  modal.addEventListener('cancel', (event) => event.preventDefault());
  modal.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') onBack?.();
  });
  modal.addEventListener('click', (event) => {
    if (event.target === modal) onBack?.();
  });
  document.body.append(modal);
  modal.showModal();
  return () => modal.remove();
}
