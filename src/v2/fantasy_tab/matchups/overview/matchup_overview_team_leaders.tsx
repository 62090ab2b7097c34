/*
 * Ranks a team's players by their points of a week and lists each with his projection and stats.
 * It sorts the players but computes no scores: points and projections come in ready with each
 * player. The position in the sorted list is passed to the row, which derives the rank and the
 * shading from it.
 */
import { FlashList } from '@shopify/flash-list';
import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { toRowColor } from '@/features/scores/row_colors';
import {
  getPlayerPosition,
  getPlayerPositionFullText,
  getShortName,
  getTeamAndByeText,
} from '@/rules/players';
import type { StatMap } from '@/rules/scoring';
import { formatPoints } from '@/rules/scoring';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** A player with what he has scored in a week, and what was expected of him. */
export interface TeamLeader {
  player: Player;
  sport: string;
  /**
   * A number even for a player without stats, so that sorting works. The row shows it only
   * together with stats.
   */
  fpts: number;
  proj: number;
  /**
   * Left out as long as there is no stat line for the week. It tells a player who has scored 0
   * from one who has no figures yet.
   */
  stats?: StatMap;
}

interface MatchupOverviewTeamLeadersProps {
  leagueId: string;
  /** Empty while they are on their way. */
  players: readonly TeamLeader[];
}

/** A team's players of a week, the best scorer first. */
export function MatchupOverviewTeamLeaders({ leagueId, players }: MatchupOverviewTeamLeadersProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // No players means waiting here, never an empty team, so a caller that knows the team to be
  // empty has to show something else.
  if (players.length === 0) {
    return (
      <ActivityIndicator
        accessibilityLabel={localize(KEYS.feedback.loading)}
        color={primaryText}
        style={styles.waiting}
      />
    );
  }
  // The sort works on a copy, because sort changes its array in place and this one belongs to the
  // caller. Equal points keep the caller's order: 3, 9, 3 becomes 9 and then the two 3s as they
  // came.
  return (
    <FlashList
      contentContainerStyle={styles.list}
      data={[...players].sort((first, second) => second.fpts - first.fpts)}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ player }) => player.player_id}
      renderItem={({ item, index }) => <LeaderRow {...item} index={index} leagueId={leagueId} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * One line of the list. The index counts from 0 in the sorted order, not in the order that the
 * caller gave.
 */
function LeaderRow({
  player,
  sport,
  fpts,
  proj,
  stats,
  index,
  leagueId,
}: TeamLeader & { index: number; leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { gray100 } = useAppTheme();
  const { player_id: playerId, team, injury_status: playerInjuryStatus } = player;
  // Opens the player's card in the context of this league. Only the picture and the names respond
  // to the press, not the whole row.
  const openCard = () => openPlayerCard({ playerId, team, leagueId, sport, playerInjuryStatus });
  // The rank is index + 1 and the odd indexes are shaded, so ranks 2, 4 and 6 get the darker or
  // lighter ground of a card. Where stats are missing, formatPoints receives undefined instead of
  // fpts, while the projection is passed in either case.
  return (
    <View style={[styles.row, index % 2 === 1 && styles.odd]}>
      <AppText style={[styles.figure, styles.rank]}>{index + 1}</AppText>
      <Touchable onPress={openCard} style={styles.player}>
        <PlayerImage
          backgroundColor={gray100}
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={32}
        />
        <View style={styles.texts}>
          <TightText style={styles.name}>{getShortName(player)}</TightText>
          <TightText
            lead={{
              color: toRowColor(getColorForPosition(getPlayerPosition(player))),
              text: getPlayerPositionFullText(player.position, player.fantasy_positions),
            }}
            style={styles.detail}
          >
            {getTeamAndByeText(team)}
          </TightText>
        </View>
      </Touchable>
      <View style={styles.points}>
        <AppText style={styles.figure}>{formatPoints(stats && fpts)}</AppText>
        <AppText style={[styles.figure, Fonts.Styles.Caption1]}>{formatPoints(proj)}</AppText>
      </View>
      <PlayerStatText
        playerId={playerId}
        sport={sport}
        leagueId={leagueId}
        containerStyles={styles.stats}
        flip
        fontSize={10}
        numberOfLines={3}
        playerStats={stats}
      />
    </View>
  );
}

/**
 * The rank, the names and the points have fixed widths, so these columns line up from row to row
 * whatever they hold. The stats take the width that is left, within a fixed row height of 60.
 */
const themed = createThemedStyleSheet((theme) => ({
  waiting: { marginTop: 32 },
  list: { paddingBottom: 100 },
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  odd: { backgroundColor: theme.backgroundCard },
  figure: { ...Fonts.Styles.Body3Bold, color: theme.gray200 },
  rank: { width: 18, textAlign: 'center' },
  player: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { width: 100 },
  name: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  points: { width: 40, alignItems: 'flex-end' },
  stats: { flex: 1, minWidth: 0 },
}));
