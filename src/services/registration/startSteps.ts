import { isRegistered } from './registrationStorage';

export interface StartedInstall {
  id: string;
  lineNumber: string | null;
  /** The identity under which the device-metrics SDK knew this phone before. */
  legacyDeviceId?: string;
}

export interface SdkStarter {
  name: string;
  start(install: StartedInstall): Promise<unknown>;
}

/** The SDKs of the features, in the order in which they start. */
export interface SdkStarters {
  /** At every start of a registered install, and after its user has consented. */
  atStart: readonly SdkStarter[];
  /** Right after a new registration. */
  afterRegistration: readonly SdkStarter[];
}

/** Steps of the start-up don't depend on each other: one that fails is logged, and the next one runs. */
export async function attempt<Result>(
  name: string,
  step: () => Promise<Result>,
): Promise<Result | undefined> {
  try {
    return await step();
  } catch (error) {
    console.error(`Start-up, ${name}:`, (error as Error | undefined)?.message);
    return undefined;
  }
}

/** One after the other, for as long as the install is registered. */
export async function startSdks(starters: readonly SdkStarter[], install: StartedInstall): Promise<void> {
  for (const { name, start } of starters) {
    if (!(await isRegistered(install.id))) return;
    await attempt(name, () => start(install));
  }
}
