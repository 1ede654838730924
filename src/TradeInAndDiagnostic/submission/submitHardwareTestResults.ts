import type { DeviceConditionAnswersInput } from '@/config/gatewayTypes';
import { clientPromise } from '@/services/client/client';
import { ResultCode } from '../hardwareTests';
import type { ResultCodesByField } from './resultFields';
import { submitHardwareTestResult } from './submission.graphql';

export interface HardwareTestSubmission {
  sessionId: number;
  deviceIdentityNumber?: string;
  modelIdentifier?: string;
  deviceConditionAnswers?: DeviceConditionAnswersInput;
  testResults?: ResultCodesByField;
}

/** The service gets a record whole or not at all. */
function ifComplete<Fields extends object>(fields: Fields | undefined): Fields | undefined {
  const values = Object.values(fields ?? {});
  return values.length > 0 && values.every((value) => value != null) ? fields : undefined;
}

/** The service knows result codes by their names. */
const byName = (codes: ResultCodesByField = {}) =>
  Object.fromEntries(Object.entries(codes).map(([field, code]) => [field, ResultCode[code]]));

/** False when the service answers without success; rejects when it fails or can't be reached. */
export async function submitHardwareTestResults({
  deviceConditionAnswers,
  testResults,
  ...run
}: HardwareTestSubmission): Promise<boolean> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: submitHardwareTestResult,
    variables: {
      input: {
        ...run,
        deviceConditionAnswers: ifComplete(deviceConditionAnswers),
        testResults: ifComplete(byName(testResults)),
      },
    },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  return data?.submitHardwareTestResults?.success === true;
}
