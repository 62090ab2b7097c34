/*
 * Draws a game's card in stages. Before it has come to the front it has blank bars, with a spinner
 * if it is next to the front card; then come header and foot, and the research between them waits
 * until the carousel has rested there. Content works out the foreseen sides once and hands the
 * same pair to header, research and foot, so they agree on who plays.
 */
import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { CollegeBracketGame } from '@/rules/brackets';
import { EdgeFades } from '@/ui/clips';
import { DragScrollView } from '@/ui/drag';
import { useHasBeen } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeagueSeason } from '../../hooks';
import { useForeseenGame } from '../use_bracket';
import { BracketSelectCardHeader } from './bracket_select_card_header';
import { BracketSelectCardSelector } from './bracket_select_card_selector';
import { PickCard } from './pick_cards';
import { BracketSelectCardNews } from './research/bracket_select_card_news';
import { BracketSelectCardSeeding } from './research/bracket_select_card_seeding';
import { BracketSelectCardStats } from './research/bracket_select_card_stats';

/**
 * The carousel fills this in and the card passes it on to the foot, which calls onPicked with this
 * index after a successful save.
 */
export interface GameOfSheet {
  leagueId: string;
  rosterId: number;
  game: CollegeBracketGame;
  /** Its place among the cards. */
  index: number;
  /** A pick has been saved on the card in that place. */
  onPicked: (index: number) => void;
}

interface BracketSelectCardProps extends GameOfSheet {
  /** It is there, or on its way. */
  isInFront: boolean;
  /**
   * The carousel last came to rest on this card. Until that has happened the middle stays empty,
   * even with the header and foot in place.
   */
  isAtRest: boolean;
  /** Its edge shows beside the one in front. */
  isNear: boolean;
}

const FADE = 32;

/** One game: who plays, what speaks for either, and whom the entry picks. It fills up as it comes to the front. */
export const BracketSelectCard = memo(
  ({ isInFront, isAtRest, isNear, ...game }: BracketSelectCardProps) => {
    const styles = themed.useThemedStyles();
    const isShown = useHasBeen(isInFront);
    const isReady = useHasBeen(isAtRest);
    return (
      <PickCard>
        {isShown ? (
          <Content {...game} isReady={isReady} />
        ) : (
          <>
            <View style={styles.headerToCome} />
            <View style={styles.spinner}>{isNear && <ActivityIndicator />}</View>
            <View style={styles.footToCome} />
          </>
        )}
      </PickCard>
    );
  },
);

/**
 * Mounted when the card is first shown, so its hooks and those of its children don't run for cards
 * that are still blank.
 */
function Content({ isReady, ...props }: GameOfSheet & { isReady: boolean }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const { leagueId, rosterId, game } = props;
  const season = useLeagueSeason(leagueId) ?? '';
  // Besides the sides this carries the pick and its result, which reach the foot through the
  // spread. The header still gets the game itself, for its round and number.
  const foreseen = useForeseenGame(leagueId, rosterId, game);
  const { sides } = foreseen;
  return (
    <>
      <BracketSelectCardHeader game={game} season={season} sides={sides} />
      <View style={styles.middle}>
        {isReady && (
          <>
            <DragScrollView
              contentContainerStyle={styles.research}
              showsVerticalScrollIndicator={false}
              tabIndex={0}
            >
              <BracketSelectCardSeeding round={game.round} season={season} sides={sides} />
              <BracketSelectCardStats season={season} sides={sides} />
              <Row style={styles.news}>
                <BracketSelectCardNews season={season} side={sides[0]} />
                <View style={styles.rule} />
                <BracketSelectCardNews season={season} side={sides[1]} />
              </Row>
            </DragScrollView>
            <EdgeFades color={backgroundDark} height={FADE} onlyBottom />
          </>
        )}
      </View>
      <BracketSelectCardSelector {...props} {...foreseen} />
    </>
  );
}

/**
 * footToCome is 80 high with a line on top, like the smallest real foot, so that line stays put
 * when the content arrives unless the foot is taller.
 */
const themed = createThemedStyleSheet((theme) => ({
  headerToCome: { height: 90, backgroundColor: theme.backgroundCard },
  spinner: { flex: 1, justifyContent: 'center' },
  footToCome: { height: 80, borderTopWidth: 1, borderColor: theme.backgroundCard },
  middle: { flex: 1 },
  research: { paddingBottom: 20 },
  news: { alignItems: 'stretch', paddingVertical: 16, paddingHorizontal: 12 },
  rule: { width: 1, marginHorizontal: 12, backgroundColor: theme.backgroundCard },
}));
