/*
 * Names the two consents a customer can give and the mutation that records one; forwardEvents
 * picks the consent and sends it.
 */
import { ElectiveConsent } from '@/config/schemaEnums';
import { graphql } from '@/services/graphql/graphql';

export const LOGMEIN_CAMERA_SHARE_TERMS_CONSENT = ElectiveConsent.LOGMEIN_CAMERA_SHARE_TERMS;
export const LOGMEIN_SCREEN_SHARE_TERMS_CONSENT = ElectiveConsent.LOGMEIN_SCREEN_SHARE_TERMS;

export const RECORD_ELECTIVE_CONSENT_MUTATION = graphql(`
  mutation recordElectiveConsent($input: RecordElectiveConsentInput!) {
    recordElectiveConsent(input: $input) {
      success
    }
  }
`);
