/*
 * Builds the settings rows for picks and bans in a League of Legends league, as plain data that a
 * form draws. Multipliers and the match choice carry their options as functions, while titles are
 * localized when the list is built. The last key is negative, so its switch stores 0 when on and 1
 * when off.
 */
import { KEYS, localize } from '@/core/localisation';
import { sportIsBestOf3 } from '@/rules/lol';
import type { League } from '@/state/league';
import type { SettingRow } from '../form/setting_row';

/**
 * A factor of 1.5 becomes value 1.5 with the name "1.5x".
 */
const times = (factors: readonly number[]) =>
  factors.map((value) => ({ value, name: `${value}x`, description: 'pts' }));

/** How picked and banned champions count. */
export function listPickAndBanRows(): SettingRow<League>[] {
  const texts = KEYS.league.lol.scoring;
  return [
    {
      key: 'pick_bonus',
      place: 'scoring',
      title: localize(texts.pickBonusForm),
      icon: 'leagueCheck',
      control: 'tiles',
      options: () => times([2, 1.5, 1.25]),
    },
    {
      key: 'ban_penalty',
      place: 'scoring',
      title: localize(texts.banPenaltyForm),
      icon: 'leagueCheck',
      control: 'tiles',
      options: () => times([0, 0.25, 0.5]),
    },
    {
      key: 'match_balance_type',
      title: localize(texts.bestOfThree.title),
      icon: 'balance',
      control: 'cards',
      fallback: 0,
      isShown: ({ sport }) => sportIsBestOf3(sport),
      // The stored value is the place in this array: standard is 0, which is also the fallback,
      // and twoHighestGames is 1. Reordering the two would change what saved leagues mean.
      options: () =>
        [texts.bestOfThree.standard, texts.bestOfThree.twoHighestGames].map((option, value) => ({
          value,
          name: localize(option.title),
          description: localize(option.description),
        })),
    },
    {
      key: 'disable_auto_picks',
      title: localize(texts.autoPickBan.title),
      description: localize(texts.autoPickBan.description),
      icon: 'autoPickBan',
      control: 'switch',
      fallback: 0,
      onValue: 0,
      offValue: 1,
    },
  ];
}
