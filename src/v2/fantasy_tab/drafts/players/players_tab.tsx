/** The players of the pool, to be drafted or queued. */
export function PlayersTab() {
  return null;
}
