import { type DiagnosticsPayload, QuenbySdk } from '@/platform/metricsSdk';
import {
  getRegistrationResponse,
  metricsAddressOf,
  metricsHeaders,
  type RegistrationResponse,
} from './registrationResponse';

export const getCurrentDiagnosticsPayload = (): Promise<DiagnosticsPayload> =>
  QuenbySdk.getDeviceMetricsAndEvents();

/** Resolves with whether the older metrics service has taken them. */
async function postDeviceMetricsAndEventsPayload(
  payload: DiagnosticsPayload,
  given?: RegistrationResponse,
): Promise<boolean> {
  const registration = given ?? (await getRegistrationResponse());
  if (!registration) return false;
  const response = await fetch(metricsAddressOf(registration.id), {
    method: 'POST',
    headers: metricsHeaders('Device', registration.api_key),
    body: JSON.stringify(payload),
  });
  // The sign-in page of a public network answers with a good status too, but not with JSON.
  await response.json();
  return response.ok;
}

export const updateDeviceMetricsAndEvents = async (given?: RegistrationResponse): Promise<boolean> =>
  postDeviceMetricsAndEventsPayload(await getCurrentDiagnosticsPayload(), given);
