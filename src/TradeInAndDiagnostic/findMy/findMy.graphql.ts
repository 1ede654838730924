/*
 * Asks whether Find My is on for one IMEI.
 */
import { graphql } from '@/services/graphql/graphql';

export const FMIP_QUERY = graphql(`
  query findMyIphone($imei: String!) {
    findMyIphone(imei: $imei) {
      fmipEnabled
    }
  }
`);
