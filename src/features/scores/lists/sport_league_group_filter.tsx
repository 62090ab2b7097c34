/*
 * Shows a panel with the league groups of a sport, of which one can be chosen. The teams are
 * loaded for the sport and turned into groups by listLeagueGroups, and each group becomes a row
 * with a checkbox. A press goes through choose, which marks the row, tells the caller and may
 * close the panel. Where the caller wants them, GamesWithLines adds the number of games to each
 * row.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TeamService } from '@/core/services';
import { useSportLeagueGroupsToNumGamesWithLinesMap } from '@/features/picks/lines/picks_hooks';
import { useAppNavigation } from '@/navigation';
import { listLeagueGroups } from '@/rules/games';
import { CloseIconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { OverlayModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { counted } from '@/utils/text';

const { useTeamsBySport } = TeamService.Hooks;

interface SportLeagueGroupFilterProps {
  sport: string;
  /** The group that is chosen at first; without one, all games are shown. */
  currentFilterForSport?: string;
  /**
   * Called at each press, also on the group that is chosen already. A groupKey of undefined stands
   * for no filter.
   */
  onFilterChanged?: (sport: string, groupKey: string | undefined) => void;
  /** Whether a choice closes the panel; some callers move on by themselves. */
  manualGoBack?: boolean;
  /** For the picks: how many games of each group have something to pick. */
  showNumGamesWithLines?: boolean;
}

/**
 * The panel's part of the window's height: 616 in a window 800 high. It is worked out in each
 * render, so it follows a window that changes its size.
 */
const PANEL_SHARE = 0.77;

/** Narrows a college sport's games down to its best teams or to one conference. */
export function SportLeagueGroupFilter({
  sport,
  currentFilterForSport,
  onFilterChanged,
  manualGoBack,
  showNumGamesWithLines = false,
}: SportLeagueGroupFilterProps) {
  const styles = themed.useThemedStyles();
  const { mint, gray400, primaryText } = useAppTheme();
  const navigation = useAppNavigation();
  const { height } = useAppWindowDimensions();
  const { data } = useTeamsBySport(sport);
  // An empty string becomes undefined, so both mean that no group is chosen. The prop is read at
  // the first render alone; after that the panel keeps its own choice.
  const [chosenKey, setChosenKey] = useState(currentFilterForSport || undefined);

  const choose = (groupKey: string | undefined) => {
    setChosenKey(groupKey);
    onFilterChanged?.(sport, groupKey);
    // Comes last, so that the caller has heard of the choice before the panel goes. Without
    // manualGoBack the panel stays open until the caller or the close button leaves it.
    if (manualGoBack) leaveScreen(navigation);
  };
  // The title row must stay the first child of the scroll view, since stickyHeaderIndices names it
  // by its place.
  return (
    <OverlayModal
      contentContainerStyle={[styles.panel, { height: PANEL_SHARE * height }]}
      label="Filter by league"
    >
      <View style={styles.grip} />
      <DragScrollView
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        role="radiogroup"
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[0]}
      >
        <Row style={styles.header}>
          <AppText accessibilityRole="header" style={styles.title}>
            Filter by league
          </AppText>
          <CloseIconButton
            color={primaryText}
            onPress={() => leaveScreen(navigation)}
            size={24}
            style={styles.close}
          />
        </Row>
        {listLeagueGroups(sport, data?.teams ?? []).map(({ groupKey, displayName }) => {
          // A group without a key is marked when nothing is chosen, as both sides are undefined
          // then.
          const isChosen = groupKey === chosenKey;
          return (
            <OptionPressable
              key={displayName}
              onPress={() => choose(groupKey)}
              selected={isChosen}
              style={styles.option}
            >
              <AppText style={styles.name}>{displayName}</AppText>
              {showNumGamesWithLines && <GamesWithLines groupKey={groupKey} sport={sport} />}
              <Icon
                color={isChosen ? mint : gray400}
                name={isChosen ? 'checkbox' : 'square-outline'}
                size={24}
              />
            </OptionPressable>
          );
        })}
      </DragScrollView>
    </OverlayModal>
  );
}

/**
 * A component of its own, so that its hook runs just for rows that show a count. A group without a
 * key is counted under "all".
 */
function GamesWithLines({ sport, groupKey = 'all' }: { sport: string; groupKey?: string }) {
  const styles = themed.useThemedStyles();
  const { data } = useSportLeagueGroupsToNumGamesWithLinesMap(sport, [groupKey]);
  const count = data[groupKey];
  // The double negation turns a count of 0 into false. A bare 0 would be drawn as text outside of
  // a text element, which React Native does not allow.
  return !!count && <AppText style={styles.count}>{counted(count, 'game')}</AppText>;
}

/**
 * The header has the panel's own background, so that rows scrolling beneath it don't show through.
 */
const themed = createThemedStyleSheet((theme) => ({
  panel: { paddingHorizontal: 24, backgroundColor: theme.backgroundCard },
  grip: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginTop: 8,
    borderRadius: 4,
    backgroundColor: theme.gray400,
  },
  list: { paddingBottom: 48 },
  header: { backgroundColor: theme.backgroundCard },
  title: { ...Fonts.Styles.H4, flex: 1, paddingVertical: 16, color: theme.primaryText },
  // Its picture ends where the boxes below do.
  close: { marginRight: -10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 24,
    paddingVertical: 14,
    outlineOffset: -2,
  },
  name: { ...Fonts.Styles.Body1, flex: 1, color: theme.primaryText },
  count: { ...Fonts.Styles.Body1, color: theme.secondaryText },
}));
