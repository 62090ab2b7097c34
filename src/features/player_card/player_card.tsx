/*
 * Lays out an athlete's card as one scrolling column of header, tab bar and the chosen tab's
 * content. `useCardValues` turns the props into the values that the headers, tabs, content and
 * foot share. Two measured heights decide when the header counts as folded; from then on a small
 * header and the tab bar are pinned above the scroller. For League of Legends players, other than
 * a team's defence, the header also fades with scrolling and can show why an action failed.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { localize } from '@/core/localisation';
import { ChosenLineProvider } from '@/features/picks/player/chosen_line';
import { PicksCardFoot } from '@/features/picks/player/picks_card';
import { DragScrollView } from '@/ui/drag';
import { SafeAreaBottomContainer, ShownOnceLoaded } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { PlayerCardTradeTooltip } from './actions/player_card_trade_tooltip';
import { CardTabBar, TAB_BAR_HEIGHT } from './card_tab_bar';
import { getCardTabs, hasPicks } from './card_tabs';
import { type CardProps, useCardValues } from './card_values';
import { PlayerCardHeader } from './header/player_card_header';
import { SMALL_HEADER_HEIGHT, SmallPlayerCardHeader } from './header/small_player_card_header';
import { LolPlayerCardHeader } from './lol/lol_player_card_header';
import { PlayerCardErrorBanner } from './lol/player_card_error_banner';
import { useHeaderFade } from './lol/use_header_fade';

/** One athlete. The header scrolls away with the tab, and leaves one line of itself behind. */
export function PlayerCard({ onClose, ...props }: CardProps & { onClose: () => void }) {
  const card = useCardValues(props);
  const tabs = getCardTabs(card);
  // Only the title of the stored tab counts later on. The tab itself is looked up anew at each
  // render, so its content follows the latest values.
  const [chosen, setChosen] = useState(tabs[0]);
  // Another content can take a tab's place once more is known of him.
  const tab = tabs.find(({ title }) => title === chosen.title) ?? tabs[0];
  // Decides on the other header, the fading, the error banner and the colour of the tab bar, so
  // these go together.
  const hasChampions = isLeagueOfLegends(card.sport) && !card.isDefense;
  const { primaryText } = useAppTheme();

  // Each player has a card of his own, also where one takes another's place.
  useEffect(() => AnalyticsTracker.trackEventName('open_player_card'), []);

  const scroller = useRef<ScrollView>(null);
  // Stays null while no trade hint is mounted, hence the optional call where a touch dismisses it.
  const hint = useRef<{ dismiss: () => void }>(null);
  const [height, setHeight] = useState(0);
  // Measured rather than fixed, because an error banner makes the header taller and so moves the
  // point where it folds.
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isFolded, setIsFolded] = useState(false);
  // How far to scroll until only the small header's height is left of the large one. With a header
  // of 300, a small one of 60, a tab bar of 40 and a card of 700, this is 240. The content is then
  // at least 600 high, which makes the column 300 + 40 + 600 = 940, and 940 - 700 allows exactly
  // those 240 of scrolling.
  const fold = headerHeight - SMALL_HEADER_HEIGHT;
  // A short tab must not unfold the header from under the finger that chose it.
  const minHeight = isFolded ? height - SMALL_HEADER_HEIGHT - TAB_BAR_HEIGHT : 0;

  const { opacity, follow } = useHeaderFade();
  const [error, setError] = useState<string>();
  // Takes the whole list but shows just its first entry. An empty list clears the banner and
  // leaves the scroll position alone. Otherwise the card scrolls up, since the banner sits at the
  // top of the header and could be out of sight.
  const showErrors = ([first]: string[]) => {
    setError(first);
    if (first) scroller.current?.scrollTo({ y: 0, animated: true });
  };
  const onErrors = hasChampions ? showErrors : undefined;

  // One element for two places: in the column while the header is open, pinned once it is folded.
  // `barPlace` keeps its height in the column either way, so the content doesn't jump when the bar
  // moves.
  const bar = (
    <CardTabBar
      color={hasChampions ? primaryText : undefined}
      onSelect={(next) => {
        const label = localize(next.title).toUpperCase().replace(' ', '_');
        AnalyticsTracker.trackEventName(`player_card_tab_press_${label}`);
        setChosen(next);
        // The new tab starts at its top with the header still folded. Going to 0 would open the
        // header again.
        if (isFolded) scroller.current?.scrollTo({ y: fold, animated: false });
      }}
      selected={tab}
      tabs={tabs}
    />
  );

  return (
    <ChosenLineProvider wagerType={card.wagerType}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onStartShouldSetResponderCapture={() => {
          // Any touch on the card puts the hint away. Returning false leaves the touch to whatever
          // lies beneath, so buttons and scrolling still work.
          hint.current?.dismiss();
          return false;
        }}
        style={styles.card}
      >
        <DragScrollView
          onScroll={({ nativeEvent }) => {
            const { y } = nativeEvent.contentOffset;
            // Before the header is measured, `fold` is not positive and nothing may count as
            // folded. The one point of slack absorbs rounding: with a fold of 240, an offset of
            // 239.4 is folded already.
            setIsFolded(fold > 0 && y >= fold - 1);
            if (hasChampions) follow(y);
          }}
          ref={scroller}
          testID="player-card"
        >
          <View
            aria-hidden={isFolded}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
            inert={isFolded}
            style={styles.header}
          >
            {!!error && <PlayerCardErrorBanner text={error} />}
            {hasChampions ? (
              <LolPlayerCardHeader
                {...card}
                onClose={onClose}
                onErrors={onErrors}
                opacity={opacity}
              />
            ) : (
              <PlayerCardHeader {...card} onClose={onClose} />
            )}
            {!!card.leagueId && card.owner && (
              <PlayerCardTradeTooltip
                leagueId={card.leagueId}
                playerId={card.playerId}
                ref={hint}
                rosterId={card.owner.roster_id}
              />
            )}
          </View>
          <View style={styles.barPlace}>{!isFolded && bar}</View>
          <SafeAreaBottomContainer style={{ minHeight }}>
            <ShownOnceLoaded key={tab.key} style={styles.content}>
              <tab.Content {...card} />
            </ShownOnceLoaded>
          </SafeAreaBottomContainer>
        </DragScrollView>
        {isFolded && (
          <View style={styles.pinned}>
            <SmallPlayerCardHeader {...card} onErrors={onErrors} />
            {bar}
          </View>
        )}
      </View>
      {hasPicks(card) && <PicksCardFoot {...card} />}
    </ChosenLineProvider>
  );
}

/**
 * `pinned` lies over the scroller and takes no room in the layout, so folding doesn't change the
 * scroller's height or its offset.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  // The hint reaches over the tabs.
  header: { zIndex: 1 },
  barPlace: { height: TAB_BAR_HEIGHT },
  content: { gap: 24, paddingTop: 16, paddingBottom: 24 },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
