/** A phone has a tray of its own. */
export const PushTray = () => null;
