/*
 * Sets out small game and injury marks to be looked at side by side. Each entry is a function that
 * draws one titled set. The football ones take their games and week from SampleWeek, while the
 * other sports use games made up here and handed over directly as lineScore.
 */
import { View } from 'react-native';
import { getTeamsOfGame } from '@/rules/games';
import type { Game } from '@/state/score';
import { SampleRow, type Samples } from '@/ui/samples';
import { InjuryStatusBadge } from '../injury_status_badge';
import { SampleWeek } from '../sample_week';
import { GameScheduleScore, GameScheduleScoreForDfs } from './game_schedule_score';
import { GameScheduleScoreByWeek } from './game_schedule_score_by_week';
import { PossessionIndicator } from './possession_indicator';

/**
 * What is passed as metadata comes last and overrides the defaults: away_score: 4 alone turns 4 to
 * 2 into 4 all. Months count from 0, so the start is 13 September 2026, 17:00 UTC. The cast lets
 * these games go without the other fields of a Game.
 */
const gameOf = (sport: string, status: string, metadata: Game['metadata']) =>
  ({
    sport,
    status,
    start_time: Date.UTC(2026, 8, 13, 17),
    metadata: { home_team: 'SEA', away_team: 'BOS', home_score: 4, away_score: 2, ...metadata },
  }) as Game;

/**
 * Each is drawn twice below: seen from BOS, the away team in all of them, and flipped without a
 * team.
 */
const OTHER_SPORTS = [
  gameOf('nba', 'in_game', { quarter: '3', clock: '4:12', home_score: 71, away_score: 68 }),
  gameOf('nhl', 'in_game', { period: 4, clock: '02:30', away_score: 4 }),
  gameOf('mlb', 'pre_game', {}),
  gameOf('mlb', 'in_game', { current_inning: 5, current_inning_half: 'B' }),
  gameOf('mlb', 'postponed', {}),
  gameOf('nhl', 'complete', {}),
];

/**
 * The const assertion keeps the words as literal types, which a View's style asks for; plain
 * strings would not pass.
 */
const sides = { flexDirection: 'row', justifyContent: 'space-between' } as const;

export const samples: Samples = {
  Injuries: () => (
    <SampleRow>
      {['Probable', 'Questionable', 'DTD', 'Out', 'IR'].map((status) => (
        <InjuryStatusBadge injuryStatus={status} key={status} />
      ))}
      <InjuryStatusBadge injuryStatus="Out" playerStatus="Reserve/Suspended" />
      <InjuryStatusBadge fullInjuryStatus injuryStatus="Questionable" />
      <InjuryStatusBadge injuryStatus="Questionable" minMode />
    </SampleRow>
  ),
  'A football week, from both sides': () => (
    <SampleWeek>
      {({ games, ...week }) =>
        games.map((game) => (
          <View key={game.game_id} style={sides}>
            {getTeamsOfGame(game).map((team, index) => (
              <GameScheduleScoreByWeek
                {...week}
                displayFullPositionalRank
                flip={index > 0}
                isShowWeather
                key={team}
                position="QB"
                team={team}
              />
            ))}
          </View>
        ))
      }
    </SampleWeek>
  ),
  'Only the opponent': () => (
    <SampleWeek>
      {({ games, ...week }) => {
        // The last game of the week; the week must hold at least one, or there is nothing to take
        // teams from.
        const game = games[games.length - 1];
        const [home, away] = getTeamsOfGame(game);
        return (
          <SampleRow>
            <GameScheduleScoreByWeek {...week} isHideTime showOpponentName team={home} />
            <GameScheduleScoreForDfs
              gameId={game.game_id}
              showOpponentName
              sport="nfl"
              team={away}
            />
          </SampleRow>
        );
      }}
    </SampleWeek>
  ),
  'Other sports': () =>
    OTHER_SPORTS.map((game, index) => (
      <View key={index} style={sides}>
        <GameScheduleScore gameId="" lineScore={game} sport={game.sport} team="BOS" />
        <GameScheduleScore
          flip
          gameId=""
          lineScore={game}
          placeTimeAndScoreAtEnd
          sport={game.sport}
        />
      </View>
    )),
  // Takes the games at index 4 to 8, since slice leaves out its end; a shorter week gives fewer
  // and no error. The away team's settings are turned round, so that the two sides mirror each
  // other.
  Possession: () => (
    <SampleWeek>
      {({ games, ...week }) =>
        games.slice(4, 9).map((game) => {
          const [home, away] = getTeamsOfGame(game);
          return (
            <View key={game.game_id} style={sides}>
              <PossessionIndicator {...week} team={home} />
              <PossessionIndicator
                {...week}
                progressDirection="left"
                statusTextAlign="right"
                team={away}
              />
            </View>
          );
        })
      }
    </SampleWeek>
  ),
};
