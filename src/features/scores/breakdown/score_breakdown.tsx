/*
 * Shows what a player's points of one week or game are made of, under a title that names the
 * occasion. The statistics arrive as a prop, while the player, the league's scoring settings and
 * the game are read from the store. For basketball the schedule is asked for as well, and once the
 * game can be found the title turns from a week into an opponent and a date. Without statistics a
 * placeholder takes the place of the table.
 */
import { View } from 'react-native';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { increaseNbaStepScoreTutorial } from '@/state/onboarding';
import type { Player } from '@/state/player';
import { getPairing } from '@/state/score';
import { CloseIconButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { useSchedule } from '../loaders/schedule_data_loader';
import { findLine } from '../player_points/player_lines';
import { BreakdownHeader } from './breakdown_header';
import { BreakdownTable } from './breakdown_table';
import type { ScoreBreakdownParams } from './open_score_breakdown';

export interface ScoreBreakdownProps extends ScoreBreakdownParams {
  /**
   * Called by the close button; the sheet keeps no state of its own about being open.
   */
  onClose: () => void;
}

/** "Week 9"; of a basketball game that is known, "vs. BOS 12/5". */
function describeOccasion(state: RootState, params: ScoreBreakdownParams, player?: Player) {
  const { sport, playerId, leagueId = '', gameId } = params;
  // A season from the caller wins over the league's, which is used only when none was given.
  const { season = state.league.leaguesMap[leagueId]?.season ?? '' } = params;
  // He may have played that game for the team that has traded him since.
  const line = findLine(state, { playerId, sport, season, roundOrWeekOrGameId: gameId }, 'stat');
  // The player's present team is only the fallback, for when no line is held. The choice matters
  // twice: it helps to find the pairing, and it decides between home and away below.
  const team = line?.team ?? player?.team;
  // Other sports get an empty object, so they have no date and end up with the week. The params
  // are spread first, so that the season and team worked out above replace whatever they hold.
  const { homeTeam, awayTeam, date } =
    sport === 'nba' ? getPairing(state, { ...params, season, team }) : {};
  // Basketball comes this way too while the pairing has no date.
  if (!date) return `Week ${params.week ?? ''}`;
  // With BOS at home to LAL on 5 December, a BOS player reads "vs. LAL 12/5" and a LAL player "@
  // BOS 12/5".
  return `${team === homeTeam ? `vs. ${awayTeam}` : `@ ${homeTeam}`} ${dayjs(date).format('M/D')}`;
}

/** Explains a player's points of a week or game, statistic by statistic. */
export function ScoreBreakdown(props: ScoreBreakdownProps) {
  // The default for stat lets its keys be counted below, so missing and empty statistics both lead
  // to the placeholder.
  const { sport, playerId = '', leagueId = '', stat = {}, onClose } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const player = useAppSelector(
    (state): Player | undefined => state.player.playerInfoMap[sport]?.[playerId],
  );
  // Undefined when the id matches no league. The table then gets no scoring settings, and the
  // lock-in notice stays away.
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  // The selector builds a string, which compares by value, so running it again with the same
  // wording is no reason to render.
  const occasion = useAppSelector((state) => describeOccasion(state, props, player));
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const isBasketball = sport === 'nba';
  // It tells against whom he made them.
  useSchedule(sport, (isBasketball && (props.season ?? league?.season)) || '');

  // The hint that leads here has done its work.
  const tutorialStep = useAppSelector((state) => state.onboarding.nbaScoreTutorialStep);
  // The dispatch waits for a timer because the store must not be changed in the middle of a
  // render. Only basketball at step 1 moves the tutorial on, so opening the sheet at another step
  // leaves it where it is.
  useTimeout(
    () => isBasketball && tutorialStep === 1 && dispatch(increaseNbaStepScoreTutorial()),
    0,
  );

  // Without a player there is no header, so the body takes over the rounded top corners. The
  // lock-in notice needs three things at once: basketball, a league with a game_mode set, and the
  // flag from the caller.
  return (
    <View style={styles.sheet}>
      {player && <BreakdownHeader player={player} sport={sport} />}
      <SafeAreaBottomContainer style={[styles.body, !player && styles.rounded]}>
        <View style={styles.titleLine}>
          <AppText screenShrink={2} style={styles.title}>
            {occasion}
          </AppText>
          <View style={styles.divider} />
          <AppText
            numberOfLines={1}
            role="heading"
            screenShrink={2}
            style={[styles.title, styles.fill]}
          >
            {isBasketball ? 'Breakdown' : 'Score Breakdown'}
          </AppText>
          <CloseIconButton onPress={onClose} size={isSmallScreen ? 20 : 24} />
        </View>
        {isBasketball && !!league?.settings.game_mode && props.isIneligibleForLockIn && (
          <LockInNotice />
        )}
        {Object.keys(stat).length > 0 ? (
          <BreakdownTable
            cellWidth={isSmallScreen ? 58 : 60}
            scoring={league?.scoring_settings}
            showExtraData={props.showExtraData}
            sport={sport}
            stats={stat}
          />
        ) : (
          <View style={styles.empty}>
            <EmptyView
              icon={isBasketball ? 'basketball' : 'american-football'}
              title="No game played..."
            />
          </View>
        )}
      </SafeAreaBottomContainer>
    </View>
  );
}

/**
 * Takes no props and checks nothing; whether it applies is decided where it is rendered.
 */
function LockInNotice() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.notice}>
      <Icon color={useAppTheme().yellow} name="lock-open" size={20} />
      <View style={styles.fill}>
        <AppText style={styles.noticeTitle}>GAME IS INELIGIBLE FOR LOCK-IN</AppText>
        <AppText style={styles.noticeText}>
          Player was not in starting lineup OR was moved to bench since game began
        </AppText>
      </View>
    </View>
  );
}

/**
 * Views in React Native don't shrink by default. With flexShrink on both the sheet and the body, a
 * long table can give way and scroll within the height there is.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: { flexShrink: 1 },
  body: { flexShrink: 1, backgroundColor: theme.backgroundDark },
  rounded: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 6, paddingLeft: 16 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  fill: { flex: 1 },
  divider: { width: 1, height: 16, backgroundColor: theme.gray500 },
  empty: { height: 200 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  noticeTitle: { ...Fonts.Styles.Menu, color: theme.yellow },
  noticeText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
