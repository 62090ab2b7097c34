import { getChangelogVersion } from '@/core/changelog';
import { appStore, type RootState } from '@/core/store';
import { getPreferredLanguages } from '@/platform/languages';
import { mergeInto } from '@/utils/merge_into';
import { chooseAnnouncement } from './boot_announcements';
import './reducers';

jest.mock('@/platform/languages');

const READ = { nativePopup: { changelogVersionSeen: getChangelogVersion() } };
const withUser = (user: object) => ({ ...READ, auth: { user } });

it.each([
  ['news that are unread', 'en-GB', {}, 'changelog'],
  ['news from before the account', 'en', { auth: { user: { created: Date.now() } } }, undefined],
  ['news in a language not theirs', 'fr-FR', {}, 'commish_promo_winner_100'],
  ['news that were read', 'en', READ, 'commish_promo_winner_100'],
  [
    'a promotion that was seen',
    'fr',
    { nativePopup: { hasSeenPromoNflWinner100Popup: true } },
    undefined,
  ],
  ['a group whose promotion is off', 'en', withUser({ user_id: '123456785' }), undefined],
  ['a short id', 'en', withUser({ user_id: '12345674' }), undefined],
  ['a new account', 'en', withUser({ created: Date.now() }), undefined],
])('somebody with %s', (_, language, differences, sheet) => {
  jest.mocked(getPreferredLanguages).mockReturnValue([language]);
  const state: RootState = JSON.parse(JSON.stringify(appStore.getState()));
  const usual = {
    auth: { user: { user_id: '1234567840', created: 1 } },
    debug: { overrideFeatureFlag: { promo_nfl_winner_100_v2: true } },
  };
  mergeInto(state as never, usual, differences);
  expect(chooseAnnouncement(state)?.sheet.modal).toBe(sheet);
});
