/*
 * Sends what a user thinks of a content item, and what content a user would like to have, as
 * mutations. Feedback takes two steps: expressing a sentiment creates the feedback and returns a
 * handle with its id, and that handle is then needed to add categories and comments. Requests for
 * content stand alone. Each call passes its result through requireField.
 */
import { requireField } from '../client/ContentClient';
import { languageContext } from '../client/preferredLanguages';
import type { Device } from '../items/ContentItem';
import type { ContentItemFeedbackCategory, ContentRequestCategory, Sentiment } from '../items/enumerations';
import { Gateway } from './Gateway';
import {
  AddToContentItemFeedbackMutation,
  ExpressSentimentTowardContentItemMutation,
  RequestContentMutation,
} from './mutations.graphql';

export interface ContentItemFeedback {
  id: string;
  contentItemId: string;
  device: Device;
}

export interface FeedbackDetails {
  categories: ContentItemFeedbackCategory[];
  comments?: string;
}

export class NetworkContentItemFeedbackGatewayImpl extends Gateway {
  async expressSentiment(input: {
    sentiment: Sentiment;
    contentItemId: string;
    device: Device;
  }): Promise<ContentItemFeedback> {
    const result = await this.client.mutate({
      mutation: ExpressSentimentTowardContentItemMutation,
      variables: { input },
      context: languageContext(),
    });
    const { id } = requireField(result, 'expressSentimentTowardContentItem');
    // Only the id comes from the server. The content item's id and the device are copied from the
    // input, so the handle tells what the feedback is about without another request.
    return { id, contentItemId: input.contentItemId, device: input.device };
  }

  async addToContentItemFeedback({
    contentItemFeedback,
    ...details
  }: FeedbackDetails & { contentItemFeedback: ContentItemFeedback }): Promise<void> {
    // The rest pattern keeps the handle out of details, so the mutation gets the categories, the
    // comments and the handle's id, but not its device or contentItemId.
    const result = await this.client.mutate({
      mutation: AddToContentItemFeedbackMutation,
      variables: { input: { ...details, contentItemFeedbackId: contentItemFeedback.id } },
      context: languageContext(),
    });
    // The value isn't used. The call is made for its check of the result, without which a failed
    // mutation could resolve like a successful one.
    requireField(result, 'addToContentItemFeedback');
  }
}

export interface ContentWish {
  categories: ContentRequestCategory[];
  comments?: string;
}

export interface RequestingUser {
  id: string;
  name: string;
  email: string;
  phone: string;
}

export class NetworkContentRequestGatewayImpl extends Gateway {
  async requestContent(
    input: ContentWish & { device: Device; user?: RequestingUser },
  ): Promise<{ id: string }[]> {
    // This comes before the mutation, so an empty list sends nothing. As the method is async, the
    // caller gets a rejected promise and not a synchronous throw.
    if (input.categories.length === 0) throw new Error('At least one category must be provided');
    const result = await this.client.mutate({
      mutation: RequestContentMutation,
      variables: { input },
      context: languageContext(),
    });
    // Builds new objects with the id alone, so that extra fields of the answer, such as the
    // __typename that Apollo Client adds, don't reach the caller.
    return requireField(result, 'requestContent').map(({ id }) => ({ id }));
  }
}
