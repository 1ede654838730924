/*
 * Prints which elements axe finds stacked at the text "Tools" on a new phone's dashboard, with
 * their markup and visibility.
 */
import { expectScreen, test } from '../journey';
import { registerPhone } from '../onboarding';
test('x', async ({ page }) => {
  await registerPhone(page);
  await expectScreen(page, 'How can we help you?');
  console.log(await page.evaluate(() => {
    const axe = (window as any).axe; axe.setup(document.documentElement);
    // Of several childless matches the last is taken; offsetParent is null for what isn't
    // displayed.
    const e=[...document.querySelectorAll('*')].filter(x=>x.children.length==0&&/^Tools$/.test(x.textContent)&&(x as any).offsetParent).at(-1);
    const s=axe.commons.dom.getTextElementStack(e).map((st: any)=>st.slice(0,4).map((x: any)=>x.outerHTML.slice(0,900)+' | '+getComputedStyle(x).visibility).join('\n')).join('\n=====\n'); axe.teardown(); return s; }));
});
