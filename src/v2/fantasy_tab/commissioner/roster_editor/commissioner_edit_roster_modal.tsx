import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showToast } from '@/core/message_bus';
import { appStore, useAppDispatch } from '@/core/store';
import { getOwnerLabel } from '@/rules/teams';
import type { LeagueUser, Roster } from '@/state/league';
import { DragScrollView } from '@/ui/drag';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { useLeagueValue } from '../../hooks';
import { ToolRow } from '../tool_row';
import { PicksStep, PlayersStep, TeamStep } from './choice_steps';
import { ConfirmStep } from './confirm_step';
import { EditorFooter, EditorFrame } from './editor_frame';
import { FLOWS, type Flow, movesPicks } from './flows';
import { loadPlayers } from './holdings';
import {
  begin,
  canContinue,
  chooseTeam,
  forget,
  getTransfers,
  type Progress,
  stepBy,
  toggle,
} from './progress';
import { getSuccessText, sendPicks, sendPlayers } from './send_transfers';

interface CommissionerEditRosterModalProps {
  leagueId: string;
  /** The league's present week. */
  round: number;
  roster: Roster;
  /** Its owner, if it has one. */
  rosterUser?: LeagueUser;
  onClose: () => void;
}

function FlowList({ leagueId, onChoose }: { leagueId: string; onChoose: (flow: Flow) => void }) {
  const hasPicks = useLeagueValue(leagueId, (league) => !!league?.settings.pick_trading);
  return (
    <DragScrollView>
      {FLOWS.filter((flow) => hasPicks || !movesPicks(flow)).map((flow, index) => (
        <ToolRow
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
  const { leagueId, round, roster, rosterUser, onClose } = props;
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<Progress>();
  const { loading, send } = useSending();
  const load = useLoadWhenMissing(`ranked players/${leagueId}`, (run) =>
    run(loadPlayers(leagueId)),
  );

  const edited = { rosterId: roster.roster_id, name: getOwnerLabel(rosterUser, roster.roster_id) };
  const owner = { name: edited.name, avatar: rosterUser?.avatar };
  if (!progress) {
    return (
      <EditorFrame {...owner}>
        <FlowList leagueId={leagueId} onChoose={(flow) => setProgress(begin(flow))} />
      </EditorFrame>
    );
  }

  const { flow, step } = progress;
  const transfers = getTransfers(progress, edited);

  const movePicks = async () => {
    const { errors, moved } = await dispatch(sendPicks(leagueId, transfers[0].chosen));
    // What stays on show, and is sent at the next press, is only what was refused.
    if (errors) setProgress((held) => held && forget(held, moved));
    return { errors };
  };

  const confirm = () =>
    send({
      request: movesPicks(flow)
        ? movePicks
        : () => dispatch(sendPlayers(leagueId, round, transfers)),
      onSuccess: onClose,
      toast: { icon: 'success', text: getSuccessText(appStore.getState(), leagueId, transfers[0]) },
      onErrors: ([text]) => showToast({ text }),
    });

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
