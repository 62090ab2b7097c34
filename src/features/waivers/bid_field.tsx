import { showToast } from '@/core/message_bus';
import { getRemainingBudget, isFaabLeague, validateWaiverBid } from '@/rules/waivers';
import type { LeagueSettings, Roster } from '@/state/league';
import { DollarInput } from '@/ui/inputs';
import { useOwnTeam } from './own_team';

/** An empty field stands for the smallest bid, which it shows once it is left. */
export const readBid = (text: string, settings: LeagueSettings) =>
  Number(text || (settings.waiver_bid_min ?? 0));

/** Says what is wrong with a bid, if anything is. */
export function checkBid(bid: number, settings: LeagueSettings, team: Roster | undefined): boolean {
  const used = team?.settings?.waiver_budget_used;
  const { isValid, message } = validateWaiverBid(bid, settings, used);
  if (!isValid) showToast({ icon: 'error', text: message ?? '' });
  return isValid;
}

interface BidFieldProps {
  leagueId: string;
  label: string;
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
}

/** A bid out of what the user's team has left; nothing in a league that doesn't bid. */
export function BidField({ leagueId, ...field }: BidFieldProps) {
  const { league, roster } = useOwnTeam(leagueId);
  if (!roster?.settings || !isFaabLeague(league?.settings)) return null;
  const remaining = getRemainingBudget(league?.settings, roster.settings);
  const min = league?.settings.waiver_bid_min ?? 0;
  const subText = `$${remaining} remaining ${min > 0 ? `($${min} min)` : ''}`.trim();
  return <DollarInput {...field} max={remaining} min={min} subText={subText} />;
}
