import { requireAccount, requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { makePdf } from '../core/pdf.ts';

const benefits = ({ page }: Context) =>
  [
    ['support', 'Personal Support', 'Ask an expert about anything with a plug.', 'articles/support'],
    ['repair', 'Screen Repair', 'Same-day repair at a store near you.', 'articles/stores'],
    ['privacy', 'Identity Care', 'Help when your data has leaked.', 'articles/identity'],
    ['photos', 'Photo Printing', 'Twenty free prints a month.', 'articles/photos'],
  ].map(([id, title, description, path], index) => ({
    id,
    title,
    description,
    iconUrl: page(`icons/${id}.svg`),
    iconSize: 'medium',
    targetUrl: page(path ?? ''),
    appIdentifier: null,
    ordinal: index + 1,
  }));

export const protection: Resolvers = {
  Query: {
    enrollmentStatus(_, __, context) {
      const { account, lineNumber } = requireInstall(context);
      const policy = context.customers.find({ email: account?.email, lineNumber })?.policy;
      if (!policy) return { __typename: 'NotEnrolled', reason: 'There is no plan for this phone number.' };
      return { __typename: 'Enrolled', policy: { __typename: policy, benefits: benefits(context) } };
    },
    contractPdf(_, { contractNumber }, context) {
      const customer = context.customers.find(requireAccount(context));
      const number = customer?.contractNumber;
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
