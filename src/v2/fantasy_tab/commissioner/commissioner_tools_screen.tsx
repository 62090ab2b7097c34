/*
 * Shows a commissioner the menu of team editing tools that suit the league, with the trades to be
 * reviewed beneath it. `listTools` decides from the sport and settings which rows exist, and each
 * row opens its route with nothing but the league's id. Anybody else gets a locked view instead.
 */
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { TradeReviewForCommissioner } from '@/features/trades/lists/trade_review_for_commissioner';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import type { League } from '@/state/league';
import { EmptyView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../hooks';

/**
 * An nba league without best ball gets all four tools. An nfl league with best ball gets two, the
 * rosters and the matchup scores: selected games are for nba alone, and its lineups aren't edited
 * by hand.
 */
function listTools({ sport, settings }: League) {
  const { roster } = KEYS.mainSettings.commish.options;
  // `as const` keeps each route a literal type instead of a plain string, so the compiler can
  // check it where it is passed to `navigate`.
  const tools = [
    {
      route: 'EditLeagueRostersScreen',
      icon: 'people-outline',
      title: localize(settings.pick_trading ? roster.tradingTitle : roster.title),
      description: localize(settings.pick_trading ? roster.tradingDescription : roster.description),
      isOffered: true,
    },
    {
      route: 'EditNbaLeagueSelectedGameRosterScreen',
      icon: 'basketball-outline',
      title: 'Edit Selected Games',
      description: 'Edit player selected games for any team for current week',
      isOffered: sport === 'nba',
    },
    {
      route: 'EditLeagueMatchupsScreen',
      icon: 'calculator-outline',
      title: 'Edit Matchup Scores',
      description: 'Edit matchup scores and recalculate all matchup records for any week',
      isOffered: true,
    },
    {
      route: 'EditLeagueLineupsScreen',
      icon: 'shirt-outline',
      title: 'Edit lineups',
      description: 'Edit weekly lineups for any team',
      // In best ball the points choose the lineup.
      isOffered: (sport === 'nfl' || sport === 'nba') && !settings.best_ball,
    },
  ] as const;
  // Filtering before drawing means that the index given to each row counts only the visible ones,
  // without gaps.
  return tools.filter(({ isOffered }) => isOffered);
}

/** What a commissioner can do to the teams of a league, and the trades that await a decision. */
export function CommissionerToolsScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  const { mint } = useAppTheme();
  // Undefined while the league isn't held. The tools need both the league and the commissioner's
  // role, so until both are there the locked view stands in their place.
  const league = useLeagueValue(leagueId, (held) => held);
  const isCommish = useIsCommish(leagueId);
  return (
    <CollapsingTitleScreen subtitle={league?.name} title="Commissioner tools">
      {league && isCommish ? (
        <>
          {listTools(league).map(({ route, icon, title, description }, index) => (
            <SettingsMenuItem
              description={description}
              index={index}
              key={route}
              onPress={() => navigation.navigate(route, { leagueId })}
              picture={<Icon color={mint} name={icon} size={24} />}
              title={title}
            />
          ))}
          <View style={styles.trades}>
            <TradeReviewForCommissioner leagueId={leagueId} />
          </View>
        </>
      ) : (
        <EmptyView icon="lock-closed" title="These tools are for the league’s commissioners" />
      )}
    </CollapsingTitleScreen>
  );
}

const styles = StyleSheet.create({ trades: { padding: 12 } });
