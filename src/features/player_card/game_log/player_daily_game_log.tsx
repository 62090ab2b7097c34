import { section } from '@/constants/stat_sections';
import { useAppSelector } from '@/core/store';
import { useDefenseRanks } from '@/features/players/loaders/use_defense_ranks';
import { toRowColor } from '@/features/scores/row_colors';
import { getNbaDefenseRankingColor } from '@/rules/games';
import { defaultLeagueScoringSettings } from '@/rules/scoring';
import { getDailySections } from '../grid/sections';
import { StatGrid } from '../grid/stat_grid';
import { useLinesByWeek } from '../projections/use_weekly_lines';
import {
  buildGameDate,
  buildPlayoffDisplayNames,
  describeOpponent,
  getDailyCell,
  getScoredSport,
  listGames,
} from './daily_games';
import { GameLogFrame, type GameLogProps, getOpponentWidth } from './game_log_frame';
import { usePlayoffWeeks } from './use_playoff_weeks';

/** Their playoffs are told by round, and also in the logs of earlier seasons. */
const WITH_ROUNDS = ['nba', 'mlb'];

const FRONT = section('', { opponent: 'OPP', pts_custom: 'FPTS' });
const FRONT_OF_HOCKEY = section('', { opponent: 'OPP' });
const FRONT_OF_PLAYOFFS = section('', { round: 'RD', opponent: 'OPP', pts_custom: 'FPTS' });

/** A season game by game, the newest first; every second week lies on a band. */
export function PlayerDailyGameLog(props: GameLogProps) {
  const { sport, season, position, leagueId, isPicks } = props;
  const hasRounds = WITH_ROUNDS.includes(sport);
  const showPlayoffStatsIfTheyExist = useAppSelector(({ sportInfo }) =>
    sportInfo[sport]?.season === season ? sportInfo[sport].season_type === 'post' : hasRounds,
  );
  const { weeks, ...load } = useLinesByWeek(props, 'stat');
  const games = listGames(weeks);
  const { weeks: playoffLines, ...playoffLoad } = usePlayoffWeeks(
    props,
    showPlayoffStatsIfTheyExist,
  );
  const playoffGames = listGames(playoffLines);
  const ranks = useDefenseRanks(sport, season);

  const scoring =
    (leagueId && !isPicks && props.scoringSettings) ||
    defaultLeagueScoringSettings('std', getScoredSport(sport), isPicks);
  const allStats = [...games, ...playoffGames].map(({ game }) => game.stats ?? {});
  const sections = getDailySections(sport, position, scoring, allStats);

  // Hockey has no fantasy points, and so no defences that are ranked by them.
  const isHockey = sport === 'nhl';
  const renderGrid = (listed: typeof games, rounds?: string[]) =>
    listed.length > 0 && (
      <StatGrid
        corner="DATE"
        labelWidth={38}
        rows={listed.toReversed().map(({ game, week }, index) => ({
          label: buildGameDate(game),
          isShaded: week % 2 === 0,
          cellOf: (key) => {
            if (key === 'round') return { text: rounds?.[index] ?? '' };
            if (key !== 'opponent') return getDailyCell({ sport, position, scoring }, game, key);
            const rank = isHockey ? undefined : ranks?.[game.opponent ?? '']?.[position];
            const color = getNbaDefenseRankingColor(rank);
            return { text: describeOpponent(game), color: toRowColor(color) };
          },
        }))}
        sections={[rounds ? FRONT_OF_PLAYOFFS : isHockey ? FRONT_OF_HOCKEY : FRONT, ...sections]}
        widthOf={(key) =>
          key === 'round' ? 22 : key === 'opponent' ? getOpponentWidth(sport) : 40
        }
      />
    );

  const rounds = hasRounds
    ? buildPlayoffDisplayNames([playoffGames.map(({ game }) => game)])
    : undefined;
  return (
    <GameLogFrame
      load={load}
      playoffLoad={playoffLoad}
      playoffs={renderGrid(playoffGames, rounds)}
      regularSeason={renderGrid(games)}
    />
  );
}
