/** Whom each team of an auction has bought, and for how much. */
export function ResultsTab() {
  return null;
}
