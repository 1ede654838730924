/** What the surfaces of the system have in common, on both systems and in the light and dark scheme. */
export const baseStyle = `
dialog.phone {
  color-scheme: light dark; position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none;
  margin: 0; padding: 0; border: 0; box-sizing: border-box; overflow: hidden; background: none; outline: none;
  color: light-dark(#1b1b1f, #e4e2e6); font: 16px/1.4 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif;
  -webkit-font-smoothing: antialiased;
}
dialog.phone * { box-sizing: border-box; }
dialog.phone::backdrop { background: none; }
dialog.phone button {
  font: inherit; color: inherit; background: none; border: 0; margin: 0; cursor: pointer; touch-action: manipulation;
}
dialog.phone :is(button, a, input):focus-visible { outline: 2px solid #4c8dff; outline-offset: -2px; }
dialog.phone h2, dialog.phone p { margin: 0; }
dialog.phone.ios { --accent: light-dark(#007aff, #0a84ff); --danger: light-dark(#ff3b30, #ff453a);
  --line: light-dark(#3c3c4349, #54545899); --sheet: light-dark(#f2f2f7, #1c1c1e); --card: light-dark(#fff, #2c2c2e); }
dialog.phone.android { --accent: light-dark(#0b57d0, #a8c7fa); --danger: var(--accent);
  --line: light-dark(#c4c6d0, #44474f); --sheet: light-dark(#f3f3fa, #1f1f23); --card: light-dark(#fff, #2a2a2f); }
@media (prefers-reduced-motion: no-preference) {
  dialog.phone { animation: phone-appear 0.18s ease-out; }
  dialog.phone .sheet, dialog.phone.browser { animation: phone-rise 0.28s cubic-bezier(0.2, 0.8, 0.2, 1); }
}
@keyframes phone-appear { from { opacity: 0; } }
@keyframes phone-rise { from { transform: translateY(40%); opacity: 0; } }
`;
