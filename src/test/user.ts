import { fireEvent, screen } from '@testing-library/react-native';

type Name = string | RegExp;

/** Presses the one button of that name, or whatever has the other role. */
export const press = (name: Name, role = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

/** Where several have the name. */
export const pressFirst = (name: Name, role = 'button') =>
  fireEvent.press(screen.getAllByRole(role, { name })[0]);

/** Waits for it to show, and then for whatever its handler returns. */
export const pressWhenShown = async (name: Name, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

export const typeInto = (label: Name, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
