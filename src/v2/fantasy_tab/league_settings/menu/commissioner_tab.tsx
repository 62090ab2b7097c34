/*
 * Draws the commissioner's tiles and, below them, the rows for going back to the startup draft and
 * for deleting the league. The tiles arrive already filtered from listCommissionerTiles, and each
 * opens its own screen. A reset is sent from here, while the deletion row only opens
 * DeleteLeagueSheet, which does its work through the `exit` that the parent passes in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LEAGUE_STATUS } from '@/constants/league';
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { checkIsBeforeSeason } from '@/rules/league';
import { type League, resetToStartupDraft } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { getTileGap, LeagueSettingsCubeItem, SettingsMenuItem } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { DeleteLeagueSheet } from './delete_league_sheet';
import { listCommissionerTiles } from './entries';
import type { LeagueExit } from './use_league_exit';

/** Once a second week has begun, a league's season is everybody's. */
function isDeletable(league: League): boolean {
  // A missing leg counts as 0 and so passes the week test below.
  const { leg = 0, last_scored_leg: lastScored } = league.settings;
  // A complete league goes by its last scored week, or by leg if that is 0 or missing. Complete
  // with last_scored_leg 17 and leg 1 gives 17, which is too late to delete; in season with leg 1
  // gives 1, which is not.
  const week = (league.status === LEAGUE_STATUS.COMPLETE && lastScored) || leg;
  return checkIsBeforeSeason(league) || week <= 1;
}

/** The commissioner's tools and, below them, what can't be undone. */
export function CommissionerTab({ league, exit }: { league: League; exit: LeagueExit }) {
  const styles = themed.useThemedStyles();
  const { orange, salmon, secondaryText } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // The same count goes to the gap and to every tile, so that both reckon with one width.
  const columns = useAppSelector(({ device }) => (device.isLandscape ? 4 : 2));
  const { send } = useSending();
  const [isDeleting, setIsDeleting] = useState(false);
  const { linear } = KEYS.mainSettings.commish;
  const isPool = isBracketLeague(league.sport, league.season_type);
  // DeleteLeagueSheet picks its texts by the same test. Change both together, or the row and its
  // sheet will speak of different things.
  const deletion = isPool ? linear.deleteCbb : linear.delete;

  const reset = () =>
    send({
      ask: {
        title: localize(linear.reset.title),
        message: localize(linear.reset.alert),
        isDestructive: true,
      },
      request: () => dispatch(resetToStartupDraft(league.league_id)),
      // Unlike a deletion, this doesn't go through `exit`, so the parent's isLeaving plays no part
      // in it.
      onSuccess: () => leaveScreen(navigation),
    });

  // A pool has no reset row, so its deletion row moves up from index 1 to index 0.
  return (
    <>
      <View style={[styles.tiles, { columnGap: getTileGap(columns) }]}>
        {listCommissionerTiles(league).map(({ isShown: _, open, ...tile }) => (
          <LeagueSettingsCubeItem
            {...tile}
            columns={columns}
            extraSpace={20}
            isCommish
            key={tile.title}
            onPress={open}
          />
        ))}
      </View>
      {!isPool && (
        <SettingsMenuItem
          description={localize(linear.reset.description)}
          mark={<Icon color={secondaryText} name="link" size={24} />}
          onPress={reset}
          tintColor={orange}
          title={localize(linear.reset.title)}
        />
      )}
      {isDeletable(league) && (
        <SettingsMenuItem
          description={localize(deletion.description)}
          index={isPool ? 0 : 1}
          mark={<Icon color={secondaryText} name="trash-outline" size={24} />}
          onPress={() => setIsDeleting(true)}
          tintColor={salmon}
          title={localize(deletion.title)}
        />
      )}
      <DeleteLeagueSheet
        {...exit}
        isVisible={isDeleting}
        league={league}
        onClose={() => setIsDeleting(false)}
      />
    </>
  );
}

const themed = createThemedStyleSheet(() => ({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 16,
    marginTop: 8,
    marginBottom: 24,
    paddingHorizontal: 16,
  },
}));
