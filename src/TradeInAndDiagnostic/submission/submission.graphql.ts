/*
 * Mutation that sends one session's test results and reads back just the success flag.
 */
import { graphql } from '@/services/graphql/graphql';

export const submitHardwareTestResult = graphql(`
  mutation SubmitHardwareTestResults($input: SubmitHardwareTestResultsInput!) {
    submitHardwareTestResults(input: $input) {
      success
    }
  }
`);
