/*
 * Draws up to two buttons side by side: one for inviting friends, when a handler is given, and one
 * for the commissioner to find strangers. The second depends on the league's metadata. If that
 * names a post which is in the store and not deleted, the button opens it; otherwise it leads to
 * the screen that writes one. The post is loaded on demand, so the button can change once the
 * answer arrives.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { openChatScreenTopic } from '@/notifications/routing/openers';
import { getLeagueDraft, type League } from '@/state/league';
import { getTopic } from '@/state/topic';
import { AppButtonWithIconAndTwoLineText } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { FlexFill, Row } from '@/ui/layout';
import { ColorsV2, useGetTheme } from '@/ui/theme';

interface LolLeagueInviteSectionProps {
  league: League;
  /**
   * Without it the recruiting button isn't drawn, whatever the metadata says.
   */
  isCommish?: boolean;
  /** Left out where friends can be invited beside it. */
  onInvite?: () => void;
}

/** Beside friends, a League of Legends league also finds members by a post in a public channel. */
export function LolLeagueInviteSection({
  league,
  isCommish,
  onInvite,
}: LolLeagueInviteSectionProps) {
  const { isDark } = useGetTheme();
  const look = isDark
    ? { color: ColorsV2.LOL_BLUE, backgroundColor: '#2E4462' }
    : { color: ColorsV2.LOL_DARK_BLUE, backgroundColor: '#E6F8FF' };
  const texts = KEYS.leagueTeamCard;
  return (
    <Row style={styles.row}>
      {onInvite && (
        <FlexFill>
          <AppButtonWithIconAndTwoLineText
            {...look}
            onPress={onInvite}
            source={AppImages.invite}
            text={localize(texts.invite).toUpperCase()}
            text2={localize(texts.friendsToJoin)}
          />
        </FlexFill>
      )}
      {isCommish && <RecruitButton league={league} look={look} />}
    </Row>
  );
}

interface RecruitButtonProps {
  league: League;
  look: { color: string; backgroundColor: string };
}

function RecruitButton({ league, look }: RecruitButtonProps) {
  const { league_id: leagueId, sport, metadata } = league;
  // The metadata, or either id in it, may be missing. Both ids are brought to strings, as the
  // topic map and the chat opener take them.
  const recruitTopicId = String(metadata?.recruit_topic_id ?? '');
  const recruitChannelId = String(metadata?.recruit_channel_id ?? '');
  // Used only by the recruiting press, but a hook has to run before the early return below.
  const startTime = useAppSelector((state) => getLeagueDraft(state, leagueId)?.start_time);
  // One id without the other isn't enough: loading and opening the post both take the channel and
  // the topic.
  const hasPost = !!recruitTopicId && !!recruitChannelId;
  // The post may have been deleted since.
  useLoadWhenMissing(
    `recruiting_post:${recruitTopicId}`,
    (load) => load(getTopic(recruitChannelId, recruitTopicId)),
    hasPost,
  );
  const recruitTopic = useAppSelector(({ topic }) => topic.topicsMap[recruitTopicId]);
  const texts = KEYS.leagueTeamCard;

  // A deleted post counts as none, so the commissioner can write another, whose ids then replace
  // the old ones in the metadata.
  if (hasPost && recruitTopic && !recruitTopic.deleted) {
    return (
      <FlexFill>
        <AppButtonWithIconAndTwoLineText
          {...look}
          borderStyle="dashed"
          onPress={() => openChatScreenTopic(recruitTopicId, recruitChannelId)}
          source={AppImages.view}
          text={localize(texts.view).toUpperCase()}
          text2={localize(texts.recruitingPost)}
        />
      </FlexFill>
    );
  }
  const recruit = () => {
    // A draft needs its start time first. Without one the press ends in a toast, and nothing is
    // opened or tracked.
    if (!startTime) return showToast({ text: localize(texts.setDraftTimeForRecruit) });
    navigateMain('RecruitLeagueMembersScreen', { leagueId, sport });
    AnalyticsTracker.trackRecruitToLeague(sport, 'start');
  };
  return (
    <FlexFill>
      <AppButtonWithIconAndTwoLineText
        {...look}
        onPress={recruit}
        source={AppImages.invite2}
        text={localize(texts.recruit).toUpperCase()}
        text2={localize(texts.fromPublic)}
      />
    </FlexFill>
  );
}

const styles = StyleSheet.create({ row: { gap: 12 } });
