import { FlashList } from '@shopify/flash-list';
import type { ComponentType } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { sports } from '@/assets/catalogues/general/sports';
import type { BySport } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { type Play, PlayService } from '@/core/services';
import { isTavolenCastAvailable, listNewestFirst } from '@/rules/games';
import { FailedView } from '@/ui/feedback';
import { useHeldPlace } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { FoldingScrollView } from '../fold/fold';
import { Section, SectionHeaderText } from '../kit';
import { useShownGame } from '../shown_game';
import { useTabViews } from '../use_tab_views';
import { PlayCardBasketball, PlayCardFootball, PlayCardMLB } from './play_cards';
import { PlayPeriodCard } from './play_period_card';

const { usePlaysByGameId } = PlayService.Hooks;
const { getUniqueIdFromPlay } = PlayService.Identify;

const CARDS: BySport<ComponentType<{ play: Play; index: number; sport: string }>> = {
  nfl: PlayCardFootball,
  cfb: PlayCardFootball,
  nba: PlayCardBasketball,
  cbb: PlayCardBasketball,
  mlb: PlayCardMLB,
};

const TITLE = 'Play by Play';
const CARD_HEIGHT = 70;
/** As far down, the newest play is still the first in sight. */
const ABOVE_PLAYS = { alone: 245, withCast: 385 };
const SPORTS_IN_QUARTERS = ['nfl', 'nba', 'cfb'];

/** A game play by play, the newest first. */
export function ScoreDetailTabPlays() {
  useTabViews('plays');
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { sport, seasonType, season, gameId } = useShownGame();
  const { data, isLoading, isLoadingError, refetch } = usePlaysByGameId(
    sport,
    seasonType,
    season,
    gameId,
  );
  const plays = listNewestFirst(data?.data);
  const heldPlace = useHeldPlace(
    isTavolenCastAvailable(sport) ? ABOVE_PLAYS.withCast : ABOVE_PLAYS.alone,
  );

  if (isLoading) {
    return (
      <FoldingScrollView contentContainerStyle={styles.middle}>
        <ActivityIndicator
          accessibilityLabel={localize(KEYS.feedback.loading)}
          color={secondaryText}
          size="large"
        />
      </FoldingScrollView>
    );
  }
  if (isLoadingError) {
    return (
      <FoldingScrollView>
        <FailedView onRetry={() => refetch()} />
      </FoldingScrollView>
    );
  }
  if (plays.length === 0) {
    return (
      <FoldingScrollView>
        <Section style={styles.empty} title={TITLE}>
          <Picture size={96} source={sports.whistle} tintColor={secondaryText} />
          <AppText style={styles.emptyTitle}>No plays yet</AppText>
          <AppText style={styles.emptyText}>Check back when the game starts</AppText>
        </Section>
      </FoldingScrollView>
    );
  }
  const Card = CARDS[sport];
  return (
    <FlashList
      contentContainerStyle={styles.list}
      data={plays}
      estimatedItemSize={CARD_HEIGHT}
      // A new play moves all others on, and with them their corners and stripes.
      extraData={plays.length}
      // Another game starts at its newest play.
      key={gameId}
      keyboardShouldPersistTaps="handled"
      keyExtractor={getUniqueIdFromPlay}
      ListHeaderComponent={
        <View style={styles.above}>
          <View style={styles.panelTop}>
            {SPORTS_IN_QUARTERS.includes(sport) ? (
              <PlayPeriodCard play={plays[0]} />
            ) : (
              <View style={styles.band} />
            )}
            <SectionHeaderText style={styles.title}>{TITLE}</SectionHeaderText>
          </View>
        </View>
      }
      {...heldPlace}
      renderItem={({ item, index }) =>
        Card ? (
          <View style={styles.inset}>
            <Card index={index} play={item} sport={sport} />
          </View>
        ) : null
      }
      renderScrollComponent={FoldingScrollView}
      snapToInterval={CARD_HEIGHT}
      testID="plays"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  middle: { justifyContent: 'center' },
  empty: { alignItems: 'center', gap: 8, padding: 16 },
  emptyTitle: { ...Fonts.Styles.Subhead, marginTop: 16, color: theme.gray300 },
  emptyText: { ...Fonts.Styles.Body2, color: theme.gray300 },
  list: { backgroundColor: theme.backgroundCard },
  above: { paddingTop: 16, backgroundColor: theme.backgroundBase },
  panelTop: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  band: { height: 16 },
  title: { marginTop: -16, marginBottom: 8 },
  inset: { paddingHorizontal: 8 },
}));
