/*
 * Gives each cue of the app a function that posts its key to the players. Sounds must be preloaded
 * first, since a key without a player stays silent.
 */
import { play, stop } from './players';

export { preloadSounds } from './players';

/**
 * `as const` keeps the literal names, which `play` needs to accept them as keys.
 */
const TIMES_UP = ['timesUp1', 'timesUp2', 'timesUp3', 'timesUp4', 'timesUp5', 'timesUp6'] as const;

export const playDraftBegin = () => play('draftBegin');
export const playDraftComplete = () => play('draftComplete');
export const playDrafted = () => play('drafted');
export const playMyTurn = () => play('myTurn');
export const playOffered = () => play('offered');
export const playLeaguemateBidWin = () => play('leaguemateBidWin');
export const playMyBidWin = () => play('myBidWin');
export const playMyNomination = () => play('myNomination');
export const playWtf = () => play('wtf');
/** This cue is silent on purpose. */
export const playWow = (): void => {};
/**
 * The index runs from 0 to 5: a draw of 0.99 gives 5.94, cut to 5.
 */
export const playerTimesUp = () => play(TIMES_UP[Math.floor(Math.random() * TIMES_UP.length)]);
/**
 * Loops until `stopTimerCountdown` is called.
 */
export const playTimerCountdown = () => play('timerCountdown', { isLoop: true });
export const stopTimerCountdown = () => stop('timerCountdown');
export const playChannelJoin = () => play('channelJoin');
export const playChannelLeave = () => play('channelLeave');
