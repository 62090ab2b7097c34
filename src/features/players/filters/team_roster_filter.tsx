/*
 * Draws a chip that opens the sheet of teams and leaguemates, names the current choice and offers
 * to clear it. Only whether the sheet is open is kept here; the choice itself comes from the owner
 * and goes back through the callback. Picking, unpicking and clearing all pass through one
 * function, which closes the sheet before it reports.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { getTeams } from '@/state/team';
import { Touchable } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { chipStyles, getHighlight } from '@/ui/options';
import { BottomSheetModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { type FilterChoice, NO_FILTER, TeamRosterChoices } from './team_roster_choices';
import { useLeaguemates } from './use_leaguemates';

export interface TeamRosterFilterProps {
  sport: string;
  leagueId?: string;
  /** Gives the highlight its colour, in place of the sport. */
  gameType?: string;
  /** The owner keeps the choice, and hands it back as these two. */
  filterType?: FilterChoice[0];
  filterValue?: FilterChoice[1];
  /**
   * Gets the pair as two arguments, so an owner that stores the pair has to gather them again.
   */
  onSelectFilter?: (...choice: FilterChoice) => void;
  /**
   * Takes the leaguemates out of the sheet; a roster that is already chosen is still named on the
   * chip.
   */
  disableFilterByRoster?: boolean;
}

/** The chip that narrows a list to one roster of the league, or to one team of the sport. */
export function TeamRosterFilter(props: TeamRosterFilterProps) {
  const { sport, leagueId, filterType, filterValue, onSelectFilter } = props;
  const theme = useAppTheme();
  const { chip, label: labelStyle } = chipStyles.useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);
  const leaguemates = useLeaguemates(leagueId);
  // The selector returns the store's own map and the keys are taken outside it, because an array
  // built within would be new at each store change and redraw the chip. Sorting in place touches
  // just this fresh array.
  const teams = Object.keys(useAppSelector(({ team }) => team.teamsMap[sport]) ?? {}).sort();
  // Wanted only while no team of the sport is held.
  useLoadWhenMissing(
    `teams ${sport}`,
    (dispatch) => dispatch(getTeams(sport, true)),
    teams.length === 0,
  );

  const open = () => {
    AnalyticsTracker.trackLeagueResearch('open_team_and_roster_filter');
    setIsOpen(true);
  };
  const choose = (choice: FilterChoice) => {
    setIsOpen(false);
    // An empty choice is reported at once and not tracked. A choice of ['team', 'BOS'] is tracked
    // as filter_by_team and then reported as ('team', 'BOS') from a timer.
    if (!choice[0]) return onSelectFilter?.(...choice);
    AnalyticsTracker.trackLeagueResearch(`filter_by_${choice[0]}`);
    // The sheet starts to leave before the list does its work.
    setTimeout(() => onSelectFilter?.(...choice));
  };

  const isSet = Boolean(filterValue);
  // The chip also lights up while the sheet is open, before anything is chosen.
  const isLit = isSet || isOpen;
  const color = isLit ? theme.primaryText : theme.gray300;
  // A roster's value is a bare number, so its owner's name is looked up; a team's value is its own
  // label. If the roster isn't found, the chip shows the icon without text and the accessibility
  // label falls back to the general wording.
  const label =
    filterType === 'roster'
      ? leaguemates.find(({ rosterId }) => rosterId === filterValue)?.name
      : filterValue;
  // The clear button stands beside the opening one and not inside it, so that pressing it doesn't
  // open the sheet as well.
  return (
    <View style={[chip, styles.chip, isLit && getHighlight(props)]}>
      <Touchable
        accessibilityLabel={`Filter by ${label ?? 'team or leaguemate'}`}
        hitSlop={10}
        onPress={open}
        style={styles.part}
      >
        <Icon color={color} name="filter" size={16} />
        {!!label && (
          <AppText color={color} numberOfLines={1} style={[labelStyle, styles.label]}>
            {label}
          </AppText>
        )}
      </Touchable>
      {isSet && (
        <Touchable
          accessibilityLabel="Clear filter"
          hitSlop={10}
          onPress={() => choose(NO_FILTER)}
          style={styles.part}
        >
          <Icon color={color} name="close" size={14} />
        </Touchable>
      )}
      <BottomSheetModal
        isVisible={isOpen}
        label="Filter By"
        onClose={() => setIsOpen(false)}
        padding={0}
        paddingBottom={0}
        paddingTop={0}
      >
        <TeamRosterChoices
          chosen={filterValue}
          leaguemates={props.disableFilterByRoster ? [] : leaguemates}
          onChoose={choose}
          sport={sport}
          teams={teams}
        />
      </BottomSheetModal>
    </View>
  );
}

/**
 * The label is held to 44 and one line, so a long name is cut short instead of stretching the
 * chip.
 */
const styles = StyleSheet.create({
  chip: { minWidth: 32, paddingHorizontal: 0 },
  part: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 7,
  },
  label: { maxWidth: 44 },
});
