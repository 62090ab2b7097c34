/*
 * Draws the written reports on whichever team or teams may fill one side of a matchup. The side
 * becomes a list of team codes; that list drives both the lookup in the store and the request made
 * when the lookup finds nothing. Once the answer is in the store the selector runs again, and each
 * news item with metadata goes to a report: summary first, then strengths, then weaknesses.
 * Nothing is drawn while loading.
 */
import { View } from 'react-native';
import { useAppSelectorDeepEqual } from '@/core/store';
import type { BracketSide } from '@/rules/brackets';
import { getTournamentKey, getTournamentTeamNews } from '@/state/league';
import type { PlayerNews } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon, type IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { SchoolLogo } from '../../drawing/school_logo';

interface BracketSelectCardNewsProps {
  season: string;
  side: BracketSide;
}

/**
 * A settled team wins over the slot. Otherwise both teams of the slot are listed, home first, and
 * a side with neither gives an empty list, which also keeps the load below from starting.
 */
const listTeams = ({ team, slot }: BracketSide): string[] =>
  team ? [team] : slot ? [slot.homeTeam, slot.awayTeam] : [];

/** What speaks for a side and what against it; for an open place, of both who may come. */
export function BracketSelectCardNews({ season, side }: BracketSelectCardNewsProps) {
  const styles = themed.useThemedStyles();
  const teams = listTeams(side);
  // flatMap builds a new array on each run, so a comparison by reference would redraw the card at
  // every store change; hence the deep comparison. A team without an entry adds nothing.
  const news = useAppSelectorDeepEqual(({ league }) =>
    teams.flatMap((team) => {
      const key = getTournamentKey({ sport: 'cbb', season, seasonType: 'post', team });
      return league.tournamentTeamNews[key] ?? [];
    }),
  );
  // The teams are joined by commas in the key: A and B in season 2025 give "news of A,B/2025", so
  // another side or season counts as another load.
  const { loading } = useLoadWhenMissing(
    `news of ${teams}/${season}`,
    (dispatch) =>
      Promise.all(teams.map((team) => dispatch(getTournamentTeamNews('cbb', team, season)))),
    news.length === 0 && teams.length > 0,
  );
  return (
    <View style={styles.column}>
      {!loading &&
        news.map(
          ({ metadata }, index) =>
            metadata && <Report key={index} metadata={metadata} showsTeam={news.length > 1} />,
        )}
    </View>
  );
}

/** The summary's first line leaves room for its icon. */
const INDENT = '\u2003\u2002';

/**
 * The team's heading is wanted only when more than one item is listed, where the reader couldn't
 * tell whose report it is.
 */
interface ReportProps {
  metadata: PlayerNews['metadata'];
  showsTeam: boolean;
}

function Report({ metadata, showsTeam }: ReportProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // Summary and team may be missing or empty. The double negation below makes real booleans of
  // them, as a bare string directly inside a View is an error in React Native.
  const summary = metadata['Overall Summary'];
  const team = metadata['Team Abbreviation'];
  return (
    <View style={styles.report}>
      {showsTeam && (
        <Row style={styles.heading}>
          {!!team && <SchoolLogo size={16} team={team} />}
          <AppText style={styles.title}>{metadata.Team?.toUpperCase()}</AppText>
        </Row>
      )}
      {!!summary && (
        <View>
          <Icon
            color={theme.secondaryText}
            name="document-text-outline"
            size={14}
            style={styles.summaryIcon}
          />
          <AppText style={styles.text}>{INDENT + summary}</AppText>
        </View>
      )}
      <Points
        color={theme.green}
        icon="trending-up"
        texts={[metadata.Pro1, metadata.Pro2, metadata.Pro3]}
        title="STRENGTH"
      />
      <Points
        color={theme.salmon}
        icon="trending-down"
        texts={[metadata.Con1, metadata.Con2, metadata.Con3]}
        title="WEAKNESS"
      />
    </View>
  );
}

interface PointsProps {
  title: string;
  icon: IconName;
  color: string;
  texts: (string | undefined)[];
}

function Points({ title, icon, color, texts }: PointsProps) {
  const styles = themed.useThemedStyles();
  // Drops missing and empty texts. If none of the three is left, one placeholder line stands under
  // the title. Each text is also its own key, so the texts of one list have to differ.
  const given = texts.filter((text) => !!text);
  return (
    <>
      <Row style={styles.heading}>
        <Icon color={color} name={icon} size={16} />
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
      </Row>
      {(given.length > 0 ? given : ['Nothing to see here 👀']).map((text) => (
        <AppText key={text} style={styles.text}>
          {text}
        </AppText>
      ))}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { flex: 1, minWidth: 0, gap: 24 },
  report: { gap: 8 },
  heading: { gap: 6 },
  title: { ...Fonts.Styles.Menu, flexShrink: 1, color: theme.primaryText },
  text: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.gray200 },
  summaryIcon: { position: 'absolute', top: 1, left: 0 },
}));
