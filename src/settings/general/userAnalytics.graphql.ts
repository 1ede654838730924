/*
 * Holds the mutation that reports the analytics choice and returns its success.
 */
import { graphql } from '@/services/graphql/graphql';

export const TOGGLE_USER_ANALYTICS = graphql(`
  mutation toggleUserAnalytics($isOn: Boolean!) {
    toggleUserAnalytics(input: { isOn: $isOn }) {
      success
    }
  }
`);
