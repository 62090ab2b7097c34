/*
 * Draws one of two half-width cards that show a single game as a duel of champions. The game's
 * stat line goes through two store selectors, one for the player's champion and one for the
 * opponent's, and nothing but an empty half appears until both have an answer. The pictures lie at
 * the bottom of the stack, a gradient fades them into the card's colour, and the banner and the
 * text are drawn over that. The order of the children is therefore the order of the layers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getKDAFromStats } from '@/rules/lol';
import { formatPoints } from '@/rules/scoring';
import type { PlayerStatLine } from '@/state/player';
import {
  getHeroAndPositionPlayedInGame,
  getOpponentHeroAndPositionPlayedInGame,
} from '@/state/score';
import { getHeroThumbnailUrl, Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';

interface LolBestWorstGameCardProps {
  /** With the game's points as `pts`. */
  gameStats: PlayerStatLine;
  /**
   * Picks both the colour and the word of the banner, so the two can't disagree: true gives aqua
   * and "best", false gives salmon and "worst".
   */
  bannerPositive: boolean;
}

/** The game of a season that has brought a player most, or least: his champion against the other's. */
export function LolBestWorstGameCard({ gameStats, bannerPositive }: LolBestWorstGameCardProps) {
  const styles = themed.useThemedStyles();
  // `backgroundCard` gets `00` appended for the transparent end of the gradient, so the theme has
  // to supply it as a six-digit hex colour. With a colour name or an `rgb()` value the joined
  // string would be no valid colour.
  const { aqua, salmon, backgroundCard } = useAppTheme();
  const hero = useAppSelector((state) => getHeroAndPositionPlayedInGame(state, gameStats));
  const opponentHero = useAppSelector((state) =>
    getOpponentHeroAndPositionPlayedInGame(state, gameStats),
  );
  // The empty view keeps its `flex: 1`, so a neighbour in the same row keeps its width. The return
  // has to stay below the hooks, which React needs to run in the same order on every render.
  if (!hero || !opponentHero) return <View style={styles.half} />;
  // `stats.pts` is compared with null further down, so a game of 0 points still prints a number
  // and only an absent value becomes a dash.
  const { stats, sport, opponent } = gameStats;
  const color = bannerPositive ? aqua : salmon;
  return (
    <View accessible style={[styles.half, styles.card]}>
      <Row style={styles.pictures}>
        <Picture source={getHeroThumbnailUrl(hero.hero_id)} style={styles.own} />
        <Picture source={getHeroThumbnailUrl(opponentHero.hero_id)} style={styles.other} />
      </Row>
      <LinearGradient
        colors={[`${backgroundCard}00`, backgroundCard]}
        locations={[0.25, 0.7]}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.banner, { backgroundColor: color }]}>
        <FixedTextSize>
          <AppText color={getLabelColor(color)} style={styles.bannerText}>
            {localize(bannerPositive ? KEYS.common.best : KEYS.common.worst).toUpperCase()}
          </AppText>
        </FixedTextSize>
      </View>
      <FixedTextSize>
        <View style={styles.content}>
          <Row style={styles.line}>
            <View style={styles.hero}>
              <TightText style={styles.name}>{hero.name ?? ''}</TightText>
            </View>
            <AppText style={styles.versus}>{localize(KEYS.common.vs)}</AppText>
            <TeamLogo
              sport={sport}
              style={styles.logo}
              team={opponent ?? undefined}
              useInitials={false}
            />
            <AppText style={styles.name}>{opponentHero.team}</AppText>
          </Row>
          <Row style={styles.line}>
            <Picture size={16} source={lolImages.kda} />
            <AppText style={[styles.figure, styles.kda]}>{getKDAFromStats(stats)}</AppText>
            <AppText style={styles.figure}>
              {stats.pts == null ? '-' : formatPoints(stats.pts)}
            </AppText>
          </Row>
        </View>
      </FixedTextSize>
    </View>
  );
}

/**
 * On a card 124 high the gradient's stops at 0.25 and 0.7 fall at 31 and 86.8. The opponent's
 * picture, 91 high, is thus fully covered at its lower edge, and the player's, 82 high, by about
 * nine tenths. Change these heights and the stops together.
 */
const themed = createThemedStyleSheet((theme) => ({
  half: { flex: 1, minWidth: 0 },
  card: { height: 124, borderRadius: 8, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  pictures: { alignItems: 'flex-start', gap: 1 },
  own: { flex: 7, height: 82 },
  other: { flex: 3, height: 91 },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 54,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomRightRadius: 8,
  },
  bannerText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 14 },
  content: { position: 'absolute', left: 8, right: 8, bottom: 8, gap: 12 },
  line: { gap: 5 },
  hero: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 18, color: theme.primaryText },
  versus: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  logo: { width: 16, height: 16 },
  figure: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    lineHeight: 20,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  kda: { flex: 1, fontSize: 14 },
}));
