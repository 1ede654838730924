/**
 * What a phone opens slides in and takes no tap on its way. Here it is there at once, so the second half of a double
 * tap would press whatever has come under the finger: the next screen's button, or a dialog's "Cancel".
 */
const slidingTime = 400;

let tapped: { control: Element | null; at: number } = { control: null, at: 0 };

function keepStrayTaps(event: MouseEvent): void {
  const { target, detail, timeStamp } = event;
  const control = target instanceof Element ? target.closest('button, a, input, label, [tabindex]') : null;
  if (detail > 1 && control !== tapped.control && timeStamp - tapped.at < slidingTime) {
    event.preventDefault();
    event.stopPropagation();
  } else tapped = { control, at: timeStamp };
}

// The first of the two would mark the words under the finger.
for (const event of ['mousedown', 'click'] as const) window.addEventListener(event, keepStrayTaps, true);
