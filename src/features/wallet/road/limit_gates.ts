import type { LimitIdentifier } from '@/constants/play_limits';
import { toReasons } from '@/core/api';
import { ask, showAlert } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { formatMoney } from '@/rules/wallet';
import { checkResponsibleGamingLimits, getLimitsOnPlay } from '@/state/responsible_gaming';
import { counted } from '@/utils/text';

/** A pair of limits that one amount is held against: the alert asks, the block stops. */
export interface LimitGate {
  block: LimitIdentifier;
  alert: LimitIdentifier;
  name: string;
  /** What would go over the limit. */
  tell: (limit: number) => string;
  /** What is held against the limit, where it isn't the payment's amount. */
  count?: number;
}

export const DEPOSIT_LIMITS: LimitGate[] = [
  {
    block: 'limit_deposit_block',
    alert: 'limit_deposit_alert',
    name: 'Deposit',
    tell: (limit) =>
      `This deposit would exceed your monthly deposit limit of ${formatMoney(limit)}.`,
  },
];

export const ENTRY_LIMITS: LimitGate[] = [
  {
    block: 'limit_contest_fee_block',
    alert: 'limit_contest_fee_alert',
    name: 'Entry Fee',
    tell: (limit) => `This entry would exceed your limit of ${formatMoney(limit)} for a contest.`,
  },
  {
    block: 'limit_contest_entry_block',
    alert: 'limit_contest_entry_alert',
    name: 'Entry',
    tell: (limit) => `This entry would exceed your daily limit of ${counted(limit, 'contest')}.`,
    count: 1,
  },
];

type Answer = { isPassed: boolean; error?: string };

/** Asks the server only for limits that are set. When it can't tell, nothing goes past them. */
export const passLimits =
  (gates: readonly LimitGate[], amount: number): Operation<Promise<Answer>> =>
  async (dispatch, getState) => {
    const limits = getLimitsOnPlay(getState());
    const concerned = gates.filter(({ block, alert }) => limits[block] || limits[alert]);
    if (concerned.length === 0) return { isPassed: true };

    const planned = concerned.flatMap(({ block, alert, count = amount }) => [
      { identifier: block, amount: count },
      { identifier: alert, amount: count },
    ]);
    const { failed, errors } = await dispatch(checkResponsibleGamingLimits(planned));
    if (errors || !failed) return { isPassed: false, error: toReasons(errors ?? [])[0] };

    const blocked = concerned.find(({ block }) => failed.includes(block));
    if (blocked) {
      const message = blocked.tell(limits[blocked.block]?.amount ?? 0);
      await showAlert({ title: `${blocked.name} Limit Reached`, message });
      return { isPassed: false };
    }
    for (const { alert, name, tell } of concerned.filter((gate) => failed.includes(gate.alert))) {
      const goesOn = await ask({
        title: `${name} Alert`,
        message: `${tell(limits[alert]?.amount ?? 0)} Would you like to proceed?`,
        confirm: 'Continue',
      });
      if (!goesOn) return { isPassed: false };
    }
    return { isPassed: true };
  };
