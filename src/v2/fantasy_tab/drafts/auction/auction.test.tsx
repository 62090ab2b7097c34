import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  draftForceAuctionPick,
  draftSetNominator,
  followDraft,
  getDraft,
  nominatePlayer,
  onDraftUpdatedByOffer,
  onUserJoined,
  selectDraft,
  updateDraftStatus,
} from '@/state/draft';
import { getAllPlayers } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { findBestPlayers, mockDrafts, waitForBen } from '@/test/mock_draft';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { tellRoom } from '../room';
import { RoomProvider } from '../room/room_provider';
import { AuctionHead } from './auction_head';
import { DraftAuctionSelectButton } from './draft_auction_select_button';

const live = liveSession();
const { toasts } = recordBus();
const { asBen, openMock } = mockDrafts(live);
const { dispatch, getState } = appStore;

const offerAsBen = (id: string, player: string, amount: number) =>
  asBen(id, 'draft_make_offer', `player_id: "${player}" slot: 2 amount: ${amount} pick_no: 1`);

/** One of ben's, also where he holds the highest already. */
function hearOffer(id: string, player: string, amount: number) {
  const held = selectDraft(getState(), id)!;
  const metadata = { ...held.metadata, offering_slot: '2', highest_offer: String(amount) };
  const offer = { draft_id: id, player_id: player, slot: 2, amount, pick_no: 1, time: 0 };
  dispatch(onDraftUpdatedByOffer({ draft: { ...held, metadata }, offer }));
}

/** After each new offer the button rests for a second. */
async function pressOnceOpen(name: string) {
  await screen.findByRole('button', { name, disabled: false });
  await press(name);
}

async function startAuction() {
  await dispatch(getAllPlayers('nfl'));
  const players = await findBestPlayers();
  const id = await openMock(
    { type: 'auction', nominationTimer: 60, pickTimer: 60 },
    async (draftId) => {
      await dispatch(getDraft('nfl', draftId, true));
      live.leaveAtEnd(dispatch(followDraft(draftId)));
    },
  );
  await waitForBen(id);
  await act(() => dispatch(updateDraftStatus(id, 'nfl', 'drafting')));
  renderScreen(
    <RoomProvider draftId={id} isReady sport="nfl">
      <AuctionHead />
      {players.slice(0, 2).map((player, index) => (
        <DraftAuctionSelectButton
          key={player}
          playerId={player}
          playerName={`player ${index}`}
          position="RB"
        />
      ))}
    </RoomProvider>,
  );
  return { id, players };
}

const isSelected = (name: string) =>
  screen.queryByRole('radio', { name: `Select ${name}`, checked: true }) !== null;

it('assigns whom the commissioner has chosen, whoever looks at somebody else meanwhile', async () => {
  const { id, players } = await startAuction();
  await act(() => dispatch(draftSetNominator('nfl', id, 2)));
  const benLooksAt = async (player: string) => {
    await asBen(id, 'draft_hover_player', `player_id: "${player}" slot: 2 pick_no: 1`, '');
    await waitFor(() =>
      expect(selectDraft(getState(), id)?.metadata?.hovered_player_id).toBe(player),
    );
  };
  await benLooksAt(players[1]);
  expect(isSelected('player 1')).toBe(false);

  const team = { pickNumber: 1, slot: 0 };
  act(() =>
    tellRoom({ type: 'draftboard', action: 'allowCommishSetPlayer', draftId: id, ...team }),
  );
  await press('Select player 0', 'radio');
  await waitFor(() => expect(isSelected('player 0')).toBe(true));
  await benLooksAt(players[2]);
  await press('+5');
  await pressOnceOpen('ASSIGN $5');
  await waitFor(() =>
    expect(selectDraft(getState(), id)?.draftPicks?.[0]?.player_id).toBe(players[0]),
  );
});

it('knows whom the user has chosen to nominate before a new start, or on another device', async () => {
  const { id, players } = await startAuction();
  const choice = `draft_id: "${id}" player_id: "${players[1]}" slot: 1 pick_no: 1`;
  await live.askAs('ada', `mutation { draft_hover_player(sport: "nfl" ${choice}) }`);
  await waitFor(() => expect(isSelected('player 1')).toBe(true));
});

