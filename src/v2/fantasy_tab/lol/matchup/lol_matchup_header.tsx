import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getMatchupRosterData, type Matchup } from '@/state/league';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LolMatchupTeamHeader } from './lol_matchup_team_header';

interface LolMatchupHeaderProps {
  leagueId: string;
  week: number;
  /** The team on the left. */
  rosterId1: number;
  /** A schedule's own legs; otherwise those of the league's week. */
  matchupRoster1?: Matchup;
  matchupRoster2?: Matchup;
  /** False inside a card that is a button itself. */
  interactable?: boolean;
  /** A coming week of a schedule, whose games nobody loads. */
  isUnloaded?: boolean;
}

/** Two League of Legends teams and their points. It needs what `useLeagueWeek` loads. */
export function LolMatchupHeader(props: LolMatchupHeaderProps) {
  const { leagueId, week, rosterId1, matchupRoster1, matchupRoster2, interactable } = props;
  const styles = themed.useThemedStyles();
  const held = useAppSelector((state) => getMatchupRosterData(state, leagueId, week, rosterId1));
  const [legs, opponentLegs] = (
    matchupRoster1
      ? [[matchupRoster1], [matchupRoster2]]
      : [
          [held.matchupRoster1, held.secondWeekMatchupRoster1],
          [held.matchupRoster2, held.secondWeekMatchupRoster2],
        ]
  ).map((side) => side.filter((leg) => !!leg));
  const [opponentLeg] = opponentLegs;
  const weeks = legs.map(({ round }) => round).sort((one, other) => one - other);
  const side = { leagueId, week, interactable, isUnloaded: props.isUnloaded };
  return (
    <View style={styles.card}>
      <LolMatchupTeamHeader
        {...side}
        flipped={false}
        legs={legs}
        opponentLegs={opponentLegs}
        rosterId={rosterId1}
      />
      <View style={styles.middle}>
        <FixedTextSize>
          <AppText style={styles.versus}>{localize(KEYS.common.vs)}</AppText>
        </FixedTextSize>
        {weeks.length > 1 && (
          <AppText style={styles.weeks}>
            {localize(KEYS.common.weekNumberShort, { week: weeks.join('+') })}
          </AppText>
        )}
      </View>
      {opponentLeg ? (
        <LolMatchupTeamHeader
          {...side}
          flipped
          legs={opponentLegs}
          opponentLegs={legs}
          rosterId={opponentLeg.roster_id}
        />
      ) : (
        <AppText style={styles.nobody}>
          {/* Live points of one side can come before the other side has loaded. */}
          {legs[0]?.matchup_id == null ? 'No opponent this week' : '-'}
        </AppText>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    gap: 6,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  middle: { alignItems: 'center' },
  // Below the bars that meet here, and over the space between the names: the figures need all the width.
  weeks: {
    ...Fonts.Styles.Caption1,
    marginTop: 14,
    marginHorizontal: -12,
    color: theme.secondaryText,
  },
  versus: { ...Fonts.Styles.Body3Bold, lineHeight: 32, color: theme.secondaryText },
  nobody: {
    ...Fonts.Styles.Body3,
    flex: 1,
    alignSelf: 'center',
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
