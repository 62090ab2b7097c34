/*
 * Draws a sideways strip of pills for the games around the open one and keeps the open one in
 * sight. The scores of the week or day are sorted, then held still by useCalmOrder, and reach
 * Pills together with the touch handlers. Pills works out where each pill begins, jumps to the
 * open game when the strip first has a size, and glides there when the game or its place changes.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { SidewaysGradient } from '@/ui/decoration';
import { NavigationGestureView } from '@/ui/drag';
import { useDidUpdateEffect } from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { GameTeams } from '../items/game_teams';
import { getItemWidth, ScoreItemPill } from '../items/score_item_pill';
import type { GameParams } from '../open_game';
import { useSortedScores } from '../score_lists';
import { useCalmOrder } from './use_calm_order';

const { useScoresByWeekOrDate } = ScoreService.Hooks;
const { getFullyQualifiedIdFromScore } = ScoreService.Identify;

type HeaderScoreListProps = Pick<
  GameParams,
  'sport' | 'seasonType' | 'season' | 'week' | 'date' | 'gameId'
>;

/**
 * Counts in the pills' style and in getOffsets alike. If the two differed, the strip would stop
 * beside the pills.
 */
const GAP = 8;
const BEYOND_EDGE = 16;
/** These are drawn with the strip, and the others right after it. */
const PILLS_IN_SIGHT = 4;

/** Where each pill begins, as if none of them were the open game's. */
function getOffsets(games: readonly Game[]): number[] {
  // Widths of 60, 80 and 70 give starts of 0, 68 and 156. The padding before the first pill is
  // left out, so a pill that is scrolled to stands that far inside the strip's edge.
  let offset = 0;
  return games.map((game) => {
    const start = offset;
    offset += getItemWidth(game) + GAP;
    return start;
  });
}

/** The games of the open game's week or day, to change between them. */
export function HeaderScoreList(props: HeaderScoreListProps) {
  const { sport, seasonType, season, week, date, gameId } = props;
  const { backgroundBase } = useAppTheme();
  const { data } = useScoresByWeekOrDate(sport, seasonType, season, { week, date });
  const [games, touches] = useCalmOrder(useSortedScores(data?.data));
  return (
    <View style={styles.row}>
      <View style={styles.strip}>
        {games.length > 0 && (
          <GameTeams sport={sport}>
            <NavigationGestureView allowed={[]}>
              <Pills gameId={gameId} games={games} touches={touches} />
            </NavigationGestureView>
          </GameTeams>
        )}
        <SidewaysGradient colors={[backgroundBase, `${backgroundBase}00`]} style={styles.fade} />
      </View>
    </View>
  );
}

interface PillsProps {
  games: readonly Game[];
  gameId: string;
  touches: ReturnType<typeof useCalmOrder>[1];
}

function Pills({ games, gameId, touches }: PillsProps) {
  const { lavender } = useAppTheme();
  const strip = useRef<ScrollView>(null);
  // The content's size can change many times, but only the first change may jump. Later ones would
  // pull the strip away from where the user has scrolled it.
  const hasOpened = useRef(false);
  const offsets = getOffsets(games);
  // This is -1 if the open game is not among these games. Then no pill is marked, and showCurrent
  // finds no offset and goes to the start.
  const current = games.findIndex((game) => game.game_id === gameId);
  const border = { borderWidth: 1, borderColor: lavender };

  const showCurrent = (animated: boolean) =>
    strip.current?.scrollTo({ x: offsets[current] ?? 0, animated });
  // Waits for the content to have a size, since before that there is nothing to scroll over.
  const open = () => {
    if (!hasOpened.current) showCurrent(false);
    hasOpened.current = true;
  };
  // Another game was pressed, or this one has ended and stands behind the others now.
  useDidUpdateEffect(() => showCurrent(true), [gameId, current]);

  return (
    <ScrollView
      contentContainerStyle={styles.pills}
      horizontal
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={open}
      ref={strip}
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[...offsets]}
      {...touches}
    >
      {games.map((game, index) => {
        // The open game's pill has a border and can't be pressed. Its neighbours are the urgent
        // ones: with the open game at 5, those from 2 to 8. The others hold their width with a
        // placeholder, so that the offsets are right before they are drawn.
        const isCurrent = index === current;
        return (
          <InTurn
            isUrgent={Math.abs(index - current) < PILLS_IN_SIGHT}
            key={getFullyQualifiedIdFromScore(game)}
            placeholder={<View style={{ width: getItemWidth(game) }} />}
          >
            <ScoreItemPill
              active={isCurrent}
              disabled={isCurrent}
              score={game}
              style={isCurrent && border}
            />
          </InTurn>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Pills leave at the window's edge, and the first one in sight is whole.
  strip: { flex: 1, height: 32, marginHorizontal: -BEYOND_EDGE },
  pills: { gap: GAP, paddingHorizontal: BEYOND_EDGE },
  fade: { position: 'absolute', left: 0, top: 0, bottom: 0, width: GAP, pointerEvents: 'none' },
});