it('keeps the digits that are typed while somebody offers, until the number pad closes', async () => {
  const { id, players } = await startAuction();
  const [player] = players;
  await act(() => dispatch(nominatePlayer('nfl', id, player, 1)));
  const hearOfBen = async (amount: number) => {
    act(() => hearOffer(id, player, amount));
    await screen.findByText(`$${amount} ben`);
  };
  const type = (num: number) =>
    act(() => tellRoom({ type: 'auction_draft', action: 'num_pad_entry', draftId: id, num }));
  await hearOfBen(6);
  type(5);
  await hearOfBen(7);
  type(0);
  await screen.findByRole('button', { name: 'OFFER $50', disabled: false });
  await hearOfBen(60);
  act(() => tellRoom({ type: 'auction_draft', action: 'hide_num_pad', draftId: id }));
  await screen.findByRole('button', { name: 'Amount $60' });

  // With the pad still open, a step goes up from the highest offer.
  type(6);
  await press('+1');
  await screen.findByRole('button', { name: 'Amount $61' });
});

it('asks a full team for no offer', async () => {
  const { id, players } = await startAuction();
  for (const player of players.slice(2, 4)) {
    await act(() => dispatch(draftForceAuctionPick('nfl', id, player, 1, 1)));
  }
  const nominated = `player_id: "${players[0]}" slot: 2 amount: 1 pick_no: 3`;
  expect(await asBen(id, 'draft_nominate_player', nominated)).toBeUndefined();
  await screen.findByRole('button', { name: 'WAITING...' });
  expect(screen.queryByRole('button', { name: 'PASS' })).not.toBeOnTheScreen();
});

it('nominates, outbids and passes', async () => {
  const { id, players } = await startAuction();
  const [player] = players;
  expect(screen.getByText('Your turn to nominate!')).toBeVisible();

  act(() => {
    dispatch({ type: 'draft/HOVER_PLAYER_COMPLETED', draftId: id, playerId: player });
  });
  await screen.findByRole('button', { name: 'NOMINATE' });
  await press('+5');
  await pressOnceOpen('NOMINATE $5');
  await waitFor(() => expect(screen.getByText(/HIGHEST OFFER/)).toBeVisible());

  expect(await offerAsBen(id, player, 8)).toBeUndefined();
  await waitFor(() => expect(screen.getByText('ben leads')).toBeVisible());
  await press('+1');
  await pressOnceOpen('OFFER $9');
  await waitFor(() => expect(screen.getByText(/HIGHEST OFFER/)).toBeVisible());

  await offerAsBen(id, player, 12);
  await waitFor(() => expect(screen.getByText('ben leads')).toBeVisible());
  await press('+5');
  await screen.findByRole('button', { name: 'OFFER $17', disabled: false });
  // An offer that doesn't reach the amount holds nothing up.
  hearOffer(id, player, 15);
  await waitFor(() => expect(screen.getByText(/^\$15 /)).toBeVisible());
  const ben = selectDraft(getState(), id)!.usersInDraft!.find(
    ({ user_display_name: name }) => name === 'ben',
  )!;
  dispatch(onUserJoined({ ...ben, draft_id: id, user_display_name: 'benedict' }));
  expect(await screen.findByText('$15 benedict')).toBeVisible();
  // Nor does one that hangs, once it is outbid.
  await live.control('hang', { operation: 'draft_make_offer' });
  await press('OFFER $17');
  act(() => hearOffer(id, player, 18));
  await screen.findByText('benedict leads');
  await press('+1');
  await pressOnceOpen('OFFER $19');
  await waitFor(() => expect(screen.getByText(/HIGHEST OFFER/)).toBeVisible());
  await live.control('release', {});

  await offerAsBen(id, player, 20);
  await waitFor(() => press('PASS'));
  await waitFor(() =>
    expect(getState().draft.draftsMap[id]?.draftPicks?.[0]?.metadata).toMatchObject({
      amount: '20',
      slot: '2',
    }),
  );
  expect(toasts()).toEqual([]);
});
