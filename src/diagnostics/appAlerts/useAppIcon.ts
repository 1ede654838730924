import { useEffect, useState } from 'react';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ignore } from '@/services/helpers/ignore';

/** The picture of an installed app, once the phone has told it. */
export function useAppIcon(packageName?: string): string | undefined {
  const [icon, setIcon] = useState<{ packageName: string; uri: string }>();
  useEffect(() => {
    if (!packageName) return;
    QuenbySdk.getPackageIconPngBase64(packageName).then(
      (png) => setIcon({ packageName, uri: `data:image/png;base64,${png}` }),
      ignore,
    );
  }, [packageName]);
  return icon?.packageName === packageName ? icon?.uri : undefined;
}
