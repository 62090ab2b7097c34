import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { SoloOverUnderProvider } from '../../slip/slip_context';
import { BoardPlaceProvider } from './board_place';
import { BrowsePlayerPropsList } from './browse_player_props_list';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('asks for the players whose lines it has, and never takes them for none', async () => {
  await demo.control('refuse', { operation: '/players/nba' });
  const onRefresh = jest.fn();
  renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <BoardPlaceProvider>
        <BrowsePlayerPropsList
          empty={<Text>No lines</Text>}
          footerOffset={0}
          headerOffset={0}
          isRefreshing={false}
          onRefresh={onRefresh}
          onScroll={() => {}}
          selectedWagerType="ALL"
          sport="nba"
        />
      </BoardPlaceProvider>
    </SoloOverUnderProvider>,
  );
  screen.getByLabelText('Loading');
  const again = await screen.findByText(/didn’t load/);
  expect(screen.queryByText('No lines')).toBeNull();
  await press(again.props.children);
  expect(await screen.findAllByText('MORE')).not.toHaveLength(0);
});
