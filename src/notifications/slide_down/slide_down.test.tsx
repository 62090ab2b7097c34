import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getCurrentMainRouteData, stack } from '@/navigation';
import {
  type SlideDownRequest,
  triggerSlideDownNotification,
  withdrawLeagueReminders,
} from '@/state/native_ui';
import { findLeague } from '@/test/demo_session';
import { drag, finishMotion } from '@/test/drag';
import { liveSession } from '@/test/live_session';
import { renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { ToastHost } from '@/ui/feedback';
import { occupy } from '@/utils/occupations';
import { motivationDataActionState } from './contents/motivation';
import { SlideDownNotificationHost } from './slide_down_notification_host';

const league = { name: 'Club', sport: 'nfl', season: '2026', status: 'pre_draft', settings: {} };

function show(...requests: SlideDownRequest[]) {
  render(
    <>
      <SlideDownNotificationHost />
      <ToastHost />
    </>,
    { wrapper },
  );
  for (const request of requests)
    act(() => appStore.dispatch(triggerSlideDownNotification(request)));
}

const isShown = (text: string | RegExp) => !!screen.queryByText(text);

describe('on a made-up clock', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('shows each notice in turn: until its time is up, or until it is dragged away', async () => {
    show(
      { notificationType: 'league_import_success', payload: { league, platform: 'yahoo' } },
      { notificationType: 'join_matchmaking_league' },
      { notificationType: 'channels_reminder', disableAutoClose: true },
    );
    const wait = async () => {
      await finishMotion();
      await act(() => jest.advanceTimersByTimeAsync(6000));
      await finishMotion();
    };
    expect([isShown(/Yahoo league/), isShown(/Join channels/)]).toEqual([true, false]);
    await wait();
    await wait();
    await drag('slide-down', -40);
    expect([isShown(/Yahoo league/), isShown(/Join channels/)]).toEqual([false, true]);
    await drag('slide-down', -180);
    expect(screen.queryByTestId('slide-down')).toBeNull();
  });

  it('tells at once what is new of a draft, and then shows again what it has covered', async () => {
    const draft = {
      draftId: '1',
      sport: 'nfl',
      leagueName: 'Club',
      startTime: 0,
      isCommish: false,
    };
    show(
      { notificationType: 'channels_reminder', disableAutoClose: true },
      { notificationType: 'draft_reminder', payload: { ...draft, stage: 'soon' } },
      { notificationType: 'draft_reminder', payload: { ...draft, stage: 'begun' } },
    );
    expect([isShown(/Join channels/), isShown(/has begun/)]).toEqual([false, true]);
    press('LATER');
    await finishMotion();
    expect([isShown(/Join channels/), isShown(/about to begin/)]).toEqual([true, false]);
  });

  it('waits for the end of a payment', async () => {
    const endPayment = occupy({ question: { title: 'Leave this payment?', message: '' } });
    show({ notificationType: 'channels_reminder' });
    expect(isShown(/Join channels/)).toBe(false);
    await act(async () => endPayment());
    expect(isShown(/Join channels/)).toBe(true);
  });

  it('counts a notice as shown only once it is in sight, and has it wait but once', async () => {
    const onShow = jest.fn();
    const payload = { league, platform: 'yahoo' };
    const first = { notificationType: 'league_import_success', payload } as const;
    const next = { notificationType: 'channels_reminder', onShow } as const;
    show(first, next, next);
    await finishMotion();
    expect(onShow).not.toHaveBeenCalled();
    await drag('slide-down', -200);
    expect([onShow.mock.calls.length, isShown(/Join channels/)]).toEqual([1, true]);
    await drag('slide-down', -200);
    expect(screen.queryByTestId('slide-down')).toBeNull();
  });

  it('takes back the reminders of a league that is left, and no others', async () => {
    show(
      { notificationType: 'channels_reminder', payload: { leagueId: '1' } },
      { notificationType: 'lineup_reminder', payload: { leagueId: '1', week: 9, emptySlots: 2 } },
      { notificationType: 'playoffs_reminder', payload: { leagueId: '2', isCommish: false } },
    );
    await finishMotion();
    act(() => withdrawLeagueReminders('1'));
    await finishMotion();
    expect([/Join channels/, /your lineup/, /Playoffs start/].map(isShown)).toEqual([
      false,
      false,
      true,
    ]);
  });

  it.each([
    [false, ['Next']],
    [true, ['Next', 'Done']],
  ])('ends the checklist (commissioner: %s) after %j', async (isCommish, buttons) => {
    const onClose = jest.fn();
    show({
      notificationType: 'league_created_onboarding',
      payload: { league, isCommish, onClose },
    });
    for (const name of buttons) {
      expect(onClose).not.toHaveBeenCalled();
      press(name);
    }
    await finishMotion();
    expect([onClose.mock.calls.length, screen.queryByTestId('slide-down')]).toEqual([1, null]);
  });

  it('tells a prompt how it was answered once it is gone', async () => {
    const [openAction, answers] = [jest.fn(), [] as unknown[]];
    const texts = { id: 'a', title: '', description: '', motivation: '', mainColor: '#022047' };
    const closeAction = () => answers.push(motivationDataActionState.a);
    const payload = { ...texts, openAction, closeAction };
    const request = { notificationType: 'create_league_motivation', payload } as const;
    show(request, request);
    press('+ CREATE');
    await finishMotion();
    await drag('slide-down', -200);
    expect([openAction.mock.calls.length, answers]).toEqual([1, ['pressed_action', undefined]]);
  });

  it('keeps quiet about a season for six months', () => {
    jest.setSystemTime(new Date(2026, 7, 31));
    show({ notificationType: 'new_season_reminder', payload: { sport: 'nba' } });
    expect(isShown(/^CREATE/)).toBe(false);
    press("DON'T SHOW AGAIN");
    const { nba } = appStore.getState().nativePopup.lastSeenNewSeasonPromo;
    expect(Object.values(nba ?? {})).toEqual([new Date(2027, 1, 28).getTime()]);
  });
});

describe('signed in', () => {
  const session = liveSession();

  it.each([
    ['nothing', 'Saved!'],
    ['update_preferences', /something went wrong/],
    ['update_league_user_metadata', /something went wrong/],
  ])('turns on texts, with %s refused', async (operation, toast) => {
    await session.control('refuse', { operation });
    const leagueId = findLeague('Sunday Supper Club').league_id;
    show({ notificationType: 'sms_reminder', payload: { leagueId, sport: 'nfl' } });
    press('YES, TEXT ME');
    expect(await screen.findByText(toast)).toBeOnTheScreen();
  });
});

it("offers to create a league where the app can, on the sport's own screen", async () => {
  const steps = pages('ChooseGameScreen', 'CreateLolIntroScreen');
  await renderMainStack({ CreateFantasyModal: stack('ChooseGameScreen', steps) });
  show({ notificationType: 'new_season_reminder', payload: { sport: 'lec' } });
  await act(async () => fireEvent.press(screen.getByText(/^CREATE/)));
  expect(getCurrentMainRouteData()).toMatchObject({
    routeName: 'CreateLolIntroScreen',
    params: { sport: 'lec' },
  });
});

it('leads whoever has no channels to all there are', async () => {
  const steps = pages('ManageChannelsScreen');
  await renderMainStack({ ChannelManagementStack: stack('ManageChannelsScreen', steps) });
  show({ notificationType: 'channels_reminder' });
  await act(async () => press('CHECK IT OUT'));
  expect(getCurrentMainRouteData()).toMatchObject({ routeName: 'ManageChannelsScreen' });
});
