import { memo } from 'react';
import { View } from 'react-native';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { PlayerRecentNewsIndicator } from '@/features/players/news/player_recent_news_indicator';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { useTeamWeek } from '@/features/scores/game_lines/use_team_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { PlayerScoreAndProjection } from '@/features/scores/player_points/player_score_and_projection';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { getLineupName, getPlayerPosition, getPlayerPositionFullText } from '@/rules/players';
import type { BestballItem } from '@/state/league';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { OffRosterMark } from '../off_roster_mark';
import { PlayerNicknameText } from '../player_nickname_text';

interface BestballRosterMatchupItemProps {
  item: Partial<Pick<BestballItem, 'statValue' | 'projValue'>>;
  leagueId: string;
  rosterId: number;
  playerId: string;
  round: number;
  sport: string;
  season: string;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  isOffRoster?: boolean;
  isStarter?: boolean;
}

function readPlayer(state: RootState, props: BestballRosterMatchupItemProps) {
  const { leagueId, rosterId, playerId, round, sport, season } = props;
  const { matchupsInLeagueMap, rostersInLeagueMap } = state.league;
  const present: Player | undefined =
    rostersInLeagueMap[leagueId]?.[rosterId]?.player_map?.[playerId];
  const inWeek = matchupsInLeagueMap[leagueId]?.[round]?.[rosterId]?.player_map?.[playerId];
  const player = inWeek ?? present;
  return {
    player,
    playerStatus: player?.status ?? present?.status,
    injuryStatus: player?.injury_status ?? present?.injury_status,
    bye: getByeWeek(state, sport, season, player?.team),
    minMode: state.device.isSmallScreen,
  };
}

/** One player of a best-ball matchup, in half the width of a screen. */
export const BestballRosterMatchupItem = memo(function BestballRosterMatchupItem(
  props: BestballRosterMatchupItemProps,
) {
  const { item, leagueId, rosterId, playerId, round, sport, season, flip } = props;
  const styles = themed.useThemedStyles();
  const { player, bye, ...injury } = useAppSelectorShallowEqual((state) =>
    readPlayer(state, props),
  );
  const week = { sport, season, seasonType: SEASON_TYPE, week: round };
  const { game, isBye } = useTeamWeek(week, player?.team ?? '');
  if (!player) return <View style={styles.item} />;

  const { team } = player;
  const position = getPlayerPosition(player);
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  const line = [styles.line, flip && styles.flipped];
  return (
    <View
      style={[
        styles.item,
        flip && styles.flippedItem,
        game?.status === 'in_game' && styles.playing,
        isBye && styles.resting,
      ]}
    >
      <Row style={line}>
        <View style={[styles.texts, flip && styles.flippedItem]}>
          <AppText numberOfLines={1} style={styles.name}>
            {player.first_name && getLineupName(player)}
          </AppText>
          <PlayerNicknameText leagueId={leagueId} playerId={playerId} rosterId={rosterId} />
          <Row style={line}>
            {!props.isStarter && (
              <View style={[styles.dot, { backgroundColor: getColorForPosition(position) }]} />
            )}
            <AppText numberOfLines={1} style={styles.detail}>
              {`${positions}${team ? ` - ${team}` : ''}${bye ? ` (${bye})` : ''}`}
            </AppText>
            <PlayerRecentNewsIndicator playerId={playerId} sport={sport} style={styles.news} />
            <InjuryStatusBadge {...injury} />
          </Row>
        </View>
        <PlayerScoreAndProjection
          {...{ leagueId, playerId, sport, season, team, round, flip }}
          enableDynamicProj
          initProjValue={item.projValue}
          initStatValue={item.statValue}
        />
      </Row>
      <GameScheduleScoreByWeek
        {...week}
        flip={flip}
        position={position}
        team={team}
        textStyle={styles.detail}
      />
      <PlayerStatText
        {...{ leagueId, playerId, sport, season, round, flip }}
        containerStyles={styles.stats}
        fontSize={10}
      />
      {props.isOffRoster && <OffRosterMark />}
    </View>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  item: { flex: 1, minWidth: 0, justifyContent: 'center', padding: 8 },
  flippedItem: { alignItems: 'flex-end' },
  playing: { backgroundColor: `${theme.mint}14` },
  resting: { opacity: 0.5 },
  line: { alignSelf: 'stretch', gap: 4 },
  flipped: { flexDirection: 'row-reverse' },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body3Bold, maxWidth: '100%', lineHeight: 17, color: theme.primaryText },
  dot: { width: 6, height: 6, borderRadius: 3 },
  detail: { ...Fonts.Styles.Caption1, flexShrink: 1, lineHeight: 14, color: theme.secondaryText },
  news: { marginHorizontal: 0 },
  stats: { opacity: 0.7 },
}));
