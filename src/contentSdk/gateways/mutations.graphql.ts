/*
 * GraphQL documents for the mutations that the feedback and request gateways send. Each takes a
 * single input variable and selects nothing but the id of what it returns.
 */
import { graphql } from '../client/graphql';

/**
 * The gateway maps over this field, so its answer is a list of ids, whereas the mutations below
 * answer with one object.
 */
export const RequestContentMutation = graphql(`
  mutation RequestContentMutation($input: RequestContentInput!) {
    requestContent(input: $input) {
      id
    }
  }
`);

export const ExpressSentimentTowardContentItemMutation = graphql(`
  mutation ExpressSentimentTowardContentItemMutation($input: ContentItemSentimentExpressionInput!) {
    expressSentimentTowardContentItem(input: $input) {
      id
    }
  }
`);

export const AddToContentItemFeedbackMutation = graphql(`
  mutation AddToContentItemFeedbackMutation($input: ContentItemFeedbackAdditionInput!) {
    addToContentItemFeedback(input: $input) {
      id
    }
  }
`);
