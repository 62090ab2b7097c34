import { KEYS, localize } from '@/core/localisation';
import { alertReason, openGlobalModal } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { type DraftboardCell, getSlotsByRoster } from '@/rules/draft';
import { checkIsAllowPreDraftTrading, getPickHolder } from '@/rules/league';
import * as drafts from '@/state/draft';
import { getIsKeeperDraft, unassignRosterDraftPick } from '@/state/league';
import { type MenuOption, openPopUpMenu } from '@/state/native_ui';
import { type Sending, useSending } from '@/ui/hooks';
import { tellRoom, useRoom } from '../room';

/**
 * What a press on a cell does: a player's card, or what the commissioner may do about the pick.
 * Nothing where neither is to be had.
 */
export function useCellMenu() {
  const room = useRoom();
  const { draftId, sport, leagueId, isLeagueMock, isCommish, type, scoringType } = room;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const act = (request: Sending['request']) => () => send({ request, onErrors: alertReason });

  function listActions(cell: DraftboardCell, row: number, column: number): MenuOption[] {
    const state = store.getState();
    const draft = drafts.selectDraft(state, draftId);
    if (!isCommish || !draft || draft.status === 'complete') return [];
    const texts = KEYS.draftboard.main;
    const pickNumber = cell.pick_no ?? 0;
    if (cell.player_id) {
      const title = localize(texts.removePick);
      const undo = () => dispatch(drafts.undoPick(sport, draftId, pickNumber));
      return [{ title, icon: 'arrow-undo-outline', onPress: act(undo) }];
    }

    const isAuction = type === 'auction';
    const hasBegun = draft.status !== 'pre_draft';
    const slots = getSlotsByRoster(draft, state.league.rostersInLeagueMap[leagueId ?? '']);
    // Before the draft a column may be nobody's.
    const team = Number(Object.entries(slots).find(([, slot]) => slot === column + 1)?.[0] ?? 0);
    const holder = getPickHolder(
      isAuction ? [] : drafts.getDraftPickTrades(state, draftId, leagueId),
      { roster_id: team, season: draft.season, round: row + 1 },
    );
    const league = isLeagueMock ? undefined : state.league.leaguesMap[leagueId ?? ''];
    const pick = {
      title: localize(texts.choosePlayer),
      icon: 'person-add-outline' as const,
      onPress: () =>
        tellRoom({
          type: 'draftboard',
          action: 'allowCommishSetPlayer',
          draftId,
          pickNumber: isAuction ? (draft.currentPickNumber ?? 1) : pickNumber,
          slot: column,
        }),
    };
    const actions: (MenuOption | false | undefined)[] = [
      pick,
      !isAuction && {
        title: localize(texts.cpuPick),
        icon: 'hardware-chip-outline',
        onPress: act(() => dispatch(drafts.draftCpuPick(sport, draftId, pickNumber))),
      },
      isAuction &&
        hasBegun && {
          title: localize(texts.setNominator),
          icon: 'megaphone-outline',
          onPress: act(() => dispatch(drafts.draftSetNominator(sport, draftId, column + 1))),
        },
      league &&
        getIsKeeperDraft(state, league.league_id) && {
          title: localize(texts.setKeeper),
          icon: 'lock-closed-outline',
          onPress: () =>
            openGlobalModal({
              modal: 'select_keeper',
              modalPosition: 'bottom',
              modalParams: {
                draftId,
                leagueId: league.league_id,
                sport,
                slot: slots[holder] ?? 0,
                pickNumber,
              },
            }),
        },
    ];
    if (league && team && !isAuction && checkIsAllowPreDraftTrading(league)) {
      // A traded pick must be back home before it can go to somebody else.
      actions.push(
        holder === team
          ? {
              title: localize(texts.reassignPick),
              icon: 'swap-horizontal-outline',
              onPress: () =>
                openGlobalModal({
                  modal: 'reassign_draft_pick',
                  modalPosition: 'bottom',
                  modalParams: { draftId, leagueId: league.league_id, row, column },
                }),
            }
          : {
              title: localize(texts.returnPick),
              icon: 'return-down-back-outline',
              onPress: act(() =>
                dispatch(unassignRosterDraftPick(league.league_id, team, draft.season, row + 1)),
              ),
            },
      );
    }
    return actions.filter((action) => !!action);
  }

  return (cell: DraftboardCell, row: number, column: number) => {
    const { player_id: playerId, metadata } = cell;
    if (!playerId && !isCommish) return undefined;
    return () => {
      const open = () =>
        openPlayerCard({
          playerId: playerId ?? '',
          sport,
          leagueId,
          team: metadata?.team,
          scoringType,
          draftType: type,
        });
      const actions = listActions(cell, row, column);
      if (actions.length === 0) return playerId ? open() : undefined;
      const card: MenuOption = {
        title: localize(KEYS.draftboard.main.showPlayer),
        icon: 'person-outline',
        onPress: open,
      };
      dispatch(openPopUpMenu(playerId ? [card, ...actions] : actions));
    };
  };
}
