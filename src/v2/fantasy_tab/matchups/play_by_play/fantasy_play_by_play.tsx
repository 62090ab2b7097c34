/*
 * Lists the plays of a week in which the players of one or two teams took part. Player ids are
 * resolved to players through the matchup's legs, findFantasyPlays matches those with the plays
 * and the league's scoring, and the result is sorted and drawn as cards. The chosen order and
 * player are kept here and changed by PlayFilters, so a new choice runs through the same path
 * again.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlayService } from '@/core/services';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getRosterMatchup } from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useHeldPlace } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { useLeagueValue } from '../../hooks';
import { FantasyPlayByPlayCard } from './fantasy_play_by_play_card';
import { findFantasyPlays, SORTS } from './fantasy_plays';
import type { PlaysOfWeek } from './matchup_params';
import { PlayFilters } from './play_filters';

interface FantasyPlayByPlayProps extends PlaysOfWeek {
  team1PlayerIds: readonly string[];
  team1RosterId: number;
  team2PlayerIds?: readonly string[];
  team2RosterId?: number;
  /** The first team is the viewer's, so that the second's points count against him. */
  isOwnMatchup?: boolean;
}

/** The plays of one or two teams' players. Whoever shows it keeps them live: `useScoreListener`. */
export function FantasyPlayByPlay(props: FantasyPlayByPlayProps) {
  // What remains in place are the fields of PlaysOfWeek, which PlayFilters takes as a whole.
  const {
    team1PlayerIds,
    team1RosterId,
    team2PlayerIds = [],
    team2RosterId,
    isOwnMatchup,
    ...place
  } = props;
  const { leagueId, sport, season, season_type: seasonType, week } = place;
  const { bottom } = useSafeAreaInsets();
  // The value is turned into a number below and used as an index, so each value in SORTS must
  // equal its own position there.
  const [sortId, setSortId] = useState(SORTS[0].value);
  // Undefined stands for all the players.
  const [chosenId, setChosenId] = useState<string>();
  const scoring = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  // Either leg may hold a player, so both maps are searched, the first team's before its
  // opponent's. An id found in neither is left out, both from the plays and from the filters.
  const players = useAppSelectorShallowEqual((state) => {
    const { leg, opponentLeg } = getRosterMatchup(state, leagueId, week, team1RosterId);
    return (
      [...team1PlayerIds, ...team2PlayerIds]
        .flatMap((id) => leg?.player_map?.[id] ?? opponentLeg?.player_map?.[id] ?? [])
        // Also the defence of a club whose code is new: no play would ever name it.
        .filter(({ position }) => position !== 'DEF')
    );
  });
  // Two results of one hook: the plays at hand, and the request for the full week, whose state
  // decides below whether they may be shown.
  const { plays, recentPlaysFullResult: request } = PlayService.Hooks.useRecentPlayBySportAndWeek(
    sport,
    seasonType,
    season,
    week,
  );

  const heldPlace = useHeldPlace();

  const followed = players.filter(({ player_id: id }) => !chosenId || id === chosenId);
  // Sorts a copy, so the array that findFantasyPlays returned keeps its order.
  const shown = [...findFantasyPlays(plays, followed, scoring)].sort(SORTS[Number(sortId)].order);
  // Tells a card whose player it shows. Any id that is not in the second team falls to the first,
  // and isOpponent can be true only in the viewer's own matchup: between two other teams neither
  // side counts against him.
  const getHolder = (playerId: string) =>
    team2RosterId && team2PlayerIds.includes(playerId)
      ? { rosterId: team2RosterId, isOpponent: !!isOwnMatchup }
      : { rosterId: team1RosterId, isOpponent: false };

  const renderPlays = () => {
    // The latest plays alone would pass for the whole week.
    if (!request.data) {
      // An error matters only while there is no data. Once the week is there, a failed refresh
      // leaves the list on screen.
      return request.isError ? <FailedView onRetry={() => request.refetch()} /> : <LoadingView />;
    }
    // Checked after the request, so "No plays yet" is never said of a week that is still loading.
    if (shown.length === 0) {
      return (
        <EmptyView
          icon="american-football"
          message={`Plays show up here as soon as ${chosenId ? 'this player gets' : 'these players get'} the ball.`}
          title="No plays yet"
        />
      );
    }
    return (
      <FlashList
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: bottom + 16 }}
        data={shown}
        // Another order or player starts at the top.
        key={`${sortId} ${chosenId}`}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ play }) => PlayService.Identify.getUniqueIdFromPlay(play)}
        {...heldPlace}
        renderItem={({ item }) => (
          <FantasyPlayByPlayCard leagueId={leagueId} item={item} getHolder={getHolder} />
        )}
      />
    );
  };

  // The filters stand outside renderPlays and stay in reach in each of its states. Otherwise
  // choosing a player without plays would leave no way back to the others.
  return (
    <FlexFill>
      <PlayFilters
        {...place}
        sortId={sortId}
        players={players}
        chosenId={chosenId}
        onChoose={setChosenId}
        onSort={setSortId}
      />
      {renderPlays()}
    </FlexFill>
  );
}
