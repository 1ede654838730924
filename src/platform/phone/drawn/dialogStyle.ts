/**
 * Centres a dialog's box over the dimmed app and gives it the look of an iPhone or of Android, by
 * the class that `openModal` sets on the dialog. The box is never taller than the screen area: a
 * long text scrolls inside `.text`, while the buttons keep their size and stay in reach.
 * `pre-wrap` keeps the line breaks of a message. The dividing lines on the iPhone depend on
 * `.stacked`: they stand left of a button in a row, above it in a column. `.destructive` needs
 * `!important`, since the later Android rules for buttons would otherwise win with their own
 * colour.
 */
export const dialogStyle = `
dialog.phone.alert { display: grid; place-items: center; padding: 24px; background: #0006; }
.phone.alert .box { display: flex; flex-direction: column; max-height: 100%; overflow: hidden; }
.phone.alert .text { overflow-y: auto; }
.phone.alert .text p { white-space: pre-wrap; overflow-wrap: anywhere; }
.phone.alert input {
  width: 100%; font: inherit; color: inherit; background: light-dark(#fff, #1c1c1e); border: 1px solid var(--line);
}
.phone.alert.ios .box {
  width: 272px; border-radius: 14px; text-align: center; background: light-dark(#f7f7f8f2, #252527f2);
  backdrop-filter: blur(24px);
}
.phone.alert.ios .text { padding: 20px 16px; }
.phone.alert.ios h2 { font-size: 17px; font-weight: 600; line-height: 22px; }
.phone.alert.ios p { font-size: 13px; line-height: 18px; margin-top: 2px; }
.phone.alert.ios input { font-size: 13px; padding: 7px 8px; margin-top: 16px; border-radius: 7px; }
.phone.alert.ios .buttons { display: flex; border-top: 0.5px solid var(--line); flex: none; }
.phone.alert.ios .buttons.stacked { flex-direction: column; }
.phone.alert.ios button { flex: 1; min-height: 44px; padding: 8px; font-size: 17px; color: var(--accent); }
.phone.alert.ios .buttons:not(.stacked) button + button { border-left: 0.5px solid var(--line); }
.phone.alert.ios .stacked button + button { border-top: 0.5px solid var(--line); }
.phone.alert.ios button.cancel { font-weight: 600; }
.phone.alert button.destructive { color: var(--danger) !important; }

.phone.alert.android .box {
  width: min(100%, 320px); padding: 24px; border-radius: 28px; background: light-dark(#eceef6, #2b2d33);
}
.phone.alert.android h2 { font-size: 24px; font-weight: 400; line-height: 32px; }
.phone.alert.android p { font-size: 14px; line-height: 20px; margin-top: 16px; color: light-dark(#44464f, #c5c6d0); }
.phone.alert.android input { padding: 12px 16px; margin-top: 16px; border-radius: 4px; }
.phone.alert.android .buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 24px; flex: none; }
.phone.alert.android .buttons.stacked { flex-direction: column; align-items: flex-end; }
.phone.alert.android button {
  min-height: 40px; padding: 0 12px; border-radius: 20px; font-size: 14px; font-weight: 500; color: var(--accent);
}
.phone.alert.android.question .text { text-align: center; }
.phone.alert.android.question h2 { font-size: 18px; line-height: 26px; }
.phone.alert.android.question .buttons { align-items: stretch; gap: 4px; }
.phone.alert.android.question button {
  min-height: 52px; border-radius: 6px; color: light-dark(#001a41, #d8e2ff); background: light-dark(#d8e2ff, #3a4563);
}
.phone.alert.android.question button:first-child { border-radius: 20px 20px 6px 6px; }
.phone.alert.android.question button:last-child { border-radius: 6px 6px 20px 20px; }
`;
