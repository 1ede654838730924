/**
 * Styles the desk, the phone's case and the panel. The --brand here is a fallback, which showDesk
 * overrides on the body with the app's own colour; --accent limits its lightness, to at most 0.54
 * in light and at least 0.76 in dark, so that text in it stays readable. The screen is 390px wide,
 * and its corners follow --corner: 38px gives 20px inside, 48px on iOS gives 30px. Radio inputs
 * lie transparent over their labels, so they still take clicks and focus, and :has() shows their
 * state. Below 860px in width or 520px in height only the app remains, without case or panel.
 */
export const deskStyle = `
body { --brand: #0070b9; }
.desk {
  color-scheme: light dark;
  --ink: light-dark(#16202e, #eef1f6); --quiet: light-dark(#515d72, #a9b2c1); --line: light-dark(#dde2ea, #353a44);
  --card: light-dark(#fff, #1d2026); --well: light-dark(#f2f4f8, #282c34);
  --accent: light-dark(oklch(from var(--brand) min(l, 0.54) c h), oklch(from var(--brand) max(l, 0.76) min(c, 0.13) h));
  display: flex; align-items: center; justify-content: center; gap: clamp(28px, 5vw, 80px); height: 100%; padding: 16px 24px;
  color: var(--ink); font: 14px/1.4 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif;
  background: radial-gradient(60% 80% at 30% 50%, color-mix(in srgb, var(--brand) 22%, transparent), transparent), light-dark(#edf0f5, #101216);
}
.desk, .desk * { box-sizing: border-box; }

.device {
  --corner: 38px; position: relative; flex: none; height: min(884px, 100%); padding: 28px 11px 14px; background: #0c0d10;
  border-radius: var(--corner); box-shadow: inset 0 0 0 2px #4a4f59, inset 0 0 0 4px #1b1d22, 0 24px 56px -12px #0b152666, 0 4px 12px #0b152633;
}
.device[data-os=ios] { --corner: 48px; }
.device iframe { display: block; width: 390px; height: 100%; border: 0; border-radius: calc(var(--corner) - 18px); }
.device::before, .device::after { content: ''; position: absolute; }
.device::before { top: 11px; left: 50%; translate: -50%; width: 10px; height: 10px; border-radius: 5px; background: #1c2538; box-shadow: inset 0 0 0 1px #39404d; }
.device[data-os=ios]::before { top: 13px; width: 64px; height: 6px; }
.device::after { top: 22%; right: -3px; width: 3px; height: 64px; border-radius: 0 2px 2px 0; background: #3b3f48; box-shadow: 0 88px #3b3f48; }

.desk aside {
  display: grid; gap: 24px; flex: 0 1 600px; max-height: 100%; padding: 32px; overflow-y: auto; background: var(--card);
  border-radius: 20px; box-shadow: 0 0 0 1px #0b15260f, 0 12px 32px -12px #0b152633;
}
.desk h1 { margin: 0 0 4px; font-size: 26px; line-height: 1.2; letter-spacing: -0.02em; }
.desk p { margin: 0; color: var(--quiet); }
.desk fieldset { min-width: 0; margin: 0; padding: 0; border: 0; }
.desk :is(legend, h2), .settings > label span {
  display: block; margin: 0 0 8px; padding: 0; font-size: 12px; font-weight: 600; letter-spacing: 0.06em; text-transform: uppercase; color: var(--quiet);
}
.desk h2 code { text-transform: none; }
.desk :is(button, select) { font: inherit; color: inherit; background: var(--card); border: 1px solid var(--line); border-radius: 10px; cursor: pointer; }
.desk label:has(input) { position: relative; cursor: pointer; }
.desk input { position: absolute; inset: 0; width: 100%; height: 100%; margin: 0; opacity: 0; cursor: inherit; }
.desk :is(button, select):focus-visible, .desk label:has(input:focus-visible) { outline: 2px solid var(--accent); outline-offset: 2px; }

.tenants { display: grid; grid-template-columns: repeat(auto-fill, minmax(128px, 1fr)); gap: 2px; margin: 0 -6px; }
.tenants label { display: flex; align-items: center; gap: 8px; min-height: 40px; padding: 3px 6px; font-size: 12.5px; line-height: 1.2; border-radius: 12px; }
.tenants img { width: 28px; height: 28px; border-radius: 8px; }
.tenants label:hover, .desk button:hover { background: var(--well); }
.tenants label:has(:checked) { font-weight: 600; background: color-mix(in srgb, var(--accent) 10%, var(--card)); box-shadow: inset 0 0 0 1.5px var(--accent); }

.settings { display: grid; grid-template-columns: repeat(auto-fit, minmax(148px, 1fr)); align-items: end; gap: 12px; }
.settings :is(select, button, .systems) { width: 100%; height: 40px; }
.settings select { padding: 0 8px; }
.settings button { font-weight: 600; color: var(--accent); border-color: var(--accent); }
.systems { display: flex; padding: 3px; background: var(--well); border-radius: 10px; }
.systems label { display: grid; flex: 1; place-items: center; color: var(--quiet); border-radius: 8px; }
.systems label:has(:checked) { font-weight: 600; color: var(--ink); background: var(--card); box-shadow: 0 1px 3px #0b152633; }

.values { display: grid; grid-template-columns: repeat(auto-fit, minmax(148px, 1fr)); gap: 8px 12px; margin-bottom: 10px; }
.values button { display: grid; gap: 2px; padding: 8px 12px; text-align: left; cursor: copy; }
.values span, .desk p[role=status] { font-size: 12px; color: var(--quiet); }
.values code { font: 13px/1.4 ui-monospace, Menlo, Consolas, monospace; }

.tenants p { grid-column: 1 / -1; margin: 4px 6px 0; font-size: 13px; font-weight: 500; color: var(--quiet); }
.desk dl { display: grid; grid-template-columns: minmax(120px, auto) 1fr; gap: 6px 16px; margin: 0 0 10px; }
.desk dt { font-weight: 600; }
.desk dd { margin: 0; }
.desk dd button { padding: 0 6px; text-align: left; cursor: copy; }

@media (max-height: 780px) { .desk aside { gap: 14px; padding: 20px 24px; } .tenants { gap: 0; } .tenants label { min-height: 36px; } }
@media (max-width: 859px), (max-height: 519px) {
  .desk { padding: 0; }
  .desk aside, .device::before, .device::after { display: none; }
  .device { flex: 1; height: 100%; padding: 0; border-radius: 0; box-shadow: none; }
  .device iframe { width: 100%; border-radius: 0; }
}
`;
