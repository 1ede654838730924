interface Tour {
  /** How the names of the controls begin. Tabs are switched to; every other one opens a screen, which is left again. */
  names: readonly string[];
  times: number;
}

/** Runs in the page, which is many times quicker than pressing from outside. */
export async function openAndClose({ names, times }: Tour): Promise<void> {
  const { navigation, pending } = window.probes;
  const route = () => navigation?.getCurrentRoute()?.key;
  const frame = () => new Promise(requestAnimationFrame);
  const control = (name: string) =>
    [...document.querySelectorAll<HTMLElement>('button, a, [role=button]')].find(
      (one) =>
        (one.ariaLabel ?? one.textContent).startsWith(name) &&
        one.checkVisibility() &&
        !one.closest('[aria-hidden=true]'),
    );

  async function until<Found>(what: string, find: () => Found): Promise<NonNullable<Found>> {
    for (const end = Date.now() + 20_000; Date.now() < end; await frame()) {
      const found = find();
      if (found) return found;
      // A tip lies over a tab that is new to the user.
      control('Got It')?.click();
    }
    throw new Error(`Waited in vain for ${what} at: ${document.body.textContent}`);
  }

  for (let round = 0; round < times; round++) {
    for (const name of names) {
      const way = await until(`"${name}"`, () => control(name));
      const home = route();
      way.click();
      if (way.role === 'tab') await until(`the tab "${name}"`, () => control(name)?.ariaSelected === 'true');
      else await until(`the screen of "${name}"`, () => route() !== home);
      // Later rounds leave a screen while it is still asking, which is where a clean-up is forgotten most easily.
      for (let calm = 0; calm < (round === 0 ? 5 : 1); calm++) {
        await frame();
        if (round === 0) await until(`the answers to "${name}"`, () => pending.size === 0);
      }
      if (way.role === 'tab') continue;
      navigation?.goBack();
      await until(`the way back from "${name}"`, () => route() === home);
    }
  }
}
