/*
 * Drives the sound functions with fake players and fake timers, and compares the log of commands
 * that reached a player.
 */
import * as platform from '@/platform/sound_player';
import * as sounds from '.';

let done: string[];

beforeEach(async () => {
  jest.useFakeTimers();
  done = [];
  jest.spyOn(platform, 'createSoundPlayer').mockImplementation((source) => {
    // The log uses file names, not keys: `myTurn` appears as `my_turn`.
    const name = /(\w+)\.mp3/.exec(String(source))?.[1];
    return {
      loaded: name === 'what_the' ? Promise.reject(new Error('404')) : Promise.resolve(),
      // Every sound is a long one.
      play: (isLoop) => new Promise(() => done.push(`${isLoop ? 'loop' : 'play'} ${name}`)),
      stop: async () => void done.push(`stop ${name}`),
      release() {},
    };
  });
  await sounds.preloadSounds();
});
// The queue outlives a test, so waits still pending are run out here.
afterEach(() => jest.runAllTimersAsync());

test('commands keep their order, and a long sound holds the next up for half a second', async () => {
  sounds.playMyTurn();
  sounds.playMyTurn();
  // The first play never ends, so the second pair stays queued until 500 ms have passed.
  await jest.advanceTimersByTimeAsync(499);
  expect(done).toEqual(['stop my_turn', 'play my_turn']);
  await jest.advanceTimersByTimeAsync(1);
  expect(done.slice(2)).toEqual(['stop my_turn', 'play my_turn']);
});

test('a sound that did not load is silent and costs no time; the first countdown loops', async () => {
  // Its file, `what_the`, fails to load, so the countdown starts without any time passing.
  sounds.playWtf();
  sounds.playTimerCountdown();
  await jest.advanceTimersByTimeAsync(0);
  expect(done).toEqual(['stop timer_countdown', 'loop timer_countdown']);
});
