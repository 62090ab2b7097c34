/*
 * Maps each sound's key to its source, either a file under the configured asset address or one
 * bundled with the app.
 */
import config from '@/core/config';

const hosted = (name: string) => `${config.app.asset_url}/sounds/${name}.mp3`;

/**
 * A function, so the asset address is read at each call and not when the module loads.
 */
export const getSoundSources = () => ({
  drafted: hosted('player_drafted'),
  offered: hosted('new_bid_entered'),
  myTurn: hosted('my_turn'),
  draftComplete: hosted('draft_complete'),
  wow: hosted('wow'),
  wtf: hosted('what_the'),
  draftBegin: hosted('draft_begin'),
  timerCountdown: hosted('timer_countdown'),
  timesUp1: hosted('time_up_1'),
  timesUp2: require('@/assets/sounds/time_up_2.mp3'),
  timesUp3: require('@/assets/sounds/time_up_3.mp3'),
  timesUp4: require('@/assets/sounds/time_up_4.mp3'),
  timesUp5: require('@/assets/sounds/time_up_5.mp3'),
  timesUp6: require('@/assets/sounds/time_up_6.mp3'),
  leaguemateBidWin: hosted('leaguemate_bid_win'),
  myBidWin: hosted('my_bid_win'),
  myNomination: hosted('my_nomination'),
  channelJoin: require('@/assets/sounds/channel_join.mp3'),
  channelLeave: require('@/assets/sounds/channel_leave.mp3'),
});

/**
 * Derived from the table: adding an entry there makes its key valid for `play` and `stop`.
 */
export type SoundKey = keyof ReturnType<typeof getSoundSources>;
