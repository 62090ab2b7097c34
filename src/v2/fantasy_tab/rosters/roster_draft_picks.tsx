import { View } from 'react-native';
import { type RootState, useAppSelectorDeepEqual } from '@/core/store';
import { UNKNOWN_RECEIVER } from '@/rules/league';
import { generateTextFromPickTradeFormat } from '@/rules/trades';
import { getPicksAvailableToTradeForRoster } from '@/state/league';
import { RetryNotice } from '@/ui/feedback';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getPickTextSources, useFuturePicksLoad, useLeagueValue } from '../hooks';
import { RosterSection } from './roster_section';

interface RosterDraftPicksProps {
  leagueId: string;
  rosterId: number;
}

function describePicks(state: RootState, { leagueId, rosterId }: RosterDraftPicksProps) {
  const sources = getPickTextSources(state, leagueId);
  const describe = (pick: string) =>
    generateTextFromPickTradeFormat(
      pick,
      rosterId,
      sources.rostersInLeagueMap,
      sources.usersInLeagueMap,
      sources.draft,
      sources.draftboardData,
      sources.rostersInLeagueMap?.[rosterId],
      sources.currentSeason,
      sources.sportSeason,
    );
  return getPicksAvailableToTradeForRoster(state, leagueId, rosterId, UNKNOWN_RECEIVER)
    .filter(({ picks }) => picks.length > 0)
    .map((group) => ({
      season: group.season,
      texts: group.picks.map(({ pickTradeFormat }) => describe(pickTradeFormat)),
    }));
}

/** The picks that a team holds in drafts to come, in a league where they can be traded. */
export function RosterDraftPicks(props: RosterDraftPicksProps) {
  const isAllowDraftPickTrading = useLeagueValue(
    props.leagueId,
    (league) => !!league?.settings.pick_trading,
  );
  return isAllowDraftPickTrading && <HeldPicks {...props} />;
}

function HeldPicks(props: RosterDraftPicksProps) {
  const { leagueId } = props;
  const styles = themed.useThemedStyles();
  const groups = useAppSelectorDeepEqual((state) => describePicks(state, props));
  const { isWaiting, hasFailed, retry } = useFuturePicksLoad(leagueId);
  // Without the trades, the list would show picks that the team has given away.
  if (hasFailed)
    return <RetryNotice onPress={retry} text="The draft picks didn’t load. Try again" />;
  if (isWaiting) return null;
  return (
    <RosterSection title="Draft Picks">
      {groups.map(({ season, texts }, index) => (
        <Row key={season} style={[styles.season, index > 0 && styles.divider]}>
          <Center style={styles.year}>
            <AppText style={styles.yearText}>{season}</AppText>
          </Center>
          <View style={styles.picks}>
            {texts.map((text, place) => (
              <AppText key={place} numberOfLines={1} style={styles.pick}>
                {text}
              </AppText>
            ))}
          </View>
        </Row>
      ))}
    </RosterSection>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  season: { alignItems: 'flex-start', gap: 12, padding: 12 },
  divider: { borderTopWidth: 1, borderTopColor: theme.backgroundDark },
  year: { width: 44, height: 30, borderRadius: 8, backgroundColor: theme.backgroundCard },
  yearText: { ...Fonts.Styles.Body3Bold, color: theme.gray200 },
  picks: { flex: 1 },
  pick: { ...Fonts.Styles.Body2, lineHeight: 30, color: theme.primaryText },
}));
