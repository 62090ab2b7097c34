/*
 * Renders the part of a banner that is particular to a sport while its game is live: football's
 * drive, basketball's top scorer, or baseball's runners and batter. LIVE_LINES picks the component
 * by sport, and all of them take the same game and its described item. Football and baseball draw
 * from those two alone, while basketball also asks for the game's player stats. The table has a
 * second use: the banner shows no card at all for a sport that is missing from it.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { BySport } from '@/constants/sports';
import { type PlayerStatLine, StatService } from '@/core/services';
import { getFieldProgress, getShortBatterName, type ScoreItem } from '@/rules/games';
import { getShortName } from '@/rules/players';
import type { Game } from '@/state/score';
import { SidewaysGradient } from '@/ui/decoration';
import { ShimmerPlaceholder } from '@/ui/loading';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import { PlayerStatText } from '../player_points/player_stat_text';
import { FieldVisualization } from './field_visualization';
import { ScoreItemBannerUI } from './score_item_banner_ui';

/**
 * Read as soon as this module loads, so score_item_banner_ui has to be evaluated first and must
 * not import this module back.
 */
const { LivePart } = ScoreItemBannerUI;

interface LiveLineProps {
  game: Game;
  item: ScoreItem;
}

/**
 * Percent of the bar where the red zone begins. The fill, both tracks and the border between them
 * are all derived from it. It doesn't decide when they light up, which follows isHot of the item's
 * sides.
 */
const RED_ZONE_FROM = 80;
/**
 * In characters: a name of 9 keeps the normal size, one of 10 is set smaller.
 */
const LONGEST_WHOLE_BATTER = 9;

/** The down, and how far the ball has come on the way to the end zone. */
function FootballLine({ game, item }: LiveLineProps) {
  const styles = themed.useThemedStyles();
  const { mint, cypress } = useAppTheme();
  const progress = getFieldProgress(game.metadata ?? {});
  // Compared with undefined because a progress of 0 is a real place on the field and still gets
  // its bar.
  if (!item.situation || progress === undefined) return null;
  const isHot = item.sides.away.isHot || item.sides.home.isHot;
  // Used as a percentage for the ball's place, so a value outside 0 to 100 would put it off the
  // bar.
  const reach = clamp(progress, 0, 100);
  // The fill's width is relative to the field track, which is only 80 percent of the bar. A reach
  // of 40 fills 50 percent of the track, which is 40 percent of the bar, right where the ball
  // stands. From 80 on the track stays full and only the ball moves further.
  return (
    <LivePart>
      <AppText numberOfLines={1} style={[styles.down, isHot && styles.hot]}>
        {item.situation}
      </AppText>
      <View aria-hidden style={styles.bar}>
        <View style={[styles.track, styles.field]}>
          <SidewaysGradient
            colors={[cypress, mint]}
            style={{
              height: 4,
              width: `${(100 * Math.min(reach, RED_ZONE_FROM)) / RED_ZONE_FROM}%`,
            }}
          />
        </View>
        <View style={[styles.track, styles.redZone, isHot && styles.lit]} />
        <View style={[styles.border, isHot && styles.lit]} />
        <View style={[styles.ball, { left: `${reach}%` }]}>
          <PlayerImage sport={game.sport} team={game.metadata?.possession} width={14} />
        </View>
      </View>
    </LivePart>
  );
}

/**
 * A missing line counts as 0 points, which lets the search below start without a best line.
 */
const readPoints = (line?: PlayerStatLine) => line?.stats.pts ?? 0;

/**
 * Only a strictly higher score replaces the best, so of 12, 20 and 20 the first 20 stays. While
 * nobody has scored the result is undefined, and the banner shows no leader.
 */
const findTopScorer = ({ data }: { data: readonly PlayerStatLine[] }) =>
  data.reduce<PlayerStatLine | undefined>(
    (best, line) => (readPoints(line) > readPoints(best) ? line : best),
    undefined,
  );

