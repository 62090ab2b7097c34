import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { areKeepersFixed } from '@/rules/league';
import { getTeamName } from '@/rules/teams';
import { getLeagueDraft, setRosterKeepers } from '@/state/league';
import type { Player } from '@/state/player';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';
import { useIsCommish, useLeagueValue, useMyRosterId } from '../../hooks';
import { SelectablePlayerRow } from '../../rosters/pickers/selectable_player_row';
import { useTeam } from '../../rosters/use_team';
import { SettingsPage } from '../form/settings_page';
import { useTeamPlayers } from './use_team_players';

interface EditLeagueKeepersScreenProps {
  leagueId: string;
  /** The user's own team, unless given. */
  rosterId?: number;
}

/** Chooses whom a team keeps for the league's next draft. */
export function EditLeagueKeepersScreen({ leagueId, ...props }: EditLeagueKeepersScreenProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const limit = useLeagueValue(leagueId, (league) => league?.settings.max_keepers ?? 1);
  const isGone = useLeagueValue(leagueId, (league) => !league);
  const ownId = useMyRosterId(leagueId);
  const rosterId = props.rosterId ?? ownId;
  const { owner } = useTeam(leagueId, rosterId);
  const isCommish = useIsCommish(leagueId);
  const isLate = useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId];
    const startTime = getLeagueDraft(state, leagueId)?.start_time;
    return !isCommish && !!league && areKeepersFixed(league, startTime, getServerTime());
  });
  const whose = rosterId === ownId ? 'your keepers' : `${getTeamName(owner, rosterId)}’s keepers`;
  const { roster, ids, players, ...answer } = useTeamPlayers(leagueId, rosterId);
  const [chosen, setChosen] = useState<readonly string[]>();
  // One who has left the team since can't be kept.
  const keepers = chosen ?? roster?.keepers?.filter((id) => ids.has(id)) ?? [];

  const select = (isKept: boolean, playerId: string) => {
    if (!isKept) setChosen(keepers.filter((id) => id !== playerId));
    else if (keepers.length < limit) setChosen([...keepers, playerId]);
  };

  const renderPlayers = () => {
    if (answer.loading) return <LoadingView />;
    if (players.length === 0)
      return answer.hasFailed ? (
        <FailedView onRetry={answer.retry} />
      ) : (
        <EmptyView icon="people" title="No players on this team" />
      );
    const isKept = ({ player_id }: Player) => keepers.includes(player_id);
    const count = () => <AppText style={styles.count}>{`${keepers.length}/${limit}`}</AppText>;
    return (
      <>
        <SectionHeaderRow title={isLate ? 'Keepers' : 'Select keepers'} titleExtraButton={count} />
        {(isLate ? players.filter(isKept) : players).map((player) => (
          <SelectablePlayerRow
            key={player.player_id}
            leagueId={leagueId}
            onSelect={isLate ? undefined : select}
            playerData={player}
            selected={isKept(player)}
          />
        ))}
      </>
    );
  };

  return (
    <SettingsPage
      isChanged={!!chosen}
      isEditable
      isGone={isGone}
      lateNote={isLate ? 'The keeper deadline has passed' : undefined}
      save={async () => dispatch(setRosterKeepers(leagueId, rosterId ?? 0, keepers))}
      subtitle={`Set ${whose} for the upcoming draft`}
      title="Keepers"
    >
      {renderPlayers()}
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  count: { ...Fonts.Styles.Body3Bold, marginLeft: 8, color: theme.primaryText },
}));
