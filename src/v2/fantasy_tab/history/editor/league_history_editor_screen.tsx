/*
 * Loads the typed history of a league, then lets one season of it be edited, saved or deleted. The
 * outer screen waits for the records and hands the stored season to `Editor`, which keeps the
 * whole record in state and merges each changed part into it. Saving sends that whole record. A
 * save that succeeds closes the screen, and so does a deletion. A refused save leaves the typed
 * record in place.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { ask, showAlert } from '@/core/message_bus';
import { appStore, useAppDispatch } from '@/core/store';
import {
  DefaultHeader,
  offerBack,
  pushMain,
  useAppNavigation,
  useClosing,
  useDiscardQuestion,
} from '@/navigation';
import { findSeason, type ManualLeagueHistory } from '@/rules/history';
import { deleteManualLeagueHistory, saveManualLeagueHistory } from '@/state/league';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useFormSending, useSending } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useManualHistory } from '../use_history';
import { EditorContainer } from './editor_container';

const KEEP_EDITING = 'Keep editing';

interface LeagueHistoryEditorScreenProps {
  leagueId: string;
  year: string;
  /** The season is from before the league came here. */
  isManual?: boolean;
  /** The season is in the history already. */
  isEdit?: boolean;
  /** What was typed here before, and could not be saved. */
  unsaved?: ManualLeagueHistory;
}

/** Saving replaces a season whole, so nothing is typed before what it holds is known. */
export function LeagueHistoryEditorScreen(props: LeagueHistoryEditorScreenProps) {
  const { records, hasFailed, retry } = useManualHistory(props.leagueId);
  if (!records) return <Page>{hasFailed ? <FailedView onRetry={retry} /> : <LoadingView />}</Page>;
  // The key remounts the editor when the year changes. Without it the state of the former year
  // would stay, since the stored season is read only on the first render.
  return <Editor {...props} key={props.year} stored={findSeason(records, props.year)} />;
}

function Editor({
  leagueId,
  year,
  stored,
  unsaved,
  ...kind
}: LeagueHistoryEditorScreenProps & { stored?: ManualLeagueHistory }) {
  const dispatch = useAppDispatch();
  const { mint } = useAppTheme();
  const saving = useFormSending();
  const removal = useSending();
  const loading = saving.loading || removal.loading;
  // Kept in state so that it remains the same object. Changes are detected by identity, so a fresh
  // `{ season: year }` on each render would make an untouched form look changed. Typing a letter
  // and deleting it again still counts as a change.
  const [initial] = useState(stored ?? { season: year });
  // With `unsaved` the record differs from `initial` at once, so SAVE is enabled before anything
  // is typed.
  const [record, setRecord] = useState(unsaved ?? initial);
  // Not asked while a save or a deletion runs.
  useDiscardQuestion(record !== initial && !loading, {
    title: 'Discard this season?',
    message: 'What you have changed will be lost.',
    cancel: KEEP_EDITING,
  });
  const onSuccess = useClosing();

  const remove = () =>
    removal.send({
      async request() {
        const answer = await dispatch(deleteManualLeagueHistory(leagueId, record.season));
        // After a lost answer the records have been loaded again, and tell whether it was done.
        const held = appStore.getState().league.manualLeagueHistoryMap[leagueId];
        // If the season is no longer held, this gives undefined in place of the answer, and the
        // deletion counts as done even when the answer was lost. If it is still held, the answer
        // itself is returned, so a refusal reaches `onErrors`.
        return findSeason(held, year) && answer;
      },
      onSuccess,
      onErrors: () => void showAlert({ title: "This season's history cannot be deleted." }),
    });

  // Only the delete row comes through here. Emptying the notes of a played season and pressing
  // SAVE calls `remove` directly, without this question.
  const askToRemove = async () => {
    const isWanted = await ask({
      title: 'Delete Season',
      message: 'Confirm to delete. Cannot be undone!',
      confirm: 'CONFIRM',
      cancel: 'CANCEL',
      isDestructive: true,
    });
    if (isWanted) remove();
  };

  // Chooses between deleting and saving. A stored season that was played here and has no notes
  // left is deleted; a typed season is saved even when it is empty, and so is a played one that
  // was not stored yet.
  const save = () => {
    Keyboard.dismiss();
    // The record of a season that was played here is nothing but its notes.
    if (!kind.isManual && stored && !record.league_notes?.length) remove();
    else
      saving.send({
        request: () => dispatch(saveManualLeagueHistory(leagueId, record)),
        onSuccess,
        // The callback opens this editor again with the same kind, league and year, and passes the
        // typed record as `unsaved` so that it survives the first screen.
        onErrors: (_, failure) =>
          offerBack(failure, { thing: 'season', done: 'saved', goOn: KEEP_EDITING }, () =>
            pushMain('LeagueHistoryEditorScreen', { ...kind, leagueId, year, unsaved: record }),
          ),
      });
  };

  return (
    <Page
      action={
        loading ? (
          <DefaultHeader.LoadingIcon color={mint} />
        ) : (
          <DefaultHeader.TextButton disabled={record === initial} onPress={save} text="SAVE" />
        )
      }
    >
      <ValidationMessageBlock
        messages={saving.errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      <EditorContainer
        {...kind}
        onChange={(part) => setRecord({ ...record, ...part })}
        onDelete={askToRemove}
        record={record}
      />
    </Page>
  );
}

/**
 * Shared by the loading, failed and editing states, so the back button is there in each of them.
 * The first two pass no action, which leaves the right side of the header empty.
 */
function Page({ action, children }: { action?: ReactNode; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        centerContent={<View />}
        leftContent={<DefaultHeader.BackButton navigation={useAppNavigation()} />}
        rightContent={action}
        style={styles.header}
      />
      {children}
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
}));
