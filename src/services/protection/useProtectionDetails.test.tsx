import { changeFeatures, drawHook } from '@/testing/app';
import { type ProtectionInfo, useProtectionInfo } from './protectionInfo';
import { useProtectionDetails } from './useProtectionDetails';

jest.mock('./protectionInfo', () => ({ useProtectionInfo: jest.fn() }));

const documents = {
  coverageDocumentsUrl: 'https://x.example/documents',
  coverageFaqsUrl: 'https://x.example/faq',
};
const policy = { __typename: 'StandardPolicy', deductibles: [{ type: 'SCREEN_DAMAGE' }] };
const enrolled = { __typename: 'Enrolled', firstCoverageDate: '2024-03-01', policy };

const answer = (enrollmentStatus: object | null) =>
  jest.mocked(useProtectionInfo).mockReturnValue({
    appInstall: { consumerDevice: { buildType: { friendlyModelName: 'Lumen 5' } } },
    enrollmentStatus,
  } as ProtectionInfo);
const describeByDocuments = (staticPolicyFeature: typeof documents | null) =>
  changeFeatures({ staticPolicyFeature });

beforeEach(() => describeByDocuments(null));

test.each([
  ['nothing known', null, { policy: null, shouldShowCard: false }],
  ['no plan', { __typename: 'NotEnrolled' }, { policy: null, shouldShowCard: false }],
  ['a plan', enrolled, { policy, friendlyModelName: 'Lumen 5', shouldShowCard: true }],
  ['a plan that hasn’t begun', { ...enrolled, firstCoverageDate: null }, { policy: null }],
  ['a plan of another kind', { ...enrolled, policy: { __typename: 'PrPolicy' } }, { policy: null }],
  [
    'a plan without deductibles',
    { ...enrolled, policy: { ...policy, deductibles: [] } },
    { policy: { ...policy, deductibles: [] }, shouldShowCard: false },
  ],
])('%s', async (_, status, expected) => {
  answer(status);
  const { result } = await drawHook(useProtectionDetails, { registered: true });
  expect(result.current).toMatchObject(expected);
});

test('a date without a time stays on its day', async () => {
  answer(enrolled);
  const { result } = await drawHook(useProtectionDetails, { registered: true });
  expect(result.current.firstCoverageDate).toMatch(/^Fri Mar 01 2024 00:00:00 GMT/);
});

test('a standard plan follows the latest answer, and goes when it has ended', async () => {
  answer(enrolled);
  const { result, rerender } = await drawHook(useProtectionDetails, { registered: true });
  const renewed = { ...policy, policyDocuments: [{ documentName: 'New terms' }] };
  for (const [status, expected] of [
    [
      { ...enrolled, policy: renewed },
      { policy: renewed, shouldShowCard: true },
    ],
    [null, { policy: renewed, shouldShowCard: true }],
    [{ __typename: 'NotEnrolled' }, { policy: null, firstCoverageDate: null, shouldShowCard: false }],
  ] as const) {
    answer(status);
    await rerender({});
    expect(result.current).toMatchObject(expected);
  }
});

test('a static plan that came first stays, whatever is heard later', async () => {
  describeByDocuments(documents);
  answer(null);
  const { result, rerender } = await drawHook(useProtectionDetails, { registered: true });
  const found = { policy: documents, firstCoverageDate: null, friendlyModelName: null, shouldShowCard: true };
  expect(result.current).toEqual(found);
  describeByDocuments(null);
  answer(enrolled);
  await rerender({});
  expect(result.current).toEqual(found);
});
