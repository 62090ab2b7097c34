/*
 * Runs the whole main stack on a tablet and checks which screen each panel shows after turns, tab
 * presses, calls from outside and steps back. Each test starts in landscape with empty storage, so
 * Fantasy is open on the left and Feed on the right. Steps run through `go` and turns through
 * `turnTo`, and `shown` then reads the front screens, left before right. In portrait it gives one
 * name, as the right panel's navigator is then unset.
 */
import { CommonActions, DrawerActions } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { accountCache } from '@/core/storage';
import { go, renderMainStack, turnTo } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { useIsScreenAndTabFocused } from '@/ui/tabs/tab_context';
import { openCenterPanel } from '../main_area/openers';
import {
  getLandscapeRightPanelNavigator,
  getMain,
  navigateFromOutside,
} from '../navigation_service';
import { windowHistory } from '../panels';
import { screen as declareScreen } from '../routes/screen_interface';

/**
 * Only for landscape: in portrait the right panel has taken its navigator back, and this would be
 * null.
 */
const right = () => getLandscapeRightPanelNavigator()!;
/** The screen in front in each panel. */
const shown = () =>
  [getMain(), getLandscapeRightPanelNavigator()].flatMap(
    (panel) => panel?.getCurrentRoute()?.name ?? [],
  );
/**
 * In landscape the left bar's tabs come first, then the right bar's.
 */
const tabs = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);
const press = (name: string) => () => fireEvent.press(screen.getByRole('tab', { name }));
/**
 * Feed has a tab in portrait and in landscape, so it is missing only when the open drawer hides
 * the bars from queries by role.
 */
const isDrawerOpen = () => screen.queryByRole('tab', { name: 'Feed' }) === null;

/**
 * Its text lives in component state alone, so a page that was built anew would show an empty
 * field.
 */
function Minis() {
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  const [text, setText] = useState('');
  return (
    <>
      <Text>{isScreenAndTabFocused ? 'in front' : 'behind'}</Text>
      <TextInput aria-label="Mini" onChangeText={setText} value={text} />
    </>
  );
}
const minis = {
  MinisIndexScreen: declareScreen(async () => ({ Minis }), 'Minis', { headerShown: false }),
};

beforeEach(async () => {
  // The remembered place is read when the provider mounts, so the storage has to be empty before
  // the render.
  await accountCache.clear();
  await turnTo('landscape');
  await renderMainStack(pages('Settings'), { Minis: [{ SharedStackScreens: minis }] });
});

it('shares the tabs out between two panels, and keeps the place through a turn', async () => {
  expect(tabs()).toEqual(['Fantasy', 'VUZER', 'Feed', 'Scores', 'Minis']);
  expect(shown()).toEqual(['LeaguesIndexScreen', 'FeedIndexScreen']);
  // One press in each panel. In portrait the left one's tab stays in front, and the right one's is
  // remembered apart for the turn back.
  await go(press('VUZER'), press('Minis'));
  expect(shown()).toEqual(['PicksIndexScreen', 'MinisIndexScreen']);

  await turnTo('portrait');
  expect(tabs()).toEqual(['Fantasy', 'Scores', 'VUZER', 'Feed', 'Minis']);
  expect(shown()).toEqual(['PicksIndexScreen']);
  await turnTo('landscape');
  expect(shown()).toEqual(['PicksIndexScreen', 'MinisIndexScreen']);
  await turnTo('portrait');
  // Scores belongs to the right side in landscape, so the right panel takes it over from Minis.
  // The left one has no such tab and falls back to its first, Fantasy.
  await go(press('Scores'));
  await turnTo('landscape');
  expect(shown()).toEqual(['LeaguesIndexScreen', 'ScoreIndexScreen']);
});

it('leaves open what was open in a tab that a turn moves to the other side', async () => {
  await go(() => navigateFromOutside<string>('ChannelScreen', { channelId: '7' }));
  await turnTo('portrait');
  // The turn keeps the left panel's tab in front, so Feed has to be pressed before its channel
  // shows.
  await go(press('Feed'));
  expect(shown()).toEqual(['ChannelScreen']);
  await turnTo('landscape');
  expect(shown()).toEqual(['LeaguesIndexScreen', 'ChannelScreen']);
  expect(screen.getByText('ChannelScreen 7')).toBeOnTheScreen();
});

