/*
 * Lays out the weekly report as a fixed header above one scrolling column of sections. The report
 * arrives whole as a prop and is handed on, either complete or in the parts that a section needs.
 * The best choices, the stars and the matchups hide themselves when their part is missing; the
 * popular picks and bans are tested here.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lolImages } from '@/assets/catalogues/lol';
import { KEYS, localize } from '@/core/localisation';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { LolWeeklyReport } from '@/rules/reports';
import { Picture } from '@/ui/images';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ReportSection } from '../../reports/report_parts';
import { getReportTitle } from '../../reports/report_record';
import { StandingsTable } from '../league/standings_table';
import { LolBestAndWorst } from './lol_best_and_worst';
import { LolFastFiveWeeklyReport } from './lol_fast_five_weekly_report';
import { LolLeagueAwards } from './lol_league_awards';
import { LolWeeklyReportBestPickAndBan } from './lol_weekly_report_best_pick_and_ban';
import { LolWeeklyReportHeroList } from './lol_weekly_report_hero_list';
import { LolWeeklyReportMatchups } from './lol_weekly_report_matchups';
import { LolWeeklyReportStars } from './lol_weekly_report_stars';

interface LolWeeklyReportScreenProps {
  report: LolWeeklyReport;
  sport: string;
  leagueId: string;
  /**
   * Serves the title alone. Matchups and standings go by `report.week`, so leaving this out
   * doesn't change them.
   */
  week?: number;
}

const texts = KEYS.weeklyReport;
/**
 * These are still groups of keys, not texts. `localize` is called on their `header` while drawing,
 * so the language is not settled when the module loads.
 */
const { popularPicks, popularBans } = texts.popularPicksAndBans;

/** A League of Legends league's whole week. What the report lacks is left out. */
export function LolWeeklyReportScreen(props: LolWeeklyReportScreenProps) {
  // The popular picks and bans are tested here because their headings are drawn here too: a test
  // inside `LolWeeklyReportHeroList` would leave a heading above nothing. `!!` turns a length of 0
  // into false, since React Native can't draw a bare 0 outside a text.
  const { report, sport, leagueId, week } = props;
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  // The page runs down to the bottom of the window, so the inset is added to the content's
  // padding: 34 gives 58, and the last table can be scrolled clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  // Leads from a roster id to its owner. It may be missing from a report; the stars and the choice
  // cards then show an empty name.
  const { roster_user_map: rosterUserMap } = report;
  return (
    <View style={styles.page}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title={getReportTitle(week)}
      />
      <ScrollView
        contentContainerStyle={[styles.sections, { paddingBottom: bottom + 24 }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        <LolFastFiveWeeklyReport
          sport={sport}
          leagueId={leagueId}
          rosterUserMap={rosterUserMap}
          bonusPlayers={report.fast_five}
        />
        <LolBestAndWorst report={report} />
        <LolWeeklyReportStars sport={sport} rosterUserMap={rosterUserMap} stars={report.stars} />
        <LolWeeklyReportBestPickAndBan
          sport={sport}
          rosterUserMap={rosterUserMap}
          bestBan={report.best_ban}
          bestPick={report.best_pick}
        />
        <LolLeagueAwards report={report} />
        <LolWeeklyReportMatchups leagueId={leagueId} sport={sport} report={report} />
        {!!report.tavolen_picks?.length && (
          <ReportSection
            mark={<Picture size={16} source={lolImages.icon_pick_bonus_blue} />}
            title={localize(popularPicks.header).toUpperCase()}
          >
            <LolWeeklyReportHeroList champions={report.tavolen_picks} sport={sport} />
          </ReportSection>
        )}
        {!!report.tavolen_bans?.length && (
          <ReportSection
            mark={<Picture size={16} source={lolImages.icon_ban_bonus_salmon} />}
            title={localize(popularBans.header).toUpperCase()}
          >
            <LolWeeklyReportHeroList champions={report.tavolen_bans} isBan sport={sport} />
          </ReportSection>
        )}
        <StandingsTable
          isWeeklyReport
          leagueId={leagueId}
          reportWeek={report.week}
          showStandingChanges
          value1Title="STREAK"
          value2Title="PICK%"
          value3Title="BAN%"
        />
      </ScrollView>
    </View>
  );
}

/**
 * On a wide window the column stops at 640 and stands in the middle. Its side padding of 16 is
 * what `CardStrip` takes back with a margin of -16, so the two have to change together.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  sections: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    gap: 24,
    paddingTop: 4,
    paddingHorizontal: 16,
  },
}));
