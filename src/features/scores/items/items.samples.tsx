/*
 * Builds sample games for four sports and shows each of them as a tile, a pill, a banner and the
 * banner above an open game. gameOf fills in what the games share, GAMES lists the situations
 * worth seeing, and the exported record turns every group into four named samples. Two more
 * samples stand outside the groups: tiles without logos, and the banner's loading placeholder.
 */
import { View } from 'react-native';
import type { Game } from '@/state/score';
import { SampleRow, type Samples } from '@/ui/samples';
import { ScoreItemBanner } from './score_item_banner';
import { ScoreItemBannerUI } from './score_item_banner_ui';
import { ScoreItemDetailBanner } from './score_item_detail_banner';
import { ScoreItemPill } from './score_item_pill';
import { ScoreItemSquare } from './score_item_square';

/**
 * The metadata of a game without its null, so that the helpers below can spread it freely.
 */
type Board = NonNullable<Game['metadata']>;

const TEAMS: Record<string, Board> = {
  nfl: { away_team: 'PHI', home_team: 'KC', away_record: '6-2', home_record: '5-3' },
  nba: { away_team: 'ABQ', home_team: 'OMA', away_record: '12-4', home_record: '9-7' },
  mlb: { away_team: 'TOL', home_team: 'SAC', away_record: '88-61', home_record: '80-69' },
  nhl: { away_team: 'HOU', home_team: 'BOS', away_record: '40-30-5', home_record: '31-33-0' },
};

/**
 * Months count from 0, so 10 is November: this is 8 November 2026 at 16:25 in the device's own
 * time zone, the same day as the date in gameOf.
 */
const START = new Date(2026, 10, 8, 16, 25).getTime();

/**
 * The given metadata is spread last and so wins over the defaults; a channel of undefined takes
 * FOX away. It also goes into the id, because games of one sport and status would otherwise share
 * an id, and the samples use it as their React key. The cast lets a sample carry only the fields
 * set here.
 */
const gameOf = (sport: string, status: string, metadata: Board = {}) =>
  ({
    sport,
    status,
    season_type: 'regular',
    season: '2026',
    week: 9,
    date: '2026-11-08',
    start_time: START,
    game_id: `${sport} ${status} ${JSON.stringify(metadata)}`,
    metadata: { ...TEAMS[sport], channel: 'FOX', ...metadata },
  }) as unknown as Game;

/**
 * The away team comes first: score(27, 30) is a win for the home team.
 */
const score = (away: number, home: number) => ({ away_score: away, home_score: home });

/**
 * A drive without its place on the field, which each game adds: once at KC's own 42, once at PHI's
 * 11 inside the red zone.
 */
const onDown = {
  ...score(20, 17),
  quarter_num: 4,
  time_remaining: '2:08',
  possession: 'KC',
  down: 3,
  distance: 4,
};

/**
 * Positions matter here. Every group needs at least four games, since its fourth is also shown as
 * the active pill, and the samples without logos pick the fourth football game and the second
 * basketball game, both of them live. The undecided basketball game gets its id by hand, because
 * the spread would otherwise repeat the id of the first one.
 */
