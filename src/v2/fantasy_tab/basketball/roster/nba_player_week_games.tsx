/*
 * Shows a player's week as a strip of day cells and lets the manager choose the game that counts.
 * usePlayerGames supplies the days, the league's mode and the choice; each cell gets its state
 * from these. In a pick league a tap saves at once, whereas in a lock-in league it only stores
 * askedId, and a confirmation replaces the cells until it is answered. A second row below holds
 * the pick shares and the dot for today, and stays in place meanwhile.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { findCountedGame, findStandingChoice } from '@/rules/basketball/counted_game';
import type { PlayerInWeek } from '@/state/league';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { saveGameChoice } from '../save_game_choice';
import { type PlayerGamesView, SPORT, usePlayerGames, type WeekDay } from '../use_player_games';
import { hasBegun } from './cell_look';
import { NbaPlayerWeekGamesItem, RestDay } from './nba_player_week_games_item';
import { NbaTeamTabLockInConfirmation } from './nba_team_tab_lock_in_confirmation';

interface NbaPlayerWeekGamesProps extends PlayerInWeek {
  isStarter?: boolean;
  /** The user may choose the game. Without it nothing here is a button, so that it can stand in one. */
  isAllowSelect?: boolean;
  isRenderTodayMarker?: boolean;
  enableDynamicProj?: boolean;
}

/** A week that is over has made the choice for a starter. */
const findChosen = (view: PlayerGamesView, isStarter: boolean) =>
  isStarter && view.isOver ? findCountedGame(view) : findStandingChoice(view);

/** A basketball player's week, Monday to Sunday, in which his manager picks or locks a game. */
export function NbaPlayerWeekGames(props: NbaPlayerWeekGamesProps) {
  const { leagueId, rosterId, week, player, isStarter = false, enableDynamicProj } = props;
  const { player_id: playerId } = player;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const view = usePlayerGames({ leagueId, rosterId, week, player });
  // Other weeks also have a todayIndex in their view, so the marker needs this check against the
  // sport's current week.
  const isThisWeek = useAppSelector(({ sportInfo }) => sportInfo[SPORT]?.week === week);
  // The game whose lock is being confirmed; only lock-in leagues set it.
  const [askedId, setAskedId] = useState<string>();
  // A player without a team gets no strip. The return has to come after the hooks above, which
  // must run in the same order on every render.
  if (!player.team) return null;

  const { days, isLockIn, lockIn, isOver, shares } = view;
  const chosen = findChosen(view, isStarter);
  // A game can be locked only while the week is running and nothing is chosen yet, so once a lock
  // is saved the candidate is gone.
  const candidateId = isLockIn && !isOver && !chosen ? lockIn.canLockInGameId : '';
  // Without a roster there is nowhere to save a choice, and neither pick nor the confirmation goes
  // ahead.
  const place = rosterId === undefined ? undefined : { leagueId, rosterId, week, playerId };
  // The asked game must still be the candidate. If the candidate moves on while the question is
  // open, the question closes by itself and the cells return.
  const asked = view.games.find(({ gameId }) => gameId === askedId && gameId === candidateId);

  const pick = (gameId: string) => {
    if (place) dispatch(saveGameChoice(place, gameId));
    for (const context of [SPORT, 'nba_team'])
      AnalyticsTracker.trackLeagueSelectGame(context, week);
  };
  // For a starter the view lists the ineligible games. For a benched player on a roster it is
  // whichever have begun: on Tuesday his Monday game is ruled out, his Thursday game is not. Pick
  // leagues and finished weeks rule out none.
  const isIneligible = ({ game }: Required<WeekDay>) =>
    isLockIn &&
    !isOver &&
    (isStarter ? lockIn.gamesIneligibleForLockIn.includes(game.gameId) : !!place && hasBegun(game));

  // A day without a game becomes a RestDay, which keeps its column so that the cells stay in line
  // with the row below.
  const renderDay = ({ day, game }: WeekDay) =>
    game ? (
      <NbaPlayerWeekGamesItem
        day={day}
        game={game}
        leagueId={leagueId}
        week={week}
        playerId={playerId}
        isLockIn={isLockIn}
        isStarter={isStarter}
        enableDynamicProj={enableDynamicProj}
        canLockInGame={isStarter && game.gameId === candidateId}
        hasSelectedGameStarted={!!chosen && hasBegun(chosen)}
        isAllowSelect={!!props.isAllowSelect}
        isIneligibleForLockIn={isIneligible({ day, game })}
        isSelected={game.gameId === chosen?.gameId}
        onSelectGame={isLockIn ? setAskedId : pick}
      />
    ) : (
      <RestDay day={day} />
    );

  // The confirmation is as tall as a cell, so swapping it in does not move the row of shares. In
  // that row a game nobody has a share for reads 0%, while a rest day, or shares still loading,
  // leaves a blank of the same height.
  return (
    <View style={styles.strip}>
      {asked && place ? (
        <NbaTeamTabLockInConfirmation
          {...place}
          game={asked}
          onDismiss={() => setAskedId(undefined)}
        />
      ) : (
        <FixedTextSize>
          <View style={styles.days}>
            {days.map((day) => (
              <View key={day.day} style={styles.day}>
                {renderDay(day)}
              </View>
            ))}
          </View>
        </FixedTextSize>
      )}
      <View style={styles.days}>
        {days.map(({ day, game }, index) => (
          <View key={day} style={[styles.day, styles.under]}>
            {/* It keeps its room while they load. */}
            {!isLockIn && (
              <AppText style={styles.share}>
                {shares && game ? `${shares[game.gameId] ?? 0}%` : ' '}
              </AppText>
            )}
            {props.isRenderTodayMarker && isThisWeek && index === view.todayIndex && (
              <TodayMarker isLive={game?.status === 'in_game'} />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Red for a game in progress today and yellow otherwise, including a day without a game.
 */
function TodayMarker({ isLive }: { isLive: boolean }) {
  const { salmon, yellow } = useAppTheme();
  const { dot } = themed.useThemedStyles();
  return (
    <View
      aria-label="Today"
      role="img"
      style={[dot, { backgroundColor: isLive ? salmon : yellow }]}
    />
  );
}

/**
 * Both rows use the same days and day styles, which keeps each share under its cell. The dot is
 * placed absolutely inside the bottom padding, so showing it does not shift the share.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { alignSelf: 'stretch', paddingHorizontal: 12, paddingTop: 2, paddingBottom: 4 },
  days: { flexDirection: 'row', gap: 3 },
  day: { flex: 1, minWidth: 0 },
  under: { alignItems: 'center', paddingBottom: 8 },
  share: { ...Fonts.Styles.Footnote, lineHeight: 14, color: theme.secondaryText },
  dot: { position: 'absolute', bottom: 1, width: 4, height: 4, borderRadius: 2 },
}));
