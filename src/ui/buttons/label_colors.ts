/** What stands on a gradient, by the button's `type`. */
export const labelColors = { light: '#ffffff', dark: '#102131' };
