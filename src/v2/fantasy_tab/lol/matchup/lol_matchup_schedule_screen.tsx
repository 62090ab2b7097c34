/*
 * Lists a team's matchups as tappable cards, one below the other, and opens the matchup screen for
 * the one that is tapped. TeamSchedule hands over the matchups, each with its own leg and the
 * opponent's, and these go straight to the header instead of being looked up by week. The weeks up
 * to the present one are also loaded, while later ones are only marked as unloaded.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { Fonts, getMainColorForSport } from '@/ui/theme';
import { useLeagueRound, useLeagueSport } from '../../hooks';
import { TeamSchedule } from '../../matchups/schedule/team_schedule';
import { loadWeek } from '../../matchups/weeks/use_league_week';
import type { ScheduledMatchup } from '../../matchups/weeks/use_roster_schedule';
import { LolMatchupHeader } from './lol_matchup_header';

const texts = KEYS.leagueSchedule;

/** What the points before picks and bans are added up from, one week after the other. */
function usePlayedWeeks(leagueId: string, weeks: readonly number[]) {
  // The key joins the weeks with commas, so weeks 1 to 3 end it in "1,2,3", and it changes as soon
  // as another week has begun.
  useLoadWhenMissing(
    `lol weeks ${leagueId} ${weeks}`,
    async (dispatch) => {
      // Each week waits for the one before it, so a dispatch that rejects also keeps the later
      // weeks from being asked for.
      for (const week of weeks) await dispatch(loadWeek(leagueId, week));
    },
    weeks.length > 0,
  );
}

interface TeamProps {
  leagueId: string;
  rosterId: number;
}

/** A League of Legends team's matchups of the regular season, each of which opens. */
export const LolMatchupScheduleScreen = (props: TeamProps) => (
  <TeamSchedule {...props}>{(matchups) => <Weeks {...props} matchups={matchups} />}</TeamSchedule>
);

/**
 * A component of its own because it calls hooks, which the function given to TeamSchedule could
 * not do itself.
 */
function Weeks(props: TeamProps & { matchups: readonly ScheduledMatchup[] }) {
  const { leagueId, rosterId, matchups } = props;
  const color = getMainColorForSport(useLeagueSport(leagueId));
  const presentWeek = useLeagueRound(leagueId);
  // The present week counts as played here. With present week 5, weeks 1 to 5 are loaded and week
  // 6 is the first to be drawn as unloaded; both tests have to agree on that border.
  usePlayedWeeks(
    leagueId,
    matchups.map(({ leg }) => leg.round).filter((week) => week <= presentWeek),
  );

  const renderMatchup = ({ leg, opponentLeg }: ScheduledMatchup) => {
    const week = leg.round;
    const open = () =>
      navigateMain('LolLeagueMatchupScreen', {
        title: localize(texts.title, { week }),
        leagueId,
        matchup: leg,
      });
    // The week serves as the key, which takes a team to have one matchup in a round.
    return (
      <View key={week} style={styles.week}>
        <AppText color={color} role="heading" style={styles.title}>
          {localize(week === presentWeek ? texts.currentWeek : texts.week, { week })}
        </AppText>
        <Touchable onPress={open}>
          <LolMatchupHeader
            interactable={false}
            isUnloaded={week > presentWeek}
            leagueId={leagueId}
            matchupRoster1={leg}
            matchupRoster2={opponentLeg}
            rosterId1={rosterId}
            week={week}
          />
        </Touchable>
      </View>
    );
  };

  return (
    <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
      {matchups.map(renderMatchup)}
    </ScrollView>
  );
}

/**
 * The list fills a narrow screen and stops at 760 on a wider one, where alignSelf centres it.
 */
const styles = StyleSheet.create({
  list: {
    gap: 16,
    padding: 12,
    paddingBottom: 16,
    width: '100%',
    maxWidth: 760,
    alignSelf: 'center',
  },
  week: { gap: 8 },
  title: { ...Fonts.Styles.Subhead, paddingLeft: 4 },
});
