/*
 * Lays out one player as a horizontal row: a roster action button when there is a league, a
 * touchable block that opens his card, the score columns and a watch button. The caller hands in
 * the player, the owners and the stat maps, while screen size and season type come from the store.
 * The season type gates the game line, the stat line and the score columns together; name, role
 * and buttons don't depend on it.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { LeaguePlayerActionButton } from '@/features/waivers/roster_action/league_player_action_button';
import type { RosterActionOptions } from '@/features/waivers/roster_action/use_roster_action';
import { getPlayerName, getPlayerPosition, getShortName } from '@/rules/players';
import type { PlayerOwner } from '@/state/league';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { TrendArrow } from '../marks/trend_arrow';
import { PlayerRoleLine } from './player_role_line';
import { ScoreColumns, type ScoreColumnsProps } from './score_columns';
import { WatchPlayerButton } from './watch_player_button';

/**
 * Extending `ScoreColumnsProps` is what lets the row spread its own props into `ScoreColumns`. A
 * field added there becomes a prop of this row too.
 */
interface PlayerListRowProps
  extends ScoreColumnsProps,
    Pick<RosterActionOptions, 'onPressAddPlayer'> {
  playerId: string;
  /**
   * Null or undefined draws an empty view, so a list may render the row before the record is at
   * hand.
   */
  playerData?: Player | null;
  season: string | number;
  seasonType?: string;
  /**
   * Without it there is neither an action button nor an owner, even if `ownedPlayers` is given.
   */
  leagueId?: string;
  /**
   * Looked up by `playerId`; a player without an entry is drawn with no owner.
   */
  ownedPlayers?: ById<PlayerOwner>;
}

/** A player on one line, as searches and the watch list show him. */
export function PlayerListRow(props: PlayerListRowProps) {
  const { playerId, playerData: player, sport, leagueId, week, stat } = props;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // A sport whose calendar isn't in the store counts as in season, since undefined differs from
  // 'off'. The game and the scores are hidden just when the store says 'off'.
  const isInSeason = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type !== 'off');
  // As high as with his game, which comes later.
  const minHeight = Math.max(64, 56 * useTextScale());
  // Stands after the hooks, which have to run in the same order on each render, also when the
  // record arrives later.
  if (!player) return <View />;
  const owner = leagueId ? props.ownedPlayers?.[playerId] : undefined;

  // `minHeight` is a floor, so taller content still grows the row. At a text scale of 1 it is 64,
  // because 56 falls below that; at 1.5 it is 84.
  return (
    <View style={[styles.row, { minHeight }]}>
      {!!leagueId && (
        <LeaguePlayerActionButton
          leagueId={leagueId}
          onPressAddPlayer={props.onPressAddPlayer}
          player={player}
          playerId={playerId}
          rowStyle
          sport={sport}
          team={player.team}
        />
      )}
      <Touchable
        onPress={() => openPlayerCard({ playerId, team: player.team, leagueId, sport })}
        style={styles.player}
      >
        {!isSmallScreen && (
          <PlayerImage
            backgroundColor="#3A465B"
            playerId={playerId}
            sport={sport}
            team={player.team ?? undefined}
            usePhoto
            width={32}
          />
        )}
        <View style={styles.info}>
          <View style={styles.nameLine}>
            <AppText numberOfLines={1} style={styles.name}>
              {getShortName(player)}
            </AppText>
            <InjuryStatusBadge injuryStatus={player.injury_status} playerStatus={player.status} />
            <TrendArrow playerId={playerId} sport={sport} />
          </View>
          <PlayerRoleLine hasDot isColored player={player} sport={sport}>
            {owner && (
              <>
                <Icon color={theme.secondaryText} name="person" size={8} style={styles.ownerIcon} />
                <AppText mayEnd numberOfLines={1} style={styles.owner}>
                  {owner.display_name}
                </AppText>
              </>
            )}
          </PlayerRoleLine>
          {isInSeason && !!week && (
            <GameScheduleScoreByWeek
              displayFullPositionalRank
              numberOfLines={1}
              position={getPlayerPosition(player)}
              season={String(props.season)}
              seasonType={props.seasonType}
              sport={sport}
              team={player.team}
              textStyle={Fonts.Styles.Caption1}
              week={week}
            />
          )}
          {isInSeason && stat && (
            <PlayerStatText
              leagueId={leagueId}
              numberOfLines={1}
              playerId={playerId}
              playerStats={stat}
              sport={sport}
              textColor={theme.white}
            />
          )}
        </View>
      </Touchable>
      {isInSeason && <ScoreColumns {...props} />}
      <WatchPlayerButton playerId={playerId} playerName={getPlayerName(player)} sport={sport} />
    </View>
  );
}

/**
 * `alignSelf: 'stretch'` makes the touchable block as high as the row, and `flex: 1` gives it the
 * width that the buttons and columns leave. The name may shrink, so a long one is cut instead of
 * pushing the badge and the arrow out of the line.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  player: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
  },
  info: { flex: 1, overflow: 'hidden' },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
  ownerIcon: { marginLeft: 4 },
  owner: { ...Fonts.Styles.Caption1, flexShrink: 1, color: theme.secondaryText },
}));
