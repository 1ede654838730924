import { isRecord, isString } from '@/services/helpers/json';

const requiredFields = ['access_key_id', 'secret_access_key', 'session_token', 'bucket', 'uri'] as const;

export type S3CredentialResponse = Record<(typeof requiredFields)[number], string> & { expiration?: string };

/** Lets the app store objects for a short while. */
export interface S3Credential {
  accessKey: string;
  expiration?: Date;
  secretKey: string;
  sessionToken: string;
  bucket: string;
  /** What the keys of the objects begin with. */
  uri: string;
  s3Key: string;
}

export const isJSONExpectedS3Response = (json: unknown): json is S3CredentialResponse =>
  isRecord(json) && requiredFields.every((name) => isString(json[name]) && json[name] !== '');

export const buildS3CredentialFromJSONResponse = async (
  s3Key: string,
  response: S3CredentialResponse,
): Promise<S3Credential> => ({
  accessKey: response.access_key_id,
  expiration: response.expiration ? new Date(response.expiration) : undefined,
  secretKey: response.secret_access_key,
  sessionToken: response.session_token,
  bucket: response.bucket,
  uri: response.uri,
  s3Key,
});
