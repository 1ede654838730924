/** A test presses it with `phone.pressBack`. */
export function connectButton(_press: () => boolean): void {}
