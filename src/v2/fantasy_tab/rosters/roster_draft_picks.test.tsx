import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onLeagueUpdated } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { RosterDraftPicks } from './roster_draft_picks';

const session = liveSession();

it("shows a pick for each round of a league's first draft", async () => {
  const league = findLeague('Back Porch Bowl');
  const settings = { ...league.settings, pick_trading: 1 };
  appStore.dispatch(onLeagueUpdated({ ...league, settings }));
  const { rounds } = session.world.drafts.get(league.draft_id!)!.draft.settings;
  expect(rounds).not.toBe(8);
  renderScreen(<RosterDraftPicks leagueId={league.league_id} rosterId={1} />);
  await waitFor(() => expect(screen.getAllByText(/ Rd/)).toHaveLength(rounds!));
});
