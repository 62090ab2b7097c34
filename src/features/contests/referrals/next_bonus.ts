import { REFERRAL_BONUSES, REFERRAL_CAP, REFERRAL_CREDIT } from '@/rules/wallet';

export const findNextBonus = (count: number) =>
  REFERRAL_BONUSES.find((bonus) => bonus.count > count);

/** What the box under the ladder says to somebody with so many friends. */
export function describeNextBonus(count: number): { text: string; isReached?: boolean } {
  const reached = REFERRAL_BONUSES.find((bonus) => bonus.count === count);
  if (reached) {
    return { text: `🎉 Congrats! You got $${reached.amount} bonus credit.`, isReached: true };
  }
  const next = findNextBonus(count);
  return count > 0 && next
    ? { text: `${next.count - count} more for $${next.amount} bonus.` }
    : { text: `Get $${REFERRAL_CREDIT} per referral*\nEarn a bonus for every 5 referrals.` };
}

/** How far the bar has grown, from 0 to 1. A little always shows. */
export function getLadderProgress(count: number): number {
  if (count === 0) return 0.03;
  const friends = count === 1 || count >= REFERRAL_CAP ? count : count - 1;
  return Math.min(friends / REFERRAL_CAP, 1);
}
