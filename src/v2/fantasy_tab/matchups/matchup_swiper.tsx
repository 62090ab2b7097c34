/*
 * Shows a week's matchups as cards in a carousel, with arrows and dots below it. The parent
 * decides which card is in front: index is derived from the rosterId prop, and both a swipe and an
 * arrow go through turnTo, which reports the new team to the parent. The local motion state then
 * settles which cards are built and which of them are disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { InTurn, Row } from '@/ui/layout';
import { PageCarousel, PageDots } from '@/ui/onboarding';
import { useAppTheme } from '@/ui/theme';
import { LeagueMatchupHeader } from './header/league_matchup_header';
import { useMatchupRosterIds } from './weeks/use_matchup_roster_ids';

interface MatchupSwiperProps {
  leagueId: string;
  week: number;
  /** The team on the left of the card in front. */
  rosterId: number;
  showMascots?: boolean;
  /**
   * Receives the roster id that stands for the card turned to. The parent has to hand it back as
   * rosterId, or index stays where it was.
   */
  onChangeRosterId?: (rosterId: number) => void;
}

const PAGES_HEIGHT = 28;

/**
 * Each step is added to the current index, both to see whether there is a card on that side and to
 * turn to it.
 */
const ARROWS = {
  previous: { step: -1, icon: 'chevron-back', label: 'Previous matchup' },
  next: { step: 1, icon: 'chevron-forward', label: 'Next matchup' },
} as const;

/** The cards of a week's matchups, of which a swipe or an arrow brings the next to the front. */
export function MatchupSwiper(props: MatchupSwiperProps) {
  const { leagueId, week, rosterId, showMascots, onChangeRosterId } = props;
  const { gray500, secondaryText } = useAppTheme();
  // The window's width serves the first render, until onLayout reports the real one. A reported
  // width of 0 is ignored, so the pages keep their last usable size.
  const [width, setWidth] = useState(useAppWindowDimensions().width);
  // The neighbours are built at the first move, and follow the scores only while they can be seen.
  const [motion, setMotion] = useState<'none' | 'dragging' | 'resting'>('none');
  const paired = useMatchupRosterIds(leagueId, week);
  // A team without an opponent has a card too.
  const [firstId] = useState(rosterId);
  // firstId keeps the team of the first render, so its extra card stays in the list after the user
  // has turned away. With paired [2, 5] a firstId of 7 gives [7, 2, 5], while a firstId of 5
  // leaves [2, 5].
  const rosterIds = paired.includes(firstId) ? paired : [firstId, ...paired];
  // A team without a card of its own gives -1 here, which becomes the first card.
  const index = Math.max(0, rosterIds.indexOf(rosterId));

  const turnTo = (page: number) => {
    setMotion('resting');
    onChangeRosterId?.(rosterIds[page]);
  };

  const renderCard = (rosterId1: number, page: number) => {
    // The allowed distance is 0 before the first move and 1 after it: at index 3, first page 3
    // alone, then pages 2, 3 and 4. The others remain as empty pages, so the positions in the
    // carousel don't shift.
    const isBuilt = Math.abs(page - index) <= (motion === 'none' ? 0 : 1);
    // During a drag the neighbours come into view and must be live. At rest just the card in front
    // is.
    const isHidden = page !== index && motion !== 'dragging';
    return (
      <View key={rosterId1} style={styles.page}>
        {isBuilt && (
          <LeagueMatchupHeader
            leagueId={leagueId}
            week={week}
            rosterId1={rosterId1}
            isDisabled={isHidden}
            isHardDisabled={isHidden}
            showFooter
            showMascots={showMascots}
            showMaxPoints={!isHidden}
            showYetToPlay={!isHidden}
          />
        )}
      </View>
    );
  };

  // Where no card follows, an empty view of the same width takes the arrow's place and keeps the
  // dots centred. At index 0 the previous step reads rosterIds[-1], which is undefined.
  const renderArrow = ({ step, icon, label }: (typeof ARROWS)[keyof typeof ARROWS]) =>
    rosterIds[index + step] === undefined ? (
      <View style={styles.arrow} />
    ) : (
      <Touchable
        aria-label={label}
        hitSlop={8}
        onPress={() => turnTo(index + step)}
        style={styles.arrow}
      >
        <Icon color={secondaryText} name={icon} size={14} />
      </Touchable>
    );

  return (
    <View onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}>
      <PageCarousel
        index={index}
        onDragStart={() => setMotion('dragging')}
        onIndexChange={turnTo}
        testID="matchups"
        width={width}
      >
        {rosterIds.map(renderCard)}
      </PageCarousel>
      {/* The other matchups may come later, and then nothing below should move. */}
      <View style={styles.pages}>
        <InTurn>
          {rosterIds.length > 1 && (
            <Row style={styles.dots}>
              {renderArrow(ARROWS.previous)}
              <PageDots color={gray500} index={index} numItems={rosterIds.length} />
              {renderArrow(ARROWS.next)}
            </Row>
          )}
        </InTurn>
      </View>
    </View>
  );
}

/**
 * The negative margin lets what follows begin 10 points inside the strip of arrows and dots, and
 * zIndex keeps the strip in front of it.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 12 },
  pages: { height: PAGES_HEIGHT, marginBottom: -10, zIndex: 1 },
  dots: { justifyContent: 'center' },
  arrow: { width: 40, height: PAGES_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
