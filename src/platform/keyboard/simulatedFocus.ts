/** A test raises it with `phone.keyboard.show`. */
export function followFocus(_tell: (isVisible: boolean) => void): void {}
