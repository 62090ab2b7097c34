/*
 * Draws one place of a team as a row: the slot's badge or button, then the player with his
 * picture, lines and points, or a word for an empty place. RosterListItem settles what concerns
 * the whole row (height, background, slot, mark of choice) and passes its props on to PlayerInRow,
 * which is mounted only when the item has a player. PlayerInRow looks up his week once and hands
 * the same ids, sport and season to the pieces it lays out. Two flags reach into both halves:
 * isAllowSelect adds the mark and narrows the player's part, and isDisablePlayerCard takes away
 * the presses and the foot.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { DailyDraftStatsInline } from '@/features/player_card/daily_draft/daily_draft_stats';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayerNoteIndicator } from '@/features/players/marks/player_note_indicator';
import { TrendArrow } from '@/features/players/marks/trend_arrow';
import { PlayerRecentNewsIndicator } from '@/features/players/news/player_recent_news_indicator';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { getPlayerName, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { ChangeGlow } from '@/ui/loading';
import { RosterSlotBadge, RosterSlotButton } from '@/ui/positions';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OffRosterMark } from './off_roster_mark';
import { OwnershipLine } from './ownership_line';
import { type CountedGame, MORE_ROOM, PlayerLines } from './player_lines';
import { PlayerNicknameText } from './player_nickname_text';
import { PlayerPicksLine } from './player_picks_line';
import { PlayerPicture } from './player_picture';
import { usePlayerWeek } from './player_week';
import type { RosterSlotItem } from './roster_sections';
import { describeMove } from './use_lineup_editing';

/**
 * The row is memoised and its props are compared shallowly, so an item, callback, slot or
 * countedGame that is built anew makes the row render again even if its content is equal.
 */
export interface RosterListItemProps {
  item: RosterSlotItem;
  /** Its place in its section. */
  index: number;
  leagueId: string;
  rosterId: number;
  week: number;
  /**
   * Points are shown when this is left out: PlayerInRow sets the default to true.
   */
  isShowPoints?: boolean;
  /** The slot may be moved. */
  isAllowUpdateLineup?: boolean;
  /**
   * Gets the item and index back, so that one stable function can serve many rows and the memo
   * keeps its effect.
   */
  onPressSwitchRosterItem?: (item: RosterSlotItem, index: number) => void;
  /** Stands in place of the slot's badge. */
  slot?: ReactNode;
  /** His game has begun, and that holds him in his place. */
  hasPlayed?: boolean;
  isPlaying?: boolean;
  /** He has left the team since the week's lineup was set. */
  isOffRoster?: boolean;
  /** Adds the mark of a choice, which `selected` fills. */
  isAllowSelect?: boolean;
  selected?: boolean;
  /** Nothing in the row is a button, so that the row can stand in one. */
  isDisablePlayerCard?: boolean;
  isDisableDailyDraftStats?: boolean;
  /** In place of the name and the game that the row would choose. */
  name?: string;
  /**
   * When given, its game is the one the points are read for, and the stat line is left out.
   */
  countedGame?: CountedGame;
}

/** One place of a team and what its player does this week. */
export const RosterListItem = memo(function RosterListItem(props: RosterListItemProps) {
  const { item, index, selected, isAllowSelect } = props;
  const { player, slotPosition } = item;
  const styles = themed.useThemedStyles();
  const { salmon, gray400 } = useAppTheme();
  // At scale 1 the room below is 84. At 1.2 it is 1.2 × 104 = 124.8, or 1.2 × 84 = 100.8 when the
  // row can be selected.
  const textScale = useTextScale();
  // Four lines: what he did, or what the picks expect of him, may come late. Large letters need six.
  const room = { minHeight: textScale * (textScale > 1.15 && !isAllowSelect ? 104 : 84) };

  // Only a lineup that may be changed gets the button; a press without a callback does nothing.
  // The result is used only where no `slot` is passed in.
  const badge = props.isAllowUpdateLineup ? (
    <RosterSlotButton
      isLocked={props.hasPlayed}
      label={describeMove(item)}
      onPress={() => props.onPressSwitchRosterItem?.(item, index)}
      slotPosition={slotPosition}
    />
  ) : (
    <RosterSlotBadge disabled slotPosition={slotPosition} />
  );
  // The order matters: a selected player shows the remove icon even when his game has begun, and
  // the lock appears only while he is not selected. It is drawn only with isAllowSelect.
  const mark = selected ? 'remove-circle' : props.hasPlayed ? 'lock-closed' : 'ellipse-outline';

  // Later styles win: `room` replaces the 68 of `row`, and `selected` covers the tint of
  // `playing`. An empty place keeps the 68. The key of ChangeGlow holds team and week, so a switch
  // of either mounts it afresh, and only a new playerId within the same team and week reaches it
  // as a change.
  return (
    <View
      style={[
        styles.row,
        !!player && (isAllowSelect || !props.isDisablePlayerCard) && room,
        index > 0 && styles.divider,
        props.isPlaying && styles.playing,
        selected && styles.selected,
      ]}
    >
      <ChangeGlow key={`${props.rosterId}/${props.week}`} of={item.playerId} />
      {props.slot ?? badge}
      {player ? (
        <PlayerInRow {...props} player={player} />
      ) : (
        <AppText style={styles.empty}>{localize(KEYS.common.Empty)}</AppText>
      )}
      {isAllowSelect && <Icon color={selected ? salmon : gray400} name={mark} size={24} />}
    </View>
  );
});

