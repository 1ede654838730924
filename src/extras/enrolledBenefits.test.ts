/*
 * Replaces the client with a fake whose query each case sets anew, and compares the complete
 * result of getEnrolledBenefits. The cases cover a plan, a plan without its policy, no plan, an
 * empty answer and a rejected query.
 */
import type { ApolloClient } from '@apollo/client';
import { provideClient } from '@/services/client/client';
import { getEnrolledBenefits } from './enrolledBenefits';

const query = jest.fn();
provideClient({ query } as unknown as ApolloClient);

const benefits = [
  { id: 'support', title: 'Support' },
  { id: 'repair', title: 'Repair' },
];
const answer = (enrollmentStatus: object | null) => async () => ({ data: { enrollmentStatus } });

// The benefit without a title must vanish from the list. A missing policy counts as a failure,
// whereas having no plan doesn't.
test.each([
  [
    'a plan',
    answer({ __typename: 'Enrolled', policy: { benefits: [...benefits, { id: 'lost', title: null }] } }),
    { isEnrolled: true, benefits },
  ],
  [
    'a plan whose policy is missing',
    answer({ __typename: 'Enrolled', policy: null }),
    { isEnrolled: false, benefits: [], hasFailed: true },
  ],
  ['no plan', answer({ __typename: 'NotEnrolled' }), { isEnrolled: false, benefits: [] }],
  ['no answer', answer(null), { isEnrolled: false, benefits: [] }],
  [
    'a failure',
    async () => Promise.reject(new Error('offline')),
    { isEnrolled: false, benefits: [], hasFailed: true },
  ],
])('%s', async (_, gateway, expected) => {
  query.mockImplementation(gateway);
  expect(await getEnrolledBenefits()).toEqual(expected);
});
