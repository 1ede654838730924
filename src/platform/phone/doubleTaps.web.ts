/**
 * What a phone opens slides in and takes no tap on its way. Here it is there at once, so the second half of a double
 * tap would press what has come under the finger: the next screen's button, or a dialog's "Cancel".
 */
let tapped: Element | null = null;

const controlOf = ({ target }: Event): Element | null =>
  target instanceof Element ? target.closest('button, a, input, label, [tabindex]') : null;

function keepStrayTaps(event: MouseEvent): void {
  const control = controlOf(event);
  if (event.detail < 2) tapped = control;
  else if (control !== tapped) {
    event.preventDefault();
    event.stopPropagation();
  }
}

// The first of the two would mark the words under the finger.
for (const event of ['mousedown', 'click'] as const) window.addEventListener(event, keepStrayTaps, true);
