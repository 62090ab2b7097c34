import { VERIFICATION_CODE } from '@sandbox/accounts/contacts';
import { PROVIDER_PASSWORD } from '@sandbox/imports/providers';
import { appStore } from '@/core/store';
import { endSession } from '@/state/session';
import { liveSession } from '@/test/live_session';
import * as imports from '.';

const session = liveSession();
const { dispatch, getState } = appStore;
const authAt = (provider: imports.Provider) => getState().leagueImport.providerAuth[provider] ?? {};

it('signs in with a password, imports a league, and forgets the provider at sign-out', async () => {
  const refused = await dispatch(imports.login('espn', 'ada@example.com', 'wrong'));
  expect(refused).toMatchObject({ provider: 'espn', errors: [expect.any(String)] });
  await dispatch(imports.login('espn', 'ada@example.com', PROVIDER_PASSWORD));
  await dispatch(imports.getLeaguesFromProvider('espn', authAt('espn')));
  const half = await dispatch(
    imports.getLeaguesFromProvider('espn', { swid: authAt('espn').swid }),
  );
  expect(half.errors).toBeDefined();

  const [{ league_id: theirId, name }] = getState().leagueImport.leagues.espn!;
  const { league } = await dispatch(
    imports.importLeague('espn', theirId, { ...authAt('espn'), rosterId: 3 }),
  );
  const { league_id: id } = league!;
  expect(getState().league.leaguesMap[id]).toMatchObject({ name, settings: { type: 0 } });
  expect(session.world.leagues.get(id)?.rosters.get(3)?.owner_id).toBe(session.idOf('ada'));

  await endSession(dispatch);
  expect(getState().leagueImport).toEqual({ providerAuth: {}, leagues: {} });
});

it('signs in with a code, keeping what every step has answered', async () => {
  const { data: contact = {} } = await dispatch(imports.getLoginMask('yahoo', 'ada@example.com'));
  const redeem = () => dispatch(imports.useRecoveryCode('yahoo', contact, VERIFICATION_CODE));
  expect((await dispatch(imports.getLeaguesFromProvider('yahoo', contact))).errors).toBeDefined();
  expect((await redeem()).errors).toBeDefined();
  await dispatch(imports.getRecoveryCode('yahoo', contact));
  await redeem();

  expect(authAt('yahoo').masked_value).toBe('a***@example.com');
  const { leagues } = await dispatch(imports.getLeaguesFromProvider('yahoo', authAt('yahoo')));
  expect(leagues).toHaveLength(2);

  const before = getState().league.leagues.length;
  await session.control('lose', { operation: 'league_sync_create_league' });
  await dispatch(imports.importLeague('yahoo', leagues![0].league_id, authAt('yahoo')));
  expect(getState().league.leagues).toHaveLength(before + 1);
});
