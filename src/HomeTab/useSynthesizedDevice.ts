/*
 * Describes the phone the app runs on in the shape of a home's device. The first render knows only
 * the model; the brand follows when the hardware lookup is done, and the device is then drawn
 * anew.
 */
import { useEffect, useState } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { useAppInstall } from '@/services/account/useAppInstall';
import { ignore } from '@/services/helpers/ignore';
import { getBrandAndModel } from '@/services/registration/hardwareInfo';

/** This phone, described as the devices of a home are. */
export interface SynthesizedDevice {
  bestMake: string;
  bestModel: string;
  bestType: 'MOBILE';
  nickname: string | null;
  name: string;
  showAlerts: true;
  category: 'MOBILE';
}

/**
 * An empty nickname also gives way to brand and model in `name`. Until the brand is known, `trim`
 * removes the leading blank, so '' and 'X1' give 'X1'.
 */
export function useSynthesizedDevice(): SynthesizedDevice {
  const nickname = useAppInstall()?.friendlyModelName ?? null;
  const { brand, model } = useBrandAndModel();
  return {
    bestMake: brand,
    bestModel: model,
    bestType: 'MOBILE',
    nickname,
    name: nickname || `${brand} ${model}`.trim(),
    showAlerts: true,
    category: 'MOBILE',
  };
}

/** The phone takes a moment to tell its maker. */
function useBrandAndModel() {
  const [hardware, setHardware] = useState(() => ({ brand: '', model: deviceInfo.getModel() }));
  useEffect(() => {
    // If the lookup fails, the model from `deviceInfo` stays, with an empty brand.
    getBrandAndModel().then(setHardware, ignore);
  }, []);
  return hardware;
}
