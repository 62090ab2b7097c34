import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { FlexFill } from '@/ui/layout';
import { ContactsLoadingView } from '@/ui/loading';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { useAppTheme } from '@/ui/theme';
import { InviteFriendsSearchList } from './invite_friends_search_list';
import { useAddressBook } from './use_address_book';

const renderHeader = () => (
  <View style={styles.heading}>
    <OnboardHeaderText type="dark">Contacts</OnboardHeaderText>
    <OnboardBodyText type="dark">Find your friends or invite your friend.</OnboardBodyText>
  </View>
);

/** The user's own link, and the people of their address book to befriend or to invite. */
export function InviteFriendsScreen() {
  const navigation = useAppNavigation();
  const { backgroundDark: backgroundColor } = useAppTheme();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const { contacts, isSettled } = useAddressBook();
  const [isShowSearch, setIsShowSearch] = useState(false);
  const [searchText, setSearchText] = useState('');
  // The header would keep its text: a new one opens empty, as the list is.
  const [searchCount, setSearchCount] = useState(0);

  function closeSearch() {
    setSearchText('');
    setIsShowSearch(false);
    setSearchCount(searchCount + 1);
  }

  return (
    <FlexFill style={{ backgroundColor }}>
      <DefaultHeader.ComponentWithSearch
        backgroundColor={backgroundColor}
        key={searchCount}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        onBlurSearch={() => setIsShowSearch(!!searchText)}
        onCloseSearch={closeSearch}
        onFocusSearch={() => setIsShowSearch(true)}
        onSearch={(text) => setSearchText(text.toLowerCase())}
        title="Invite Friends"
      />
      <FlexFill>
        {isSettled && (
          <InviteFriendsSearchList
            {...{ contacts, isShowSearch, searchText, renderHeader }}
            inviteType="friend_invite"
            inviteTypeId={userId}
            type="dark"
          />
        )}
        <ContactsLoadingView renderHeader={renderHeader} triggerFadeOut={isSettled} />
      </FlexFill>
    </FlexFill>
  );
}

const styles = StyleSheet.create({ heading: { gap: 4, paddingHorizontal: 24, paddingTop: 8 } });
