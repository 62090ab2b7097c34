/*
 * Lists a league's places with their owners, then the members without a team, and lets a
 * commissioner remove anybody but himself. Both sections draw people through renderMember, whose
 * button hands over to useMemberRemoval for the confirmation and the request. Everything shown is
 * read from the store, so a removal shows up once the store has changed.
 */
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import {
  getRostersInLeague,
  getUsersWithoutRoster,
  type LeagueUser,
  type Roster,
} from '@/state/league';
import { UserActionRow } from '@/ui/rows';
import { SettingsSection } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { useMemberRemoval } from './use_member_removal';

const HINT =
  'Remove members from your league. Removed members can be invited again if they would like to rejoin your league.';

/**
 * Resolves the starter ids through the roster's own player map. An id without an entry there is
 * dropped, since flatMap flattens its empty array away, and if no name remains the result is
 * undefined, not a bare "Starters: ".
 */
function describeStarters({ starters, player_map: players }: Roster): string | undefined {
  const names = (starters ?? []).flatMap((id) => {
    const player = players?.[id];
    return player ? `${player.first_name} ${player.last_name}` : [];
  });
  return names.length > 0 ? `Starters: ${names.join(', ')}` : undefined;
}

/** Everybody in the league, with their teams, for the commissioner to send away. */
export function EditLeagueMembersRemoveScreen({ leagueId }: { leagueId: string }) {
  const { salmon, secondaryText } = useAppTheme();
  const isCommish = useIsCommish(leagueId);
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const isGone = useLeagueValue(leagueId, (league) => !league);
  // The number of places comes from the settings and not from the rosters, so places nobody holds
  // are listed too. A league that is gone counts as 0.
  const count = useLeagueValue(leagueId, (league) => league?.settings.num_teams ?? 0);
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const others = useAppSelector((state) => getUsersWithoutRoster(state, leagueId));
  const remove = useMemberRemoval(leagueId);
  // Sorts a copy, because sort works in place and would reorder the array that the selector
  // returned.
  const sorted = [...rosters].sort((one, other) => one.roster_id - other.roster_id);

  // The place is part of the key, so a user who owned two teams would still get two distinct keys.
  // The free members have no place, and their ids alone tell them apart.
  const renderMember = (user: LeagueUser, team?: { place: string; detail?: string }) => (
    <UserActionRow
      {...team}
      actionText={isCommish && user.user_id !== ownId ? 'REMOVE' : undefined}
      actionTextColor={salmon}
      key={user.user_id + team?.place}
      onPressAction={() =>
        remove(user.user_id, {
          title: `Remove ${user.display_name} from the league`,
          message: 'Are you sure?',
        })
      }
      user={user}
    />
  );
  const title = 'Remove Members';
  // The check comes after all the hooks, which have to run in the same order on each render.
  if (isGone) {
    return (
      <CollapsingTitleScreen title={title}>
        <LeagueGoneView />
      </CollapsingTitleScreen>
    );
  }
  return (
    <CollapsingTitleScreen subtitle={HINT} title={title}>
      <SettingsSection title="ROSTERS">
        {Array.from({ length: count }, (_, index) => {
          // Places count positions and not roster ids: rosters 1, 2 and 4 are shown as "1.", "2."
          // and "3.".
          const place = `${index + 1}.`;
          // Undefined when there are fewer rosters than num_teams, hence the optional access
          // below; such a place gets the unassigned row, as does a team whose owner isn't among
          // the members.
          const roster = sorted[index];
          const owner = members?.[roster?.owner_id ?? ''];
          if (owner) return renderMember(owner, { place, detail: describeStarters(roster) });
          const user = { display_name: `Team ${index + 1} (Unassigned)` };
          return <UserActionRow key={place} nameColor={secondaryText} place={place} user={user} />;
        })}
      </SettingsSection>
      {others.length > 0 && (
        <SettingsSection title="MEMBERS WITHOUT TEAM">
          {others.map((user) => renderMember(user))}
        </SettingsSection>
      )}
    </CollapsingTitleScreen>
  );
}
