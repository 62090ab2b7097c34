/*
 * Draws a sideways strip of a season's late weeks, each with a mark for playoffs, final or
 * neither. The sport's usual first playoff week and the chosen settings fix where the strip
 * begins, and the season's length where it ends. Which mark a week gets is read from the list of
 * season weeks, and the strip scrolls to the start of the playoffs when its content is laid out.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { KEYS, localize } from '@/core/localisation';
import { FIRST_PLAYOFF_WEEK, getSeasonWeeks, type PlayoffSettings } from '@/rules/playoffs';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface PlayoffsWeekTableProps {
  sport: string;
  season: string;
  settings: PlayoffSettings;
}

/** The late weeks of a season, with those marked that these settings give to playoffs and final. */
export function PlayoffsWeekTable({ sport, season, settings }: PlayoffsWeekTableProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const strip = useRef<ScrollView>(null);
  const usual = FIRST_PLAYOFF_WEEK[sport];
  // An earlier start stretches the strip, a later one does not shorten it: with a usual week of
  // 15, a start of 14 gives 14, and 16 or none gives 15. A sport without a usual week gets an
  // empty strip.
  const first = usual && Math.min(usual, settings.playoff_week_start || usual);
  const last = getFantasyNumWeeksForSport(sport, season) ?? 0;
  // Both ends count: 15 to 17 makes 3 weeks. A season of unknown length gives a negative length,
  // which Array.from treats as 0.
  const weeks = first ? Array.from({ length: last - first + 1 }, (_, index) => first + index) : [];
  const leagueWeeks = getSeasonWeeks(sport, settings, season);

  // For a strip from week 15, a start in week 17 scrolls by 2 * 40 = 80. Without a start it goes
  // to the end.
  const showPlayoffs = () => {
    const { playoff_week_start: start } = settings;
    strip.current?.scrollTo({ x: ((start || last) - (first ?? 0)) * WEEK_WIDTH, animated: false });
  };

  const renderWeek = (week: number) => {
    // Week 1 sits at index 0. A week outside the list has no round and is marked as having no
    // playoffs.
    const { round, isChampionship } = leagueWeeks[week - 1] ?? {};
    const meaning = isChampionship ? 'final' : 'playoffs';
    return (
      <Center
        accessible
        aria-label={`Week ${week}: ${round ? meaning : 'no playoffs'}`}
        key={week}
        role="img"
        style={styles.week}
      >
        <AppText color={round ? theme.mint : theme.secondaryText} style={styles.text}>
          {week}
        </AppText>
        <Center style={styles.mark}>
          {round ? (
            <Picture size={20} source={isChampionship ? AppImages.crown : AppImages.playoff} />
          ) : (
            <Icon color={theme.gray400} name="close" size={18} />
          )}
        </Center>
      </Center>
    );
  };

  return (
    <Row>
      <View style={styles.labels}>
        <AppText color={theme.secondaryText} style={styles.text}>
          {localize(KEYS.common.week).toUpperCase()}
        </AppText>
        <AppText color={theme.secondaryText} style={styles.text}>
          {localize(KEYS.common.Playoffs).toUpperCase()}
        </AppText>
      </View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showPlayoffs}
        ref={strip}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        {weeks.map(renderWeek)}
      </ScrollView>
    </Row>
  );
}

/**
 * Used for the text lines and the marks alike, so that the two labels on the left stay level with
 * the two rows of the strip.
 */
const LINE = 28;
/**
 * Both the width of a week and the step of the scroll; the two must agree for the right week to
 * come into view.
 */
const WEEK_WIDTH = 40;

const themed = createThemedStyleSheet(() => ({
  labels: { paddingRight: 12 },
  week: { width: WEEK_WIDTH },
  text: { ...Fonts.Styles.Menu, lineHeight: LINE },
  mark: { height: LINE },
}));
