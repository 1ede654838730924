import { remember } from '../phone/remember';

const build = remember('build', () => ({ lacks: [] as string[] }));

export const isInBuild = (nativeName: string): boolean => !build.get().lacks.includes(nativeName);

export const controls = {
  /** Plays a build without these native modules: `phone.availability.lack('QuenbyDiagnostics')` */
  lack: (...nativeNames: string[]) => build.change({ lacks: nativeNames }),
};
