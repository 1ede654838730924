import { graphql } from '@/services/graphql/graphql';

export const UpdateSdkServerClientId = graphql(`
  mutation updateSdkServerClientId($input: UpdateSdkServerClientIdInput!) {
    updateSdkServerClientId(input: $input) {
      success
    }
  }
`);
