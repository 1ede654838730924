/*
 * Shows the legal texts, all written out below, as pages. `legalPage` picks one by the type in the
 * path, and `privacyPolicy` shows the privacy notice without looking at a path. Both go through
 * `show`, which differs only in the note under the title.
 */
import { lookUp } from '../core/lookUp.ts';
import { document } from './document.ts';
import { html } from './html.ts';

interface Section {
  title: string;
  text: string;
  id?: string;
}

/**
 * One object shared by three of the documents, so a change to it shows in each of them.
 */
const analytics: Section = {
  id: 'user_analytics_notice',
  title: 'User analytics',
  text: 'With your consent we count which screens are used, so that we can make them better. You can change your mind in the settings at any time.',
};

interface Legal {
  title: string;
  sections: Section[];
}

/**
 * The keys are the types that a path may name. The added `privacy` in the type promises that this
 * entry exists, since `privacyPolicy` reads it without a lookup.
 */
const documents: Record<string, Legal> & { privacy: Legal } = {
  terms: {
    title: 'Terms of Service',
    sections: [
      {
        title: 'The service',
        text: 'This app helps you to look after your devices and to use your protection plan.',
      },
      { title: 'Your part', text: 'Use the app for your own devices, and keep your password to yourself.' },
      { title: 'Our part', text: 'We keep the service running and tell you early when something changes.' },
      {
        title: 'The end',
        text: 'You can delete your account at any time. Your plan goes on until you cancel it.',
      },
    ],
  },
  privacy: {
    title: 'Privacy Notice',
    sections: [
      {
        title: 'What we keep',
        text: 'Your phone number, your e-mail address and facts about the devices that you protect.',
      },
      { title: 'What for', text: 'To answer your claims, to give support and to keep your account safe.' },
      {
        title: 'Who sees it',
        text: 'Our care team and the repair partners that you choose. We never sell it.',
      },
      analytics,
    ],
  },
  analytics: { title: 'User Analytics Notice', sections: [analytics] },
  cookie_notice: {
    title: 'Cookie Notice',
    sections: [
      { title: 'Cookies', text: 'Our pages keep one cookie, which remembers that you are signed in.' },
      analytics,
    ],
  },
};

/**
 * The `id` attribute is a nested `html`, because a plain string would have its quotes escaped. A
 * section without an `id` gets no attribute.
 */
const show = ({ title, sections }: Legal, note: string) =>
  document(
    title,
    html`<h1 class="step">${title}</h1><p class="quiet">${note}</p>
      ${sections.map((section) => html`<h2${section.id && html` id="${section.id}"`}>${section.title}</h2><p>${section.text}</p>`)}`,
  );

/** `legal/<language>/<legal key>/<type>/<version>` */
export function legalPage(path: string): Response | null {
  // `legal/en/main/terms/3` gives the language `en`, the type `terms` and the version `3`; the
  // legal key is skipped.
  const [, language, , type, version] = path.split('/');
  const found = lookUp<Legal>(documents, type ?? '');
  // The language must be there and the version must be digits, but neither chooses another text.
  // The version only appears in the note.
  return language && found && /^\d+$/.test(version ?? '') ? show(found, `Version ${version}`) : null;
}

export const privacyPolicy = () => show(documents.privacy, 'For all products');
