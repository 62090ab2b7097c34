/*
 * Renders PlayerImage in its main cases and checks what ends up on screen: the paths of the
 * pictures, the number on a jersey and the jersey's fill. The jersey tests feed their players and
 * teams to appStore through dispatched actions.
 */
import '@/test/whole_store';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { appStore } from '@/core/store';
import { wrapper } from '@/test/wrapper';
import { Path } from '../svg';
import { PlayerImage, type PlayerImageProps } from '.';

const pictures = () => screen.UNSAFE_queryAllByType(Image);
/**
 * Only the path is compared, so the host and any query of an address may change freely.
 */
const addresses = () => pictures().map(({ props }) => new URL(props.source).pathname);

const photo = '/content/nfl/players/thumb/4046.jpg';
const logo = '/images/team_logos/nfl/kc.png';

// An empty list of paths means that no Image was drawn at all, as with the jersey and the free
// agent box.
test.each<[string, PlayerImageProps, string[]]>([
  [
    'a photo with the team beside it',
    { sport: 'nfl', playerId: '4046', team: 'KC' },
    [photo, logo],
  ],
  ['a team defence as its logo', { sport: 'nfl', playerId: 'KC', team: 'KC' }, [logo]],
  ['a college player in a jersey', { sport: 'cbb', playerId: '7', hideTeamLogo: true }, []],
  ['nobody for a free agent team', { sport: 'nfl' }, []],
])('shows %s', (_case, props, expected) => {
  render(<PlayerImage usePhoto {...props} />, { wrapper });
  expect(addresses()).toEqual(expected);
});

test('draws a figure for a photo that fails, and tries the next player afresh', () => {
  render(<PlayerImage usePhoto sport="nfl" playerId="4046" team="KC" />);
  // The photo comes before the badge in the tree, so index 0 is the photo.
  fireEvent(pictures()[0], 'error');
  expect(addresses()).toEqual([logo]);
  screen.rerender(<PlayerImage usePhoto sport="nfl" playerId="4984" team="KC" />);
  expect(addresses()).toEqual([photo.replace('4046', '4984'), logo]);
});

test('writes the number of a listed player on his jersey', () => {
  const players = { 7: { player_id: '7', sport: 'cbb', number: 23 } };
  appStore.dispatch({ type: 'player/INITIALIZE_PLAYER_INFO_BY_SPORT', sport: 'cbb', players });
  render(<PlayerImage playerId="7" sport="cbb" usePhoto />, { wrapper });
  // The jersey is hidden from screen readers, and the query would pass over it without this
  // option.
  screen.getByText('23', { includeHiddenElements: true });
});

test('gives a jersey its colours as soon as the teams are there', async () => {
  render(<PlayerImage playerId="7" sport="cbb" team="DUKE" usePhoto />, { wrapper });
  // Throws unless exactly one Path is drawn, so it also relies on the jersey being the only one.
  const colour = () => screen.UNSAFE_getByType(Path).props.fill;
  expect(colour()).toBe('#2D68C4');
  const duke = { team: 'DUKE', sport: 'cbb', name: 'Duke', metadata: { color1: '00539B' } };
  appStore.dispatch({ type: 'team/GET_TEAMS_COMPLETED', sport: 'cbb', teams: [duke] });
  await waitFor(() => expect(colour()).toBe('#00539B'));
});
