/*
 * Builds the page of a single guide and the page that gathers all guides of a device. Both end in
 * lists of links made by `links`, which takes the address from `addressOf` and, on our own guides,
 * adds a message as JSON in `data-guide`. The click script on the guide page reads that attribute
 * back and hands the message to the app, so `messageFor`, `links` and the script must agree on its
 * form.
 */
import { document } from '../../pages/document.ts';
import { Html, html } from '../../pages/html.ts';
import { addressOf, isOwnGuide } from '../items.ts';
import { type Platform, textOf } from '../library/article.ts';
import { type Entry, entriesOf, relatedTo } from '../library/shelves.ts';

export interface Reader {
  base: URL;
  platform: Platform;
}

/**
 * The list's own markers are switched off and a CSS counter draws the numbers in circles, so steps
 * need no number in their markup. The empty text after the slash in `content` keeps screen readers
 * from reading the arrow aloud.
 */
const style = new Html(`<style>
  .steps { padding: 0; list-style: none; counter-reset: step; }
  .steps li { position: relative; padding-left: 60px; counter-increment: step; }
  .steps li::before { content: counter(step); position: absolute; top: 14px; left: 16px; width: 30px; line-height: 30px; font-weight: 700; text-align: center; color: var(--on-accent); background: var(--accent); border-radius: 50%; }
  .steps p, .tip p { margin: 0; }
  .tip { background: var(--tint); }
  .links { padding: 0 16px; }
  .links a { align-items: center; min-height: 52px; font-weight: 600; text-decoration: none; }
  .links a::after { content: "›" / ""; font-size: 24px; line-height: 1; }
</style>`);

/** An app that wants to open guides itself replaces `postMessage`. Everywhere else the links are plain links. */
const script = new Html(`
  const browsersOwn = window.postMessage;
  document.addEventListener('click', (event) => {
    const link = event.target.closest('[data-guide]');
    if (!link || window.postMessage === browsersOwn) return;
    event.preventDefault();
    window.postMessage(JSON.parse(link.dataset.guide));
  });
`);

/** What a guide tells the app when its reader chooses another one. */
function messageFor(from: Entry, { article, section }: Entry, url: string) {
  // A missing topic counts as an empty string, so that the calls below don't fail on articles
  // without one.
  const { key, title, topic = '' } = article;
  // The page that the reader is on decides the form first, and the chosen article only after that.
  // On a how-to page the topic goes along as readable text: 'ALERTS_AND_NOTIFICATIONS' becomes
  // 'alerts and notifications'.
  if (from.section === 'howTo') {
    return { howToId: key, title, url, category: topic.toLowerCase().replaceAll('_', ' ') };
  }
  // These forms carry no category. `type` tells the app which of the two id fields to read.
  return section === 'howTo'
    ? { type: 'How-ToFromTroubleshooting', howToId: key, title, url }
    : { type: 'RelatedTroubleshooting', troubleshootId: key, title, url };
}

function links(heading: string, from: Entry, entries: Entry[], { base, platform }: Reader) {
  const link = (entry: Entry) => {
    const url = addressOf(entry, base, platform);
    // The address is in the message as well as in `href`, because the script cancels the click's
    // own navigation once an app listens.
    const message = isOwnGuide(from) && html`data-guide="${JSON.stringify(messageFor(from, entry, url))}"`;
    return html`<a class="row" href="${url}" ${message}>${entry.article.title}</a>`;
  };
  // Without entries the heading is left out too, so no empty card appears.
  return entries.length > 0 && html`<h2>${heading}</h2><div class="card links">${entries.map(link)}</div>`;
}

export function guidePage(entry: Entry, reader: Reader): Response {
  const { title, lead, steps, tip } = entry.article;
  // Called once for each of the two lists. A related article from another section, such as a
  // video, shows up in neither.
  const related = (section: string) => relatedTo(entry).filter((other) => other.section === section);
  // Our own guides are shown under an empty header, so their heading stays.
  const body = html`${style}<h1 class="${isOwnGuide(entry) && 'step'}">${title}</h1><p class="lead">${lead}</p>
<ol class="steps">${steps.map((step) => html`<li class="card"><h2>${step[0]}</h2><p>${textOf(step, reader.platform)}</p></li>`)}</ol>
${tip && html`<section class="card tip"><h2>Good to know</h2><p>${tip}</p></section>`}
${links('Related problems', entry, related('troubleshooting'), reader)}
${links('Related guides', entry, related('howTo'), reader)}
<h2>Still stuck?</h2><p class="quiet">Note what you have tried and what the device showed. Then go back and tap the support button: an expert takes it from there.</p>`;
  // The script goes along here because this page's links may carry messages.
  return document(title, body, script);
}

/** Gathers the guides of a device. */
export function tutorialPage(entry: Entry, reader: Reader): Response {
  // The article gives only its title and lead. The links come from the shelf on which it stands,
  // not from its `related` keys.
  const { title, lead } = entry.article;
  const body = html`${style}<h1>${title}</h1><p class="lead">${lead}</p>
${links('Solve a problem', entry, entriesOf(entry.shelf, 'troubleshooting'), reader)}
${links('Learn how', entry, entriesOf(entry.shelf, 'howTo'), reader)}`;
  // The click script isn't passed here, so these links open through their `href`.
  return document(title, body);
}
