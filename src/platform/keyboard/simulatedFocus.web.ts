const takesText = (target: EventTarget | null) =>
  (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) && !target.readOnly;

/** The keyboard counts as up while a text field has the focus. */
export function followFocus(tell: (isVisible: boolean) => void): void {
  window.addEventListener('focusin', ({ target }) => takesText(target) && tell(true));
  window.addEventListener('focusout', ({ relatedTarget }) => takesText(relatedTarget) || tell(false));
}
