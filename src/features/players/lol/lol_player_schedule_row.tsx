import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useLolScoring } from '@/features/player_card/lol/lol_scoring';
import { MostPlayedChampions } from '@/features/player_card/lol/most_played_champions';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { LeaguePlayerActionButton } from '@/features/waivers/roster_action/league_player_action_button';
import type { RosterActionOptions } from '@/features/waivers/roster_action/use_roster_action';
import { getKDAFromStats } from '@/rules/lol';
import { getPlayerName } from '@/rules/players';
import { calcScore } from '@/rules/scoring';
import type { PlayerOwner } from '@/state/league';
import type { PlayerStatLine } from '@/state/player';
import { getScoresForRound } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import type { ById } from '@/utils/records';
import { LolMatchDayStrip } from './lol_match_day_strip';

interface LolPlayerScheduleRowProps extends Pick<RosterActionOptions, 'onPressAddPlayer'> {
  /** His line of a week or a split, with his record in it. */
  player: PlayerStatLine;
  season: string;
  week: number;
  leagueId?: string;
  showSchedule?: boolean;
  /** By the game, in place of the line's totals. */
  isAverage?: boolean;
  /** Player → champion → how often he had it, the most frequent first. */
  playerChampionMap?: ById<ById<number>>;
  ownedPlayers?: ById<PlayerOwner>;
}

/** A League of Legends player in a list: who has him, whom he meets this week, and how he does. */
export function LolPlayerScheduleRow({ player: line, ...props }: LolPlayerScheduleRowProps) {
  const { leagueId, season, week, onPressAddPlayer } = props;
  const { player_id: playerId, sport, stats } = line;
  const player = { ...line.player, player_id: playerId };
  const team = player.team ?? line.team ?? undefined;
  const styles = themed.useThemedStyles();
  const games = useAppSelector((state) => getScoresForRound(state, { sport, season, week }));
  const scoring = useLolScoring(leagueId);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const hasPlayed = Object.keys(stats).length > 0;
  const count = (props.isAverage && stats.gp) || 1;
  const owner = props.ownedPlayers?.[playerId];
  const record = hasPlayed ? `KDA ${getKDAFromStats(stats, count)}` : 'no games yet';

  return (
    <Row style={[styles.row, !!owner && owner.user_id === userId && styles.own]}>
      {!!leagueId && (
        <LeaguePlayerActionButton
          leagueId={leagueId}
          player={player}
          playerId={playerId}
          sport={sport}
          team={team}
          onPressAddPlayer={onPressAddPlayer}
          rowStyle
        />
      )}
      <Touchable
        onPress={() => openPlayerCard({ playerId, team, leagueId, sport })}
        style={styles.player}
      >
        <PlayerImage playerId={playerId} sport={sport} team={team} usePhoto width={36} />
        <View style={styles.lines}>
          <Row style={styles.nameLine}>
            <AppText numberOfLines={1} style={styles.name}>
              {getPlayerName(player)}
            </AppText>
            <MostPlayedChampions
              champions={props.playerChampionMap?.[playerId]}
              sport={sport}
              style={styles.champions}
              width={16}
            />
          </Row>
          <TightText style={styles.detail}>
            {[getTextForPosition(player.position ?? ''), team ?? 'FA', record, owner?.display_name]
              .filter(Boolean)
              .join(' · ')}
          </TightText>
          {props.showSchedule && <LolMatchDayStrip games={games} sport={sport} team={team} />}
        </View>
      </Touchable>
      <Center style={styles.points}>
        <AppText style={styles.name}>
          {hasPlayed ? (calcScore(sport, stats, scoring) / count).toFixed(1) : '-'}
        </AppText>
      </Center>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 8, paddingHorizontal: 16 },
  own: { backgroundColor: `${theme.aqua}1F` },
  player: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
  },
  lines: { flex: 1, gap: 2, overflow: 'hidden' },
  nameLine: { gap: 4 },
  champions: { gap: 4 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
  points: { minWidth: 52, height: 32, borderRadius: 8, backgroundColor: theme.backgroundCard },
}));
