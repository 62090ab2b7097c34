import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { Avatar } from '@/ui/avatars';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { SettingsSection } from '@/ui/settings';
import { compareNames } from '@/utils/text';
import { CoOwnerNotice } from '../../rosters/co_owner_notice';
import { IDENTITY_PICTURE, IdentityFields } from '../form/identity_fields';
import { SettingsPage } from '../form/settings_page';
import { useMembership } from '../people/membership';
import { NicknameRow } from './nickname_row';
import { useTeamEdits } from './use_team_edits';

interface EditLeagueTeamScreenProps {
  leagueId: string;
  /** In a pool: which of the user's brackets. */
  rosterId?: number;
}

/** The name and picture of the user's own team, and what its players are called there. */
export function EditLeagueTeamScreen({ leagueId, rosterId }: EditLeagueTeamScreenProps) {
  const { navigate } = useAppNavigation();
  const userName = useAppSelector(({ auth }) => auth.user?.display_name);
  const { league, isPool, players, longest, name, ...team } = useTeamEdits(leagueId, rosterId);
  // A team's name and picture are its owner's.
  const { isCoOwner } = useMembership(leagueId);
  const tooLong = `Team name can only be a max of ${longest} chars`;
  const sorted = [...players].sort((one, other) =>
    compareNames(one.first_name ?? '', other.first_name ?? ''),
  );

  const renderNicknames = () => {
    if (sorted.length > 0)
      return sorted.map((player) => (
        <NicknameRow
          key={player.player_id}
          nickname={team.getNickname(player.player_id)}
          onChange={(nickname) => team.setNickname(player.player_id, nickname)}
          player={player}
          sport={league?.sport ?? ''}
        />
      ));
    if (team.loading) return <LoadingView />;
    if (team.hasFailed) return <FailedView onRetry={team.retry} />;
    return <EmptyView icon="people" title="No players on your team" />;
  };

  return (
    <SettingsPage
      findFault={() => (name.trim().length > longest ? tooLong : undefined)}
      isChanged={team.isChanged}
      isEditable
      isGone={!league}
      save={team.save}
      title={isPool ? 'My bracket' : localize(KEYS.mainSettings.general.options.myTeam.title)}
    >
      {isCoOwner ? (
        <CoOwnerNotice leagueId={leagueId} />
      ) : (
        <IdentityFields
          longest={longest}
          name={name}
          onChangeName={team.setName}
          onPressPicture={() => navigate('AvatarSelectorScreen', { leagueId })}
          picture={<Avatar avatar={team.avatar} displayName={name} width={IDENTITY_PICTURE} />}
          pictureLabel="Change the team’s picture"
          placeholder={isPool ? undefined : `Team ${userName}`}
          title={isPool ? 'Bracket name' : 'Team name'}
          tooLong={tooLong}
        />
      )}
      {!isPool && <SettingsSection title="Player nicknames">{renderNicknames()}</SettingsSection>}
    </SettingsPage>
  );
}
