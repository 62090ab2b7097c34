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
import { openPickSheet, type PickGameParams } from '../pick_sheet/open_pick_sheet';
import { SPORT, usePlayerGames } from '../use_player_games';
import { CHOICE_HEADER_HEIGHT } from './choice_header';
import { openGameBreakdown } from './game_tabs';

const RING = 44;
/** From the middle of the row to where the ring around the left player's points begins. */
const POINTS_FROM_MIDDLE = 51;

type HintProps = PlayerInWeek & PickGameParams & { top: number };

/** Lies over the first starter of this week's matchup: first his button, then his points. */
export function ScoreTutorialHint({ top, ...asked }: HintProps) {
  const { leagueId, week, player } = asked;
  const dispatch = useAppDispatch();
  const step = useAppSelector(({ onboarding }) => onboarding.nbaScoreTutorialStep);
  const isBeingPlayed = useAppSelector(
    ({ sportInfo, league }) =>
      sportInfo[SPORT]?.season_type === 'regular' &&
      league.leaguesMap[leagueId]?.settings.leg === week,
  );
  const isMyRoster = useMyRosterId(leagueId) === asked.rosterId;
  const { picked, isLockIn, season } = usePlayerGames(asked);
  const [width, setWidth] = useState(0);
  const completed = keepPick(picked)?.status === 'complete' ? picked : undefined;
  const advance = () => dispatch(increaseNbaStepScoreTutorial());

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
  const hint = isBeingPlayed && [gameMode, breakdown][step];
  if (!hint) return null;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.layer}>
      <TapHint
        {...hint}
        onDismiss={advance}
        size={RING}
        style={{ top: top + (CHOICE_HEADER_HEIGHT - RING) / 2 }}
        tipLeft={hint.left + RING / 2 - 8}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});
