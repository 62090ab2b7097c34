/*
 * Shows a player's game logs season by season, with the first season of the list open and a
 * pressable row for each of the others. The seasons come from the card, and the sport decides
 * between the weekly and the daily log. An open season gets the whole card plus its own season and
 * position, so one log component serves them all. A closed season mounts no log, and pressing its
 * row marks it as expanded in local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isCollege, isFootball } from '@/constants/sports';
import { getSeasonLabel } from '@/rules/players';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import type { CardValues } from '../card_values';
import { getCardPosition, getCardSeasons } from '../grid/card_seasons';
import { PlayerDailyGameLog } from './player_daily_game_log';
import { PlayerWeeklyGameLog } from './player_weekly_game_log';

/**
 * Outside the NBA "2023-summer" becomes "2023 SUMMER"; a plain year stays as it is.
 */
const getTitle = (sport: string, season: string) =>
  sport === 'nba' ? getSeasonLabel(sport, season) : season.toUpperCase().replace('-', ' ');

/** His seasons, the newest first and open. The others load when they are opened. */
export function PlayerGameLogTab(card: CardValues) {
  const { sport, displaySeason } = card;
  const { primaryText, mint } = useAppTheme();
  // Keys are only added here, so an opened season stays open while the tab is mounted. The first
  // season needs no entry.
  const [expandedSeasons, setExpandedSeasons] = useState<Record<string, boolean>>({});
  // A college card has the displayed season alone. Elsewhere a missing years_exp counts as 1, and
  // an empty list falls back to the displayed season below.
  const seasons = isCollege(sport)
    ? [displaySeason]
    : getCardSeasons(card, card.player.years_exp ?? 1);
  const Log = isFootball(sport) ? PlayerWeeklyGameLog : PlayerDailyGameLog;

  return (
    <View>
      {(seasons.length > 0 ? seasons : [displaySeason]).map((season, index) =>
        index === 0 || expandedSeasons[season] ? (
          <View key={season} style={[styles.open, index > 0 && styles.later]}>
            <AppText color={primaryText} role="heading" style={styles.title}>
              {getTitle(sport, season)}
            </AppText>
            <Log {...card} position={getCardPosition(card)} season={season} />
          </View>
        ) : (
          <Touchable
            key={season}
            onPress={() => setExpandedSeasons({ ...expandedSeasons, [season]: true })}
            style={styles.closed}
          >
            <AppText color={primaryText} style={styles.title}>
              {`${getTitle(sport, season)} `}
              <AppText color={mint} style={Fonts.Styles.Menu}>
                (VIEW)
              </AppText>
            </AppText>
          </Touchable>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  open: { paddingBottom: 12 },
  later: { paddingTop: 10 },
  closed: { height: 44, justifyContent: 'center' },
  title: { ...Fonts.Styles.Subhead, paddingHorizontal: CARD_INSET },
});
