/** Cards and rows from the bottom of the screen. */
export const sheetStyle = `
dialog.phone.low { display: flex; align-items: flex-end; justify-content: center; background: #0006; }
.phone .sheet {
  width: min(100%, 560px); max-height: 90%; overflow-y: auto; padding: 20px 16px calc(20px + env(safe-area-inset-bottom));
  border-radius: 20px 20px 0 0; background: var(--sheet);
}
.phone .sheet h2 { font-size: 17px; font-weight: 600; }
.phone .sheet .about { padding: 4px 4px 16px; overflow-wrap: anywhere; }
.phone .sheet .about p { font-size: 14px; margin-top: 4px; opacity: 0.8; }
.phone .sheet .rows { border-radius: 14px; overflow: hidden; background: var(--card); }
.phone .sheet .rows + .rows { margin-top: 12px; }
.phone .sheet .rows > * {
  display: flex; align-items: center; justify-content: space-between; gap: 12px; width: 100%; min-height: 52px;
  padding: 10px 16px; text-align: left; text-decoration: none; color: inherit;
}
.phone .sheet .rows > * + * { border-top: 0.5px solid var(--line); }
.phone .sheet input {
  appearance: none; flex: none; width: 50px; height: 30px; margin: 0; padding: 3px; border-radius: 15px; cursor: pointer;
  background: light-dark(#8e8e93, #636366);
}
.phone .sheet input::before {
  content: ""; display: block; width: 24px; height: 24px; border-radius: 50%; background: #fff; transition: translate 0.15s;
}
.phone .sheet input:checked { background: var(--accent); }
.phone .sheet input:checked::before { translate: 20px; }
.phone .sheet .rows .main { justify-content: center; font-weight: 600; color: var(--accent); }
`;