it('leads back to the tab from before a turn, unless somebody has moved on', async () => {
  await turnTo('portrait');
  // The second press only leads to the top of the page.
  await go(press('Feed'), press('Feed'));
  // Feed goes to the right and Fantasy fills the left. Nothing is pressed before the turn back, so
  // the count of tab choices still matches and Feed comes to the front again.
  await turnTo('landscape');
  await turnTo('portrait');
  expect(shown()).toEqual(['FeedIndexScreen']);
  await turnTo('landscape');
  // No tab is pressed here, so the count still matches. What tells of the move is the Fantasy
  // route, which is no longer the same object as the one kept from portrait.
  await go(() => navigateFromOutside<string>('LeaguesDetailScreen'));
  await turnTo('portrait');
  expect(shown()).toEqual(['LeaguesDetailScreen']);
});

it('keeps what is half done in such a tab, there and back', async () => {
  await go(press('Minis'));
  fireEvent.changeText(screen.getByLabelText('Mini'), 'Half a sen');
  for (const way of ['portrait', 'landscape'] as const) {
    await turnTo(way);
    // In portrait Fantasy is in front after the turn, so Minis has to be chosen again.
    await go(press('Minis'));
    expect(screen.getByLabelText('Mini')).toHaveDisplayValue('Half a sen');
    expect(screen.getByText('in front')).toBeOnTheScreen();
  }
});

it('opens a screen in the panel that has it, from under a modal too', async () => {
  await go(
    () => navigateFromOutside<string>('Settings'),
    () => navigateFromOutside<string>('ChannelScreen', { channelId: '7' }),
  );
  // The left panel shows its own screen and not Settings: opening the channel has also closed the
  // page above the panels.
  expect(shown()).toEqual(['LeaguesIndexScreen', 'ChannelScreen']);
  expect(screen.getByText('ChannelScreen 7')).toBeOnTheScreen();
  // The fantasy tab has one of its own.
  await go(() => navigateFromOutside<string>('ScoreDetailScreen'));
  expect(shown()).toEqual(['ScoreDetailScreen', 'ChannelScreen']);
});

it('tells the right panel that a page has opened over it', async () => {
  await go(press('Minis'));
  expect(screen.getByText('in front')).toBeOnTheScreen();
  await go(() => navigateFromOutside<string>('Settings'));
  // The right panel's own state hasn't changed; the news comes from the main stack's focus. The
  // covered page counts as hidden, so the query has to include such elements.
  expect(screen.getByText('behind', { includeHiddenElements: true })).toBeOnTheScreen();
});

it('hands an action to the other panel, and reports one that neither knows once', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  // Each panel first gets an action that only the other side can handle, then one gets a name that
  // no navigator has.
  await go(
    () => getMain()!.dispatch(CommonActions.navigate('MinisTab')),
    () => right().dispatch(CommonActions.navigate('Settings')),
    () => getMain()!.dispatch(CommonActions.navigate('Nowhere')),
  );
  expect(shown()).toEqual(['Settings', 'MinisIndexScreen']);
  // Comparing the whole list also proves that the two actions handed over were not reported.
  expect(report.mock.calls).toEqual([[expect.stringContaining('Nowhere')]]);
  report.mockRestore();
});

it('goes back first in the panel that was used last', async () => {
  // Scores was pressed last, so the step back returns the right panel to Feed and leaves the
  // league open on the left.
  await go(
    () => navigateFromOutside<string>('LeaguesDetailScreen'),
    press('Scores'),
    windowHistory.goBack,
  );
  expect(shown()).toEqual(['LeaguesDetailScreen', 'FeedIndexScreen']);
  await go(press('Scores'), () => navigateFromOutside<string>('Settings'), windowHistory.goBack);
  expect(shown()).toEqual(['LeaguesDetailScreen', 'ScoreIndexScreen']);
  // Two steps are left, Scores to Feed and the league to its index. After them nothing remains to
  // go back to.
  await go(windowHistory.goBack, windowHistory.goBack);
  expect(windowHistory.canGoBack()).toBe(false);
});

it('opens the drawer from the right panel and from the bus, which also closes it', async () => {
  const onOpening = jest.fn();
  const heard = messageStream
    .filter(({ action }) => action === 'opening_left_panel')
    .subscribe(onOpening);
  // Each step is paired with whether the drawer is open after it. The middle one closes it, so
  // that the last has something to open; two openings are therefore heard.
  const steps: [() => void, boolean][] = [
    [() => right().dispatch(DrawerActions.openDrawer()), true],
    [openCenterPanel, false],
    [
      () => messageStream.onNext({ type: 'app_drawer', action: 'open_drawer', section: 'left' }),
      true,
    ],
  ];
  for (const [step, isOpen] of steps) {
    await go(step);
    await waitFor(() => expect(isDrawerOpen()).toBe(isOpen));
  }
  heard.dispose();
  expect(onOpening).toHaveBeenCalledTimes(2);
});
