/** What the draft's state asks of the user, between header and board. */
export function DraftBanners() {
  return null;
}
