/*
 * Runs the reducer directly to check the flag for an app opened from a push. Another notification
 * type must leave the very same state object, hence `toBe`.
 */
import { resetIsOpenFromPush } from '.';
import { initialState, reducer } from './reducer';

const open = (type: string) => ({
  type: 'notification/NOTIFICATION_ON_OPENED',
  data: { additionalData: { type } },
});

it('knows that a pushed topic opened the app, until that has been dealt with', () => {
  expect(reducer(initialState, open('dm'))).toBe(initialState);
  const opened = reducer(initialState, open('topic_push'));
  expect(opened.isOpenFromPush).toBe(true);
  expect(reducer(opened, resetIsOpenFromPush())).toEqual(initialState);
});
