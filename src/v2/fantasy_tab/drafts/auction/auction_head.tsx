/** Stands above the panel's tabs in an auction: the player, the offers, and the user's own. */
export function AuctionHead() {
  return null;
}
