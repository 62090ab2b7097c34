/*
 * Checks when useSelectedSquadLeagueId replaces a stored choice, by feeding invitations and a
 * joined squad through the store while the hook is mounted.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onLeagueJoinedReceived } from '@/state/league';
import type { FriendRequest } from '@/state/request';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { tellViews } from '@/test/tell_views';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { useSelectedSquadLeagueId } from './use_selected_squad';

const { dispatch } = appStore;

/**
 * Each call delivers the whole list, so an earlier squad must be named again. A later id gets a
 * higher created and so counts as newer.
 */
const invite = (...squadIds: string[]) => {
  const inbounds = squadIds.map((id, created) => {
    const type_metadata = { sport: 'lounge', league_id: id };
    return { request_type: 'league', created, type_metadata } as Partial<FriendRequest>;
  });
  const answer = { requestTypes: ['league'], requests: { league: { inbounds } } };
  return tellViews({ type: 'request/GET_REQUESTS_COMPLETED', ...answer } as never);
};

it('chooses a squad that has just invited or taken in the user, but none that had before', async () => {
  const squad = { league_id: '2', sport: 'lounge', name: 'Own', status: 'in_season' } as const;
  // Joined before the hook mounts, so it belongs to the starting state and not to the changes.
  dispatch(onLeagueJoinedReceived(squad));
  dispatch(setSharedNavSelectedSquadLeagueId('2'));
  const { result } = await renderHook(useSelectedSquadLeagueId, { wrapper });
  // The first known list has nothing to be compared with, so 7 does not displace 2.
  await invite('7');
  expect(result.current.leagueId).toBe('2');
  // The list grows from one to two, so its newest, 8, is chosen.
  await invite('7', '8');
  await waitFor(() => expect(result.current.leagueId).toBe('8'));
  await tellViews(onLeagueJoinedReceived({ ...squad, league_id: '9' }));
  await waitFor(() => expect(result.current.leagueId).toBe('9'));
});
