import { network } from '@/platform/network';

export const isNetworkConnected = async (): Promise<boolean> => (await network.fetch()).isConnected === true;

/** Whether or not the internet can be reached through it. */
export const isWiFiConnected = async (): Promise<boolean> => (await network.fetch()).type === 'wifi';
