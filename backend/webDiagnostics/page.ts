/*
 * Serves the web page on which a device is tested, and judges what is sent from it. The code in
 * the address leads to a device; a GET shows the form, and a POST either shows it again with the
 * problem or marks the device as passed. That mark is kept on the device, so later visits go
 * straight to the closing page. Watches skip the touch test and need only a photo.
 */
import { brandColorOf } from '../core/brandColor.ts';
import type { Context } from '../core/context.ts';
import { type Device, makeInventories } from '../inventory/inventories.ts';
import { document, notYours } from '../pages/document.ts';
import { Html, html } from '../pages/html.ts';
import { deviceOfLink } from './links.ts';

/**
 * The form draws this list and the check counts against its length, so both follow a change made
 * here.
 */
const squares = Array.from({ length: 12 }, (_, index) => index + 1);

/**
 * Turning off touch-action keeps the browser from taking the swipe for scrolling, which would cut
 * off the pointer events.
 */
const touchTest = html`<style>
    .squares { display: grid; grid-template-columns: repeat(4, 1fr); gap: 6px; touch-action: none; }
    .squares input { appearance: none; height: 64px; margin: 0; background: var(--tint); }
    fieldset p { font-weight: 400; }
    .squares input:checked { background: var(--accent); }
  </style>
  <fieldset class="card"><h2>Touch screen test</h2><p class="quiet">Swipe over every square until all are filled.</p>
    <div class="squares">${squares.map((place) => html`<input type="checkbox" name="square" aria-label="Square ${place}">`)}</div>
  </fieldset>`;

/**
 * A touch keeps sending its events to the square where it began, so the square under the finger is
 * looked up by its coordinates. Filling only ever checks a box, so a second click can't empty it.
 * A watch's page has no squares, hence the optional calls.
 */
const testing = new Html(`
  const squares = document.querySelector('.squares');
  const fill = (square) => { if (square?.name === 'square') square.checked = true; };
  squares?.addEventListener('pointermove', ({ buttons, x, y }) => buttons && fill(document.elementFromPoint(x, y)));
  squares?.addEventListener('click', ({ target }) => fill(target));
  document.querySelector('[type=file]').addEventListener('change', ({ target }) => {
    const [photo] = target.files;
    const preview = document.querySelector('.preview');
    preview.hidden = !photo;
    if (photo) preview.src = URL.createObjectURL(photo);
  });
`);

interface Step {
  title: string;
  body: Html;
  script?: Html;
}

const isWatch = (device: Device) => device.deviceType?.code === 'SMAR';

function tests(device: Device, problem?: string): Step {
  const photoHelp = isWatch(device)
    ? 'Take a photo of the front of your smartwatch.'
    : 'Hold the screen towards a clean mirror and take a photo of it.';
  // A watch is photographed with the rear camera. Other devices photograph their own screen in a
  // mirror, so they ask for the front one.
  return {
    title: 'Diagnostic test',
    body: html`<h1 class="step">Diagnostic test</h1><p class="lead">${device.nickName}</p>
      <p class="error" role="alert">${problem}</p>
      <form method="post" enctype="multipart/form-data">
        ${!isWatch(device) && touchTest}
        <section class="card"><h2>Crack screen test</h2><p class="quiet">${photoHelp}</p>
          <img class="preview" alt="Your photo" hidden>
          <label class="file"><span class="button plain">Take a Photo</span><input type="file" name="photo" accept="image/*" capture="${isWatch(device) ? 'environment' : 'user'}" required></label>
        </section>
        <button>Submit</button>
      </form>`,
    script: testing,
  };
}

const passed = ({ nickName }: Device): Step => ({
  title: 'Test passed',
  body: html`<h1 class="step">${nickName} is protected</h1>
      <section class="card"><p><span class="badge done">Passed</span></p>You can close this page and return to the app.</section>`,
});

/** React Native's types, with which this is checked, know a `FormData` that can't be read. */
type SentForm = { get(name: string): File | string | null; getAll(name: string): unknown[] };

/** The photo isn't looked at here: one whose name holds "cracked" shows a crack. */
function problemOf(device: Device, form: SentForm): string | undefined {
  // Browsers send only checked boxes, so the number of entries tells how many squares were filled.
  // This comes before the photo, so with both wrong only the touch test is reported.
  if (!isWatch(device) && form.getAll('square').length < squares.length) {
    return 'The touch screen test failed: not every square was filled. Please try again.';
  }
  const photo = form.get('photo');
  // A form sent without a chosen file still holds an entry of size 0. The browser's own "required"
  // and "accept" don't bind a request, so both are checked again here.
  if (!photo || typeof photo === 'string' || photo.size === 0 || !photo.type.startsWith('image/')) {
    return 'Please add a photo of the screen.';
  }
  return /cracked/i.test(photo.name)
    ? 'The photo shows a crack. Have the screen repaired and try again.'
    : undefined;
}

/** The device waits in its inventory until it has passed its tests. */
async function take(device: Device, request: Request): Promise<Step> {
  // Comes before the method, so sending the form again after a pass changes nothing.
  if (device.diagnosticStatus === 'PASSED') return passed(device);
  if (request.method !== 'POST') return tests(device);
  // A body that can't be read as a form becomes an empty one, and the user sees the form with a
  // problem rather than an error.
  const form = await request.formData().catch(() => new FormData());
  const problem = problemOf(device, form as SentForm);
  if (problem) return tests(device, problem);
  device.diagnosticStatus = 'PASSED';
  return passed(device);
}

/** The tests behind a diagnostics link. Mostly another device opens it, so no app tells the page its colour. */
export async function diagnosticsPage(context: Context, code: string) {
  const device = deviceOfLink(context, code);
  // An unknown code stops here, before any device is read or changed.
  if (!device) return notYours();
  // Unpacked once the tests are judged, so a POST that passes is answered with the closing page at
  // once.
  const { title, body, script } = await take(device, context.request);
  const color = brandColorOf(context.stateOf(makeInventories).brandingKeyOf(device));
  return document(title, html`<style>:root { --brand: ${color}; }</style>${body}`, script);
}
