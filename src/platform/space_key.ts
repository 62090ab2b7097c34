/** A phone's keyboard presses whatever has the focus by itself. */
export function letSpacePress(): void {}
