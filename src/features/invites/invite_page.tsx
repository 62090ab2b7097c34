import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { READING_COLUMN } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { ContactsLoadingView } from '@/ui/loading';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { useAppTheme } from '@/ui/theme';
import {
  InviteFriendsSearchList,
  type InviteFriendsSearchListProps,
} from './invite_friends_search_list';
import { useAddressBook } from './use_address_book';

interface InvitePageProps extends InviteFriendsSearchListProps {
  /** In the page's header. */
  title: string;
  heading: string;
  hint?: string;
  searchPlaceholder?: string;
}

/** An invitation's page: its link, and everybody of the address book and beyond to send it to. */
export function InvitePage({ title, heading, hint, searchPlaceholder, ...list }: InvitePageProps) {
  const navigation = useAppNavigation();
  const { backgroundDark: backgroundColor } = useAppTheme();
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

  const renderHeader = () => (
    <View style={styles.heading}>
      <OnboardHeaderText type="dark">{heading}</OnboardHeaderText>
      {!!hint && <OnboardBodyText type="dark">{hint}</OnboardBodyText>}
    </View>
  );

  return (
    <AboveKeyboard style={{ flex: 1, backgroundColor }}>
      <DefaultHeader.ComponentWithSearch
        backgroundColor={backgroundColor}
        key={searchCount}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        onBlurSearch={() => setIsShowSearch(!!searchText)}
        onCloseSearch={closeSearch}
        onFocusSearch={() => setIsShowSearch(true)}
        onSearch={(text) => setSearchText(text.toLowerCase())}
        searchPlaceholderText={searchPlaceholder}
        title={title}
      />
      <View style={styles.content}>
        {isSettled && (
          <InviteFriendsSearchList
            contacts={contacts}
            isShowSearch={isShowSearch}
            searchText={searchText}
            renderHeader={renderHeader}
            {...list}
            type="dark"
          />
        )}
        <ContactsLoadingView renderHeader={renderHeader} triggerFadeOut={isSettled} />
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, ...READING_COLUMN },
  heading: { gap: 4, paddingHorizontal: 24, paddingTop: 8 },
});
