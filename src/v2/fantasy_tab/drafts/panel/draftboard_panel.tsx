/** Lies over the board's lower part: players, queue, teams and chat. */
export function DraftboardPanel(_props: { defaultTab?: string }) {
  return null;
}
