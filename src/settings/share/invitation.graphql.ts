/*
 * Asks for the text of an invitation and takes no variables.
 */
import { graphql } from '@/services/graphql/graphql';

export const GET_ACCOUNT_INVITATION_MESSAGE = graphql(`
  query accountInvitationLink {
    accountInvitationLink {
      linkMessage
    }
  }
`);
