import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { NavigationGestureView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PageCarousel } from '@/ui/onboarding';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useEntryLimit } from '../entry_name';
import { usePoolStandings } from '../pool/use_pool_standings';
import { useArePicksLocked, useHasTournamentStarted, usePicksProgress } from '../use_bracket';
import { BracketCard } from './bracket_card';
import { BracketCardName } from './bracket_card_name';
import { CreateBracketSlide } from './create_bracket_slide';

const WIDEST_CARD = 360;
const [SINGLE_HEIGHT, HEIGHT] = [288, 300];
/** In place of an entry's id: the page after them. */
const CREATE = -1;

/** The user's own entries side by side, and after them the way to another one. */
export function BracketCardCarousel({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { width } = useAppWindowDimensions();
  const limit = useEntryLimit(leagueId);
  const isSingle = limit === 1;
  const hasStarted = useHasTournamentStarted(leagueId);
  const isLocked = useArePicksLocked(leagueId);
  const { own } = usePoolStandings(leagueId);
  const ownIds = own.map(({ rosterId }) => rosterId);
  // Not its place: the table puts entries in another order with every point, and a new one anywhere.
  const [front, setFront] = useState<number | undefined>(ownIds[0]);
  const [knownIds, setKnownIds] = useState(ownIds);
  if (own.length > 0 && String(ownIds) !== String(knownIds)) {
    setKnownIds(ownIds);
    setFront(ownIds.find((id) => !knownIds.includes(id)) ?? front);
  }

  const entries: (number | undefined)[] = own.length > 0 ? ownIds : [undefined];
  const pages = entries.length + (isSingle ? 0 : 1);
  const index = front === CREATE ? pages - 1 : Math.max(entries.indexOf(front), 0);
  const setIndex = (page: number) => setFront(page < entries.length ? ownIds[page] : CREATE);
  const isCreating = index === entries.length;
  const cardWidth = Math.min(width - 32, WIDEST_CARD);

  const slides = entries.map((rosterId, page) => (
    <View key={rosterId ?? 'none'} style={styles.slide}>
      {Math.abs(page - index) <= 1 && (
        <BracketCard
          containerWidth={cardWidth}
          leagueId={leagueId}
          rosterId={rosterId}
          showImport
          showTutorial
        />
      )}
      <BracketCardName leagueId={leagueId} rosterId={rosterId} />
    </View>
  ));
  if (!isSingle) {
    slides.push(
      <CreateBracketSlide
        entries={own}
        isClosed={hasStarted || own.length >= limit}
        key="create"
        leagueId={leagueId}
        limit={limit}
        width={cardWidth}
      />,
    );
  }

  return (
    <View>
      <NavigationGestureView allowed={[]}>
        <PageCarousel
          index={index}
          onIndexChange={setIndex}
          style={{ height: isSingle ? SINGLE_HEIGHT : HEIGHT }}
          testID="own brackets"
          width={width}
        >
          {slides}
        </PageCarousel>
      </NavigationGestureView>
      {own.length > (isSingle ? 1 : 0) && (
        <Row style={styles.dots}>
          {entries.map((rosterId, page) => (
            <View
              key={rosterId}
              style={[
                styles.dot,
                { backgroundColor: page === index ? theme.primaryText : theme.gray400 },
              ]}
            />
          ))}
          {!isSingle && (
            <Touchable
              hitSlop={12}
              onPress={() => setIndex(entries.length)}
              style={[styles.add, isCreating && styles.adding]}
            >
              <Icon color={isCreating ? theme.dark : theme.primaryText} name="add" size={12} />
              <AppText style={[styles.addText, isCreating && styles.addingText]}>ADD</AppText>
            </Touchable>
          )}
        </Row>
      )}
      {!isLocked && (
        <FillInHint isSingle={isSingle} leagueId={leagueId} rosterId={entries[index]} />
      )}
    </View>
  );
}

interface FillInHintProps {
  leagueId: string;
  rosterId: number | undefined;
  /** With only one entry, it also says how far that is. */
  isSingle: boolean;
}

function FillInHint({ leagueId, rosterId, isSingle }: FillInHintProps) {
  const styles = themed.useThemedStyles();
  const hasStarted = useHasTournamentStarted(leagueId);
  const { currentNumPicked, currentTotalPicks } = usePicksProgress(leagueId, rosterId);
  return (
    <View style={styles.hints}>
      <AppText style={styles.hint}>
        Tap to fill out your bracket
        {isSingle && (
          <>
            {' - '}
            <AppText style={styles.count}>{currentNumPicked}</AppText>
            {` out of ${currentTotalPicks}`}
          </>
        )}
      </AppText>
      {!hasStarted && (
        <AppText style={styles.hint}>Brackets lock when first round games begin</AppText>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  slide: { alignItems: 'center', gap: 8 },
  dots: { justifyContent: 'center', gap: 8, height: 32 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 20,
    paddingLeft: 6,
    paddingRight: 8,
    borderRadius: 10,
    backgroundColor: theme.gray500,
  },
  adding: { backgroundColor: theme.primaryText },
  addText: { ...Fonts.Styles.Overline, color: theme.primaryText },
  addingText: { color: theme.dark },
  hints: { alignItems: 'center', gap: 2, marginTop: 8, paddingHorizontal: 16 },
  hint: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
  count: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));
