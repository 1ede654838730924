/*
 * Draws one step of a hardware test as a modal with a header, a progress bar, a scrolling task and
 * a footer of answers. Each button closes the step with its own `TestAnswer`, and going back
 * counts as 'end', like the button in the header. The look comes from a fixed style plus a few
 * rules made for this step, which carry its accent colour and progress.
 */
import type { TestAnswer } from '../../hardwareTests/simulated';
import type { Shown } from '../screen';
import { element } from './element';
import { openModal } from './modal';
import { readableOn } from './readableOn';

/**
 * The rule for `data-scheme` makes `light-dark()` pick its first colour inside the test, even
 * while the rest of the phone is dark.
 */
const style = `
dialog.phone.test { display: flex; flex-direction: column; background: light-dark(#fff, #1c1c1e); animation: none; }
[data-scheme="light"] dialog.phone.test { color-scheme: light; }
.phone.test header {
  display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 0 4px 0 20px;
  background: var(--brand); color: var(--on-brand); font-weight: 600;
}
dialog.phone.test header button { min-height: 48px; padding: 0 16px; }
.phone.test .progress { height: 4px; flex: none; background: color-mix(in srgb, var(--brand) 45%, white); }
.phone.test .task { flex: 1; overflow-y: auto; padding: 32px 24px 8px; text-align: center; outline: none; }
.phone.test svg {
  width: 152px; height: 152px; padding: 34px; margin: 4vh 0 20px; border-radius: 50%; overflow: visible; fill: none;
  background: color-mix(in srgb, var(--brand) 12%, white);
  stroke: var(--brand); stroke-width: 1.4; stroke-linecap: round; stroke-linejoin: round;
}
.phone.test h2 { font-size: 24px; }
dialog.phone.test p { margin-top: 12px; font-size: 17px; }
.phone.test ul { margin: 12px 0 0; padding-left: 24px; text-align: left; }
.phone.test footer { display: grid; grid-template-columns: 1fr 1fr; gap: 8px 12px; padding: 16px 24px 24px; }
dialog.phone.test footer button { min-height: 52px; border: 2px solid var(--brand); border-radius: 26px; font-weight: 600; }
dialog.phone.test footer .pass { background: var(--brand); color: var(--on-brand); }
dialog.phone.test footer .skip { grid-column: span 2; border: 0; }
`;

/**
 * SVG has to be made in its own namespace; `element` would make HTML elements, which draw nothing.
 * The path's coordinates count in a square of 24 by 24, whatever size the style gives it.
 * `appendChild` returns the path, so `d` lands there and not on the `svg`.
 */
function picture(path: string): SVGElement {
  const namespace = 'http://www.w3.org/2000/svg';
  const svg = document.createElementNS(namespace, 'svg');
  svg.setAttribute('viewBox', '0 0 24 24');
  svg.ariaHidden = 'true';
  svg.appendChild(document.createElementNS(namespace, 'path')).setAttribute('d', path);
  return svg;
}

/** One test or question of the hardware-test SDK. There is no hardware here, so the user gives the verdict. */
export function draw({ shows, close }: Shown<'hardwareTest'>): () => void {
  const { title, details, isQuestion, step, steps, accentColor } = shows;
  // The answer is also the class name, and the style's `.pass` and `.skip` rules rely on these
  // words.
  const button = (answer: TestAnswer, text: string) =>
    element('button', { className: answer, onclick: () => close(answer) }, text);
  // The current step counts as done: step 2 of 5 makes the bar 40% wide, and the last step fills
  // it. `steps` must be above zero.
  const colors = `dialog.phone.test { --brand: ${accentColor}; --on-brand: ${readableOn(accentColor)}; }
    .phone.test .progress { width: ${(100 * step) / steps}%; }`;
  return openModal(
    { className: 'test', label: title, style: style + colors, onBack: () => close('end') },
    element('header', { role: 'none' }, `Step ${step} of ${steps}`, button('end', 'End Test')),
    element('div', { className: 'progress' }),
    element(
      'div',
      { className: 'task', tabIndex: 0, autofocus: true },
      picture(shows.picture),
      element('h2', {}, title),
      ...details.flatMap(({ question, additionalDetails }) => [
        element('p', {}, question),
        additionalDetails.length > 0 &&
          element('ul', {}, ...additionalDetails.map((detail) => element('li', {}, detail))),
      ]),
    ),
    element(
      'footer',
      { role: 'none' },
      button('fail', isQuestion ? 'No' : 'Fail'),
      button('pass', isQuestion ? 'Yes' : 'Pass'),
      !isQuestion && button('skip', 'Skip'),
    ),
  );
}
