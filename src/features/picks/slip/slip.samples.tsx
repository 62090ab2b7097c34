import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { getUniqueIdForLineGroup, isSamePlayer, type LineGroup } from '@/rules/picks';
import { myCurrenciesAndTransactions } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import type { Samples } from '@/ui/samples';
import { useAppTheme } from '@/ui/theme';
import { PicksService } from '../lines/picks_service';
import { PreGameOverUnderDataHandler } from '../lines/pre_game_over_under_data_handler';
import { entrySlip } from './entry_slip';
import { EntrySlipSheet } from './entry_slip_sheet';
import { MaxDynamicPayoutModal } from './max_dynamic_payout_modal';
import { type SelectedLine, tellPicks, usePicksEvents } from './picks_events';

const teamOf = ({ options }: LineGroup) => options[0]?.subject?.team;

/** One line of each of some players, no two of one team. */
function choose(groups: readonly LineGroup[], count: number): LineGroup[] {
  const chosen: LineGroup[] = [];
  for (const group of groups) {
    const isNew = !chosen.some(
      (other) => isSamePlayer(other, group) || teamOf(other) === teamOf(group),
    );
    if (chosen.length < count && isNew && group.status === 'active') chosen.push(group);
  }
  return chosen;
}

/** As if it had stood at another value when it was picked. */
const moveBack = (group: LineGroup): LineGroup => ({
  ...group,
  options: group.options.map((option) => ({ ...option, outcome_value: option.outcome_value - 2 })),
});

function fill(groups: readonly LineGroup[]) {
  const { resetStateContext, setSlipState } = entrySlip.read();
  const keyed = groups.map((group) => [getUniqueIdForLineGroup(group), group] as const);
  resetStateContext();
  setSlipState({
    lineGroupsMap: Object.fromEntries(keyed),
    lineIdsMap: Object.fromEntries(
      keyed.map(([key, { options }], index) => [key, options[index % 2].line_id]),
    ),
  });
  tellPicks('toggle_slip', { isVisible: true });
}

/** Plays the part of the picks' tab. */
function Picks() {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const { data: nfl } = PicksService.Hooks.useLineGroupsMapForSport('nfl');
  const { data: nba } = PicksService.Hooks.useLineGroupsMapForSport('nba');
  const [isSlipShown, setIsSlipShown] = useState(false);
  const [isAtMost, setIsAtMost] = useState(false);
  const [heldLine, setHeldLine] = useState<SelectedLine>();
  usePicksEvents({
    toggle_slip: (data) => setIsSlipShown((was) => data?.isVisible ?? !was),
    toggle_max_payout_modal: (line) => {
      setHeldLine(line);
      setIsAtMost(true);
    },
  });
  useEffect(() => {
    dispatch(myCurrenciesAndTransactions());
  }, [dispatch]);

  const football = Object.values(nfl ?? {});
  const basketball = Object.values(nba ?? {});
  const fillings = {
    'One player': () => choose(football, 1),
    'Two sports': () => [...choose(football, 2), ...choose(basketball, 2)],
    'A moved line': () =>
      choose(basketball, 8).map((group, index) => (index === 5 ? moveBack(group) : group)),
  };
  return (
    <>
      <PreGameOverUnderDataHandler />
      {Object.entries(fillings).map(([name, list]) => (
        <GradientButton
          disable={!nfl || !nba}
          gradient={theme.gradients.lilac}
          key={name}
          onPress={() => fill(list())}
          text={name}
        />
      ))}
      <GradientButton onPress={() => setIsAtMost(true)} text="The highest payout" />
      <MaxDynamicPayoutModal
        isVisible={isAtMost}
        onClose={(showSlip) => {
          setIsAtMost(false);
          setIsSlipShown(showSlip);
        }}
        selectedLineInfo={heldLine}
      />
      <EntrySlipSheet
        isVisible={isSlipShown}
        onClose={() => setIsSlipShown(false)}
        onPlaced={() => setIsSlipShown(false)}
      />
    </>
  );
}

export const samples: Samples = { 'A slip with': Picks };
