/*
 * Lists the games a league can be started in: featured ones as banners in a sideways strip, the
 * rest of the offer as rows below. The store says what is on offer and in which order, and
 * `games.ts` says how a game looks, whether it is ready and what opening it does. Banners and rows
 * both end in `choose`, which opens the game and reports the start.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OfferedGame } from '@/constants/games_on_offer';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector, useAppStore } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getChooseGameData } from '@/state/preference';
import { SidewaysStrip } from '@/ui/drag';
import { READING_COLUMN, READING_WIDTH, useAppWindowDimensions } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { FeaturedBanner } from './featured_banner';
import { GameRow } from './game_row';
import { findGame, isGameReady } from './games';

/** What is left of a window beside a banner: it lets the next one look in. */
const BESIDE_BANNER = 56;

/**
 * The second line of a row whose game has no subtitle of its own. A disabled game with an opening
 * date still ahead shows that month; a disabled one whose date has passed, or that has none, shows
 * its season like an open one.
 */
function describeSeason({ disabled, enableDate, seasonDescription }: Readonly<OfferedGame>) {
  const texts = KEYS.chooseGame.gameItem;
  // The date comes in seconds. A missing one becomes 0, which lies in the past, so the test below
  // fails and the season text is used.
  const opens = Duration.seconds(enableDate ?? 0);
  if (disabled && opens > getServerTime()) {
    return `${localize(texts.begins)} ${dayjs(opens).format('MMM YYYY')}`;
  }
  return `${seasonDescription} ${localize(texts.season)}`;
}

/** The first page on the way to a new league. */
export function ChooseGameScreen({ callback }: { callback?: () => void }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  const store = useAppStore();
  // Capped at the reading width, since the content sits in a column of that width on a wide window
  // and the banners are measured from it.
  const width = Math.min(useAppWindowDimensions().width, READING_WIDTH);
  const { bottom } = useSafeAreaInsets();
  const { featured, sortedGames } = useAppSelector(getChooseGameData);
  // Filtered before the length is taken, because the count decides on the strip itself and on the
  // banner width. In a 390 point column a single banner gets 390 - 32 = 358, the padding of 16 on
  // both sides. With two, each gets 390 - 56 = 334, so the second starts at 16 + 334 + 12 = 362
  // and 28 points of it show.
  const banners = featured.filter(({ sportKey }) => isGameReady(sportKey));

  // `callback` runs before the game opens, so the caller can act ahead of the navigation. The
  // state is read at the press, not selected during render, so the game sees current values and
  // the screen needn't render again for them.
  const choose = (key: string, type: string) => {
    callback?.();
    findGame(key).open(store.getState());
    AnalyticsTracker.trackStartGame(key, 'choose_your_game_screen', { type });
  };
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
        title="Choose Your Game"
      />
      <ScrollView
        contentContainerStyle={{ ...READING_COLUMN, paddingBottom: bottom + 24 }}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        {banners.length > 0 && (
          <SidewaysStrip subject="featured">
            <View style={styles.featured}>
              {banners.map((entry) => (
                <FeaturedBanner
                  entry={entry}
                  key={entry.sportKey}
                  onPress={() => choose(entry.sportKey, 'featured')}
                  width={width - (banners.length > 1 ? BESIDE_BANNER : 32)}
                />
              ))}
            </View>
          </SidewaysStrip>
        )}
        <AppText accessibilityRole="header" style={styles.caption}>
          All Games
        </AppText>
        <View style={styles.games}>
          {sortedGames
            .filter(({ sportKey }) => isGameReady(sportKey))
            .map((entry) => {
              // A key without an entry of its own gets football's looks here, and football's
              // `open` in `choose`, so the two stay in agreement.
              const { title, subtitle, icon, sport } = findGame(entry.sportKey);
              return (
                <GameRow
                  color={getMainColorForSport(sport, '', sport === 'nba')}
                  disabled={entry.disabled}
                  icon={icon}
                  key={entry.sportKey}
                  onPress={() => choose(entry.sportKey, '')}
                  subtitle={subtitle?.() ?? describeSeason(entry)}
                  title={title()}
                />
              );
            })}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Can stand below the component because it is first read when that renders, after the module has
 * loaded.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  featured: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  caption: { ...Fonts.Styles.Subhead, marginTop: 24, marginLeft: 16, color: theme.primaryText },
  games: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
}));
