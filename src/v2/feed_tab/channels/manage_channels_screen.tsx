import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { DefaultHeader } from '@/navigation';
import { getRecommendedCategorizedChannels } from '@/state/onboarding';
import { SidewaysStrip } from '@/ui/drag';
import { EmptyView, RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { getSportIcon, Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AboveKeyboard } from '@/ui/layout';
import { CenteredLoader } from '@/ui/loading';
import { OptionPressable } from '@/ui/options';
import { SearchHeader } from '@/ui/search';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import {
  getBrowserLists,
  getRecommendedChannels,
  MLB_TAB,
  NBA_TAB,
  NFL_TAB,
  NHL_TAB,
  searchChannels,
  TRENDING_TAB,
} from './browser_lists';
import { ChannelList } from './channel_list';
import { ChannelButton } from './channel_strip';
import { useSuggestedChannels } from './use_suggested_channels';

/** All channels by sport, and a search among them. */
export function ManageChannelsScreen({ defaultTabIndex }: { defaultTabIndex?: number }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, primaryText } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const [currentTab, setCurrentTab] = useState(defaultTabIndex ?? TRENDING_TAB);
  const [isSearching, setIsSearching] = useState(false);
  const ids = useAppSelector((state) => state.channel.channels);
  const browserLists = useAppSelector(getBrowserLists);
  const hasRecommended = useAppSelector(getRecommendedChannels).length > 0;
  useSuggestedChannels();
  const { loading, hasFailed, retry } = useLoadWhenMissing('recommended_channels', (dispatch) =>
    dispatch(getRecommendedCategorizedChannels()),
  );

  // The recommended ones stand above what people talk in: they would push that down.
  const channels = loading && !hasRecommended ? [] : browserLists(currentTab);

  if (isSearching) return <ChannelSearch onCancel={() => setIsSearching(false)} />;
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.Button label="Search channels" onPress={() => setIsSearching(true)}>
            <Icon color={primaryText} name="search" size={24} />
          </DefaultHeader.Button>
        }
        title="All Channels"
      />
      {ids.length > 0 && (
        <SidewaysStrip subject="your channels">
          <View style={styles.own}>
            {ids.map((id) => (
              <ChannelButton channelId={id} key={id} />
            ))}
          </View>
        </SidewaysStrip>
      )}
      <TabRow onSelect={setCurrentTab} selected={currentTab} />
      {hasFailed && <RetryNotice onPress={retry} text="Not all channels loaded. Try again" />}
      <ChannelList
        channels={channels}
        contentContainerStyle={{ paddingBottom: 20 + bottom }}
        empty={
          loading ? (
            <CenteredLoader />
          ) : hasFailed ? undefined : (
            <EmptyView icon="compass" title="No channels here yet" />
          )
        }
        key={currentTab}
      />
    </View>
  );
}

const TABS = [
  [TRENDING_TAB, 'TOP', 'top'],
  [NFL_TAB, 'NFL', 'nfl'],
  [NBA_TAB, 'NBA', 'nba'],
  [MLB_TAB, 'MLB', 'mlb'],
  [NHL_TAB, 'NHL', 'nhl'],
] as const;

interface TabRowProps {
  selected: number;
  onSelect: (tab: number) => void;
}

function TabRow({ selected, onSelect }: TabRowProps) {
  const styles = themed.useThemedStyles();
  const { white, gray300 } = useAppTheme();
  return (
    <ScrollView
      contentContainerStyle={styles.tabs}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.tabRow}
    >
      {TABS.map(([tab, label, sport]) => {
        const color = tab === selected ? white : gray300;
        return (
          <OptionPressable
            key={tab}
            onPress={() => onSelect(tab)}
            selected={tab === selected}
            style={styles.tab}
          >
            <View style={styles.label}>
              {sport === 'top' ? (
                <Icon color={color} name="flame" size={16} />
              ) : (
                <Picture size={16} source={getSportIcon(sport)} tintColor={color} />
              )}
              <AppText color={color} style={styles.word}>
                {label}
              </AppText>
            </View>
            <View style={[styles.bar, tab === selected && styles.chosen]} />
          </OptionPressable>
        );
      })}
    </ScrollView>
  );
}

function ChannelSearch({ onCancel }: { onCancel: () => void }) {
  const styles = themed.useThemedStyles();
  const { aqua, backgroundDark } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const [query, setQuery] = useState('');
  return (
    <AboveKeyboard style={styles.screen}>
      <View style={[styles.search, { paddingTop: top }]}>
        <SearchHeader
          alwaysShowCancel
          autoFocus
          backgroundColor={backgroundDark}
          cancelButtonText="CANCEL"
          cancelButtonTextStyle={Fonts.Styles.ButtonSmall}
          isShowKeyboard
          onCancel={onCancel}
          onSearch={(text) => setQuery(text.toLowerCase())}
          paddingHorizontal={16}
          placeholder="Search Channels"
          tintColor={aqua}
          type="dark"
        />
      </View>
      <ChannelSearchResults query={query} />
    </AboveKeyboard>
  );
}

function ChannelSearchResults({ query }: { query: string }) {
  const { height } = useWindowDimensions();
  const suggested = useAppSelector(getBrowserLists)(TRENDING_TAB);
  const recommended = useAppSelector(getRecommendedChannels);
  return (
    <ChannelList
      channels={query ? searchChannels(recommended, query) : suggested}
      // The last rows can be brought above the keyboard.
      contentContainerStyle={{ paddingBottom: height / 2 + 30 }}
      sectionTitle={query ? 'SEARCH RESULTS' : 'SUGGESTED CHANNELS'}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  own: { flexDirection: 'row', padding: 8 },
  tabRow: { flexGrow: 0 },
  tabs: { paddingHorizontal: 8 },
  tab: { justifyContent: 'space-between', minHeight: 44, paddingHorizontal: 12 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 12 },
  bar: { height: 4, borderTopLeftRadius: 2, borderTopRightRadius: 2 },
  chosen: { backgroundColor: theme.white },
  search: { minHeight: 64, justifyContent: 'center' },
}));
