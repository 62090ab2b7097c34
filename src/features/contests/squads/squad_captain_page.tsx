/*
 * Renders the captain's half of the squad settings: links to other screens, the switch that closes
 * invitations, and the two sheets for a new captain and for disbanding. The squad comes in as a
 * prop, and changes go out through the store or through the `exit` that the parent shares with its
 * other page. Disbanding passes through a sheet that asks for the squad's name and then hands the
 * delete request to `exit.leave`, so that the parent can tell a squad that was just ended from one
 * that is missing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { deleteLeague, type League, updateLeagueSettings } from '@/state/league';
import { getMatchmakingLeague } from '@/state/matchmaking';
import { useLoadWhenMissing, useSavedValue } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem, SettingsSection, SwitchItem } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { TypedNameSheet } from '@/v2/fantasy_tab/league_settings/menu/typed_name_sheet';
import type { LeagueExit } from '@/v2/fantasy_tab/league_settings/menu/use_league_exit';
import { NewCaptainSheet } from './new_captain_sheet';

/** What only the captain decides, and apart from it the squad's end. */
export function SquadCaptainPage({ squad, exit }: { squad: League; exit: LeagueExit }) {
  const styles = themed.useThemedStyles();
  const { lilac, salmon, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  // One value for both sheets, so that two can't be open at once; undefined means that neither is.
  const [sheet, setSheet] = useState<'captain' | 'disband'>();
  const { league_id: leagueId, settings } = squad;
  // The setting is kept as a number and shown as a boolean: `!!` turns 1 into true and 0 or a
  // missing value into false, and `next` goes back as 1 or 0. The other settings are spread into
  // the update, so it carries the whole object and not just the changed field.
  const [isClosed, setIsClosed] = useSavedValue(!!settings.commissioner_direct_invite, (next) =>
    dispatch(
      updateLeagueSettings(leagueId, { ...settings, commissioner_direct_invite: next ? 1 : 0 }),
    ),
  );
  // The lobby entry is stored apart from the league, so this page asks for it itself. The league
  // id in the key keeps the entries of two squads from being taken for one another.
  useLoadWhenMissing(`league_lobby:${leagueId}`, (load) => load(getMatchmakingLeague(leagueId)));
  // False as well while no entry has been loaded. The public row then offers to open the squad and
  // leads to the preferences; once `is_open` is set, the same row leads to the recruiting screen.
  const isInLobby = useAppSelector(
    ({ matchmaking }) => !!matchmaking.matchmakingLeagueMap[leagueId]?.is_open,
  );
  // Serves both sheets, since clearing the one value closes whichever is open.
  const close = () => setSheet(undefined);

  return (
    <>
      <SettingsSection title="Captain">
        <SettingsMenuItem
          description="Members see it at once"
          onPress={() => navigateMain('PicksSquadSettingsScreen', { leagueId })}
          picture={<Icon color={lilac} name="create-outline" size={24} />}
          title="Name and picture"
        />
        <SwitchItem
          description="Nobody else may add friends"
          index={1}
          onValueChange={setIsClosed}
          picture={<Icon color={lilac} name="person-add-outline" size={24} />}
          title="Only I can invite"
          value={isClosed}
        />
        <SettingsMenuItem
          description={isInLobby ? 'People can ask to join' : 'Let others find it in the lobby'}
          index={2}
          onPress={() =>
            navigateMain(
              isInLobby ? 'MatchmakingLeagueRecruitScreen' : 'MatchmakingLeaguePreferencesScreen',
              { leagueId },
            )
          }
          picture={<Icon color={lilac} name="globe-outline" size={24} />}
          title={isInLobby ? 'Open to public' : 'Open squad to public'}
        />
        <SettingsMenuItem
          description="Hand the squad to somebody else"
          index={3}
          onPress={() => setSheet('captain')}
          picture={<Icon color={lilac} name="ribbon-outline" size={24} />}
          title="New captain"
        />
      </SettingsSection>
      <View style={styles.end}>
        <SettingsMenuItem
          description="Ends the squad and its chat for everybody"
          mark={<Icon color={secondaryText} name="trash-outline" size={24} />}
          onPress={() => setSheet('disband')}
          tintColor={salmon}
          title="Disband squad"
        />
      </View>
      <NewCaptainSheet isVisible={sheet === 'captain'} leagueId={leagueId} onClose={close} />
      <TypedNameSheet
        button="DISBAND"
        isVisible={sheet === 'disband'}
        label="Enter squad name for confirmation"
        loading={exit.loading}
        name={squad.name}
        onClose={close}
        onConfirm={(onErrors) =>
          exit.leave({ request: () => dispatch(deleteLeague(leagueId)), onErrors })
        }
        question="Are you sure you want to disband your squad?"
        title="Disband Squad"
      />
    </>
  );
}

const themed = createThemedStyleSheet(() => ({ end: { marginTop: 32 } }));
