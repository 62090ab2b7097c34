/*
 * Lets a user write a public post that invites strangers into a league, and records that post in
 * the league's metadata. The words, the invite link and the chosen channel feed one request of two
 * steps: create the topic, then tell the league its ids. A ref remembers the topic between
 * attempts, so a failure in the second step doesn't lead to a second post.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { CollapsingTitleScreen, DefaultHeader } from '@/navigation';
import { updateLeagueMetadata } from '@/state/league';
import { createTopic, type Topic } from '@/state/topic';
import { GradientButton } from '@/ui/buttons';
import { EmptyView, RetryNotice } from '@/ui/feedback';
import { useFormSending } from '@/ui/hooks';
import { Field, FieldGroup } from '@/ui/inputs';
import { DropdownSelect } from '@/ui/pickers';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { leaveScreen } from '@/utils/leave_screen';
import { openChannelBrowser } from '@/v2/feed_tab/channels/feed_channel_selection';
import { useInviteLink } from './use_invite_data';

interface RecruitLeagueMembersScreenProps {
  leagueId: string;
  sport: string;
}

/** The user's channels that everybody can read, those of the sport first. */
function usePublicChannels(sport: string) {
  const ids = useAppSelector(({ channel }) => channel.channels);
  const records = useAppSelector(({ channel }) => channel.channelsMap);
  // An id without a record yields an empty array, which flatMap drops, so only channels with a
  // record are listed.
  const channels = ids
    .flatMap((id) => records[id] ?? [])
    .filter(({ is_private: isPrivate }) => !isPrivate);
  const isOfSport = (channel: { sport?: string | null }) => Number(channel.sport === sport);
  // The flag is 1 for a channel of the sport and 0 for another, so comparing another with one of
  // the sport gives 1 - 0 and puts the latter first. Equal flags give 0 and keep the user's order,
  // as the sort is stable. It works in place, but on the new array from filter, not on the
  // store's.
  return channels.sort((one, other) => isOfSport(other) - isOfSport(one));
}

/** Invites strangers into a league by a topic in a public channel, which the league remembers. */
export function RecruitLeagueMembersScreen({ leagueId, sport }: RecruitLeagueMembersScreenProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Lets the request read the league at the moment it needs it; a selected value would be as old
  // as the render.
  const { getState } = useAppStore();
  const channels = usePublicChannels(sport);
  const [chosenId, setChosenId] = useState<string>();
  // Until the user picks one, the choice follows the list, whose first channel is of the sport if
  // there is such a one. With no channel it is undefined, and POST is disabled.
  const channelId = chosenId ?? channels[0]?.channel_id;
  const [words, setWords] = useState('Hey, join my league!');
  const { link, retry } = useInviteLink({ inviteType: 'league_invite', inviteTypeId: leagueId });
  const { loading, errors, send } = useFormSending();
  // It may stand in its channel while the league couldn't be told yet.
  const posted = useRef<Topic>(undefined);

  async function request() {
    // The words "  Join us " become "Join us" with one space before the link. If they are blank,
    // the outer trim leaves the link alone.
    const title = `${words.trim()} ${link}`.trim();
    // Once the topic exists, further attempts skip its creation, and words or a channel changed
    // since then have no effect on it.
    if (!posted.current) {
      const { topic, ...failure } = await dispatch(createTopic(channelId, title));
      // The failure is returned rather than thrown, so that its errors can be shown above the
      // fields.
      if (!topic) return failure;
      posted.current = topic;
    }
    // Taken from the topic, not from the present choice, which may have changed since the topic
    // was created.
    const { topic_id, channel_id } = posted.current;
    // The server takes the map whole.
    const { metadata } = getState().league.leaguesMap[leagueId] ?? {};
    // Laid over the present metadata: other entries stay, and the ids of an earlier post are
    // replaced.
    const post = { recruit_topic_id: topic_id, recruit_channel_id: channel_id };
    return dispatch(updateLeagueMetadata(leagueId, { ...metadata, ...post }));
  }
  const post = () =>
    send({
      request,
      // Leaving has to wait for the league's answer, because the ref lives only as long as the
      // screen, and with it the knowledge that the topic exists.
      onSuccess: () => leaveScreen(navigation),
      toast: { icon: 'success', text: 'Your invitation is posted' },
    });

  return (
    <CollapsingTitleScreen
      rightContent={
        <DefaultHeader.TextButton
          disabled={!link || !channelId}
          loading={loading}
          onPress={post}
          text="POST"
        />
      }
      subtitle="Whoever reads your invitation in the channel can join, until the league is full."
      title="Recruit members"
    >
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      {retry && <RetryNotice onPress={retry} text="The league’s link didn’t load. Try again" />}
      {channels.length > 0 ? (
        <View style={styles.fields}>
          <FieldGroup title="Your words">
            <Field
              accessibilityLabel="Your words"
              autoFocus={false}
              onChangeText={setWords}
              value={words}
            />
          </FieldGroup>
          <FieldGroup title="Channel">
            <DropdownSelect
              headerText="Channel"
              items={channels.map(({ channel_id: value, name }) => ({ value, name }))}
              onSelect={setChosenId}
              selectedValue={channelId}
            />
          </FieldGroup>
        </View>
      ) : (
        <EmptyView
          icon="compass"
          message="Join the one whose members should hear of your league."
          title="You aren’t in a public channel yet"
        >
          <GradientButton onPress={openChannelBrowser} style={styles.browse} text="CHANNELS" />
        </EmptyView>
      )}
    </CollapsingTitleScreen>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16 },
  browse: { marginTop: 16, minWidth: 180 },
});
