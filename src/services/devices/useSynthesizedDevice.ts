/*
 * Describes this phone in the shape of a connected device, from the install's data and the
 * hardware's answers. Until the maker is known, `brand` is empty and the model is the one meant
 * for servers.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { useAppInstall } from '../account/useAppInstall';
import { useAnswer } from '../helpers/useAnswer';
import { getBrandAndModel, getModelForServers } from '../registration/hardwareInfo';
import { deviceNameFormatter } from './deviceNameFormatter';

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

export function useSynthesizedDevice(): SynthesizedDevice {
  const nickname = useAppInstall()?.friendlyModelName ?? null;
  // The phone takes a moment to tell its maker.
  const [{ brand, model }] = useAnswer(getBrandAndModel, { brand: '', model: getModelForServers() });
  // An empty nickname is passed on as it is, but `name` then falls back to maker and model.
  return {
    bestMake: brand,
    bestModel: model,
    bestType: 'MOBILE',
    nickname,
    name: nickname || deviceNameFormatter({ bestMake: brand, bestModel: deviceInfo.getModel() }),
    showAlerts: true,
    category: 'MOBILE',
  };
}
