import { useState } from 'react';
import { messageStream } from '@/core/message_bus';
import { useAppNavigation } from '@/navigation';
import { useMessageBus } from '@/ui/hooks';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    league_week_selector: { select_week: { selectorType: WeekSelectorType; week: number } };
  }
}

/** Whose week a selector asks to change. Selectors of different types leave each other alone. */
export type WeekSelectorType = 'league' | 'team' | 'matchup' | 'stat_correction' | 'pick_modal';

const EVENT = { type: 'league_week_selector', action: 'select_week' } as const;

export const postWeekSelected = (selectorType: WeekSelectorType, week: number): void =>
  messageStream.onNext({ ...EVENT, selectorType, week });

/**
 * The week that a view shows: the one chosen with a selector of its type while its screen was in
 * front. It begins at the current week, and returns to it whenever that moves on.
 */
export function useSelectedWeek(selectorType: WeekSelectorType, currentWeek: number): number {
  const navigation = useAppNavigation();
  const [choice, setChoice] = useState({ week: currentWeek, currentWeek });
  if (choice.currentWeek !== currentWeek) setChoice({ week: currentWeek, currentWeek });

  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === EVENT.type && action === EVENT.action)
        .filter((event) => event.selectorType === selectorType && navigation.isFocused())
        .subscribe(({ week }) => setChoice((held) => ({ ...held, week }))),
    [navigation, selectorType],
  );
  return choice.week;
}
