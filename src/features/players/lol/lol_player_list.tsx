import { useState } from 'react';
import { View } from 'react-native';
import { getLolPositions } from '@/rules/lol';
import { positionFilterMatchPlayer } from '@/rules/players';
import { FailedView } from '@/ui/feedback';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import {
  useLeagueRound,
  useLeagueSeason,
  useLeagueSport,
  useOwnedPlayers,
} from '@/v2/fantasy_tab/hooks';
import { SportPlayerList } from '../list/views/sport_player_list';
import { PlayerListPlaceholder } from '../rows/player_list_placeholder';
import { SubTabNotice } from '../tab/sub_tab_notice';
import { LolPlayerGridSettings } from './lol_player_grid_settings';
import { LolPositionFilter } from './lol_position_filter';
import type { LolView } from './lol_view';
import { useLeagueSplit } from './use_league_split';
import { useLolLines } from './use_lol_lines';

const FILTERS = ['search', 'ALL', ...getLolPositions()];

/** The players of a League of Legends league's competition, ranked by their points. */
export function LolPlayerList({ leagueId = '' }: { leagueId?: string }) {
  const styles = themed.useThemedStyles();
  const sport = useLeagueSport(leagueId) ?? 'lcs';
  const currentSeason = useLeagueSeason(leagueId) ?? '';
  const season = useLeagueSplit(leagueId);
  const presentWeek = useLeagueRound(leagueId);
  const [chosen, setChosen] = useState<LolView>();
  const [position, setPosition] = useState('ALL');
  const ownedPlayers = useOwnedPlayers(leagueId);
  const view: LolView = chosen ?? { type: 'avg', season, week: presentWeek };
  const { lines, playerChampionMap, loading, hasFailed, retry } = useLolLines(
    leagueId,
    sport,
    view,
  );
  const players = lines.filter((line) => positionFilterMatchPlayer(sport, line, position));

  return (
    <FlexFill>
      <LolPositionFilter
        leagueId={leagueId}
        onChangeSelected={setPosition}
        positions={FILTERS}
        selected={position}
      />
      <Row style={styles.head}>
        <LolPlayerGridSettings
          currentSeason={currentSeason}
          onSettingsUpdate={setChosen}
          sport={sport}
          view={view}
        />
        <AppText style={styles.column}>PTS</AppText>
      </Row>
      <View style={styles.body}>
        {loading ? (
          <PlayerListPlaceholder minMode />
        ) : hasFailed ? (
          <SubTabNotice>
            <FailedView isCompact onRetry={retry} />
          </SubTabNotice>
        ) : (
          <SportPlayerList
            isShowAverageStats={view.type === 'avg'}
            leagueId={leagueId}
            ownedPlayers={ownedPlayers}
            playerChampionMap={playerChampionMap}
            players={players}
            positionType={[position, view.type, view.season, view.week].join()}
            season={view.season}
            sport={sport}
            week={view.type === 'weekly' ? view.week : undefined}
          />
        )}
      </View>
    </FlexFill>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  head: { justifyContent: 'space-between', gap: 12, paddingHorizontal: 16 },
  column: {
    ...Fonts.Styles.Caption1,
    width: 52,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  body: { flex: 1, overflow: 'hidden' },
}));
