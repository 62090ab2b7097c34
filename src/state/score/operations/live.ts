import { messageStream } from '@/core/message_bus';
import type { Play, PlayerStatLine } from '@/core/services';
import type { Operation, PayloadOf } from '@/core/store';
import { noteLiveLine } from '@/state/player/live_lines';
import { Duration } from '@/utils/duration';
import { gatherFor, portionsFor } from '@/utils/time_windows';
import type { Game } from '../types';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    new_play_received: { new_play: { play: Play } };
  }
}

/* On a busy day a hundred events come each second; the store hears of each kind once a window. */

type Week = [sport: string, season: string, week: number, seasonType: string];
type NewPlay = PayloadOf<'score/ON_NEW_PLAYS_RECEIVED'>['plays'][number];
type NewStat = PayloadOf<'score/ON_STAT_UPDATED_RECEIVED'>['stats'][number];

const FIXED = { isFixed: true };
const gatherScores = gatherFor<{ score: Game }>(Duration.seconds(1), FIXED);
const gatherNewPlays = gatherFor<NewPlay>(Duration.milliseconds(100), FIXED);
const gatherUpdatedPlays = gatherFor<{ play: Play }>(Duration.milliseconds(100), FIXED);
const gatherStats = gatherFor<NewStat>(Duration.seconds(3), FIXED);

/**
 * Three seconds of a Sunday change most rows of a matchup: more than a phone can draw in a frame.
 * All portions fall between two windows of the scores, which take a frame of their own.
 */
const inPortions = portionsFor<NewStat>({
  smallest: 20,
  most: 12,
  apart: Duration.milliseconds(75),
});

const inWeek = <Item>(item: Item, ...[sport, season, week, seasonType]: Week) => ({
  ...item,
  seasonParams: { sport, season, week, seasonType },
});

export const onScoreUpdated =
  (_sport: string, score: Game): Operation<void> =>
  (dispatch) =>
    gatherScores({ score }, (scores) => dispatch({ type: 'score/ON_SCORES_UPDATED', scores }));

export const onNewPlayReceived =
  (received: Play, ...week: Week): Operation<void> =>
  (dispatch) => {
    const play = inWeek(received, ...week);
    // The live field draws each football play as it comes.
    if (play.seasonParams.sport === 'nfl') {
      messageStream.onNext({ type: 'new_play_received', action: 'new_play', play });
    }
    gatherNewPlays({ play }, (plays) => dispatch({ type: 'score/ON_NEW_PLAYS_RECEIVED', plays }));
  };

export const onPlayUpdatedReceived =
  (play: Play): Operation<void> =>
  (dispatch) =>
    gatherUpdatedPlays({ play }, (plays) =>
      dispatch({ type: 'score/ON_PLAY_UPDATED_RECEIVED', plays }),
    );

export const onStatUpdatedReceived =
  (received: PlayerStatLine, ...week: Week): Operation<void> =>
  (dispatch) => {
    const stat = inWeek(received, ...week);
    noteLiveLine(stat);
    gatherStats({ stat }, (gathered) =>
      inPortions(gathered, (stats) => dispatch({ type: 'score/ON_STAT_UPDATED_RECEIVED', stats })),
    );
  };
