import { Html, html } from './html.ts';

const style = new Html(`
  * { box-sizing: border-box; }
  :root { color-scheme: light; --ink: #16202e; --quiet: #56637a; --line: #dfe4ec; --accent: #1f5fbf; --good: #1d7a4f; }
  body { margin: 0; background: #f4f6f9; color: var(--ink); font: 16px/1.5 system-ui, -apple-system, "Segoe UI", Roboto, sans-serif; }
  main { max-width: 560px; margin: 0 auto; padding: 24px 16px 48px; }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 1.2; letter-spacing: -0.01em; }
  h2 { margin: 24px 0 8px; font-size: 18px; line-height: 1.3; }
  .card h2:first-child { margin-top: 0; }
  p { margin: 0 0 12px; }
  .lead, .quiet { color: var(--quiet); }
  .card { margin: 16px 0; padding: 16px; background: #fff; border: 1px solid var(--line); border-radius: 12px; }
  .stack { display: grid; gap: 12px; }
  label, fieldset { display: block; margin: 0 0 16px; padding: 0; border: 0; font-weight: 600; }
  legend { padding: 0 0 8px; }
  input, select, textarea { display: block; width: 100%; min-height: 48px; margin-top: 6px; padding: 11px 12px; font: inherit; font-weight: 400; color: inherit; background: #fff; border: 1px solid #8b97a9; border-radius: 8px; }
  textarea { min-height: 104px; resize: vertical; }
  .choice { display: flex; align-items: center; gap: 12px; min-height: 52px; margin: 0 0 8px; padding: 0 14px; font-weight: 400; border: 1px solid var(--line); border-radius: 10px; }
  .choice:has(:checked) { border-color: var(--accent); background: #eef4fd; }
  .choice input { width: 20px; min-height: 20px; margin: 0; accent-color: var(--accent); }
  button, .button { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 48px; padding: 10px 20px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: var(--accent); border: 1px solid var(--accent); border-radius: 24px; cursor: pointer; }
  .plain { color: var(--accent); background: transparent; }
  button:disabled { opacity: 0.5; }
  a { color: var(--accent); }
  :focus-visible { outline: 3px solid #8db4ee; outline-offset: 2px; }
  .row { display: flex; justify-content: space-between; gap: 16px; padding: 10px 0; border-top: 1px solid var(--line); }
  .row:first-of-type { border-top: 0; }
  .row span:last-child { text-align: right; font-weight: 600; }
  .badge { display: inline-block; padding: 2px 10px; font-size: 14px; font-weight: 600; color: var(--accent); background: #e4eefc; border-radius: 12px; }
  .badge.done { color: var(--good); background: #e0f3ea; }
  .error { color: #b3261e; font-weight: 600; }
  .error:empty { display: none; }
  ol, ul { margin: 0 0 12px; padding-left: 22px; }
  li { margin-bottom: 6px; }
  nav { display: flex; margin: 16px 0; border-bottom: 1px solid var(--line); }
  nav a { flex: 1; min-height: 48px; padding: 12px 4px; text-align: center; text-decoration: none; color: var(--quiet); border-bottom: 3px solid transparent; }
  nav a[aria-current] { font-weight: 600; color: var(--accent); border-color: var(--accent); }
  .sheet { margin-bottom: 16px; padding: 32px 24px 96px; background: #fff; box-shadow: 0 1px 6px #16202e33; }
`);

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
export const messageButton = (label: string, message: AppMessage, look = '') =>
  html`<button type="button" class="${look}" data-message="${JSON.stringify(message)}">${label}</button>`;

export function document(title: string, body: Html, script = new Html('')): Response {
  const page = html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>${style}</style>
</head>
<body>
<main aria-label="${title}">${body}</main>
<script>${messages}${script}</script>
</body>
</html>`;
  return new Response(page.text, {
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
  });
}

/** What a form of these pages has sent. */
export const formOf = async (request: Request) => new URLSearchParams(await request.text());

export const notFound = () =>
  new Response('There is no such page.', {
    status: 404,
    headers: { 'content-type': 'text/plain; charset=utf-8' },
  });
