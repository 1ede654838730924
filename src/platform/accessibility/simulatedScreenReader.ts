/** Tests read `phone.received`; nobody listens. */
export function speak(_text: string): void {}

export function moveFocus(_element: unknown): void {}
