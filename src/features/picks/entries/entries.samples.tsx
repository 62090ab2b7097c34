import type { ReactNode } from 'react';
import { useAppSelectorShallowEqual } from '@/core/store';
import { CopiersLine } from '@/features/contests/entry/copiers_line';
import { CopyButton } from '@/features/contests/entry/copy_button';
import type { Parlay } from '@/rules/picks';
import { myParlays } from '@/state/dfs';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { noAction, type Samples } from '@/ui/samples';
import { ColorsV2 } from '@/ui/theme';
import { ContestEntryCard } from './contest_entry_card';
import { ContestEntryCardFrame } from './contest_entry_card_frame';
import { EntryGamesFollower } from './follow_entries';
import { ParlayLegsCard } from './parlay_legs_card';

/** Draws the user's own entries, each changed for what the sandbox doesn't show. */
function OwnEntries({ children }: { children: (parlays: readonly Parlay[]) => ReactNode }) {
  const parlays = useAppSelectorShallowEqual(({ dfs }) =>
    dfs.myParlayIds.flatMap((id) => dfs.parlaysMap[id] ?? []),
  );
  const { loading } = useLoadWhenMissing('sample entries', (dispatch) => dispatch(myParlays()));
  if (loading) return <LoadingView />;
  return (
    <>
      {children(parlays)}
      <EntryGamesFollower parlays={parlays} />
    </>
  );
}

/** One whose second player didn't play. */
const withoutSecond = (parlay: Parlay): Parlay => ({
  ...parlay,
  display_data: { ...parlay.display_data, entry_name: 'Everybody but the kicker' },
  legs: parlay.legs?.map((leg, index) => {
    if (index !== 1 || !leg.line) return leg;
    const line = { ...leg.line, metadata: { recorded_result: 'dnp' } };
    return { ...leg, line, status: 'canceled', graded_at: 1 };
  }),
});

/** One that many have copied, as a friend sees it. */
function Popular() {
  const friends = useAppSelectorShallowEqual(({ league }) =>
    Object.values(league.usersInLeague).flat().slice(0, 4),
  );
  const status = { canCopyParlay: true, numCopied: 5, copyingUsers: friends };
  return (
    <ContestEntryCardFrame.Container>
      <CopiersLine showPopular status={status} />
      <Row style={{ justifyContent: 'flex-end', gap: 12, padding: 16 }}>
        {(['default', 'icon'] as const).flatMap((mode) =>
          [false, true].map((isPopular) => (
            <CopyButton
              accentColor={ColorsV2.SQUADS_PURPLE}
              isPopular={isPopular}
              key={`${mode} ${isPopular}`}
              loading={false}
              mode={mode}
              onPress={noAction}
            />
          )),
        )}
      </Row>
    </ContestEntryCardFrame.Container>
  );
}

export const samples: Samples = {
  'Copied by many': Popular,
  'One who did not play': () => (
    <OwnEntries>
      {(parlays) =>
        parlays.map((parlay) => (
          <ContestEntryCard key={parlay.parlay_id} parlay={withoutSecond(parlay)} />
        ))
      }
    </OwnEntries>
  ),
  'In a chat': () => (
    <OwnEntries>
      {(parlays) =>
        [...parlays, ...parlays.map(withoutSecond)].map((parlay, index) => (
          <ParlayLegsCard key={index} parlay={parlay} />
        ))
      }
    </OwnEntries>
  ),
};
