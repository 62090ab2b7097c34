/*
 * Shows a squad's members and, where inviting is allowed, a card to invite more. Everything hangs
 * on what useSquad finds for the id: without a squad the page keeps its frame and shows
 * LeagueGoneView instead of both sections.
 */
import { InviteFriendsCard } from '@/features/invites/league_card/invite_friends_card';
import { CollapsingTitleScreen } from '@/navigation';
import { SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet } from '@/ui/theme';
import { LeagueGoneView } from '@/v2/fantasy_tab/league_detail/league_gone_view';
import { SquadMembersList } from './squad_members_list';
import { useSquad } from './use_squad';

/** Who is in a squad, and who else could be. */
export function EditSquadMembersScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  // isAllowInvite decides whether the card appears; isCaptain does not, and is merely passed on to
  // the card as isCommish.
  const { squad, isAllowInvite, isCaptain } = useSquad(leagueId);
  const name = squad?.name ?? '';
  return (
    <CollapsingTitleScreen
      barTitle={`${name} Members`}
      subtitle={squad && 'Squad Members'}
      title={name}
      titleLines={1}
    >
      {!squad && <LeagueGoneView />}
      {squad && isAllowInvite && (
        <SettingsSection title="Invite friends">
          <InviteFriendsCard
            containerStyle={styles.invite}
            hideHeader
            isCommish={isCaptain}
            leagueId={leagueId}
            sport="lounge"
          />
        </SettingsSection>
      )}
      {squad && <SquadMembersList containerStyle={styles.members} leagueId={leagueId} showHeader />}
    </CollapsingTitleScreen>
  );
}

/**
 * The card gives up its corners and background so that it blends into the section around it.
 */
const themed = createThemedStyleSheet(() => ({
  invite: { borderRadius: 0, backgroundColor: 'transparent' },
  members: { marginTop: 24 },
}));
