/*
 * Shows one game of a player as a card that can be opened. The closed part reads the champion and
 * the winner from the store and the rest from the stat line; a coloured strip tells a win from a
 * loss, and small pictures stand for the bonuses that count. Whether it is open is up to the
 * parent, which passes isOpen and reacts to onPress, so a list can keep a single card open. The
 * score grid is mounted only while the card is open.
 */
import { Animated, View } from 'react-native';
import { getLOLStatIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getKDAFromStats } from '@/rules/lol';
import { formatPoints } from '@/rules/scoring';
import type { PlayerStatLine } from '@/state/player';
import { getGameWinner, getHeroAndPositionPlayedInGame } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { getHeroThumbnailUrl, Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { buildGameDate } from '../game_log/daily_games';
import { LolGameScoreGrid } from './lol_game_score_grid';
import { useLolScoring } from './lol_scoring';

interface LolPlayerGameCardProps {
  /** With the game's points as `pts`. */
  gameStats: PlayerStatLine;
  leagueId?: string;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Maps a statistic to the colour name that its icon is asked for with. The order here is the order
 * of the pictures on the card, because the keys are filtered but not sorted.
 */
const BONUSES: Readonly<Partial<Record<string, string>>> = {
  fb: 'salmon',
  ft: 'gray',
  fdk: 'gray',
  fbk: 'gray',
  fed: 'gray',
  sdb: 'gray',
  ff_top: 'aqua',
  ff_jun: 'aqua',
  ff_mid: 'aqua',
  ff_adc: 'aqua',
  ff_sup: 'aqua',
};

/**
 * A component of its own so that the animation belongs to its mounting: each opening mounts it
 * anew and fades the grid in from zero again. Called in the card itself, the hook would run while
 * the card is still closed.
 */
function Opened(props: Pick<LolPlayerGameCardProps, 'gameStats' | 'leagueId'>) {
  const opacity = useAnimatedFromZero(1, 250);
  return (
    <Animated.View style={{ opacity }}>
      <LolGameScoreGrid {...props} />
    </Animated.View>
  );
}

/** One game of a player: his champion, the opponent and what it brought. A press shows why. */
export function LolPlayerGameCard({
  gameStats,
  leagueId,
  isOpen,
  onPress,
}: LolPlayerGameCardProps) {
  const styles = themed.useThemedStyles();
  const { mint, salmon, secondaryText } = useAppTheme();
  // Undefined without a league, and also for a league that isn't in the store or has no scoring
  // settings. The filter of the bonuses below then lets through whatever the player achieved.
  const scoring = useLolScoring(leagueId);
  const hero = useAppSelector((state) => getHeroAndPositionPlayedInGame(state, gameStats));
  const winner = useAppSelector((state) => getGameWinner(state, gameStats));
  const { stats, sport, opponent } = gameStats;
  // The team he played for in this game goes before the one in the stat line, which is used only
  // when no hero is found. Without a winner this is no verdict, so the strip checks winner first
  // and stays without colour and label.
  const hasWon = winner && winner === (hero?.team ?? gameStats.team);
  // A bonus needs a value other than 0 in the game and, in a league, a value other than 0 in its
  // scoring. With stats of fb 1, ft 0 and ff_mid 1 and a scoring that holds only fb, just fb is
  // left; without a scoring it is fb and ff_mid.
  const bonuses = Object.keys(BONUSES).filter((key) => stats[key] && (!scoring || scoring[key]));
  return (
    <View style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.body}>
        <View
          aria-label={winner ? (hasWon ? 'Won' : 'Lost') : undefined}
          style={[styles.result, !!winner && { backgroundColor: hasWon ? mint : salmon }]}
        />
        <Picture size={HEIGHT} source={hero && getHeroThumbnailUrl(hero.hero_id)} />
        <FixedTextSize>
          <View style={styles.texts}>
            <Row style={styles.line}>
              <AppText numberOfLines={1} style={styles.name}>
                {hero?.name ?? ''}
              </AppText>
              <AppText style={styles.detail}>{localize(KEYS.common.vs)}</AppText>
              <TeamLogo
                sport={sport}
                style={styles.logo}
                team={opponent ?? undefined}
                useInitials={false}
              />
              <AppText style={styles.detail}>{opponent}</AppText>
            </Row>
            <Row style={styles.line}>
              <AppText style={styles.kda}>{getKDAFromStats(stats)}</AppText>
              {bonuses.map((key) => (
                <Picture key={key} size={16} source={getLOLStatIcon(key, BONUSES[key] ?? '')} />
              ))}
            </Row>
          </View>
          <View style={styles.end}>
            <AppText style={styles.points}>{formatPoints(stats.pts ?? 0)}</AppText>
            <AppText style={styles.date}>{buildGameDate(gameStats)}</AppText>
          </View>
        </FixedTextSize>
        <Icon color={secondaryText} name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} />
      </Touchable>
      {isOpen && <Opened gameStats={gameStats} leagueId={leagueId} />}
    </View>
  );
}

/**
 * Shared by the body, the result strip and the champion picture, which have to be equally high for
 * the strip and picture to fill the card from edge to edge.
 */
const HEIGHT = 64;

/**
 * The hidden overflow cuts the square strip and picture to the card's round corners. Tabular
 * digits keep the points of cards that stand below each other in line.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: CARD_INSET,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  body: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  result: { width: 4, height: HEIGHT },
  texts: { flex: 1, minWidth: 0, gap: 4, paddingLeft: 12 },
  line: { gap: 5 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  logo: { width: 14, height: 14 },
  kda: { ...Fonts.Styles.Body2, color: theme.primaryText },
  end: { alignItems: 'flex-end', paddingHorizontal: 8 },
  points: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    lineHeight: 20,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  date: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