/** Who has scored most. */
function BasketballLine({ game }: LiveLineProps) {
  const styles = themed.useThemedStyles();
  const { gray600 } = useAppTheme();
  const { sport, season_type, season, game_id } = game;
  // The selection leaves a single line as the data, so the component gets the leader and not the
  // whole list.
  const { data: leader, isLoading } = StatService.Hooks.useStatsByGameId(
    sport,
    'stats',
    season_type,
    season,
    game_id,
    { select: findTopScorer },
  );
  // No leader has two causes: the stats are still loading, which shows a round placeholder of
  // about the photo's size, or nobody has scored yet, which shows nothing.
  if (!leader) {
    return (
      isLoading && (
        <LivePart>
          <ShimmerPlaceholder borderRadius={14} color={gray600} height={28} width={28} />
        </LivePart>
      )
    );
  }
  // The player's record may be missing from the line; the photo then goes by the id alone and the
  // name stays empty.
  const { player_id: playerId, player, team } = leader;
  const { pts, reb } = leader.stats;
  return (
    <LivePart>
      <View style={styles.row}>
        <PlayerImage
          hideTeamLogo
          number={player?.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={26}
        />
        <View style={styles.texts}>
          <AppText numberOfLines={1} style={styles.name}>
            {player && getShortName(player)}
          </AppText>
          <PlayerStatText
            fontSize={10}
            numberOfLines={1}
            playerId={playerId}
            // There is no room for more.
            playerStats={{ pts, reb }}
            sport={sport}
          />
        </View>
      </View>
    </LivePart>
  );
}

/** The runners, and who is at bat. */
function BaseballLine({ game, item }: LiveLineProps) {
  const styles = themed.useThemedStyles();
  // An empty name hides the label as well, so that AT BAT never stands alone. The diamond stays,
  // with no base lit when the item has none.
  const batter = getShortBatterName(game.metadata);
  return (
    <LivePart>
      <View style={styles.row}>
        <View style={styles.diamond}>
          <FieldVisualization bases={item.bases ?? []} />
        </View>
        {batter !== '' && (
          <View style={styles.texts}>
            <AppText style={styles.label}>AT BAT</AppText>
            <AppText
              numberOfLines={1}
              style={[styles.batter, batter.length > LONGEST_WHOLE_BATTER && styles.longBatter]}
            >
              {batter}
            </AppText>
          </View>
        )}
      </View>
    </LivePart>
  );
}

/** What a banner tells of a live game, beside its clock. */
export const LIVE_LINES: BySport<ComponentType<LiveLineProps>> = {
  nfl: FootballLine,
  cfb: FootballLine,
  nba: BasketballLine,
  cbb: BasketballLine,
  mlb: BaseballLine,
};

/**
 * Negative margins of half the width centre the ball and the border on their percentages: -9 for
 * 18, -2 for 4. The 66 after the salmon is a hex alpha of 40 percent, so that theme colour has to
 * be in six-digit hex form. The entry lit only works after the style that it recolours, since the
 * later one wins.
 */
const themed = createThemedStyleSheet((theme) => ({
  down: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  hot: { color: theme.salmon },
  bar: { height: 18, justifyContent: 'center', marginRight: 4 },
  track: { position: 'absolute', height: 4, borderRadius: 2, overflow: 'hidden' },
  field: { left: 0, width: `${RED_ZONE_FROM}%`, backgroundColor: theme.gray600 },
  redZone: { right: 0, width: `${100 - RED_ZONE_FROM}%`, backgroundColor: `${theme.salmon}66` },
  border: {
    position: 'absolute',
    left: `${RED_ZONE_FROM}%`,
    width: 4,
    height: 12,
    marginLeft: -2,
    borderRadius: 2,
    backgroundColor: theme.backgroundCard,
  },
  lit: { backgroundColor: theme.salmon },
  ball: {
    position: 'absolute',
    width: 18,
    height: 18,
    marginLeft: -9,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  name: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  label: { ...Fonts.Styles.Footnote, color: theme.secondaryText },
  batter: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  longBatter: { fontSize: 12 },
  diamond: { marginLeft: -4, marginRight: 8 },
}));