function PlayerInRow(props: RosterListItemProps & { player: Player }) {
  // Split from the row because usePlayerWeek needs a player, and a hook cannot be called
  // conditionally inside RosterListItem.
  const { leagueId, rosterId, week, player, countedGame, isShowPoints = true } = props;
  const { player_id: playerId } = player;
  const styles = themed.useThemedStyles();
  // This hasPlayed comes from the player's week and decides on the daily draft statistics; the
  // prop of the same name only drives the lock in RosterListItem.
  const { sport, season, gameId, hasPlayed } = usePlayerWeek({ leagueId, week, player });
  // A row with a mark of choice has less width, so it is treated like a small screen: a picture of
  // 32 instead of 40, the short name and the short form of the picks.
  const isNarrow = useAppSelector(({ device }) => device.isSmallScreen) || props.isAllowSelect;
  const { team, injury_status: playerInjuryStatus } = player;
  // Undefined stands for "no press": the picture is then drawn bare and PlayerLines gets no
  // onPress, so no button ends up inside another one.
  const openCard = props.isDisablePlayerCard
    ? undefined
    : () => openPlayerCard({ playerId, team, leagueId, sport, playerInjuryStatus });
  const picture = <PlayerPicture player={player} sport={sport} width={isNarrow ? 32 : 40} />;
  return (
    <>
      {openCard ? (
        // The name beside it does the same, and says so.
        <Touchable {...MORE_ROOM} activeOpacity={0.6} aria-hidden onPress={openCard}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <PlayerLines
        countedGame={countedGame}
        details={<OwnershipLine leagueId={leagueId} playerId={playerId} week={week} />}
        foot={
          !props.isDisablePlayerCard && (
            <Row style={styles.offers}>
              <PlayerPicksLine
                displayType={isNarrow ? 'short' : 'default'}
                leagueId={leagueId}
                player={player}
                source={AnalyticsSources.PicksUpsellSource.Team}
                week={week}
              />
              {/* Once his game has begun, his statistics need the room. */}
              {!props.isDisableDailyDraftStats && !hasPlayed && (
                <DailyDraftStatsInline
                  playerId={playerId}
                  sport={sport}
                  season={season}
                  week={week}
                />
              )}
            </Row>
          )
        }
        leagueId={leagueId}
        marks={
          <>
            <PlayerRecentNewsIndicator playerId={playerId} sport={sport} style={styles.news} />
            <TrendArrow playerId={playerId} sport={sport} />
            <PlayerNoteIndicator leagueId={leagueId} playerId={playerId} />
            <PlayerNicknameText
              isLastMark
              leagueId={leagueId}
              playerId={playerId}
              rosterId={rosterId}
            />
          </>
        }
        name={props.name ?? (isNarrow ? getShortName(player) : getPlayerName(player))}
        onPress={openCard}
        player={player}
        week={week}
      >
        {!countedGame && (
          <PlayerStatText
            gameId={gameId}
            leagueId={leagueId}
            playerId={playerId}
            week={week}
            season={season}
            sport={sport}
          />
        )}
        {props.isOffRoster && <OffRosterMark />}
      </PlayerLines>
      {isShowPoints && (
        <PlayerScoreText
          enableDynamicProj
          gameId={countedGame ? countedGame.gameId : gameId}
          hasGameStarted={countedGame?.hasStarted}
          interactable={!props.isDisablePlayerCard}
          leagueId={leagueId}
          playerId={playerId}
          rightAligned
          showPickText={!!countedGame}
          testID="counted-points"
          week={week}
        />
      )}
    </>
  );
}

/**
 * The tint of `playing` adds two hex digits of opacity to mint: 14 is 20 of 255, about 8 %. This
 * needs mint to be a six-digit hex colour.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  divider: { borderTopWidth: 1, borderTopColor: theme.backgroundDark },
  playing: { backgroundColor: `${theme.mint}14` },
  selected: { backgroundColor: theme.backgroundCard },
  news: { marginHorizontal: 0 },
  offers: { flexWrap: 'wrap', columnGap: 8 },
  // It takes only what the name leaves.
  empty: { ...Fonts.Styles.Body2, flex: 1, marginLeft: 4, color: theme.secondaryText },
}));
