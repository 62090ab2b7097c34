/** What each team has drafted. */
export function TeamTab() {
  return null;
}
