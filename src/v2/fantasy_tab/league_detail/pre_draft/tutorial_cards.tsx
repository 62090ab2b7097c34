/*
 * Shows cards that explain a game mode or the draft room through video thumbnails, each card until
 * the user closes it. A table of videos and a table of tutorials hold all that differs; one shared
 * card renders any entry. The exported cards only choose the entry, two of them from the draft or
 * league in the store. Closing a card dispatches its entry's action, and the flag this sets in the
 * popup state is what the card reads to hide itself.
 */
import { StyleSheet } from 'react-native';
import { videoStills } from '@/assets/catalogues/tutorials';
import { AnalyticsTracker } from '@/core/analytics';
import * as links from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { openExternalLink } from '@/core/prompts';
import { type Operation, type StoreAction, useAppDispatch, useAppSelector } from '@/core/store';
import { PlayBadge } from '@/features/tutorials/videos/play_badge';
import * as popups from '@/state/native_popup';
import { IconButton, Touchable } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { Picture } from '@/ui/images';
import { useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';

/**
 * The keys also pick the picture from videoStills, so a new video needs a still under the same
 * key. Both NBA videos send the same event, so its name alone doesn't tell which was watched.
 */
const VIDEOS = {
  bestball: {
    name: 'best ball',
    event: 'watch_bestball_video_tutorial',
    link: links.BESTBALL_VIDEO,
  },
  draft: { name: 'draft room', event: 'watch_draft_video_tutorial', link: links.DRAFT_VIDEO },
  auction: {
    name: 'auction draft',
    event: 'watch_auction_video_tutorial',
    link: links.AUCTION_VIDEO,
  },
  dynasty: { name: 'dynasty', event: 'watch_dynasty_video_tutorial', link: links.DYNASTY_VIDEO },
  lock_in: {
    name: 'Lock-In',
    event: 'watch_nba_video_tutorial',
    link: links.NBA_LOCK_IN_YOUTUBE_VIDEO,
  },
  game_pick: {
    name: 'Game Pick',
    event: 'watch_nba_video_tutorial',
    link: links.NBA_GAME_PICK_YOUTUBE_VIDEO,
  },
};

interface Tutorial {
  title: string;
  explanation: string;
  videos: (keyof typeof VIDEOS)[];
  /**
   * This and setSeen must concern the same flag, or closing the card would not make it go.
   */
  isSeen: (flags: popups.NativePopupState) => boolean;
  setSeen: () => Operation<StoreAction>;
}

/**
 * Shared by the draft and auction entries, which differ in videos and flag: closing one card
 * leaves the other still to be shown.
 */
const DRAFT_TEXTS = {
  title: 'Ready to draft?',
  explanation: 'Discover the features of your draft room',
};

/**
 * The satisfies at the end holds each entry to Tutorial yet keeps the exact keys, so a misspelt
 * video or tutorial name fails to compile.
 */
const TUTORIALS = {
  bestball: {
    title: 'What is best ball?',
    explanation: 'Learn how best ball works.',
    videos: ['bestball'],
    isSeen: (flags) => flags.hasSeenBestballVideoTutorial,
    setSeen: popups.setHasSeenBestballVideoTutorial,
  },
  draft: {
    ...DRAFT_TEXTS,
    videos: ['draft'],
    isSeen: (flags) => flags.hasSeenDraftVideoTutorial,
    setSeen: popups.setHasSeenDraftVideoTutorial,
  },
  auction: {
    ...DRAFT_TEXTS,
    videos: ['draft', 'auction'],
    isSeen: (flags) => flags.hasSeenDraftAuctionVideoTutorial,
    setSeen: popups.setHasSeenDraftAuctionVideoTutorial,
  },
  dynasty: {
    title: 'What is dynasty?',
    explanation: 'Learn how dynasty works.',
    videos: ['dynasty'],
    isSeen: (flags) => flags.hasSeenDynastyVideoTutorial,
    setSeen: popups.setHasSeenDynastyVideoTutorial,
  },
  lockIn: {
    title: 'What is Lock-In mode?',
    explanation: 'Learn how Lock-In works.',
    videos: ['lock_in'],
    // A key not yet in dismissedMap gives undefined, which counts as not seen. The same key has to
    // stand in setSeen below.
    isSeen: (flags) => flags.dismissedMap.nbaLockInTutorialVideoV2,
    setSeen: () => popups.setDismissedMap('nbaLockInTutorialVideoV2'),
  },
  gamePick: {
    title: 'What is Game Pick mode?',
    explanation: 'Learn how Game Pick works.',
    videos: ['game_pick'],
    isSeen: (flags) => flags.dismissedMap.nbaGamePickTutorialVideo,
    setSeen: () => popups.setDismissedMap('nbaGamePickTutorialVideo'),
  },
} satisfies Record<string, Tutorial>;

function VideoThumbnail({ video }: { video: keyof typeof VIDEOS }) {
  const { name, event, link } = VIDEOS[video];
  // The event is sent before the link takes the user out of the app. Watching leaves the seen flag
  // alone, so the card is still there on return.
  const watch = () => {
    AnalyticsTracker.trackEventName(event);
    openExternalLink(link);
  };
  return (
    <Touchable accessibilityLabel={`Watch the ${name} video`} onPress={watch} style={styles.video}>
      <Picture source={videoStills[video]} style={styles.still} />
      <PlayBadge size={64} />
    </Touchable>
  );
}

/** Points to videos outside the app, until it is closed once. */
function TutorialCard({ title, explanation, videos, isSeen, setSeen }: Tutorial) {
  const dispatch = useAppDispatch();
  const { gray300 } = useAppTheme();
  // The selector follows the flag, so the dispatch on close is enough to make the card vanish,
  // with no state of its own. Further hooks belong above this return.
  if (useAppSelector(({ nativePopup }) => isSeen(nativePopup))) return null;
  return (
    <LeagueSectionCard
      description={explanation}
      icon="school"
      right={
        <IconButton
          color={gray300}
          label={`${localize(KEYS.common.Close)}: ${title}`}
          name="close"
          onPress={() => dispatch(setSeen())}
          style={styles.close}
        />
      }
      title={title}
    >
      {videos.map((video) => (
        <VideoThumbnail key={video} video={video} />
      ))}
    </LeagueSectionCard>
  );
}

export const BestballTutorialCard = () => <TutorialCard {...TUTORIALS.bestball} />;
export const DynastyTutorialCard = () => <TutorialCard {...TUTORIALS.dynasty} />;

export function DraftTutorialCard({ draftId }: { draftId: string }) {
  const type = useAppSelector(({ draft }) => draft.draftsMap[draftId]?.type);
  // While the draft isn't in the store its type is undefined and nothing is rendered, as the wrong
  // entry would show the wrong flag's card. An auction gets two videos, any other type one.
  return type && <TutorialCard {...TUTORIALS[type === 'auction' ? 'auction' : 'draft']} />;
}

export function NbaTutorialCard({ leagueId }: { leagueId: string }) {
  // A game_mode that is 0 or missing gives Game Pick, and so does a league that isn't in the store
  // yet.
  const isLockIn = useLeagueValue(leagueId, (league) => !!league?.settings.game_mode);
  return <TutorialCard {...TUTORIALS[isLockIn ? 'lockIn' : 'gamePick']} />;
}

const styles = StyleSheet.create({
  close: { marginVertical: -8, marginRight: -10 },
  video: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  still: { width: '100%' },
});
