import { useEffect, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { getImei } from '@/services/imeiStore';
import { Body } from '@/ui/text/typography';

export function MockImeiScreen() {
  const [imei, setImei] = useState('');
  useEffect(() => {
    getImei().then((stored) => setImei(stored ?? ''), ignore);
  }, []);
  const line = `Imei: ${imei}`;
  return <Body style={{ padding: 24, textAlign: 'center' }}>{line}</Body>;
}
