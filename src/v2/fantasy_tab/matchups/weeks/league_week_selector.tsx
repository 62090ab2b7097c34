/*
 * Shows a league's week and lets the user step to the next or previous one or pick another from a
 * list. The week itself is a prop: the arrows and two of the pickers post the choice under `type`,
 * and the label changes once the owner passes the new week down. `type` also decides which picker
 * a tap on the label opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal } from '@/core/message_bus';
import { type RootState, useAppSelector } from '@/core/store';
import { getSeasonWeeks } from '@/rules/playoffs';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, getMainColorForSport } from '@/ui/theme';
import { describeWeekDates, SelectWeekModal } from '@/ui/weeks';
import { dayjs } from '@/utils/dates';
import { useLeagueValue } from '../../hooks';
import { postWeekSelected, type WeekSelectorType } from './week_events';

interface LeagueWeekSelectorProps {
  leagueId: string;
  sport: string;
  week: number;
  type: WeekSelectorType;
  /** Whose opponents the picker lists; the user's own, unless given. */
  userId?: string | null;
  /**
   * Reaches the `select_week` modal only; the other two pickers aren't given it.
   */
  displayUntilWeek?: number;
  disableExtraRightPadding?: boolean;
}

const ARROWS = {
  previous: { step: -1, icon: 'chevron-back', label: KEYS.leagueDetail.previousWeek },
  next: { step: 1, icon: 'chevron-forward', label: KEYS.leagueDetail.nextWeek },
} as const;

/** A basketball week runs from Monday on. The calendar knows only the present season's days. */
function getWeekDates({ league, sportInfo }: RootState, leagueId: string, week: number) {
  const { sport, season } = league.leaguesMap[leagueId] ?? {};
  // Without a start date, or for another sport or season, this is falsy and the label goes without
  // dates.
  const start =
    sport === 'nba' && season === sportInfo.nba?.season && sportInfo.nba?.season_start_date;
  if (!start || week < 1) return undefined;
  const day = dayjs(start).add(week - 1, 'week');
  // Steps back to the Monday of that week. `day()` counts from Sunday as 0, so a Tuesday gives (2
  // + 6) % 7 = 1 day back, a Monday 0 and a Sunday 6.
  return describeWeekDates(day.subtract((day.day() + 6) % 7, 'day'), '-').toUpperCase();
}

/** A league's week between two arrows. It only asks: whoever holds the week hears it on the bus. */
export function LeagueWeekSelector(props: LeagueWeekSelectorProps) {
  const { leagueId, sport, week, type, userId, displayUntilWeek } = props;
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const dates = useAppSelector((state) => getWeekDates(state, leagueId, week));
  // Sets where the next arrow ends: with 17 weeks it is there up to week 16. Until the league is
  // in the store, the count rests on empty settings.
  const totalWeeks = useLeagueValue(
    leagueId,
    (league) => getSeasonWeeks(sport, league?.settings ?? {}, league?.season).length,
  );
  const color = getMainColorForSport(sport);
  const onSelect = (chosen: number) => postWeekSelected(type, chosen);
  const picker = { leagueId, sport, selected: week, isAllowPlayoffWeeks: true };

  const openWeeks = () =>
    openGlobalModal({
      modal: 'select_week',
      modalPosition: 'bottom',
      modalParams: { ...picker, displayUntilWeek, onSelect },
    });
  // Gets `type` in place of `onSelect`, so a choice made there doesn't come back through this
  // component.
  const openSchedule = () =>
    openGlobalModal({
      modal: 'select_week_with_schedule',
      modalParams: { ...picker, type, userId },
    });
  // A `Record` over the whole type, so that a new kind of selector won't compile until it has a
  // picker.
  const openers: Record<WeekSelectorType, () => void> = {
    league: openWeeks,
    stat_correction: openWeeks,
    // The one picker drawn by this component itself, below, instead of through `openGlobalModal`.
    pick_modal: () => setIsPickerOpen(true),
    team: openSchedule,
    matchup: openSchedule,
  };

  const renderArrow = (name: keyof typeof ARROWS, isShown: boolean) => {
    const { step, icon, label } = ARROWS[name];
    // An empty box of the arrow's size keeps the label from shifting at the first and last week.
    if (!isShown) return <View style={styles.arrow} />;
    return (
      <Touchable
        aria-label={localize(label)}
        onPress={() => onSelect(week + step)}
        style={styles.arrow}
      >
        <Icon color={color} name={icon} size={14} />
      </Touchable>
    );
  };

  return (
    <Row style={!props.disableExtraRightPadding && styles.padded}>
      {renderArrow('previous', week > 1)}
      <Touchable onPress={openers[type]} style={styles.label}>
        <AppText aria-live="polite" color={color} style={Fonts.Styles.Menu}>
          {localize(KEYS.common.weekNumber, { week }).toUpperCase()}
        </AppText>
        {dates && (
          <AppText color={color} style={Fonts.Styles.FootnoteBold}>
            {dates}
          </AppText>
        )}
      </Touchable>
      {renderArrow('next', week < totalWeeks)}
      {isPickerOpen && (
        <SelectWeekModal {...picker} onClose={() => setIsPickerOpen(false)} onSelect={onSelect} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  padded: { paddingRight: 6 },
  arrow: { width: 34, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { minWidth: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
});
