import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { getSortedActiveLeaguesForSport } from '@/state/league';
import { OutlineButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { type OtherLeagueProps, OtherLeagueRow } from './other_league_row';

const BATCH = 5;

/** The same player in the user's other leagues with teams. None is loaded until it is listed. */
export function CrossLeagueOwnershipManager(props: OtherLeagueProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const leagues = useAppSelector((state) =>
    getSortedActiveLeaguesForSport(state, props.sport, props.originalLeagueId),
  ).filter(({ sport, season_type: type }) => !isBracketLeague(sport, type));
  const [isExpanded, setIsExpanded] = useState(false);
  const [count, setCount] = useState(0);
  if (!leagues.length) return null;

  const toggle = () => {
    LayoutAnimation.easeInEaseOut();
    setIsExpanded(!isExpanded);
    setCount(count || BATCH);
  };

  return (
    <View style={styles.section}>
      <Touchable aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
        <Icon color={theme.secondaryText} name="layers-outline" size={20} />
        <AppText screenShrink={1} style={styles.title}>
          AVAILABILITY IN OTHER LEAGUES
        </AppText>
        <Icon
          color={theme.primaryText}
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={18}
        />
      </Touchable>
      {/* Hidden, not removed: the rows would ask for their leagues again. */}
      <View style={isExpanded ? styles.rows : styles.hidden}>
        {leagues.slice(0, count).map((league) => (
          <OtherLeagueRow {...props} key={league.league_id} league={league} />
        ))}
        {count > 0 && count < leagues.length && (
          <Row style={styles.more}>
            <View style={styles.divider} />
            <OutlineButton
              height={24}
              onPress={() => setCount(count + BATCH)}
              style={styles.moreButton}
              text="LOAD MORE"
              textStyles={Fonts.Styles.Overline}
            />
            <View style={styles.divider} />
          </Row>
        )}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  section: {
    marginHorizontal: CARD_INSET,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
  },
  title: { ...Fonts.Styles.ButtonSmall, flex: 1, color: theme.secondaryText },
  rows: { paddingHorizontal: 12, paddingBottom: 8 },
  hidden: { display: 'none' },
  more: { height: 40, gap: 12 },
  moreButton: { borderWidth: StyleSheet.hairlineWidth },
  divider: { flex: 1, height: 1, backgroundColor: theme.gray600 },
}));
