/*
 * Takes a commissioner from choosing a kind of change, through its steps, to sending it for one
 * team. A single Progress in state holds the flow, the step, the second team and the chosen items;
 * while there is none, the list of flows shows. The functions in progress.ts derive each next
 * Progress, and the transfers that are drawn and sent are worked out from it anew at every render.
 * Confirming first compares the choices with the store and sends them only if none is gone.
 * Success closes the modal, while a failure keeps it open with what is still on offer.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showToast } from '@/core/message_bus';
import { appStore, useAppDispatch } from '@/core/store';
import type { LeagueUser, Roster } from '@/state/league';
import { DragScrollView } from '@/ui/drag';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { useLeagueValue } from '../../hooks';
import { useOwnerName } from '../../rosters/use_owner_name';
import { PicksStep, PlayersStep, TeamStep } from './choice_steps';
import { ConfirmStep } from './confirm_step';
import { EditorFooter, EditorFrame } from './editor_frame';
import { FLOWS, type Flow, movesPicks } from './flows';
import { listOffered, loadPlayers } from './holdings';
import {
  begin,
  canContinue,
  chooseTeam,
  getTransfers,
  keepOffered,
  type Progress,
  stepBy,
  toggle,
} from './progress';
import { getSuccessText, sendPicks, sendPlayers } from './send_transfers';

interface CommissionerEditRosterModalProps {
  leagueId: string;
  /** The league's present week. */
  week: number;
  roster: Roster;
  /** Its owner, if it has one. */
  rosterUser?: LeagueUser;
  onClose: () => void;
}

function FlowList({ leagueId, onChoose }: { leagueId: string; onChoose: (flow: Flow) => void }) {
  // A league that is not in the store counts as one without pick trading, so five of the seven
  // flows show until the setting is known to be on.
  const isAllowDraftPickTrading = useLeagueValue(
    leagueId,
    (league) => !!league?.settings.pick_trading,
  );
  return (
    <DragScrollView>
      {FLOWS.filter((flow) => isAllowDraftPickTrading || !movesPicks(flow)).map((flow, index) => (
        <SettingsMenuItem
          description={flow.description}
          index={index}
          key={flow.title}
          onPress={() => onChoose(flow)}
          title={flow.title}
        />
      ))}
    </DragScrollView>
  );
}

/** Where a commissioner moves a team's players and picks, past all rules of waivers and trades. */
export function CommissionerEditRosterModal(props: CommissionerEditRosterModalProps) {
  const { leagueId, week, roster, rosterUser, onClose } = props;
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<Progress>();
  const { loading, send } = useSending();
  const load = useLoadWhenMissing(`ranked players/${leagueId}`, (run) =>
    run(loadPlayers(leagueId)),
  );

  // This hook and those above must stay before the early return below, because React needs the
  // same hooks in the same order at every render.
  const edited = { rosterId: roster.roster_id, name: useOwnerName(leagueId, roster.roster_id) };
  const owner = { name: edited.name, avatar: rosterUser?.avatar, onClose };
  if (!progress) {
    return (
      <EditorFrame {...owner}>
        <FlowList leagueId={leagueId} onChoose={(flow) => setProgress(begin(flow))} />
      </EditorFrame>
    );
  }

  const { flow, step } = progress;
  const transfers = getTransfers(progress, edited);

  // Others go on moving players and picks, and a change that failed may have been made in part.
  const bringUpToDate = (held: Progress) =>
    keepOffered(
      held,
      getTransfers(held, edited).map((each) => listOffered(appStore.getState(), leagueId, each)),
    );

  // A second press while a request is under way must not send the same transfers again. The store
  // is read at the press, not at the last render, so that the check sees the newest rosters.
  const confirm = () => {
    if (loading) return;
    const present = bringUpToDate(progress);
    // The comparison is by identity and relies on keepOffered returning the same object when
    // nothing is lost. If a and b were chosen and only b is still offered, a new Progress with b
    // alone comes back: it is shown, nothing is sent, and the next press sends b.
    if (present !== progress) {
      setProgress(present);
      return showToast({ text: 'The rosters have changed. Please check your choice.' });
    }
    // A flow with picks has a single move, so the first transfer holds them all, whereas a switch
    // of players needs both of its transfers in one request.
    send({
      request: () =>
        movesPicks(flow)
          ? dispatch(sendPicks(leagueId, transfers[0].chosen))
          : dispatch(sendPlayers(leagueId, week, transfers)),
      onSuccess: onClose,
      toast: { icon: 'success', text: getSuccessText(appStore.getState(), leagueId, transfers[0]) },
      // The store has been reloaded by now, unless a request for players was lost. The updater
      // works on the progress of this moment, as the user may have gone back during the request,
      // or left the flow and so have none.
      onErrors: ([text]) => {
        showToast({ text });
        setProgress((held) => held && bringUpToDate(held));
      },
    });
  };

  // Going back from the first step yields undefined, which brings back the list of flows and
  // forgets the choices.
  const goBy = (distance: 1 | -1) => {
    Keyboard.dismiss();
    setProgress(stepBy(progress, distance));
  };

  const drawStep = () => {
    if (step === 'confirm') return <ConfirmStep leagueId={leagueId} transfers={transfers} />;
    if (step === 'team') {
      return (
        <TeamStep
          edited={edited}
          leagueId={leagueId}
          onChoose={(team) => setProgress(chooseTeam(progress, team))}
          other={progress.other}
        />
      );
    }
    const onToggle = (item: string) => setProgress((held) => held && toggle(held, item));
    const list = { leagueId, transfer: transfers[step], onToggle };
    // Each list begins at its top, without the search of the one before.
    return movesPicks(flow) ? (
      <PicksStep {...list} />
    ) : (
      <PlayersStep key={step} {...list} load={load} />
    );
  };

  return (
    <EditorFrame
      {...owner}
      footer={
        <EditorFooter
          canContinue={canContinue(progress)}
          isLast={step === 'confirm'}
          isSending={loading}
          onBack={() => goBy(-1)}
          onContinue={step === 'confirm' ? confirm : () => goBy(1)}
        />
      }
    >
      {drawStep()}
    </EditorFrame>
  );
}
