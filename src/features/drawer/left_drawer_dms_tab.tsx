import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DmList } from '@/features/direct_messages';
import { DefaultHeader, navigateMain } from '@/navigation';
import { getDmsSortedByUnread, listDms } from '@/state/dm';
import { IconButton } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { DrawerTab } from './drawer_tab';
import { LeftDrawerSearchInput } from './left_drawer_search_input';

const PAGE_SIZE = 60;
const ALL = 1000;

export function LeftDrawerDmsTab() {
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const dms = useAppSelector(getDmsSortedByUnread);
  // Hidden ones take their places in a page too.
  const loadedCount = useAppSelector((state) => state.dm.dms.length);
  const [searchText, setSearchText] = useState('');
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const isEmpty = dms.length === 0;

  const hasLoadedAll = loadedCount > PAGE_SIZE;
  const load = async (fetchAll = hasLoadedAll) => {
    setIsLoadingMore(fetchAll);
    const limit = fetchAll ? ALL : PAGE_SIZE;
    const outcome = await dispatch(listDms({ includeRequests: true, limit }));
    setIsLoadingMore(false);
    return outcome;
  };

  const header = isEmpty ? null : (
    <Row style={styles.search}>
      <LeftDrawerSearchInput onChangeText={setSearchText} value={searchText} />
      <IconButton
        color={theme.primaryText}
        label={localize(KEYS.navigation.newMessage)}
        name="create-outline"
        onPress={() => navigateMain('DmCreateModalScreen')}
      />
    </Row>
  );
  const footer =
    loadedCount !== PAGE_SIZE ? null : (
      <Center style={styles.footer}>
        {isLoadingMore ? (
          <ActivityIndicator
            accessibilityLabel={localize(KEYS.feedback.loading)}
            color={theme.primaryText}
            size={40}
          />
        ) : (
          <DefaultHeader.TextButton
            onPress={() => load(true).then(showNetworkActionFailureToastIfNeeded)}
            text={localize(KEYS.navigation.loadMore)}
          />
        )}
      </Center>
    );

  return (
    <DrawerTab isEmpty={isEmpty} load={load}>
      <DmList
        dms={dms}
        isShowEmpty={isEmpty}
        renderFooter={() => footer}
        renderHeader={() => header}
        searchText={searchText}
      />
    </DrawerTab>
  );
}

const styles = StyleSheet.create({
  search: { gap: 4, paddingVertical: 4, paddingLeft: 16, paddingRight: 6 },
  footer: { height: 40 },
});
