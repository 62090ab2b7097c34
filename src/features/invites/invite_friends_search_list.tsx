import type { ReactNode } from 'react';
import { SectionList } from 'react-native';
import { getDefaultAvatarList } from '@/assets/catalogues/built_in_avatars';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { DeviceContact } from '@/platform/contacts';
import type { Friend } from '@/state/friend';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { SectionHeaderRow } from '@/ui/rows';
import { useAppTheme } from '@/ui/theme';
import type { Invitation } from './invitation';
import { InviteContactItem } from './invite_contact_item';
import { InviteLinkBlock } from './invite_link_block';
import { gatherPeople, listSections, type SectionKey, toContactInfos } from './invite_sections';
import { useContactMatches, useInvitedIds, useInviteLink } from './use_invite_data';
import { useUserSearch } from './use_user_search';

export interface InviteFriendsSearchListProps extends Invitation {
  contacts?: readonly DeviceContact[];
  friends?: readonly Friend[];
  /** Shows what matches `searchText` in place of everybody. */
  isShowSearch?: boolean;
  /** In lower case. */
  searchText?: string;
  /** Also searches all users of the platform. */
  isSearchUsers?: boolean;
  /** Offers neither the link nor people without an account. */
  isDirectInviteOnly?: boolean;
  usersInLeagueMap?: Readonly<Record<string, unknown>>;
  type?: 'light' | 'dark';
  backgroundColor?: string;
  renderHeader?: () => ReactNode;
  /** After a copy, a share or a sent request. */
  callback?: () => void;
}

const LINK_PADDING = { paddingHorizontal: 24, paddingTop: 16 };
const SECTION_PADDING = { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 6 };

/** So that neighbouring sections begin with different pictures. */
const AVATAR_SHIFTS: Partial<Record<SectionKey, number>> = { recommended: 15, contacts: 30 };

function pickDefaultAvatar(section: SectionKey, index: number): string {
  const avatars = getDefaultAvatarList();
  return avatars[(index + 1 + (AVATAR_SHIFTS[section] ?? 0)) % avatars.length];
}

/** An invitation's link, above the friends and contacts that it can go to. */
export function InviteFriendsSearchList(props: InviteFriendsSearchListProps) {
  const { inviteType, contacts, friends = [], searchText = '', isShowSearch } = props;
  const { isDirectInviteOnly, usersInLeagueMap = {}, callback } = props;
  const { backgroundDark } = useAppTheme();
  const backgroundColor = props.backgroundColor ?? backgroundDark;
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const safeAreaBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const { link: inviteLink, retry: retryLink } = useInviteLink(props);
  const invitation = { ...props, inviteLink };
  const matches = useContactMatches(contacts);
  const { invitedIds, markInvited } = useInvitedIds(props);
  const search = useUserSearch(props.isSearchUsers ? searchText : '', 500);

  const people = gatherPeople({
    contactInfos: toContactInfos(contacts ?? []),
    matches: matches ?? [],
    friends,
    searchedUsers: search.users,
  });
  const excludedIds = [
    ownId,
    ...Object.keys(usersInLeagueMap).filter((id) => usersInLeagueMap[id]),
    ...(isShowSearch && inviteType === 'friend_invite' ? invitedIds : []),
  ];
  const sections = listSections(people, {
    searchText: isShowSearch ? searchText : undefined,
    isDirectInviteOnly,
    excludedIds,
  });
  const isShowSMS = inviteType === 'league_invite' && !isDirectInviteOnly;

  const header = (
    <>
      {props.renderHeader?.()}
      {!isDirectInviteOnly && (
        <InviteLinkBlock
          callback={callback}
          invitation={invitation}
          onRetry={retryLink}
          style={LINK_PADDING}
        />
      )}
    </>
  );

  const renderNobody = () => {
    if (!matches || search.isSearching) return <LoadingView />;
    if (search.retry) return <FailedView onRetry={search.retry} />;
    return <Nobody isShowSearch={isShowSearch} searchText={searchText} />;
  };

  return (
    <SectionList
      contentContainerStyle={{ flexGrow: 1, paddingBottom: 24 + safeAreaBottom }}
      initialNumToRender={10}
      // Either list starts at its top.
      key={String(isShowSearch)}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ userId }, index) => userId ?? String(index)}
      ListEmptyComponent={renderNobody()}
      ListHeaderComponent={isShowSearch ? null : header}
      renderItem={({ item, index, section }) => (
        <InviteContactItem
          avatar={item.avatar || pickDefaultAvatar(section.key, index)}
          contact={item}
          invitation={invitation}
          isInvited={invitedIds.includes(item.userId ?? '')}
          isShowSMS={isShowSMS && !!item.userId}
          onSendRequest={(userId) => {
            markInvited(userId);
            callback?.();
          }}
          type={props.type}
        />
      )}
      renderSectionHeader={({ section }) => (
        <SectionHeaderRow
          containerStyle={{ ...SECTION_PADDING, backgroundColor }}
          title={localize(KEYS.inviteFriends.list[section.key])}
        />
      )}
      sections={matches ? sections : []}
      style={{ backgroundColor }}
      windowSize={isShowSearch ? 2 : undefined}
    />
  );
}

function Nobody({ isShowSearch, searchText }: { isShowSearch?: boolean; searchText: string }) {
  if (!isShowSearch) {
    const message = 'People from your address book show up here.';
    return <EmptyView icon="people" message={message} title="No contacts to show" />;
  }
  return (
    <EmptyView icon="search" title={searchText ? 'Nobody to invite by that name' : 'Type a name'} />
  );
}
