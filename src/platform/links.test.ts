/*
 * Plays several starts of the app on one mocked note, which is cleared by reading it, as the real
 * one is.
 */
import { AppState, Linking } from 'react-native';
import { dropFollowedLink, getInitialLink } from './links';

jest.mock('./last_launch', () => {
  let isFollowed = false;
  return {
    noteFollowedLink() {
      isFollowed = true;
    },
    wasLinkFollowed() {
      const answer = isFollowed;
      isFollowed = false;
      return answer;
    },
  };
});

it('a link that opened the app outlasts a restart until the user has once been away', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('tavolen://invitation');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const startAgain = () => {
    dropFollowedLink();
    return getInitialLink();
  };
  expect(await getInitialLink()).toBe('tavolen://invitation');
  // The update that the start had to wait for.
  expect(await startAgain()).toBe('tavolen://invitation');
  // Each start adds its own listener, so the latest one is called; it marks the link as followed,
  // and the next dropFollowedLink leaves the note.
  listen.mock.lastCall?.[1]('background');
  expect(await startAgain()).toBeUndefined();
  // Reading the note used it up but set isFollowed again, so this restart writes it anew.
  expect(await startAgain()).toBeUndefined();
});
