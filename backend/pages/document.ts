import { Html, html } from './html.ts';
import { style, takeOnLook } from './style.ts';

/** Hands a message to the app that shows the page. Outside an app it goes nowhere. */
const messages = new Html(`
  const post = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else if (window.parent !== window) window.parent.postMessage(text, '*');
  };
  document.addEventListener('click', (event) => {
    const sender = event.target.closest('[data-message]');
    if (!sender) return;
    event.preventDefault();
    post(JSON.parse(sender.dataset.message));
  });
`);

export interface AppMessage {
  action: string;
  args?: Record<string, string>;
}

/** A button that sends a message to the app. */
export const messageButton = <Message = AppMessage>(label: string, message: NoInfer<Message>, look = '') =>
  html`<button type="button" class="${look}" data-message="${JSON.stringify(message)}">${label}</button>`;

export function document(title: string, body: Html, script = new Html(''), status = 200): Response {
  const page = html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>${style}</style>
<script>${takeOnLook}</script>
</head>
<body>
<main aria-label="${title}">${body}</main>
<script>${messages}${script}</script>
</body>
</html>`;
  return new Response(page.text, {
    status,
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
  });
}

/** For a reader who can't show that the page's data is theirs. */
export const notYours = () =>
  document(
    'Please open this page from the app',
    html`<section class="card"><h2>This page is no longer valid</h2><p>Please close it and open it from the app again.</p></section>`,
    undefined,
    403,
  );

/** A day as every page writes it: "Dec 24, 2026". A day without a time is that day everywhere. */
export const dateOf = (moment: string) =>
  new Date(moment.includes('T') ? moment : `${moment}T12:00`).toLocaleDateString('en-US', {
    dateStyle: 'medium',
  });

/** What a form of these pages has sent. */
export const formOf = async (request: Request) => new URLSearchParams(await request.text());

export const notFound = () =>
  new Response('There is no such page.', {
    status: 404,
    headers: { 'content-type': 'text/plain; charset=utf-8' },
  });
