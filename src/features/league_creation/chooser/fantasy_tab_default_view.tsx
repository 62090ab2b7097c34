/*
 * Draws the card shown in place of a league list: two tab tiles, then a row for each way to start
 * playing. Selectors decide what appears: the tiles need permission for paid play, and the daily
 * draft row needs its bundle switched on as well. The remaining rows are fixed. A press on a tile
 * or a game row navigates through `navigateMain` or the daily drafts' own opener.
 */
import { View } from 'react-native';
import { artwork } from '@/assets/catalogues/general/artwork';
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { DAILY_DRAFTS, onAsyncSportOpen } from '@/minis/async_sport/async_sport_interface';
import { isDeclared, navigateMain } from '@/navigation';
import { isBundleEnabled } from '@/state/mini';
import { isAllowDfs } from '@/state/preference';
import { getCreateSeason } from '@/state/sport_info';
import { IconButton, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { GameRow } from './game_row';

/**
 * Goes with the tracking calls here as the place the press came from, so it tells these starts
 * apart from those of the chooser screen.
 */
const SOURCE = 'fantasy_tab_default_view';

/**
 * `as const` keeps the tab names as literals, which lets `isDeclared` and `navigateMain` check
 * them against the known routes. `track` is a function so that nothing is reported until a press.
 */
const TILES = [
  {
    tab: 'PicksTab',
    label: 'Picks',
    picture: leagueTypeImages.badge_squads_dark,
    track: () => AnalyticsTracker.trackStartGame('lounge', SOURCE, { version: 'v1' }),
  },
  {
    tab: 'FeedTab',
    label: 'Feed',
    picture: leagueTypeImages.badge_fantasy_football_dark,
    track: () => AnalyticsTracker.trackPressChannelUpsell('feed_tab', SOURCE),
  },
] as const;

/** The two tabs beside the leagues, for whoever may play for money. */
function OtherTabs() {
  const styles = themed.useThemedStyles();
  // Read through a hook ahead of the early return below, as hooks have to run in the same order on
  // every render.
  const isHidden = !useAppSelector(isAllowDfs);
  // A tab may be missing from the running app, and a tile must not lead to a route that isn't
  // there. With one tile left it takes the full width; with none the row is left out, so the
  // card's gap doesn't open around an empty box.
  const tiles = TILES.filter(({ tab }) => isDeclared(tab));
  if (isHidden || tiles.length === 0) return null;
  return (
    <Row style={styles.tiles}>
      {tiles.map(({ tab, label, picture, track }) => (
        <Touchable
          key={tab}
          onPress={() => {
            // Reported before the tab changes, with the event that belongs to this tile.
            track();
            navigateMain(tab);
          }}
          style={styles.tile}
        >
          <Picture size={72} source={picture} />
          <AppText style={styles.tileLabel}>{label}</AppText>
        </Touchable>
      ))}
    </Row>
  );
}

/** The fantasy tab of somebody without a league: the ways to the first one. */
export function FantasyTabDefaultView() {
  const styles = themed.useThemedStyles();
  const { primaryText, purple } = useAppTheme();
  // Shown in the football row's subtitle, so the year follows the store and needs no edit for a
  // new season.
  const season = useAppSelector((state) => getCreateSeason(state, 'nfl'));
  // Both must hold: the bundle can be switched on for everybody while this user may not play for
  // money. The row then stays away, and so do the tiles above.
  const hasDailyDrafts = useAppSelector(
    (state) => isAllowDfs(state) && isBundleEnabled(DAILY_DRAFTS, state),
  );
  // Shared by the two league rows. The screen names are spelt out as a union, so a call with
  // another route fails to compile. `showClose` is passed on to the screen opened here; the
  // chooser opens the same screens without it.
  const start = (key: string, screen: 'CreateNbaLeagueScreen' | 'CreateFootballLeagueScreen') => {
    navigateMain(screen, { showClose: true });
    AnalyticsTracker.trackStartGame(key, SOURCE);
  };
  return (
    <View style={styles.card}>
      <OtherTabs />
      <View>
        <Row style={styles.heading}>
          <AppText accessibilityRole="header" style={styles.title}>
            Start a league
          </AppText>
          <IconButton
            color={primaryText}
            label="How to Play"
            name="play-circle-outline"
            onPress={() => navigateMain('FantasyTutorialsModal')}
            size={24}
          />
        </Row>
        <AppText style={styles.text}>Choose your game to start a Fantasy League</AppText>
      </View>
      <GameRow
        color="#FEAE57"
        icon={leagueTypeImages.fantasy_basketball_icon}
        isFilled
        onPress={() => start('nba', 'CreateNbaLeagueScreen')}
        subtitle="PLAY LOCk-IN MODE"
        title="Fantasy Basketball"
      />
      <GameRow
        color="#01FFC5"
        icon={leagueTypeImages.fantasy_football_icon}
        isFilled
        onPress={() => start('nfl', 'CreateFootballLeagueScreen')}
        subtitle={`${season} season`}
        title="Fantasy Football"
      />
      {hasDailyDrafts && (
        <GameRow
          color={purple}
          icon={leagueTypeImages.daily_drafts_icon}
          onPress={() => {
            // Daily drafts aren't opened by a route name as the other rows are; the opener takes
            // the bundle and the sport to start with.
            onAsyncSportOpen(DAILY_DRAFTS, 'nfl');
            AnalyticsTracker.trackStartGame(DAILY_DRAFTS, SOURCE);
          }}
          subtitle="Weekly lineup, win $$"
          title="Daily Draft"
        />
      )}
      <GameRow
        color={purple}
        icon={artwork.Demo_Draft}
        onPress={() => navigateMain('DraftboardListScreen')}
        subtitle="Practice draft strategy"
        title="Mock Draft"
      />
    </View>
  );
}

/**
 * Tiles have `flex: 1` so that they share the row evenly whatever the length of their labels.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: theme.backgroundCard },
  tiles: { gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  tileLabel: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  heading: { justifyContent: 'space-between' },
  title: { ...Fonts.Styles.H4, color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
