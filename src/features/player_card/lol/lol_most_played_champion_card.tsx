/*
 * Shows one champion on a small card of fixed size, with a bar that splits his games into won and
 * lost. The averages go through `describeChampion` once, and its win share sets the lengths of the
 * bar while its counts stand at the two ends. Missing points are printed as `0.0`.
 */
import { View } from 'react-native';
import { describeChampion } from '@/rules/lol';
import type { ChampionAverages } from '@/state/player';
import { getHeroThumbnailUrl, Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** A champion that a player likes to play, and how often he has won with it. */
export function LolMostPlayedChampionCard({ heroId, heroName = '', stats }: ChampionAverages) {
  const styles = themed.useThemedStyles();
  // `winShare` has to lie between 0 and 1, as it and its complement become the flex of the bar's
  // two parts. Three wins and one loss give 0.75 and 0.25, so aqua takes three quarters of the
  // width, less its part of the gap.
  const { ratio, winShare, wins, losses } = describeChampion(stats);
  return (
    <Row accessible style={styles.card}>
      <Picture source={getHeroThumbnailUrl(heroId)} style={styles.picture} />
      <FixedTextSize>
        <View style={styles.texts}>
          <TightText style={styles.name}>{heroName}</TightText>
          <Row style={styles.line}>
            <AppText style={styles.detail}>{`${ratio} KDA`}</AppText>
            <AppText style={styles.points}>{(stats.pts ?? 0).toFixed(1)}</AppText>
          </Row>
          <Row style={styles.record}>
            <AppText style={styles.count}>{wins}</AppText>
            <View style={styles.bar}>
              <View style={[styles.won, { flex: winShare }]} />
              <View style={[styles.lost, { flex: 1 - winShare }]} />
            </View>
            <AppText style={styles.count}>{losses}</AppText>
          </Row>
        </View>
      </FixedTextSize>
    </Row>
  );
}

/**
 * Used for card, picture and text column alike, so that all three change together.
 */
const HEIGHT = 59;

/**
 * Of the height of 59 the padding takes 12, and the lines of 17, 14 and 12 take 43. The 4 left
 * over are spread as 2 between each pair of lines, so a taller line soon overflows the card.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    width: 168,
    height: HEIGHT,
    marginBottom: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  picture: { width: 53.9, height: HEIGHT },
  texts: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    justifyContent: 'space-between',
    padding: 6,
    paddingLeft: 8,
  },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 17, color: theme.primaryText },
  line: { justifyContent: 'space-between' },
  detail: { ...Fonts.Styles.Caption1, lineHeight: 14, color: theme.secondaryText },
  points: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, lineHeight: 14, color: theme.primaryText },
  record: { gap: 5 },
  count: { ...Fonts.Styles.Caption1Bold, lineHeight: 12, color: theme.primaryText },
  bar: { flex: 1, height: 4, flexDirection: 'row', gap: 1, borderRadius: 2, overflow: 'hidden' },
  won: { backgroundColor: theme.aqua },
  lost: { backgroundColor: theme.red },
}));
