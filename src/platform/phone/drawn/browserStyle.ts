/**
 * Lays out the phone's browser as a column: a header of fixed height, then a page area that takes
 * all the height left, with `min-height: 0` so that it can shrink below its content. The header is
 * a grid of three columns, so the address stays between the dismiss button and the link and is cut
 * with an ellipsis when too long. The progress bar lies over the top of the page and grows from
 * its left edge. Its animation slows down towards 95% in 8 seconds and holds there, so the bar
 * never looks finished by itself and has to be taken out of the page.
 */
export const browserStyle = `
dialog.phone.browser { display: flex; flex-direction: column; background: light-dark(#fff, #1b1b1f); }
.phone.browser header {
  flex: none; display: grid; grid-template-columns: minmax(72px, auto) 1fr minmax(72px, auto); align-items: center;
  height: 56px; padding: 0 8px; background: var(--sheet); border-bottom: 0.5px solid var(--line);
}
.phone.browser.ios header { height: 50px; color: var(--accent); }
.phone.browser header > :is(button, a) {
  min-width: 48px; height: 48px; line-height: 48px; padding: 0 10px; text-align: center; text-decoration: none;
  color: inherit; font-size: 17px;
}
.phone.browser .dismiss { justify-self: start; }
.phone.browser.ios .dismiss { font-weight: 600; }
.phone.browser header a { justify-self: end; font-size: 20px; }
.phone.browser .address { text-align: center; font-size: 15px; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.phone.browser.android header { grid-template-columns: 56px 1fr 56px; }
.phone.browser.android .address { text-align: left; font-size: 16px; }
.phone.browser .page { position: relative; flex: 1; min-height: 0; }
.phone.browser iframe { display: block; width: 100%; height: 100%; border: 0; background: #fff; }
.phone.browser .progress {
  position: absolute; top: 0; left: 0; height: 3px; width: 100%; background: var(--accent); transform-origin: left;
  animation: phone-load 8s cubic-bezier(0, 0.7, 0.2, 1) both;
}
@keyframes phone-load { from { transform: scaleX(0.05); } to { transform: scaleX(0.95); } }
.phone.browser .failure { display: grid; gap: 8px; justify-items: start; padding: 64px 32px; }
.phone.browser .failure h2 { font-size: 22px; font-weight: 500; }
.phone.browser .reason { font-size: 13px; opacity: 0.7; }
.phone.browser .failure button {
  margin-top: 16px; min-height: 44px; padding: 0 20px; border-radius: 22px; color: light-dark(#fff, #000);
  background: var(--accent);
}
`;
