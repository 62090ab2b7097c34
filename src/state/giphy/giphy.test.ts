import { appStore } from '@/core/store';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { login, logout } from '../auth';
import { setRecentActivitySearch } from '../search';
import { addRecentSticker, getRecentStickers } from '../sticker';
import {
  addGiphyFavorite,
  addGiphyRecent,
  getTrendingGiphy,
  removeGiphyFavorite,
  searchGiphy,
} from '.';

const { dispatch, getState } = appStore;

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSandbox();
});
afterAll(() => demo.stop());

it('finds GIFs by their words, at addresses that show something', async () => {
  const { links = [] } = await dispatch(searchGiphy('trade+yes'));
  expect(links).toHaveLength(3);
  expect(links[0].fixed_width_url).toMatch(/deal-bounce\.gif$/);
  expect((await fetch(links[0].preview_url!)).status).toBe(200);
  expect((await dispatch(searchGiphy('trade&limit=1'))).links).toEqual([]);
});

it('pages the trending ones, and tells when the service fails', async () => {
  const pages = await Promise.all([0, 25, 50].map((offset) => dispatch(getTrendingGiphy(offset))));
  expect(pages.map(({ links }) => links?.length)).toEqual([25, 25, 4]);
  await demo.control('refuse', { operation: '/v1/gifs/trending' });
  expect((await dispatch(getTrendingGiphy())).type).toBe('giphy/GET_TRENDING_GIPHY_ERROR');
});

it('remembers favourites, and the last GIFs, stickers and views once each', () => {
  const names = Array.from({ length: 21 }, (_, index) => `${index}`);
  for (const name of [...names, '15']) {
    dispatch(addGiphyRecent({ original_url: name }));
    dispatch(addRecentSticker({ item_type_id: name, mood: 'joy' }));
    dispatch(setRecentActivitySearch('league', name));
  }
  const newestFirst = names.toReversed();
  const moved = ['15', ...newestFirst.filter((name) => name !== '15')].slice(0, 20);
  expect(getState().giphy.recents.map((gif) => gif.original_url)).toEqual(moved);
  expect(getState().search.recentActivitySearch).toEqual(moved.map((name) => `league_${name}`));
  expect(getRecentStickers(getState()).map((one) => one.item_type_id)).toEqual(
    newestFirst.slice(0, 12),
  );

  for (const name of ['a', 'b']) dispatch(addGiphyFavorite({ original_url: name }));
  dispatch(removeGiphyFavorite({ original_url: 'a' }));
  expect(getState().giphy.favorites).toEqual([{ original_url: 'b' }]);
});

it('keeps the GIFs of whoever signs out for his return, and shows them to nobody else', async () => {
  const signIn = async (name: string, password: string) => {
    await dispatch(login(name, password));
    const { favorites, recents } = getState().giphy;
    return [...favorites, ...recents].map((gif) => gif.original_url);
  };
  await signIn('ben', 'touchdown2');
  dispatch(addGiphyFavorite({ original_url: 'starred' }));
  dispatch(addGiphyRecent({ original_url: 'sent' }));
  dispatch(addRecentSticker({ item_type_id: '1', mood: 'joy' }));
  await dispatch(logout());
  expect(getRecentStickers(getState())).toEqual([]);
  expect(await signIn('ben', 'touchdown2')).toEqual(['starred', 'sent']);
  await dispatch(logout());
  expect(await signIn('ada', 'touchdown1')).toEqual([]);
  await dispatch(logout());
});
