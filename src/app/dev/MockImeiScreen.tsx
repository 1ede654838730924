/*
 * Shows the stored IMEI as one centred line, with nothing after the label while there is none.
 */
import { useAnswer } from '@/services/helpers/useAnswer';
import { getImei } from '@/services/imeiStore';
import { Body } from '@/ui/text/typography';

export function MockImeiScreen() {
  const [imei] = useAnswer(getImei, '');
  const line = `Imei: ${imei ?? ''}`;
  return <Body style={{ padding: 24, textAlign: 'center' }}>{line}</Body>;
}
