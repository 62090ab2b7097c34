/*
 * Draws one trending player: his identity and game details on the left, the signed count of adds
 * or drops on the right. In a league a line with the rostered share is added, and an owner's name
 * appears under the count when one is given. The list passes everything in as props, and the row
 * keeps no state of its own.
 */
import { View } from 'react-native';
import type { getTrendingPlayersData, PlayerOwner } from '@/state/league';
import { Icon } from '@/ui/icons';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PlayerOwnedPercentText } from '../marks/ownership_texts';
import { PlayerIdentity } from '../rows/player_identity';
import { PlayerRowInfo } from '../rows/player_row_info';

/**
 * The height before text scaling. The list's size estimate and the row itself both multiply it by
 * the text scale, so a change to one calculation must be made in the other too.
 */
export const TRENDING_ROW_HEIGHT = 72;

/**
 * Taken from the selector's result, so the type follows the store. The upward list's element type
 * serves for both directions.
 */
export type TrendingItem = ReturnType<typeof getTrendingPlayersData>['trendingUpPlayers'][number];

/** "+999", "+1.5K", "-2.0M". */
export function formatNumber(prefix: string, count = 0): string {
  // Millions are tested first, because such counts would also pass the test for thousands. With
  // "+", 1,540 is divided to 1.54 and shown as "+1.5K", while 999 stays whole. A missing count
  // becomes 0.
  if (count >= 1e6) return `${prefix}${(count / 1e6).toFixed(1)}M`;
  return count >= 1e3 ? `${prefix}${(count / 1e3).toFixed(1)}K` : `${prefix}${count}`;
}

/**
 * Two weeks travel side by side: `week` goes to the game details, and `leagueLeg` to the rostered
 * share. Likewise `leagueSeason` is used for the share and gives way to `season` when absent.
 */
interface TrendingPlayerRowProps {
  item: TrendingItem;
  sport: string;
  season: string;
  week: number;
  leagueId?: string;
  leagueLeg: number;
  leagueSeason?: string;
  leagueType?: number;
  playerOwner?: PlayerOwner;
  isAllowAddPlayerForLeague: boolean;
}

/** A player, and how often the platform's leagues have added or dropped him. */
export function TrendingPlayerRow(props: TrendingPlayerRowProps) {
  const { item, sport, season, leagueId, playerOwner } = props;
  const { player } = item;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const height = TRENDING_ROW_HEIGHT * useTextScale();
  // Whatever is not "trendingUp" is drawn as a drop, with a minus sign and in red.
  const isUp = item.type === 'trendingUp';
  return (
    <View style={[styles.row, { height }]}>
      <PlayerIdentity
        isAllowAddPlayerForLeague={props.isAllowAddPlayerForLeague}
        leagueId={leagueId}
        player={player}
        rank={item.rank}
        sport={sport}
      >
        <PlayerRowInfo player={{ ...player, sport }} season={season} week={props.week} />
        {!!leagueId && (
          <View style={styles.line}>
            <AppText style={styles.caption}>Rostered</AppText>
            <PlayerOwnedPercentText
              leagueType={props.leagueType}
              playerId={player.player_id}
              season={props.leagueSeason ?? season}
              seasonType="regular"
              sport={sport}
              week={props.leagueLeg}
            />
          </View>
        )}
      </PlayerIdentity>
      <View style={styles.end}>
        <AppText style={isUp ? styles.adds : styles.drops}>
          {formatNumber(isUp ? '+' : '-', item.count)}
        </AppText>
        {playerOwner && (
          <View style={styles.line}>
            <Icon color={theme.aqua} name="arrow-forward" size={14} />
            <AppText numberOfLines={1} style={styles.owner}>
              {playerOwner.display_name}
            </AppText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The owner's name is held to one line and 72 points of width, so a long name is cut short instead
 * of squeezing the player's side.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  caption: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  end: { alignSelf: 'flex-start', alignItems: 'flex-end', gap: 2, paddingTop: 16, paddingRight: 4 },
  adds: { ...Fonts.Styles.Body2Bold, color: theme.green },
  drops: { ...Fonts.Styles.Body2Bold, color: toLegible(theme.red, theme.backgroundBase) },
  owner: { maxWidth: 72, fontSize: 10, color: '#a3bbd3' },
}));
