/** The players whom the user wants next. */
export function QueueTab() {
  return null;
}
