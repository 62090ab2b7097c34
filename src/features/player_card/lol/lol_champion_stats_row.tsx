/*
 * Lays out one line of a table of champions: picture and name, kills and deaths, win rate, points.
 * The averages pass through `describeChampion` for the derived figures, while the column widths
 * come from shares that are exported so that the titles above can use the same ones. A champion
 * without statistics gets no line at all.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { describeChampion, getKDAFromStats } from '@/rules/lol';
import type { ChampionAverages } from '@/state/player';
import { getHeroThumbnailUrl, Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** The shares of the width, for the titles above the rows too. */
export const CHAMPION_COLUMNS = { champion: 1, kda: 0.8, rate: 1, points: 0.6 };

/**
 * Serves as the height of the row and both sides of the picture, so the square fills the row from
 * top to bottom.
 */
const SIZE = 68;

/** How a player has done with one champion in a season. */
export function LolChampionStatsRow({ heroId, heroName = '', stats }: ChampionAverages) {
  const styles = themed.useThemedStyles();
  // Covers missing statistics as well as an empty object, and has to come after the style hook,
  // which must run on every render.
  if (Object.keys(stats ?? {}).length === 0) return null;
  const { ratio, winShare, wins, losses } = describeChampion(stats);
  // A share of 0.625 becomes 62.5 and is rounded to `63%`. The text is also the `key` of its
  // shrinking label, so a changed rate mounts a new label instead of keeping a size found for the
  // old text.
  const rate = `${Math.round(winShare * 100)}%`;
  return (
    <Row accessible style={styles.row}>
      <View style={[styles.cell, styles.champion]}>
        <View style={styles.picture}>
          <Picture size={SIZE} source={getHeroThumbnailUrl(heroId)} />
          <LinearGradient colors={FADE} style={StyleSheet.absoluteFill} />
          <View style={styles.name}>
            <AutoShrinkText key={heroName} style={styles.nameText} text={heroName} />
          </View>
        </View>
      </View>
      <FixedTextSize>
        <View style={[styles.cell, { flex: CHAMPION_COLUMNS.kda }]}>
          <AppText style={styles.figure}>{getKDAFromStats(stats)}</AppText>
          <AppText style={styles.detail}>{`${ratio} KDA`}</AppText>
        </View>
        <View style={[styles.cell, { flex: CHAMPION_COLUMNS.rate }]}>
          <AutoShrinkText key={rate} style={styles.figure} text={rate} />
          <AppText style={styles.detail}>{`${wins}W - ${losses}L`}</AppText>
        </View>
        <View style={[styles.cell, { flex: CHAMPION_COLUMNS.points }]}>
          <AppText style={styles.points}>{(stats.pts ?? 0).toFixed(1)}</AppText>
        </View>
      </FixedTextSize>
    </Row>
  );
}

/**
 * Darkens the picture towards its lower edge, where the white name stands. Kept outside the
 * component, so each render passes the same array.
 */
const FADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)'] as const;

/**
 * The shares add up to 3.4: in a row 340 wide the columns get 100, 80, 100 and 60. The champion's
 * share is set here and the others inline, but all come from `CHAMPION_COLUMNS`, and the titles
 * line up only while both use it.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { height: SIZE, borderRadius: 8, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  cell: { minWidth: 0, alignItems: 'center' },
  champion: { flex: CHAMPION_COLUMNS.champion, alignItems: 'flex-start' },
  picture: { width: SIZE, height: SIZE },
  name: { position: 'absolute', left: 5, right: 5, bottom: 5 },
  nameText: {
    ...Fonts.Styles.Body2Bold,
    color: theme.white,
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  figure: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, lineHeight: 17, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body2, lineHeight: 19, color: theme.secondaryText },
  points: { fontFamily: Fonts.INTER_BOLD, fontSize: 16, color: theme.primaryText },
}));
