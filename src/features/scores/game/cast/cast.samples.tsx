/*
 * Holds named sample plays for the two cast drawings, each as a function that renders one drawing
 * in a strip of fixed size. A field sample passes a single play, whose details double as the
 * game's metadata. A court sample puts its play in front of three older ones, because the code for
 * the court reads plays from the newest to the oldest.
 */
import { View } from 'react-native';
import type { FieldPosition, Play, PlayDetails } from '@/core/services';
import type { Samples } from '@/ui/samples';
import { STRIP_HEIGHT } from './stage';
import { TavolenCastCourtEvents } from './tavolen_cast_court_events';
import { TavolenCastFieldPlays } from './tavolen_cast_field_plays';

const WIDTH = 340;

/**
 * The index keeps ids apart when a type occurs twice in a list. In a court sample the rebound
 * comes third, so its id is "rebound 2".
 */
const toPlays = (sport: string, all: readonly PlayDetails[]) =>
  all.map(
    (metadata, index) =>
      ({ play_id: `${metadata.type} ${index}`, sport, metadata }) as unknown as Play,
  );

const onField = (details: PlayDetails) => () => {
  const snap = { down: 2, distance: 8, yard_line: 35, yard_line_territory: 'PIT' };
  const metadata = { possession: 'PIT', opponent: 'DAL', ...snap, ...details };
  return (
    <View style={{ width: WIDTH, height: STRIP_HEIGHT }}>
      <TavolenCastFieldPlays
        gameId="sample"
        gameMetadata={{ away_team: 'PIT', home_team: 'DAL', ...(metadata as FieldPosition) }}
        gameStatus="in_game"
        plays={toPlays('nfl', [metadata])}
        width={WIDTH}
      />
    </View>
  );
};

/**
 * The order and the stats choose the photo in describeBadge: a shooting foul takes the last player
 * with `fd`, 20004, and a technical foul the first one, 20001. The `stl` makes listMarkedPlays
 * count the turnover sample as a steal.
 */
const PLAYERS: PlayDetails['play_stats'] = [
  { player_id: '20001', stats: { pf: 1 } },
  { player_id: '20004', stats: { fd: 1, stl: 1 } },
];

/**
 * Newest first. listMarkedPlays stops at three, so a newest play that is itself marked, such as
 * twopointmade, pushes the miss at the end out.
 */
const SHOTS: PlayDetails[] = [
  { type: 'threepointmade', team: 'BOI' },
  { type: 'rebound', team: 'BOI' },
  { type: 'twopointmiss', team: 'TUL' },
];

/** What happened last, and before it a miss, its rebound and a three-pointer. */
const onCourt = (details: PlayDetails) => () => (
  <View style={{ width: WIDTH, height: STRIP_HEIGHT }}>
    <TavolenCastCourtEvents
      gameId="sample"
      gameMetadata={{ away_team: { team: 'TUL' }, home_team: { team: 'BOI' } }}
      gameStatus="in_game"
      plays={toPlays('nba', [{ team: 'TUL', play_stats: PLAYERS, ...details }, ...SHOTS])}
      width={WIDTH}
    />
  </View>
);

export const samples: Samples = {
  'A run': onField({ type: 'Rush', yards_gained: 14 }),
  'A run for a loss': onField({ type: 'Rush', yards_gained: -6 }),
  'A catch, and the way from there': onField({ type: 'PassCompleted', yards_gained: 34 }),
  'A throw that nobody catches': onField({ type: 'PassIncomplete' }),
  'An interception': onField({ type: 'PassIntercepted' }),
  'A fumble': onField({ type: 'Fumble', yards_gained: 7 }),
  'A punt': onField({ type: 'Punt' }),
  'A field goal of the hosts': onField({
    type: 'FieldGoal',
    possession: 'DAL',
    opponent: 'PIT',
    yard_line: 22,
    is_scoring_play: true,
  }),
  'A timeout': onCourt({ type: 'teamtimeout' }),
  'A foul': onCourt({ type: 'shootingfoul' }),
  'A technical foul': onCourt({ type: 'technicalfoul' }),
  Goaltending: onCourt({ type: 'defensivegoaltending' }),
  'The first ball': onCourt({ type: 'opentip' }),
  'Another five': onCourt({ type: 'lineupchange' }),
  'A turnover': onCourt({ type: 'turnover', possession: 'BOI' }),
  'A shot': onCourt({ type: 'twopointmade' }),
};
