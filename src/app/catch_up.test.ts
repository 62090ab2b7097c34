import { findChatParent } from '@sandbox/chat/kinds';
import { postMessage } from '@sandbox/chat/post';
import { acceptRequest } from '@sandbox/requests/answers';
import { ask } from '@sandbox/requests/kinds';
import { appStore } from '@/core/store';
import { myParlays } from '@/state/dfs';
import { listDms } from '@/state/dm';
import { getIsFriend } from '@/state/friend';
import { getMentions } from '@/state/inbox';
import { getAllRequests } from '@/state/request';
import { myCurrencies } from '@/state/wallet';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { catchUpOnAccount } from './catch_up';

const session = liveSession();

it('brings what has happened to the account while nothing was heard', async () => {
  const { dispatch, getState } = appStore;
  const { world } = session;
  const names = ['ada', 'ben', 'fionaquayle', 'edgarsollis'];
  const [ada, ben, asked, asking] = names.map(session.person);
  const request = ask(world, 'friend', {
    requester: ada,
    requestee: asked,
    typeId: ada.user_id,
  });
  await session.control('entries', { to: 'ada', step: 'play' });
  await Promise.all([
    dispatch(getAllRequests()),
    dispatch(listDms()),
    dispatch(getMentions()),
    dispatch(myParlays()),
    dispatch(myCurrencies()),
  ]);
  const [dmId] = [...world.conversations].find(
    ([, { members }]) => members.size === 2 && members.has(ada.user_id) && members.has(ben.user_id),
  )!;
  const moneyBefore = getState().wallet.currencies.USD;

  acceptRequest(world, request);
  ask(world, 'friend', { requester: asking, requestee: ada, typeId: asking.user_id });
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  for (const id of [leagueId, dmId]) {
    postMessage(world, findChatParent(world, id)!, { author: ben, text: '@ada, are you in?' });
  }
  await session.control('entries', { to: 'ada', step: 'settle', as: 'won' });

  await dispatch(catchUpOnAccount());
  const { dfs, dm, inbox, request: requests, wallet } = getState();
  expect(getIsFriend(getState(), asked.user_id)).toBe(true);
  expect(requests.friend.inbounds?.map(({ requester_id: id }) => id)).toContain(asking.user_id);
  expect(inbox.mentions[0].metadata?.text).toBe('<@ada>, are you in?');
  expect(dm.dmsMap[dmId].last_message_text).toBe('<@ada>, are you in?');
  expect(dfs.myParlayIds.map((id) => dfs.parlaysMap[id].status)).not.toContain('pending');
  expect(wallet.currencies.USD).toBeGreaterThan(moneyBefore);
});
