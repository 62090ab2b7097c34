/*
 * Lays an entry's matches side by side and remembers which one is in front and which have been
 * there. Swipes and the step after a pick both go through `turnTo`, which keeps `index` and `seen`
 * together. A card that has not yet been in front shows a spinner in place of its content.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAppStore } from '@/core/store';
import { useAppWindowDimensions } from '@/ui/hooks';
import { PageCarousel } from '@/ui/onboarding';
import { CARD_PEEK, PickCard } from '../../brackets/pick_sheet/pick_cards';
import { LolBracketSelectCard } from './lol_bracket_select_card';
import { useLolBracket } from './use_lol_bracket';

interface LolBracketSelectCarouselProps {
  leagueId: string;
  rosterId: number;
  gameNum: string;
}

/** A card for each match. After a pick it goes on by itself, unless the next one is picked already. */
export function LolBracketSelectCarousel({
  leagueId,
  rosterId,
  gameNum,
}: LolBracketSelectCarouselProps) {
  const { width } = useAppWindowDimensions();
  const store = useAppStore();
  const matches = useLolBracket(leagueId, rosterId);
  // Matches are counted from 1 outside and from 0 here: "3" begins at index 2.
  const [index, setIndex] = useState(Number(gameNum) - 1);
  const [seen, setSeen] = useState<ReadonlySet<number>>(() => new Set([index]));

  const turnTo = (place: number) => {
    setIndex(place);
    // Copied into a new set, since React skips the render when it gets the same object back.
    // Places are only added, so a card once drawn stays drawn.
    setSeen((before) => new Set(before).add(place));
  };
  const goOnFrom = (picked: number) => {
    // Read at the moment of the call, because the rendered matches may date from before the save.
    const picks = store.getState().league.tournamentPicksInLeague[leagueId]?.[rosterId];
    const next = matches[picked + 1];
    // It stays put after the last match, before a match without a game, before one already picked,
    // and when the pick came from a card that was not in front.
    if (next?.gameId && !picks?.[next.gameId] && picked === index) turnTo(picked + 1);
  };

  return (
    <PageCarousel
      index={index}
      onIndexChange={turnTo}
      peek={CARD_PEEK}
      style={layout.carousel}
      testID="matches to pick"
      width={width}
    >
      {matches.map((match, place) => (
        <PickCard key={match.slot}>
          {seen.has(place) ? (
            <LolBracketSelectCard
              leagueId={leagueId}
              match={match}
              onPicked={() => goOnFrom(place)}
              rosterId={rosterId}
            />
          ) : (
            <ActivityIndicator style={layout.carousel} />
          )}
        </PickCard>
      ))}
    </PageCarousel>
  );
}

const layout = StyleSheet.create({ carousel: { flex: 1 } });
