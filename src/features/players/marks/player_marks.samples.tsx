import { SampleWeek } from '@/features/scores/sample_week';
import { readSide } from '@/rules/games';
import { SampleRow, type Samples } from '@/ui/samples';
import { Fonts, redesignDarkTheme as theme } from '@/ui/theme';
import { GameWeatherIcon } from './game_weather_icon';
import { NbaOnCourtIndicator } from './nba_on_court_indicator';
import { PlayerOwnedPercentText, PlayerStartedPercentText } from './ownership_texts';
import { PlayerNameByeText } from './player_name_bye_text';
import { PlayerNoteIndicator } from './player_note_indicator';
import { ScheduleVsText } from './schedule_vs_text';
import { TrendArrow } from './trend_arrow';

const change = {
  isDisplayDelta: true,
  seasonType: 'regular',
  deltaPositiveTextStyle: { color: theme.green },
  deltaNegativeTextStyle: { color: theme.salmon },
};

const small = { color: theme.secondaryText, style: Fonts.Styles.Body3 };

export const samples: Samples = {
  'Name, trend, note, rostered and started': () => (
    <SampleWeek>
      {({ lines, ...week }) =>
        lines.slice(0, 10).map(({ player_id: id, player }) => (
          <SampleRow key={id}>
            <PlayerNameByeText leagueId={week.leagueId} playerData={player ?? undefined} />
            <TrendArrow playerId={id} sport={week.sport} />
            <PlayerNoteIndicator leagueId={week.leagueId} playerId={id} />
            <PlayerOwnedPercentText {...week} {...change} playerId={id} />
            <PlayerStartedPercentText {...week} {...change} isShowDecimal isStack playerId={id} />
          </SampleRow>
        ))
      }
    </SampleWeek>
  ),
  Weather: () => (
    <SampleWeek>
      {({ games }) => (
        <SampleRow>
          {games.map(({ game_id: id }) => (
            <GameWeatherIcon gameId={id} key={id} sport="nfl" />
          ))}
        </SampleRow>
      )}
    </SampleWeek>
  ),
  'Opponents, and who is on the court': () => (
    <SampleWeek sport="nba">
      {({ games, ...week }) =>
        games
          .filter(({ status }) => status === 'in_game')
          .map((game) => {
            const { team, on_court: [playerId = ''] = [] } = readSide(game, 'away');
            const shown = { ...week, ...small, team, gameId: game.game_id };
            return (
              <SampleRow key={game.game_id}>
                <NbaOnCourtIndicator gameId={game.game_id} playerId={playerId} sport="nba" />
                <ScheduleVsText
                  {...shown}
                  appendedText="tonight"
                  position="C"
                  useDefenseRankColor
                />
                <ScheduleVsText {...shown} showOwnTeam useImageForOpponent />
              </SampleRow>
            );
          })
      }
    </SampleWeek>
  ),
};
