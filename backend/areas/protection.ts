/*
 * Shows what the plan of an install covers, and prints the contract of an account. For
 * enrollmentStatus the customer is found by e-mail and phone number, and the policy is put
 * together from the benefits, which pass through benefitsInCase, and from fees and documents if it
 * is a standard one. contractPdf needs an account and gives the PDF as base64 text. A customer who
 * isn't found leads to a normal answer, NotEnrolled or null, not to an error.
 */
import { requireAccount, requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { makePdf } from '../core/pdf.ts';
import { benefitsInCase } from './tools.ts';

/**
 * The ordinal follows the order of the rows from 1, so 'repair' in second place gets 2, and moving
 * a row renumbers the others. The id also names the icon, so a new row needs an icon of that name.
 */
const benefits = ({ page }: Context, brand: string) =>
  [
    ['support', 'Personal Support', 'Ask an expert about anything with a plug.', 'articles/support'],
    ['repair', 'Screen Repair', 'Same-day repair at a store near you.', 'articles/stores'],
    ['privacy', 'Identity Care', 'Help when your data has leaked.', 'articles/identity'],
    ['photos', 'Photo Printing', 'Twenty free prints a month.', 'articles/photos'],
  ].map(([id, title, description, path], index) => ({
    id,
    title,
    description,
    iconUrl: page(`icons/${id}.svg?brand=${brand}`),
    iconSize: 'medium',
    targetUrl: page(path ?? ''),
    appIdentifier: null,
    ordinal: index + 1,
  }));

/**
 * The amount is written out again in the subheader, '29.00' as '$29 service fee', so the two must
 * change together.
 */
const deductibles = [
  {
    type: 'SCREEN_DAMAGE',
    amount: '29.00',
    friendlyName: 'Cracked Screen',
    subheader: '$29 service fee',
    description: 'We repair the glass of your phone, often on the same day.',
    disclaimers: ['Where a repair is not possible, the fee for accidental damage applies.'],
  },
  {
    type: 'OTHER_ACCIDENTAL_DAMAGE',
    amount: '99.00',
    friendlyName: 'Accidental Damage',
    subheader: '$99 deductible',
    description: 'Drops, spills and other mishaps.',
    disclaimers: null,
  },
  {
    type: 'LOSS_AND_THEFT',
    amount: '199.00',
    friendlyName: 'Loss and Theft',
    subheader: '$199 deductible',
    description: 'We replace a phone that is gone.',
    disclaimers: null,
  },
];

const standardPolicy = ({ page }: Context) => ({
  name: 'Phone Protection',
  deductibles,
  policyDocuments: [
    { documentName: 'Terms and Conditions', date: '3/14/2021', documentUrl: page('policy/terms.pdf') },
    { documentName: 'Coverage Summary', date: '1/5/2024', documentUrl: page('policy/summary.pdf') },
  ],
  policyFaq: page('articles/coverage-faqs'),
});

export const protection: Resolvers = {
  Query: {
    enrollmentStatus(_, __, context) {
      const { account, brandingKey, lineNumber } = requireInstall(context);
      const policy = context.customers.find({ email: account?.email, lineNumber })?.policy;
      if (!policy) return { __typename: 'NotEnrolled', reason: 'There is no plan for this phone number.' };
      // The customer's policy value is itself the type name of the nested policy. Unless it is
      // 'StandardPolicy', the spread gets false and adds no fields.
      return {
        __typename: 'Enrolled',
        firstCoverageDate: '2021-03-14T15:00:00Z',
        policy: {
          __typename: policy,
          benefits: benefitsInCase(benefits(context, brandingKey), lineNumber),
          ...(policy === 'StandardPolicy' && standardPolicy(context)),
        },
      };
    },
    contractPdf(_, { contractNumber }, context) {
      const customer = context.customers.find(requireAccount(context));
      const number = customer?.contractNumber;
      // Without a contractNumber the customer's own contract is meant. A number that isn't theirs
      // gives null, just as having no contract does, so the answer doesn't tell the two apart.
      if (!number || (contractNumber && contractNumber !== number)) return null;
      const lines = [
        `Contract ${number}`,
        `Holder: ${customer.name}`,
        'This plan covers the repair and replacement of the devices listed in your account.',
        'Call us or open a claim in the app when something breaks.',
      ];
      return { fileContent: makePdf('Your protection contract', lines).toString('base64') };
    },
  },
};
