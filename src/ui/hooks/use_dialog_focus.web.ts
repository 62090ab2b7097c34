import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** All that stands beside an element, or beside what it is in, but for what lies over every dialog. */
function findSurroundings(element: HTMLElement): HTMLElement[] {
  const parent = element.parentElement;
  if (!parent) return [];
  const beside = ([...parent.children] as HTMLElement[]).filter(
    (child) => child !== element && !child.dataset.aboveDialogs,
  );
  return [...beside, ...findSurroundings(parent)];
}

// Dialogs open above each other, and close in any order.
const dialogs = { open: [] as HTMLElement[], shutOut: [] as HTMLElement[] };

/** Leaves only the last of the open dialogs within reach. */
function setOpenDialogs(open: HTMLElement[]): void {
  for (const other of dialogs.shutOut) other.inert = false;
  const top = open.at(-1);
  dialogs.open = open;
  dialogs.shutOut = top ? findSurroundings(top).filter(({ inert }) => !inert) : [];
  for (const other of dialogs.shutOut) other.inert = true;
}

/** The screen reader says the name of the dialog, unless something in it has the focus already. */
function takeFocus(layer: HTMLElement): void {
  if (layer.contains(document.activeElement)) return;
  const dialog = layer.querySelector<HTMLElement>('[aria-modal]') ?? layer;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  dialog.focus({ preventScroll: true });
}

/**
 * While open, the layer that gets this reference has the keyboard and the screen reader to itself.
 * Then the focus goes back to where it was. With a new name it is another dialog, and the pressed
 * button may be gone with the old one.
 */
export function useDialogFocus(isOpen: boolean, name?: string) {
  const layer = useRef<View>(null);

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    const before = document.activeElement as HTMLElement | null;
    setOpenDialogs([...dialogs.open, element]);
    takeFocus(element);
    return () => {
      setOpenDialogs(dialogs.open.filter((other) => other !== element));
      before?.focus({ preventScroll: true });
    };
  }, [isOpen]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the name changes
  useEffect(() => {
    const top = dialogs.open.at(-1);
    if (top && top === (layer.current as unknown)) takeFocus(top);
  }, [name]);

  return layer;
}
