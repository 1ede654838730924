/*
 * Gives the pages their look in two pieces that depend on each other. The style sheet takes three
 * inputs from the root element: the `--brand` property and the classes `dark` and `embedded`. The
 * script sets them from the `brandColor` and `scheme` that the framing document carries in its
 * dataset. Its inline `--brand` beats the one in the `:root` rule; with no `brandColor` the
 * default stays, and with no `scheme` the page is light. The property and both class names must
 * read the same in the two pieces.
 */
import { Html } from './html.ts';

/**
 * Most colours are pairs in `light-dark()`, which follows `color-scheme`, so the class `dark`
 * switches them together. The accent keeps the brand's hue but bounds its lightness: a brand at
 * 0.7 drops to 0.54 on light pages and rises to 0.76 on dark ones. `[hidden]` needs `!important`,
 * or the `display` of `.stack` and `button` would show hidden elements. The embedded heading is
 * clipped because `display: none` would hide it from screen readers too. The transparent file
 * input lies over its button to take the tap, so `:focus-within` has to draw the outline.
 */
export const style = new Html(`
  * { box-sizing: border-box; }
  :root {
    color-scheme: light; --brand: #0070b9;
    --accent: light-dark(oklch(from var(--brand) min(l, 0.54) c h), oklch(from var(--brand) max(l, 0.76) min(c, 0.13) h));
    --on-accent: light-dark(#fff, #111); --tint: color-mix(in srgb, var(--accent) 8%, var(--card));
    --ink: light-dark(#16202e, #f0f2f5); --quiet: light-dark(#56637a, #b0b8c6); --line: light-dark(#dfe4ec, #3a3d44);
    --page: light-dark(#f4f6f9, #121212); --card: light-dark(#fff, #222326);
    --good: light-dark(#1a7048, #74d6a4); --bad: light-dark(#b3261e, #ffb4ab);
  }
  :root.dark { color-scheme: dark; }
  .embedded main > h1:not(.step) { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
  body { margin: 0; background: var(--page); color: var(--ink); font: 16px/1.5 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif; }
  /* The last control scrolls clear of the support button of the app. */
  main { max-width: 560px; margin: 0 auto; padding: 24px 16px 96px; }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 1.2; letter-spacing: -0.01em; }
  h2 { margin: 24px 0 8px; font-size: 18px; line-height: 1.3; }
  .card h2:first-child { margin-top: 0; }
  p { margin: 0 0 12px; }
  .lead, .quiet { color: var(--quiet); }
  .card { margin: 16px 0; padding: 16px; background: var(--card); border: 1px solid var(--line); border-radius: 12px; }
  .stack { display: grid; gap: 12px; }
  label, fieldset { display: block; margin: 0 0 16px; padding: 0; border: 0; font-weight: 600; }
  legend { padding: 0 0 8px; }
  input, select, textarea { display: block; width: 100%; min-height: 48px; margin-top: 6px; padding: 11px 12px; font: inherit; font-weight: 400; color: inherit; background: var(--card); border: 1px solid #8b97a9; border-radius: 8px; }
  ::placeholder { color: var(--quiet); }
  textarea { min-height: 104px; resize: vertical; }
  .choice { display: flex; align-items: center; gap: 12px; min-height: 52px; margin: 0 0 8px; padding: 0 14px; font-weight: 400; border: 1px solid var(--line); border-radius: 10px; }
  .choice:has(:checked) { border-color: var(--accent); background: var(--tint); }
  .choice input { width: 20px; min-height: 20px; margin: 0; accent-color: var(--accent); }
  button, .button { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 48px; padding: 10px 20px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: var(--on-accent); background: var(--accent); border: 1px solid var(--accent); border-radius: 24px; cursor: pointer; }
  .plain { color: var(--accent); background: transparent; }
  .file { position: relative; margin: 0; }
  .file input { position: absolute; inset: 0; height: 100%; margin: 0; opacity: 0; cursor: pointer; }
  .file:focus-within .button { outline: 2px solid var(--accent); outline-offset: 2px; }
  .preview { display: block; max-width: 100%; max-height: 200px; margin: 0 auto 12px; border-radius: 8px; }
  [hidden] { display: none !important; }
  button:disabled { opacity: 0.5; }
  a { color: var(--accent); }
  :focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
  .row { display: flex; justify-content: space-between; gap: 16px; padding: 10px 0; border-top: 1px solid var(--line); }
  .row:first-of-type { border-top: 0; }
  .row span:last-child { text-align: right; font-weight: 600; }
  .badge { display: inline-block; padding: 2px 10px; font-size: 14px; font-weight: 600; color: var(--accent); background: var(--tint); border-radius: 12px; }
  .badge.done { color: var(--good); background: color-mix(in srgb, var(--good) 12%, var(--card)); }
  .error { color: var(--bad); font-weight: 600; }
  .error:empty { display: none; }
  ol, ul { margin: 0 0 12px; padding-left: 22px; }
  li { margin-bottom: 6px; }
  nav { display: flex; margin: 16px 0; border-bottom: 1px solid var(--line); }
  nav a { flex: 1; min-height: 48px; padding: 12px 4px; text-align: center; text-decoration: none; color: var(--quiet); border-bottom: 3px solid transparent; }
  nav a[aria-current] { font-weight: 600; color: var(--accent); border-color: var(--accent); }
  .sheet { margin-bottom: 16px; padding: 32px 24px 96px; background: var(--card); box-shadow: 0 1px 6px #16202e33; }
`);

/**
 * Runs before the page is drawn. An app in a browser shows its colours on its own document; in a web view, the app's
 * header names the page, so the page's heading is for screen readers only, unless it is that of a `step`.
 */
export const takeOnLook = new Html(`{
  const { style, classList } = document.documentElement;
  const { brandColor, scheme } = frameElement?.ownerDocument.documentElement.dataset ?? {};
  if (brandColor) style.setProperty('--brand', brandColor);
  classList.toggle('dark', scheme === 'dark');
  classList.toggle('embedded', frameElement ? !frameElement.closest('dialog') : 'ReactNativeWebView' in window);
}`);
