/** One team's claim, as a message about a run of the waivers tells it. */
export interface WaiverClaim {
  status?: string;
  user?: { user_id: string } | null;
  adds?: readonly { player_id: string }[] | null;
  settings?: { waiver_bid?: number | null } | null;
  /** `notes` says why it failed. */
  metadata?: { notes?: string | null } | null;
  seq?: number | null;
}

export interface WaiverResult<Claim> {
  complete: Claim;
  /** One for each of the other managers, the highest bid first. */
  failed: Claim[];
  rosterId: string;
}

const getBid = (claim: WaiverClaim) => claim.settings?.waiver_bid ?? 0;
const getTurn = (claim: WaiverClaim) =>
  claim.seq === undefined ? -getBid(claim) : (claim.seq ?? 0);

/** Who won each claimed player and who did not, in the order in which they were awarded. */
export function parseWaiverTransactions<Claim extends WaiverClaim>(
  summaries: readonly { transactions_by_roster?: Readonly<Record<string, Claim>> | null }[] = [],
): WaiverResult<Claim>[] {
  const byPlayer = new Map<string, [rosterId: string, claim: Claim][]>();
  for (const summary of summaries) {
    const [entry] = Object.entries(summary.transactions_by_roster ?? {});
    const playerId = entry?.[1].adds?.[0]?.player_id;
    if (playerId) byPlayer.set(playerId, [...(byPlayer.get(playerId) ?? []), entry]);
  }
  const results = [...byPlayer.values()].flatMap((entries) => {
    const winner = entries.findLast(([, claim]) => claim.status !== 'failed');
    if (!winner) return [];
    const [rosterId, complete] = winner;
    const listed = new Set([complete.user?.user_id]);
    const failed = entries
      .map(([, claim]) => claim)
      .filter((claim) => claim.status === 'failed')
      .sort((one, other) => getBid(other) - getBid(one))
      .filter(({ user }) => user && !listed.has(user.user_id) && listed.add(user.user_id));
    return { complete, failed, rosterId };
  });
  return results.sort((one, other) => getTurn(one.complete) - getTurn(other.complete));
}
