/*
 * Lays out the games as pages and keeps two places among them: index, the card in front, which a
 * swipe or a saved pick changes, and restedAt, where the carousel last stopped. The cards fill up
 * in step with the two.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector, useAppStore } from '@/core/store';
import { listGamesToPick } from '@/rules/brackets';
import { getCollegeTournament } from '@/state/score';
import { useAppWindowDimensions, useTimeout } from '@/ui/hooks';
import { PageCarousel } from '@/ui/onboarding';
import { useLeagueSeason } from '../../hooks';
import { useOpenRounds } from '../use_bracket';
import { BracketSelectCard } from './bracket_select_card';
import { CARD_PEEK } from './pick_cards';

interface BracketSelectCarouselProps {
  leagueId: string;
  rosterId: number;
  gameId: string;
}

/** A card for each game, in the order in which they are picked. After a pick it goes on by itself. */
export function BracketSelectCarousel({ leagueId, rosterId, gameId }: BracketSelectCarouselProps) {
  const { width } = useAppWindowDimensions();
  const store = useAppStore();
  const season = useLeagueSeason(leagueId) ?? '';
  const regionMap = useAppSelector((state) => getCollegeTournament(state, season).regionMap);
  const { first: firstOpen, last: lastOpen } = useOpenRounds(leagueId);
  // index, restedAt and the place given to goOnFrom are positions in this list, so they hold just
  // as long as its order does.
  const games = listGamesToPick(regionMap);

  // An unknown gameId gives -1, which Math.max turns into the first card. This runs on mount
  // alone; a later gameId moves nothing.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      games.findIndex((game) => game.gameId === gameId),
    ),
  );
  const [restedAt, setRestedAt] = useState<number>();
  // The first card is drawn before what it loads.
  useTimeout(() => setRestedAt((place) => place ?? index), 0);
  useEffect(() => AnalyticsTracker.trackBracketViewCarousel(), []);

  /** To the next game that is open, unless that is picked or the user has gone elsewhere meanwhile. */
  const goOnFrom = (picked: number) => {
    // Read at the time of the call, since the picks of the last render may lack what has been
    // saved meanwhile.
    const picks = store.getState().league.tournamentPicksInLeague[leagueId]?.[rosterId];
    const next = games.findIndex(
      ({ round }, place) => place > picked && round >= firstOpen && round <= lastOpen,
    );
    if (next < 0 || picks?.[games[next].gameId]) return;
    // Say card 4 was picked and 5 comes next: a user who has swiped to 7 by then stays at 7.
    setIndex((current) => (current === picked ? next : current));
  };

  return (
    <PageCarousel
      index={index}
      onIndexChange={setIndex}
      onRest={setRestedAt}
      peek={CARD_PEEK}
      style={styles.carousel}
      testID="games to pick"
      width={width}
    >
      {games.map((game, place) => (
        <BracketSelectCard
          game={game}
          index={place}
          isAtRest={place === restedAt}
          isInFront={place === index}
          isNear={Math.abs(place - index) === 1}
          key={game.gameId}
          leagueId={leagueId}
          onPicked={goOnFrom}
          rosterId={rosterId}
        />
      ))}
    </PageCarousel>
  );
}

const styles = StyleSheet.create({ carousel: { flex: 1 } });
