import { isJSONExpectedS3Response, type S3CredentialResponse } from '../snapshots/s3Credential';
import { ApiClient } from './ApiClient';

export class S3CredentialApi extends ApiClient {
  async getS3Credentials(apiKey: string): Promise<S3CredentialResponse> {
    const json = await this.fetch('metrics', 'GET', {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: `OAuth ${apiKey}`,
    });
    if (isJSONExpectedS3Response(json)) return json;
    throw new Error('[SDK Server S3 Credentials] S3 credential response does not match expected structure');
  }
}
