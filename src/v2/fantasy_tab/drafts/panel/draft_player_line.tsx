/*
 * Draws a player as a pressable line: an optional photo, his name, and below it his role with
 * marks for injury, rookie, recent news and watching. Sport, season, league and week come from the
 * room, so a caller hands over just the player and how he is to look. Whether he is watched is
 * read from the store by his id, so the star follows the watchlist while his record stays
 * untouched. In a room with a week, a further line tells of his team's game.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayerRecentNewsIndicator } from '@/features/players/news/player_recent_news_indicator';
import { PlayerRoleLine } from '@/features/players/rows/player_role_line';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayerName, getPlayerPosition, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useRoom } from '../room';

interface DraftPlayerLineProps {
  player: Player;
  /** What the pool's entry says of his team holds over his record. */
  team?: string | null;
  /** "Percy Pettigrew" in place of "P. Pettigrew". */
  isFullName?: boolean;
  /** His photo stands before his name. */
  photoWidth?: number;
  /** Ends the line under his name. */
  suffix?: string;
}

/**
 * A defence goes by its last name, so "Owls" becomes "Owls DEF". Only the first fantasy position
 * is looked at; a player without any gets his short name.
 */
const getDraftName = (player: Player) =>
  player.fantasy_positions?.[0] === 'DEF' ? `${player.last_name} DEF` : getShortName(player);

/** Who he is, in every list of a draft room. A press opens his card. */
export function DraftPlayerLine({
  player,
  isFullName,
  photoWidth,
  suffix,
  ...entry
}: DraftPlayerLineProps) {
  const styles = themed.useThemedStyles();
  // A set `week` does two things below: the role line hides the bye, and the game line appears.
  // Zero counts as no week.
  const { sport, season, leagueId, type, scoringType, week } = useRoom();
  const { player_id: playerId } = player;
  // A null or undefined team falls back to his record, while an empty string would stand. Card,
  // photo, role line and game line all get this one value, so they cannot disagree.
  const team = entry.team ?? player.team;
  // Selects a plain boolean, so a change to another player's entry does not draw this line again.
  // A sport without a map counts as not watched.
  const isWatched = useAppSelector(({ watchlist }) =>
    Boolean(watchlist.watchlistPlayerIdsMap[sport]?.[playerId]),
  );
  // The double negations below turn a 0 or an empty string into false, as React Native cannot draw
  // a bare value outside a text.
  return (
    <Touchable
      onPress={() =>
        openPlayerCard({ playerId, team, sport, leagueId, draftType: type, scoringType })
      }
      style={styles.player}
    >
      {!!photoWidth && (
        <PlayerImage
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={photoWidth}
        />
      )}
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {isFullName ? getPlayerName(player) : getDraftName(player)}
        </AppText>
        {/* Beside a row's buttons there is no room for more than his name to grow. */}
        <FixedTextSize>
          <PlayerRoleLine
            hasDot
            isTight
            player={{ ...player, team }}
            hidesBye={!!week}
            season={season}
            separator="-"
            sport={sport}
          >
            <InjuryStatusBadge
              injuryStatus={player.injury_status}
              minMode
              playerStatus={player.status}
            />
            {player.years_exp === 0 && (
              <AppText accessibilityLabel="Rookie" style={styles.rookie}>
                R
              </AppText>
            )}
            <PlayerRecentNewsIndicator playerId={playerId} sport={sport} style={styles.mark} />
            {isWatched && (
              <View accessibilityLabel="Watched" accessibilityRole="image">
                <Icon color={STAR} name="star" size={12} />
              </View>
            )}
            {!!suffix && <AppText style={styles.suffix}>{suffix}</AppText>}
          </PlayerRoleLine>
        </FixedTextSize>
        {!!week && (
          <GameScheduleScoreByWeek
            displayFullPositionalRank
            isShowWeather
            numberOfLines={1}
            position={getPlayerPosition(player)}
            season={season}
            seasonType="regular"
            sport={sport}
            team={team}
            week={week}
          />
        )}
      </View>
    </Touchable>
  );
}

/**
 * Read when the component renders, by which time the module has run to its end; the same holds for
 * the styles below.
 */
const STAR = '#FFAE57';

/**
 * The texts may shrink below their natural width, so a long name is cut to its one line and does
 * not push its neighbours out of the row.
 */
const themed = createThemedStyleSheet((theme) => ({
  player: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 18, color: theme.primaryText },
  mark: { marginHorizontal: 0 },
  suffix: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  rookie: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.lavender },
}));
