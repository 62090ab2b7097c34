/*
 * Shows the standings of a competition's teams under a picker of seasons. The picked season, or
 * else the league's own, becomes a list of one or more seasons; the same list decides what is
 * loaded and what the table adds up. Loaded standings go through the store, so the load itself
 * only tells whether to show a spinner or a retry while the table has no rows.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatLolSeasonText, getPreviousLolSeasons } from '@/rules/lol';
import { getTeamStandings } from '@/state/score';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { DropdownSelect } from '@/ui/pickers';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport } from '@/ui/theme';
import { useLeagueSeason, useLeagueSport } from '../../hooks';
import { TabScroll } from '../../league_detail/tabs/tab_scroll';
import { LolTeamStandingsList } from './lol_team_standings_list';

/** Seasons whose table goes on from an earlier one's. */
const COMBINED: Partial<Record<string, Partial<Record<string, readonly string[]>>>> = {
  lcs: { '2021-summer': ['2021-spring', '2021-summer'] },
};

/** How the professional teams of a league's competition stand, in its season or the one before. */
export function LolStandingTab({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const sport = useLeagueSport(leagueId) ?? '';
  const season = useLeagueSeason(leagueId) ?? '';
  // Undefined until the user picks, so the tab follows the league's season even when that arrives
  // after the first render.
  const [chosen, setChosen] = useState<string>();
  const selected = chosen ?? season;
  // For 'lcs' in '2021-summer' this gives the spring and the summer season; a pair that isn't
  // listed gives just the selected one.
  const seasons = COMBINED[sport]?.[selected] ?? [selected];
  // The seasons are written into the key, as in 'standings lcs 2021-spring,2021-summer', so
  // another sport or choice has a key of its own. The seasons are requested side by side.
  const load = useLoadWhenMissing(`standings ${sport} ${seasons}`, (dispatch) =>
    Promise.all(seasons.map((one) => dispatch(getTeamStandings(sport, one)))),
  );
  const color = getMainColorForSport(sport);

  // The choices are worked out from the league's season and not from the selected one, or each
  // pick of an earlier season would shift them. When the load neither failed nor runs, `ifEmpty`
  // is false and the table falls back to its own picture.
  return (
    <TabScroll hasCards>
      <View style={styles.header}>
        <AppText role="heading" style={styles.title}>{`${sport.toUpperCase()} Standings`}</AppText>
        <DropdownSelect
          headerText="Season"
          items={getPreviousLolSeasons(season, 2).map((value) => ({
            value,
            name: formatLolSeasonText(value),
          }))}
          onSelect={(value) => value && setChosen(value)}
          renderSelected={() => (
            <>
              <AppText color={color} style={styles.season}>
                {formatLolSeasonText(selected).toUpperCase()}
              </AppText>
              <Icon color={color} name="chevron-down" size={16} />
            </>
          )}
          selectedValue={selected}
          style={styles.picker}
        />
      </View>
      <LolTeamStandingsList
        ifEmpty={
          load.hasFailed ? <FailedView onRetry={load.retry} /> : load.loading && <LoadingView />
        }
        seasons={seasons}
        sport={sport}
      />
    </TabScroll>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  season: { ...Fonts.Styles.Menu },
  picker: { paddingHorizontal: 4, backgroundColor: 'transparent' },
}));
