/*
 * Replaces both providers and passes the same input in each row, so the key alone decides.
 * 'qb_home' gets its own text although a body is given; 'qb3' gets the body's.
 */
import { getCancelCoverageInstructions } from './getCancelCoverageInstructions';

test.each([
  ['qb_home', 'Call us.'],
  ['qb3', 'First: Read the papers.'],
])('a caller’s own wording for %s is used', (whiteLabelKey, expected) => {
  const { staticInstructionText } = getCancelCoverageInstructions({
    whiteLabelKey,
    actionableProps: { actionableBody: { text: 'Read the papers.', substring: 'papers' } },
    qbhProvider: () => ({ staticInstructionText: 'Call us.' }),
    actionableProvider: ({ actionableProps }) => ({
      staticInstructionText: `First: ${actionableProps.actionableBody.text}`,
    }),
  });
  expect(staticInstructionText).toBe(expected);
});