const GAMES: Record<string, Game[]> = {
  Football: [
    gameOf('nfl', 'pre_game'),
    gameOf('nfl', 'pre_game', { status: 'time-tbd', channel: undefined }),
    gameOf('nfl', 'in_game', score(0, 0)),
    gameOf('nfl', 'in_game', { ...onDown, yard_line: 42, yard_line_territory: 'KC' }),
    gameOf('nfl', 'in_game', {
      ...onDown,
      yard_line: 11,
      yard_line_territory: 'PHI',
      red_zone: true,
    }),
    gameOf('nfl', 'in_game', { ...score(20, 17), quarter: 'HALF', quarter_num: 2 }),
    gameOf('nfl', 'complete', { ...score(20, 17), quarter_num: 4 }),
    gameOf('nfl', 'complete', { ...score(27, 30), quarter_num: 5, is_overtime: true }),
    gameOf('nfl', 'complete', { ...score(20, 20), quarter_num: 5, is_overtime: true }),
    gameOf('nfl', 'postponed'),
    gameOf('nfl', 'canceled'),
  ],
  Basketball: [
    gameOf('nba', 'pre_game'),
    gameOf('nba', 'in_game', { ...score(88, 91), quarter_num: 4, clock: '5:31' }),
    gameOf('nba', 'in_game', { ...score(52, 49), quarter: 'HALF' }),
    gameOf('nba', 'complete', { ...score(101, 118), quarter_num: 4, clock: '00:00' }),
    gameOf('nba', 'complete', { ...score(131, 127), quarter_num: 6, clock: '00:00' }),
    gameOf('nba', 'postponed'),
    { ...gameOf('nba', 'pre_game'), game_id: 'undecided', start_time: null, metadata: null },
  ] as Game[],
  Baseball: [
    gameOf('mlb', 'pre_game'),
    gameOf('mlb', 'in_game', {
      ...score(3, 4),
      current_inning: 7,
      current_inning_half: 'B',
      current_outs: 1,
      current_balls: 2,
      current_strikes: 1,
      current_inning_hitter: 'Dale Farrow',
      current_runners: [
        { starting_base: 1, ending_base: 1 },
        { starting_base: 2, ending_base: 3 },
      ],
    }),
    gameOf('mlb', 'in_game', {
      ...score(2, 2),
      current_inning: 5,
      current_inning_half: 'T',
      status: 'wdelay',
    }),
    gameOf('mlb', 'complete', { ...score(5, 4), current_inning: 9, current_inning_half: 'B' }),
    gameOf('mlb', 'complete', { ...score(5, 6), current_inning: 11, current_inning_half: 'B' }),
    gameOf('mlb', 'postponed'),
    gameOf('mlb', 'postponed', { ...score(1, 0), current_inning: 4, current_inning_half: 'T' }),
  ],
  Hockey: [
    gameOf('nhl', 'pre_game'),
    gameOf('nhl', 'in_game', { ...score(2, 1), period: 2, clock: '07:30' }),
    gameOf('nhl', 'complete', { ...score(2, 3), period: 4, clock: '00:00' }),
    gameOf('nhl', 'complete', { ...score(3, 2), period: 5, clock: '00:00' }),
  ],
};

const inColumn = { gap: 8 };

/**
 * Each group yields four entries of a name and a function, so nothing is rendered until a sample
 * is called for. The names begin with the group's key, which keeps them apart in the one record.
 * 'Hockey: banners' comes out empty, because ScoreItemBanner renders nothing for a sport that
 * LIVE_LINES lacks.
 */
export const samples: Samples = {
  ...Object.fromEntries(
    Object.entries(GAMES).flatMap(([sport, games]) => [
      [
        `${sport}: tiles`,
        () => (
          <SampleRow>
            {games.map((game) => (
              <ScoreItemSquare key={game.game_id} score={game} />
            ))}
          </SampleRow>
        ),
      ],
      [
        `${sport}: pills`,
        () => (
          <SampleRow>
            {games.map((game) => (
              <ScoreItemPill key={game.game_id} score={game} />
            ))}
            <ScoreItemPill active score={games[3]} />
          </SampleRow>
        ),
      ],
      [
        `${sport}: banners`,
        () => (
          <View style={inColumn}>
            {games.map((game) => (
              <ScoreItemBanner key={game.game_id} score={game} />
            ))}
          </View>
        ),
      ],
      [
        `${sport}: above the open game`,
        () => (
          <View style={inColumn}>
            {games.map((game) => (
              <ScoreItemDetailBanner key={game.game_id} score={game} />
            ))}
          </View>
        ),
      ],
    ]),
  ),
  'Without logos': () => (
    <SampleRow>
      <ScoreItemSquare hideTeamLogo score={GAMES.Football[3]} />
      <ScoreItemSquare hideTeamLogo score={GAMES.Basketball[1]} />
    </SampleRow>
  ),
  'On its way': ScoreItemBannerUI.LoadingPlaceholder,
};
