/*
 * Lays one tutorial ring at a time over a matchup row. The stored step picks a name from HINTS,
 * and that name picks a hint, which exists only if its conditions hold; otherwise nothing is
 * drawn. Dismissing a hint moves the step on, and so does pressing it, either here or in what it
 * opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NBA_LOCK_IN_YOUTUBE_VIDEO } from '@/core/config/outside_links';
import { openExternalLink } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { TapHint } from '@/features/scores/breakdown/tap_hint';
import { keepPick } from '@/rules/basketball/counted_game';
import type { PlayerInWeek } from '@/state/league';
import { increaseNbaStepScoreTutorial } from '@/state/onboarding';
import { useMyRosterId } from '../../hooks';
import { usePlayerGamePress } from '../../rosters/use_player_game_press';
import { openPickSheet, type PickGameParams } from '../pick_sheet/open_pick_sheet';
import { SPORT, usePlayerGames } from '../use_player_games';
import { CHOICE_HEADER_HEIGHT } from './choice_header';
import { openGameBreakdown } from './game_tabs';
import { HINTS } from './score_tutorial_steps';

const RING = 44;
/** From the middle of the row to where the ring around the left player's points begins. */
const POINTS_FROM_MIDDLE = 51;

/**
 * Everything but top is handed on whole, both to load the games and to open one.
 */
type HintProps = PlayerInWeek & PickGameParams & { top: number };

/** From the head of a player's games to the middle of what is told of one, without the shares. */
const GAME_BELOW_HEADER = 80;
/**
 * Added only outside lock-in mode: the box score ring then lies 80 + 14 = 94 below its usual
 * place, and with lock-in 80.
 */
const SHARES_HEIGHT = 14;

/** Lies over the first starter of this week's matchup: his button, then his points, then his game. */
export function ScoreTutorialHint({ top, ...asked }: HintProps) {
  const { leagueId, week, player } = asked;
  const dispatch = useAppDispatch();
  // An index into HINTS. Once it is past the last entry the lookup gives undefined, and no hint is
  // shown.
  const step = useAppSelector(({ onboarding }) => onboarding.nbaScoreTutorialStep);
  // Holds only in the regular season and when the league's current leg is this row's week; if
  // either record isn't loaded it is false.
  const isBeingPlayed = useAppSelector(
    ({ sportInfo, league }) =>
      sportInfo[SPORT]?.season_type === 'regular' &&
      league.leaguesMap[leagueId]?.settings.leg === week,
  );
  const isMyRoster = useMyRosterId(leagueId) === asked.rosterId;
  const { picked, isLockIn, season } = usePlayerGames(asked);
  // Stays 0 until the layer has been laid out, which happens only once some hint is drawn. At a
  // width of 390 the ring for the points begins at 195 - 51 = 144.
  const [width, setWidth] = useState(0);
  // The last two hints need a pick that keepPick lets through and whose game is complete.
  const completed = keepPick(picked)?.status === 'complete' ? picked : undefined;
  // As a hook it must run on every render, even with no completed game to open.
  const openGame = usePlayerGamePress(asked, { gameId: completed?.gameId, tab: 'stats' });
  const advance = () => dispatch(increaseNbaStepScoreTutorial());

  // False on another manager's roster. The step isn't skipped then, so the later hints don't
  // appear in its place.
  const gameMode = isMyRoster && {
    subject: isLockIn ? 'how Lock-In works' : 'the games you can pick',
    left: 10,
    onPress() {
      advance();
      if (isLockIn) openExternalLink(NBA_LOCK_IN_YOUTUBE_VIDEO);
      else openPickSheet({ player, leagueId, week });
    },
  };
  // The breakdown moves the tutorial on by itself.
  const breakdown = completed && {
    subject: 'score breakdown',
    left: width / 2 - POINTS_FROM_MIDDLE,
    onPress: () =>
      dispatch(
        openGameBreakdown({ leagueId, week, season, playerId: player.player_id }, completed.gameId),
      ),
  };
  const gameScore = completed && {
    subject: 'box score',
    left: 10,
    lower: GAME_BELOW_HEADER + (isLockIn ? 0 : SHARES_HEIGHT),
    // The step is moved on by hand, as this handler doesn't dispatch finishGameScoreHint the way a
    // press on the game itself does.
    onPress() {
      advance();
      openGame?.();
    },
  };
  const hints = { gameMode, breakdown, gameScore };
  const hint = isBeingPlayed && hints[HINTS[step]];
  if (!hint) return null;
  // The extra offset is taken out because it belongs to the ring's position, not to TapHint. Half
  // the difference between the header's height and the ring's centres the ring on the header
  // before lower shifts it down.
  const { lower = 0, ...shown }: { lower?: number } & typeof hint = hint;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.layer}>
      <TapHint
        {...shown}
        onDismiss={advance}
        size={RING}
        style={{ top: top + lower + (CHOICE_HEADER_HEIGHT - RING) / 2 }}
        tipLeft={hint.left + RING / 2 - 8}
      />
    </View>
  );
}

/**
 * With box-none the layer itself takes no touches, so the row beneath can still be pressed
 * everywhere but on the hint.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});
