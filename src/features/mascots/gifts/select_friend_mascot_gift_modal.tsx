/*
 * Lets the user pick one recipient for a mascot and send it. The sections come from the store, the
 * friends are loaded if they are missing, and the choice is kept here while the list only displays
 * and reports it. SEND hands the choice to the gift hook, which does the work, supplies the
 * loading state and holds a callback for leaving the page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getFriends, listAllFriends } from '@/state/friend';
import { isAuthorHidden } from '@/state/local_data';
import { GradientButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useLoadWhenMissing } from '@/ui/hooks';
import { PageFoot } from '@/ui/layout';
import { OnboardingHeader, OnboardingNavButton } from '@/ui/onboarding';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { GiftRecipientList, type RecipientSection } from './gift_recipient_list';
import { type Gift, type Recipient, useGift } from './use_gift';

/** Chooses who gets a mascot: a league, a friend, or anybody in one of the user's leagues. */
export function SelectFriendMascotGiftModal(props: Gift) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const sections = useSections();
  const friends = useLoadWhenMissing('friends for a gift', (send) => send(listAllFriends()));
  // Either empty or complete, since the list always sets id, name and type together. That is why a
  // check of the id alone is enough, and why the cast at SEND holds: the button is disabled until
  // there is one.
  const [recipient, setRecipient] = useState<Partial<Recipient>>({});
  const { loading, give } = useGift(props, () => leaveScreen(navigation));

  const isEmpty = sections.every(({ data }) => !data.length);
  const isChosen = !!recipient.id;

  const renderContent = () => {
    // Loading and failure are looked at before emptiness. Otherwise a user without leagues would
    // be told that there is nobody to give to while the friends are still on their way.
    if (friends.loading) return <LoadingView />;
    if (friends.hasFailed) return <FailedView onRetry={friends.retry} />;
    if (isEmpty) return <EmptyView icon="people" title="No friends or leagues to gift!" />;
    return (
      <GiftRecipientList
        data={sections}
        selectedItem={recipient}
        setSelectedItem={setRecipient}
        value=""
      />
    );
  };

  return (
    <View style={styles.screen}>
      <OnboardingHeader
        gradientHeight={70}
        renderLeft={() => (
          <OnboardingNavButton
            containerStyles={styles.back}
            onPress={navigation.goBack}
            showBackIcon
            type="dark"
          />
        )}
        type="dark"
      />
      <AppText role="heading" style={styles.title}>
        Select Gift Destination
      </AppText>
      <View style={styles.content}>{renderContent()}</View>
      <PageFoot>
        <GradientButton
          disable={!isChosen}
          loading={loading}
          onPress={() => give(recipient as Recipient)}
          text="SEND"
        />
      </PageFoot>
    </View>
  );
}

/**
 * Builds the sections in the order in which they are shown. Someone who is both a friend and a
 * league member appears in each of those sections.
 */
function useSections(): RecipientSection[] {
  const friends = useAppSelector(getFriends);
  // Taken whole, because the check for hidden people is made for one member after another further
  // down.
  const localData = useAppSelector((state) => state.localData);
  const { leagues, leaguesMap, sortedActiveLeagues, usersInLeague } = useAppSelector(
    ({ league }) => league,
  );
  // A league id without an entry in the map yields an empty array, which flatMap drops, so no gap
  // reaches the list. Friends are renamed to the fields of a league member, as the list recognises
  // a person by display_name.
  return [
    { title: 'My Leagues', data: sortedActiveLeagues.flatMap((id) => leaguesMap[id] ?? []) },
    {
      title: 'Friends',
      data: friends.map(({ friend_id, friend_display_name, friend_avatar }) => ({
        user_id: friend_id,
        display_name: friend_display_name,
        avatar: friend_avatar,
      })),
    },
    ...leagues.flatMap((id) => {
      // Members who haven't been loaded count as none, so their league simply has no section yet.
      const members = (usersInLeague[id] ?? []).filter(
        ({ user_id: userId }) => !isAuthorHidden({ localData }, userId),
      );
      // A single member would usually be the user, whose own row the list leaves out, and the
      // title would stand alone. With two or more there is somebody to pick.
      return members.length > 1 ? [{ title: leaguesMap[id]?.name ?? '', data: members }] : [];
    }),
  ];
}

/**
 * The title and the content share the same reading column, so their edges stay aligned on wide
 * windows.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  back: { paddingHorizontal: 16 },
  title: { ...Fonts.Styles.H2, ...READING_COLUMN, paddingHorizontal: 16, color: theme.primaryText },
  content: { ...READING_COLUMN, flex: 1 },
}));
