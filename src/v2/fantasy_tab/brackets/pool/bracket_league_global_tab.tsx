/*
 * Ranks the leading brackets across pools, with each one's right picks per round, points and
 * champion. A visit to the tab raises a counter, the counter renews the load, and the answer is
 * read back from the store by sport, season and season type. Until a first answer has come for
 * this pool, the list is kept empty and its empty view shows a spinner or a retry. After that, an
 * empty list means there are no standings yet.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { artwork } from '@/assets/catalogues/general/artwork';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import {
  type GlobalBracketStanding,
  getTournamentGlobalStandings,
  getTournamentKey,
  type League,
} from '@/state/league';
import { getTournamentWeek } from '@/state/score';
import { Avatar } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useHasBeen, useIsScreenAndTabFocused, useLoadWhenMissing } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { SchoolLogo } from '../drawing/school_logo';
import { useIsSchoolOut } from '../use_bracket';
import { BracketScoringTable } from './bracket_scoring_table';
import { ChampionLine } from './champion_line';
import { getCorrectPerRound } from './rounds';

/** The best brackets of all pools of a kind. */
export function BracketLeagueGlobalTab({ leagueId }: { leagueId: string }) {
  const pool = useLeagueValue(leagueId, (league) => league);
  // The key remounts everything for another pool, so its visit counter and its loaded flag start
  // afresh. Without it, one pool's finished load would vouch for the rows of the next.
  return pool ? <GlobalStandings key={leagueId} pool={pool} /> : null;
}

function GlobalStandings({ pool }: { pool: League }) {
  const styles = themed.useThemedStyles();
  const { gray200, orange } = useAppTheme();
  const { height, scrollViewProps } = useBottomTabBarControls();
  // A pool without a season type is looked up as postseason.
  const { sport, season, season_type: seasonType = 'post' } = pool;
  const { isLoaded, hasFailed, retry } = useGlobalStandingsLoad(pool);
  // How far the tournament has come; the rows use it to tell a round without right picks from one
  // that hasn't counted yet.
  const progress = useAppSelector((state) => getTournamentWeek(state, season));
  const held = useAppSelector(
    ({ league }) =>
      league.tournamentGlobalStandings[getTournamentKey({ sport, season, seasonType })],
  );
  // What is held at first may be of the other kind of pools.
  const rows = isLoaded ? (held ?? []) : [];

  // Matters only before the first answer. A failed refresh later on leaves the rows in place, as
  // the list draws its empty view only when it has no rows.
  const pending = hasFailed ? <FailedView onRetry={retry} /> : <LoadingView />;
  const nothing = isLoaded ? (
    <Center style={styles.empty}>
      <Picture size={160} source={artwork.create_league_trophy} />
      <AppText color={orange} style={styles.soon}>
        Coming soon...
      </AppText>
    </Center>
  ) : (
    pending
  );

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      contentContainerStyle={{ paddingBottom: height + LEAGUE_HEADER_HEIGHT + 16 }}
      data={rows}
      estimatedItemSize={74}
      keyExtractor={(_row, index) => String(index)}
      ListEmptyComponent={nothing}
      ListHeaderComponent={
        <SectionHeaderRow
          containerStyle={styles.title}
          title="Global Top 25"
          titleTextStyle={{ color: gray200 }}
        />
      }
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item, index }) => (
        <GlobalRow isFirst={index === 0} progress={progress} row={item} season={season} />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** Asks anew whenever the tab comes to the front; the rows stay meanwhile. */
function useGlobalStandingsLoad({ sport, season, season_type: seasonType, settings }: League) {
  // Both the screen and this tab must be in front, so a tab that is merely mounted neither loads
  // nor counts as viewed.
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  const [visits, setVisits] = useState(0);
  // Pools without a type are asked for as type 0. The type is part of the request but not of the
  // store key, which is why held rows can't be trusted before an answer.
  const poolType = settings.type ?? 0;
  // Runs when focus comes and when it goes, but only coming to the front is tracked and counted.
  // The functional update spares the effect a dependency on visits, which would make it run again
  // after its own change.
  useEffect(() => {
    if (!isScreenAndTabFocused) return;
    AnalyticsTracker.trackViewRightPanel('global_brackets_cbb');
    setVisits((count) => count + 1);
  }, [isScreenAndTabFocused]);
  // The counter at the end makes each visit a new key: "global standings cbb 2025 post 0 1" is
  // followed by "global standings cbb 2025 post 0 2". At 0 visits nothing is requested.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `global standings ${sport} ${season} ${seasonType} ${poolType} ${visits}`,
    (dispatch) => dispatch(getTournamentGlobalStandings(sport, season, seasonType, poolType)),
    visits > 0,
  );
  // Before the first visit there is neither a load nor a failure, which would look like an answer;
  // the check on visits rules that out.
  const hasAnswer = visits > 0 && !loading && !hasFailed;
  // Takes whether there has been an answer, not whether there is one now, so a refresh doesn't
  // send the list back to the spinner.
  return { isLoaded: useHasBeen(hasAnswer), hasFailed, retry };
}

interface GlobalRowProps {
  row: GlobalBracketStanding;
  season: string;
  progress: number;
  isFirst: boolean;
}

function GlobalRow({ row, season, progress, isFirst }: GlobalRowProps) {
  const styles = themed.useThemedStyles();
  const { rank, username, avatar, metadata, settings } = row;
  // The winner picked for round 6, the last one, is the bracket's champion. It may be missing, and
  // then the champion's line is left out.
  const champion = metadata?.round_6_winner;
  // Called even without a champion, because a hook can't stand behind a condition.
  const isOut = useIsSchoolOut(season, champion);
  // Null settings are turned into undefined first. In the table a count shows only once progress
  // has passed its index: at progress 2 the first two rounds show numbers, even 0, and the other
  // rounds a dash.
  const counts = getCorrectPerRound(settings ?? undefined);
  return (
    <Row style={[styles.row, !isFirst && styles.divided]}>
      <FixedTextSize>
        <AppText style={styles.rank}>{rank}</AppText>
      </FixedTextSize>
      <Avatar avatar={avatar} displayName={username} noBorder width={20} />
      <View style={styles.texts}>
        <TightText style={styles.user}>{username}</TightText>
        {!!metadata?.bracket_name && (
          <AppText numberOfLines={2} style={styles.name}>
            {metadata.bracket_name}
          </AppText>
        )}
      </View>
      <View>
        <BracketScoringTable
          numCorrectPerRound={counts.map((count, index) => (progress > index ? count : '-'))}
          totalPoints={settings?.fpts_std ?? 0}
        />
        {!!champion && (
          <ChampionLine
            isOut={isOut}
            logo={<SchoolLogo size={14} team={champion} />}
            team={champion}
          />
        )}
      </View>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: { paddingTop: 16, paddingBottom: 8 },
  empty: { gap: 16, paddingTop: 48 },
  soon: Fonts.Styles.Title,
  row: { minHeight: 74, gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  rank: {
    ...Fonts.Styles.Body2Bold,
    minWidth: 24,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  texts: { flex: 1, minWidth: 0 },
  user: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  name: { ...Fonts.Styles.Body3, lineHeight: 15, color: theme.secondaryText },
}));
