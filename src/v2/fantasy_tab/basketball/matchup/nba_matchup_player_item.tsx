/*
 * Builds one half of a matchup row, either a placeholder or a player with his games. For a player,
 * the loaded games go through findMatchupGames, and what it returns feeds the name, the choice
 * header and the tabs. Locking in takes two steps: the button only remembers which game was asked
 * about, a question then stands in place of the tabs, and confirming it saves the choice. Outside
 * lock-in mode the button opens the pick sheet instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { findMatchupGames } from '@/rules/basketball/shown_game';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { useMyRosterId } from '../../hooks';
import { OffRosterMark } from '../../rosters/off_roster_mark';
import { LockInQuestion } from '../lock_in_question';
import { openPickSheet } from '../pick_sheet/open_pick_sheet';
import { saveGameChoice } from '../save_game_choice';
import { type ShownGame, usePlayerGames } from '../use_player_games';
import { LockButton, PickButton } from './choice_buttons';
import { ChoiceHeader } from './choice_header';
import { GameTabs } from './game_tabs';
import { EmptyNameBlock, NameBlock } from './name_block';
import { useSideStyles } from './side';

interface NbaMatchupPlayerItemProps {
  leagueId: string;
  rosterId: number;
  week: number;
  /** Missing for an empty slot. */
  playerData?: Player;
  /** For the left half; only there can a game be picked. */
  flip?: boolean;
  isOffRoster?: boolean;
  /**
   * Decides whether there is a choice header with its button at all, and is also passed on to the
   * search for the counting game.
   */
  isStarter: boolean;
  /** Of the name, the same in both halves. */
  headerHeight: number;
}

/** One player of a basketball matchup: the game that counts, and all his games of the week. */
export function NbaMatchupPlayerItem({ playerData, ...props }: NbaMatchupPlayerItemProps) {
  // The split into two components lets the filled one call its hooks without conditions, since it
  // is mounted only when there is a player.
  return (
    <View style={styles.item}>
      {playerData ? (
        <FilledItem {...props} player={playerData} />
      ) : (
        <EmptyNameBlock flip={!!props.flip} height={props.headerHeight} />
      )}
    </View>
  );
}

function FilledItem(props: Omit<NbaMatchupPlayerItemProps, 'playerData'> & { player: Player }) {
  const { leagueId, rosterId, week, player, isStarter, flip = false } = props;
  const dispatch = useAppDispatch();
  const { line } = useSideStyles(flip);
  const view = usePlayerGames({ leagueId, rosterId, week, player }, { ignoresPreseason: true });
  const isMyRoster = useMyRosterId(leagueId) === rosterId;
  // Holds a game's id, not a yes or no. If the question was opened for game A and the candidate
  // becomes game B, the ids no longer match and the tabs come back, so a confirmation can't lock a
  // game that wasn't asked about.
  const [askedId, setAskedId] = useState<string>();

  // Both counting and candidate can be missing, and the code below must allow for that.
  const { counting, candidate, provisional, ineligibleIds } = findMatchupGames(view, {
    isStarter,
    isMyRoster,
  });
  // A choice whose game has no record yet is marked among the tabs, but there is nothing to tell of it.
  const told = counting?.status ? counting : undefined;
  // What the name, the header and the tabs share. The season comes from the loaded view, as the
  // props carry none.
  const side = { leagueId, rosterId, week, player, flip, season: view.season };
  const name = getShortName(player);
  const hasGames = view.games.length > 0;

  // The question is closed before the save is dispatched, so the tabs return without waiting for
  // it. The tracking call doesn't wait for the outcome either.
  const lock = ({ gameId }: ShownGame) => {
    setAskedId(undefined);
    const place = { leagueId, rosterId, week, playerId: player.player_id };
    dispatch(saveGameChoice(place, gameId, { savedText: 'Points Locked!' }));
    AnalyticsTracker.trackPressNbaLockedIn();
  };
  const pick = () => openPickSheet({ player, leagueId, week });
  // Without a candidate the lock button gets no handler, and with one its press merely opens the
  // question. The pick button gets a handler only in the left half, on the user's own roster, and
  // when the week has at least one game.
  const button = view.isLockIn ? (
    <LockButton
      counting={counting}
      isMyRoster={isMyRoster}
      onLock={candidate && (() => setAskedId(candidate.gameId))}
    />
  ) : (
    <PickButton
      counting={told}
      onPress={flip && isMyRoster && hasGames ? pick : undefined}
      playerName={name}
    />
  );

  // The header falls back to the provisional game when there is nothing to tell of a choice, but
  // isProvisional looks at counting itself, so a chosen game without a record still isn't
  // announced as provisional.
  return (
    <>
      <NameBlock {...side} gameId={counting?.gameId} height={props.headerHeight} />
      {isStarter && (
        <ChoiceHeader
          {...side}
          button={button}
          hasGames={hasGames}
          game={told ?? provisional}
          isLockIn={view.isLockIn}
          isProvisional={!counting}
        />
      )}
      {candidate && candidate.gameId === askedId ? (
        <LockInQuestion
          game={candidate}
          isStacked
          lead={
            <AppText inheritStyles>
              {'Lock in '}
              <AppText inheritStyles style={Fonts.Styles.Body3Bold}>
                {name}
              </AppText>
            </AppText>
          }
          onCancel={() => setAskedId(undefined)}
          onLock={() => lock(candidate)}
          style={styles.question}
        />
      ) : (
        <GameTabs
          {...side}
          view={view}
          isStarter={isStarter}
          counting={counting}
          candidate={candidate}
          ineligibleIds={ineligibleIds}
        />
      )}
      {props.isOffRoster && (
        <View style={[line, styles.mark]}>
          <OffRosterMark />
        </View>
      )}
    </>
  );
}

/**
 * The question's minimum height limits how far the row can shrink when it replaces the tabs.
 */
const styles = StyleSheet.create({
  item: { flex: 1, minWidth: 0, paddingBottom: 8 },
  question: { minHeight: 98 },
  mark: { paddingHorizontal: 4 },
});
