/*
 * Shows a league's champions in a row that scrolls sideways, one podium place for each season.
 * Every item looks up its own champion with a hook, which is why it is a component and not a plain
 * function called in the loop. A league without past seasons gets a single item with no season
 * data, next to a note.
 */
import { ScrollView } from 'react-native';
import type { PastSeason } from '@/rules/history';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PLACES } from '../place_trophies';
import { HistoryCard } from './history_card';
import { NOBODY, PodiumPlace } from './podium_place';
import { useChampion } from './use_champion';

interface OverallTrophyItemProps {
  currentLeagueId: string;
  /**
   * Left out when the league has no history; the item then has no heading.
   */
  trophyData?: PastSeason;
  isLatestChamp: boolean;
}

function OverallTrophyItem({ currentLeagueId, trophyData, isLatestChamp }: OverallTrophyItemProps) {
  const { primaryText, secondaryText } = useAppTheme();
  const champion = useChampion(currentLeagueId, trophyData);
  // A season that was not played shows the first place's cup instead of a person. Missing season
  // data doesn't count as unplayed, so the empty state keeps the circle. The crown is drawn only
  // on the circle, so `hasCrown` has no effect beside a cup.
  return (
    <PodiumPlace
      cup={trophyData && !trophyData.played ? PLACES[0].cup : undefined}
      hasCrown
      heading={trophyData?.season}
      headingColor={isLatestChamp ? primaryText : secondaryText}
      isLarge={isLatestChamp}
      name={champion.display_name || NOBODY}
      person={champion}
    />
  );
}

/** The champion of every season, the latest first. */
export function OverallTrophyCard({
  currentLeagueId,
  data,
}: {
  currentLeagueId: string;
  data: readonly PastSeason[];
}) {
  const styles = themed.useThemedStyles();
  // The list must arrive with the latest season first: it isn't sorted here, and index 0 gets the
  // large size and the brighter heading. The season is the key, so it may occur only once.
  return (
    <HistoryCard title="LEAGUE CHAMPS">
      {data.length > 0 ? (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
        >
          {data.map((season, index) => (
            <OverallTrophyItem
              currentLeagueId={currentLeagueId}
              isLatestChamp={index === 0}
              key={season.season}
              trophyData={season}
            />
          ))}
        </ScrollView>
      ) : (
        <Row>
          <OverallTrophyItem currentLeagueId={currentLeagueId} isLatestChamp />
          <AppText style={styles.note}>Your league doesn’t have any history yet!</AppText>
        </Row>
      )}
    </HistoryCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  note: { ...Fonts.Styles.Body2, flex: 1, marginRight: 16, marginBottom: 32, color: theme.gray200 },
}));
