/*
 * Turns a league's season into a list of weeks, of which those in the playoffs carry a suffix and
 * may be barred. The league and the device's height come from the store, while the selected week
 * belongs to the caller. A choice closes the sheet first and is reported after that. The same
 * picker serves inside a sheet that is already open or wrapped in a modal of its own.
 */
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getSeasonWeeks, type SeasonWeek } from '@/rules/playoffs';
import { ChoiceList } from '../pickers';
import { closeThen, SheetCard, SwipeModal } from '../sheets';
import { getMainColorForSport } from '../theme';
import { WeekRow } from './week_row';

export interface WeekPickerProps {
  leagueId: string;
  /**
   * Stands in for the league's sport where the store lacks the league, but comes first when the
   * accent colour is picked.
   */
  sport?: string;
  selected?: number;
  /** Otherwise they are listed, but can't be chosen. */
  isAllowPlayoffWeeks?: boolean;
  /**
   * Inclusive: at 14, week 14 is listed and week 15 is not. Left out, it sets no limit.
   */
  displayUntilWeek?: number;
  onSelect: (week: number) => void;
  onClose: () => void;
}

const { weekNumber, weekSelector } = KEYS.common;

/**
 * The championship is tested first, so a final that also counts as a playoff round reads
 * "(Championship)". Round 2 of the playoffs gives "(Round 2)", and an ordinary week gives
 * undefined.
 */
export function describePlayoffWeek({
  isChampionship,
  isPlayoffs,
  round,
}: SeasonWeek): string | undefined {
  if (isChampionship) return '(Championship)';
  return isPlayoffs ? `(Round ${round})` : undefined;
}

/** Asks for a week of a league's season. */
export function WeekPicker({ displayUntilWeek = Infinity, ...props }: WeekPickerProps) {
  const league = useAppSelector((state) => state.league.leaguesMap[props.leagueId]);
  const height = useAppSelector((state) => state.device.height);
  const sport = league?.sport ?? props.sport ?? '';
  const accent = getMainColorForSport(props.sport ?? sport);

  const items = getSeasonWeeks(sport, league?.settings ?? {}, league?.season)
    .filter(({ value }) => value <= displayUntilWeek)
    .map((week) => {
      const suffix = describePlayoffWeek(week);
      // The suffix doubles as the sign of a playoff week. A text for ordinary weeks in
      // `describePlayoffWeek` would therefore bar them as well.
      const disable = !!suffix && !props.isAllowPlayoffWeeks;
      return {
        value: week.value,
        name: localize(weekNumber, { week: week.value }),
        suffix,
        disable,
      };
    });

  return (
    <SheetCard onClose={props.onClose} title={localize(weekSelector.selectWeek)}>
      <ChoiceList
        items={items}
        onSelect={(week) => closeThen(props.onClose, () => props.onSelect(week))}
        renderItem={(item, isSelected) => (
          <WeekRow {...item} accent={isSelected ? accent : undefined} />
        )}
        selectedValue={props.selected}
        style={{ maxHeight: height - 140 }}
      />
    </SheetCard>
  );
}

/** The picker in a sheet of its own, for a screen that draws it for as long as it is wanted. */
export function SelectWeekModal(props: WeekPickerProps) {
  // `visible` is constant, so the sheet is up for as long as this is mounted; the owner must
  // unmount it in `onClose`.
  return (
    <SwipeModal
      isBottomAlign
      isFluidHeight
      label={localize(weekSelector.selectWeek)}
      onClose={props.onClose}
      visible
    >
      <WeekPicker {...props} />
    </SwipeModal>
  );
}
