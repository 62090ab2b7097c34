/*
 * Draws the top three of a season as a podium, through one layout shared by two sources.
 * `SeasonTrophyCard` works out each place from the bracket of a season and looks up its team,
 * while `ManualSeasonTrophyCard` reads typed names by the field of each place. `renderPodium`
 * takes a function for a single place, so the two differ only in what they put there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HistorySeasonData, TopStandings } from '@/rules/history';
import { getTopThreeBracketWinner } from '@/rules/playoffs';
import { useAppTheme } from '@/ui/theme';
import { useTeam } from '../../rosters/use_team';
import { PLACES } from '../place_trophies';
import { HistoryCard } from './history_card';
import { NOBODY, PodiumPlace } from './podium_place';
import { getHistoryRecord } from './standings_cards';

/**
 * Relies on `PLACES` being in order of rank.
 */
const [FIRST, SECOND, THIRD] = PLACES;

type Place = (typeof PLACES)[number];

/**
 * The winner stands in the middle, so the order on screen is 2, 1, 3. The places are mapped, so
 * the function passed in must set a key.
 */
const renderPodium = (renderPlace: (place: Place) => ReactNode) => (
  <HistoryCard title="TOP 3">
    <View style={styles.podium}>{[SECOND, FIRST, THIRD].map(renderPlace)}</View>
  </HistoryCard>
);

function useLook(rank: number) {
  const { yellow, secondaryText } = useAppTheme();
  return { heading: rank, headingColor: rank === 1 ? yellow : secondaryText, isLarge: rank === 1 };
}

interface SeasonTrophyCardProps {
  currentLeagueId: string;
  data: HistorySeasonData;
}

function PlayedPlace({ currentLeagueId, data, rank }: SeasonTrophyCardProps & { rank: number }) {
  const top = getTopThreeBracketWinner(data.bracket);
  // The three ids are listed in order of rank, so rank 1 reads index 0 and rank 3 reads index 2.
  const rosterId = [top.firstPlaceRosterId, top.secondPlaceRosterId, top.thirdPlaceRosterId][
    rank - 1
  ];
  // The team is looked up in the current league, while the record below comes from the standings
  // of the season itself.
  const { owner } = useTeam(currentLeagueId, rosterId);
  const row = data.standings.find(({ roster_id }) => roster_id === rosterId);
  return (
    <PodiumPlace
      {...useLook(rank)}
      hasCrown={rank === 1}
      name={owner?.display_name || NOBODY}
      person={owner}
      record={rosterId ? getHistoryRecord(row) : undefined}
    />
  );
}

/**
 * A place without a typed name passes undefined on, and leaves it to `PodiumPlace` what to show.
 */
const TypedPlace = ({ rank, cup, name }: Place & { name?: string }) => (
  <PodiumPlace {...useLook(rank)} cup={cup} name={name} />
);

export const SeasonTrophyCard = (props: SeasonTrophyCardProps) =>
  renderPodium(({ rank }) => <PlayedPlace {...props} key={rank} rank={rank} />);

export const ManualSeasonTrophyCard = ({ data }: { data?: TopStandings | null }) =>
  renderPodium((place) => <TypedPlace {...place} key={place.rank} name={data?.[place.field]} />);

const styles = StyleSheet.create({
  podium: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
