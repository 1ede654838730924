/*
 * Turns a fixed table of texts into simple pages. A path is looked up in the table, and what is
 * found there fills one shared layout: a heading, a lead and a card with a list. The texts are
 * plain data, so a new page needs a new entry and no new code. A path without an entry gives null
 * instead of a page, which leaves the answer to the caller.
 */
import { lookUp } from '../core/lookUp.ts';
import { document } from './document.ts';
import { html } from './html.ts';

/**
 * All three parts are required, because the layout prints each of them without checking whether it
 * is there.
 */
interface Article {
  /**
   * Used twice: as the title handed to `document` and as the heading on the page.
   */
  title: string;
  lead: string;
  /**
   * Each entry becomes one item of the list, in the order of the array. That order carries meaning
   * where the points are steps, as in `articles/moving`, which goes from four weeks before the
   * move to the time afterwards.
   */
  points: string[];
}

/**
 * The keys are whole paths with their first part, so `articles/photos` and `training/photos` are
 * two different pages. Other code links to these paths as plain strings: the upsell address of the
 * inventory features is built from `articles/plans`. If a key is renamed, the compiler won't point
 * out such links, and they lead to no article. The `Record` type accepts any string as a key, so a
 * misspelt path isn't reported either.
 */
const articles: Record<string, Article> = {
  'articles/claims': {
    title: 'How a claim works',
    lead: 'From the first report to a working device.',
    points: [
      'Tell us what happened. Photos help, but are not needed.',
      'We answer within one working day.',
      'You choose a repair nearby, a visit at home or a replacement by post.',
      'Questions? Call our care team at +1 202 555 0170.',
    ],
  },
  'articles/coverage': {
    title: 'Coverage documents',
    lead: 'What your plan promises, in full.',
    points: [
      'Accidental damage, such as drops and spills',
      'Mechanical and electrical faults after the warranty',
      'Loss and theft, with a police report',
    ],
  },
  'articles/terms-and-conditions': {
    title: 'Terms and conditions',
    lead: 'For the phones, tablets and watches of a home plan.',
    points: [
      'A device is covered from the day on which it passes its diagnostic test.',
      'Damage that you knew of before that day is not covered.',
    ],
  },
  'articles/my-account': {
    title: 'Your policy documents',
    lead: 'The terms of the services that you have chosen.',
    points: ['Terms and conditions', 'Summary of your coverage', 'How to file a screen repair claim'],
  },
  'articles/household': {
    title: 'You are invited',
    lead: 'A member of your household shares their home plan with you.',
    points: ['Install the app', 'Create your account', 'Talk to an expert whenever a device fails'],
  },
  'articles/coverage-faqs': {
    title: 'Coverage questions',
    lead: 'The ones that we hear most.',
    points: [
      'Is my old phone covered? Yes, the phone that uses your number is.',
      'What does a repair cost? The service fee of your plan, nothing else.',
      'Can I cancel? At any time, by calling us.',
    ],
  },
  'articles/benefits': {
    title: 'Your benefits',
    lead: 'Everything that comes with your home plan.',
    points: ['Repairs for the devices at home', 'Experts by phone and chat', 'A yearly check of your Wi-Fi'],
  },
  'articles/moving': {
    title: 'Moving guide',
    lead: 'Take your home technology along without trouble.',
    points: [
      'Four weeks before: tell your internet provider.',
      'One week before: back up computers and take pictures of the cables.',
      'On the day: keep the router with you.',
      'Afterwards: change the address of your plan.',
    ],
  },
  'articles/trade-in': {
    title: 'How trade-in works',
    lead: 'Your old device becomes credit.',
    points: [
      'Tell us which device it is, and in what state.',
      'You get an offer that holds for fourteen days.',
      'Send it in or bring it to a store. The postage is on us.',
      'We check it and pay out the credit.',
    ],
  },
  'articles/trade-in-questions': {
    title: 'Trade-in questions',
    lead: 'The ones that we hear most.',
    points: [
      'Is a cracked screen a problem? No, the offer takes it into account.',
      'What about my photos? Back them up and reset the device before you send it.',
      'Can I change my mind? Yes, until we have checked the device.',
    ],
  },
  'articles/post-offices': {
    title: 'Where to send it from',
    lead: 'Any post office takes the parcel.',
    points: ['Print the label or show it on your phone.', 'Keep the receipt until the credit is there.'],
  },
  'articles/recycling': {
    title: 'Recycling',
    lead: 'What can’t be used again is taken apart with care.',
    points: ['All data is erased first.', 'Metals and plastics go back into production.'],
  },
  'articles/support': {
    title: 'Personal Support',
    lead: 'Experts who stay until it works.',
    points: [
      'Every day from 8 AM to midnight',
      'By call, chat or shared screen',
      'For phones, computers and smart homes',
    ],
  },
  'articles/stores': {
    title: 'Stores near you',
    lead: 'Bring your device along, no appointment needed.',
    points: ['48 Mill Street, Portsmouth', '210 Main Street, Burlington', '15 Pearl Street, Albany'],
  },
  'articles/find-my-device': {
    title: 'Find my device',
    lead: 'Lost your phone? Stay calm.',
    points: [
      'Call it from another phone.',
      'Look for it on the map of your phone account.',
      'Lock it from there.',
    ],
  },
  'articles/turn-off-find-my': {
    title: 'Turn off Find My',
    lead: 'You need the password of your phone account.',
    points: [
      'Open Settings and tap your name.',
      'Tap Find My, then Find My iPhone.',
      'Turn it off and enter the password.',
    ],
  },
  'articles/screen-test': {
    title: 'How the screen test works',
    lead: 'All you need is a clean mirror.',
    points: [
      'Wipe the screen and turn up the light.',
      'Hold the screen to the mirror until all of it is in the picture.',
      'Keep still for a moment.',
    ],
  },
  'articles/repair-chain-stores': {
    title: 'ZQH stores',
    lead: 'Most repairs are done on the same day.',
    points: ['12 Harbor Road, Portland', '305 Elm Street, Manchester'],
  },
  'articles/repair-partner-stores': {
    title: 'Halvetto stores',
    lead: 'Screens, batteries, buttons and cameras.',
    points: ['77 Market Square, Hartford', '9 Bridge Street, Providence'],
  },
  'articles/plans': {
    title: 'Plans for your home',
    lead: 'One plan for everything with a plug.',
    points: [
      'Essential: three devices',
      'Complete: every device at home',
      'Complete with phones: the family too',
    ],
  },
  'articles/smart-home': {
    title: 'Smart home products',
    lead: 'Chosen by the people who repair them.',
    points: ['Doorbells with a camera', 'Thermostats that learn', 'Lights for every mood'],
  },
  'articles/installation': {
    title: 'Installation at home',
    lead: 'We bring the ladder.',
    points: ['Televisions on the wall', 'Wi-Fi in every room', 'Smart locks and cameras'],
  },
  'articles/identity': {
    title: 'Identity Care',
    lead: 'What to do when your data has leaked.',
    points: [
      'Change the password that leaked.',
      'Turn on two-step sign-in.',
      'Call us: we go through your accounts with you.',
    ],
  },
  'articles/photos': {
    title: 'Photo Printing',
    lead: 'Twenty prints a month are part of your plan.',
    points: ['Choose your pictures.', 'Pick them up at a store after two hours.'],
  },
  'training/phone': {
    title: 'Getting to know your phone',
    lead: 'A training of ten minutes.',
    points: ['The buttons and what they do', 'Notifications that matter', 'A battery that lasts all day'],
  },
  'training/safety': {
    title: 'Staying safe online',
    lead: 'A training of fifteen minutes.',
    points: ['Passwords that hold', 'Messages that lie', 'Public Wi-Fi'],
  },
  'training/photos': {
    title: 'Photos that last',
    lead: 'A training of ten minutes.',
    points: ['Light and hands', 'Albums', 'Backups'],
  },
};

/**
 * Takes the path in the form of the table's keys, without a slash in front. `training/safety`, for
 * instance, finds its entry and gives a page with the heading `Staying safe online` and three list
 * items.
 */
export function articlePage(path: string): Response | null {
  const article = lookUp(articles, path);
  // Has to stand before the next line, since taking `title` out of a missing article would throw.
  // Null tells the caller that this is no article, in the same way in which `appointmentsPage`
  // turns down a name that it doesn't know.
  if (!article) return null;
  const { title, lead, points } = article;
  // The points are mapped to an array of small templates, and the outer template takes that array
  // as one value. An article with an empty `points` would therefore still give a page, with an
  // empty list in its card.
  return document(
    title,
    html`<h1>${title}</h1><p class="lead">${lead}</p><section class="card"><ul>${points.map((point) => html`<li>${point}</li>`)}</ul></section>`,
  );
}
