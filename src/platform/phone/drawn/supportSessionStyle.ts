/**
 * Styles both views of a support session, chosen by the class `call` or `chat` on the dialog. In a
 * call, `.who` takes the free height and pushes the keys to the bottom. Its paragraphs have a
 * minimum height, so the clock holds its place while still empty, and digits of equal width keep
 * it from jittering. A pressed key gets its colours from `aria-pressed`, so look and spoken state
 * can't differ. In a chat, the log scrolls between bar and form, and `align-self` puts the user's
 * messages right, the analyst's left and notes in the middle.
 */
export const supportSessionStyle = `
dialog.phone:is(.call, .chat) { display: flex; flex-direction: column; }
.phone .portrait {
  display: grid; place-items: center; flex: none; border-radius: 50%; font-weight: 600; color: #fff; background: #3c6fd1;
}
dialog.phone.call { align-items: center; gap: 40px; padding: 14vh 16px 8vh; color: #fff; background: #17223a; }
.phone.call .who { flex: 1; text-align: center; }
.phone.call .portrait { width: 112px; height: 112px; margin: 0 auto 24px; font-size: 48px; }
.phone.call h2 { margin-bottom: 8px; font-size: 26px; }
.phone.call p { min-height: 26px; color: #ccd6ea; font-variant-numeric: tabular-nums; }
.phone.call .keys { display: flex; gap: 16px; }
.phone.call .keys button { width: 88px; height: 88px; padding: 8px; border-radius: 50%; font-size: 15px; background: #33415f; }
.phone.call .keys [aria-pressed="true"] { color: #17223a; background: #fff; }
.phone.call button.end { min-width: 200px; min-height: 56px; border-radius: 28px; font-weight: 600; background: #d02f2f; }

dialog.phone.chat { background: var(--sheet); }
.phone.chat :is(.bar, form) { display: flex; align-items: center; gap: 12px; padding: 8px 8px 8px 16px; background: var(--card); }
.phone.chat .portrait { width: 40px; height: 40px; }
.phone.chat h2 { flex: 1; font-size: 18px; }
.phone.chat :is(.bar, form) button { min-height: 48px; padding: 0 12px; font-weight: 600; color: light-dark(#0b57d0, #a8c7fa); }
.phone.chat .log { flex: 1; display: flex; flex-direction: column; gap: 8px; padding: 16px; overflow-y: auto; }
.phone.chat .log p { max-width: 80%; padding: 10px 14px; border-radius: 18px; overflow-wrap: anywhere; }
.phone.chat .note { align-self: center; text-align: center; font-size: 13px; }
.phone.chat .theirs { align-self: flex-start; background: var(--card); }
.phone.chat .mine { align-self: flex-end; color: #fff; background: #0b57d0; }
.phone.chat input {
  flex: 1; min-width: 0; min-height: 44px; padding: 0 16px; font: inherit; color: inherit; background: none;
  border: 1px solid var(--line); border-radius: 22px;
}
`;
