/*
 * Lists the players of an NFL or NBA game in titled sections, with points and, before the start, a
 * projection button. The sport picks one of two panels, which differ in how they group players and
 * read points. Each hands its grouping function to a shared component that loads the game's lines,
 * shows waiting or failure, and calls the function once the lines are there.
 */
import { View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import {
  GameLineupRows,
  type LineupSection,
  LineupTitle,
} from '@/features/scores/game/fantasy/game_lineup_rows';
import { LineupPlayer } from '@/features/scores/game/fantasy/lineup_player';
import { useGameLines } from '@/features/scores/game/fantasy/use_game_lines';
import {
  groupByPosition,
  groupGameLineup,
  hasStarted,
  type InGameLineupEntry,
  readSide,
  SIDES,
} from '@/rules/games';
import { defaultLeagueScoringSettings, formatPoints } from '@/rules/scoring';
import type { PlayerOwner } from '@/state/league';
import type { Game } from '@/state/score';
import { FailedView, LoadingView } from '@/ui/feedback';
import { getColorForPosition } from '@/ui/positions';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import type { ProjectionMaps } from '@/v2/fantasy_tab/hooks';
import { PicksProjectionButton } from '../player/picks_projection_button';

interface PicksGameScorePanelOverviewProps {
  sport: string;
  gameId: string;
}

/** Under a running game's box score: what both clubs' players have brought, and what was expected. */
export function PicksGameScorePanelOverview({ sport, gameId }: PicksGameScorePanelOverviewProps) {
  const styles = themed.useThemedStyles();
  const game = useAppSelector(({ score }) => score.scoresMap[gameId]);
  // Any sport but nfl selects the NBA panel here; the next line then drops whatever is neither of
  // the two, so mlb draws nothing.
  const Panel = sport === 'nfl' ? PicksPlayersInGameNfl : PicksPlayersInGameNba;
  if (!game || !['nfl', 'nba'].includes(sport)) return null;
  return <View style={styles.panel}>{<Panel game={game} />}</View>;
}

interface PanelProps {
  game: Game;
  /** Player id → the member of a league whose he is. */
  ownedPlayers?: ById<Pick<PlayerOwner, 'display_name'>>;
}

const NOBODY = new Set<string>();
/**
 * Grouping in the NBA panel treats no player as owned or mine. Owners still reach the rows through
 * the passed-on props.
 */
const isNobody = () => false;

/** The five who began, by their positions, and then the bench. */
export function PicksPlayersInGameNba(props: PanelProps) {
  const { game } = props;
  const { white } = useAppTheme();
  // Both sides' starters go into one set of ids; a side without a list adds none.
  const starters = new Set(SIDES.flatMap((side) => readSide(game, side).starters ?? []));
  // Kept as a function because the maps exist only after the shared component has loaded them. The
  // bench gets its own title, and any other group reads STARTERS.
  const readSections = (maps: ProjectionMaps) =>
    groupGameLineup({
      ...toInputs(game, maps),
      starters: starters.size > 0 ? starters : NOBODY,
      isOwned: isNobody,
      isMine: isNobody,
    }).map((group) => ({
      ...group,
      title: <LineupTitle color={white} text={group.key === 'bench' ? 'BENCH' : 'STARTERS'} />,
    }));
  return <PlayersInGame {...props} readSections={readSections} />;
}

/** By position, so many of each as a game usually needs. */
export function PicksPlayersInGameNfl(props: PanelProps) {
  const { game } = props;
  const { white } = useAppTheme();
  // Points follow the default ppr scoring and not the rules of a particular league.
  const scoring = defaultLeagueScoringSettings('ppr', game.sport);
  const readSections = (maps: ProjectionMaps) =>
    groupByPosition({ ...toInputs(game, maps), scoring }).map((group) => ({
      ...group,
      title: <LineupTitle color={getColorForPosition(group.key, white)} text={group.key} />,
    }));
  // Before the start a dash stands in for points, so that nobody seems to have scored 0. The NBA
  // panel passes no such reader and leaves points undefined.
  const readPoints = ({ points }: InGameLineupEntry) =>
    hasStarted(game) ? formatPoints(points) : '-';
  return <PlayersInGame {...props} readPoints={readPoints} readSections={readSections} />;
}

/**
 * Puts the loaded maps into the shape both grouping functions take. Keys from projections come
 * before those from stats, and repeated ones are not removed here.
 */
const toInputs = (game: Game, maps: ProjectionMaps) => ({
  game,
  keys: [...maps.gameStatProjectionMap, ...maps.gameStatMap],
  lines: maps.scoreAndProjectionMap,
  players: maps.scoreAndProjectionPlayersMap,
});

/**
 * The two functions are where the sports differ; readPoints may be left out.
 */
interface PlayersInGameProps extends PanelProps {
  readSections: (maps: ProjectionMaps) => readonly LineupSection[];
  readPoints?: (entry: InGameLineupEntry) => string;
}

function PlayersInGame({ game, ownedPlayers, readSections, readPoints }: PlayersInGameProps) {
  // Ownership is recognised by display name, as the owner records passed in carry just that.
  const ownName = useAppSelector(({ auth }) => auth.user?.display_name);
  const { lines, isPending, hasFailed, retry } = useGameLines(game);
  // Failure is tested before waiting, so the retry view wins if both flags are set.
  if (hasFailed) return <FailedView onRetry={retry} />;
  if (isPending) return <LoadingView />;
  return (
    <GameLineupRows
      game={game}
      renderPlayer={(entry, isRight) => {
        // Without an owners' map, as under the box score, each player comes out unowned and not
        // mine.
        const owner = ownedPlayers?.[entry.playerId];
        return (
          <>
            <LineupPlayer
              entry={entry}
              game={game}
              isMine={!!owner && owner.display_name === ownName}
              isRight={isRight}
              leagueId=""
              owner={owner}
              points={readPoints?.(entry)}
            />
            {!hasStarted(game) && (
              <PicksProjectionButton
                displayType="short"
                gameIds={[game.game_id]}
                iconLocation={isRight ? 'right' : 'left'}
                playerId={entry.playerId}
                position={entry.player.position}
                season={game.season}
                seasonType={game.season_type}
                source={AnalyticsSources.PicksUpsellSource.Scores}
                sport={game.sport}
                week={game.week}
              />
            )}
          </>
        );
      }}
      sections={readSections(lines)}
    />
  );
}

const themed = createThemedStyleSheet(() => ({
  panel: { width: '100%', paddingHorizontal: 4 },
}));
