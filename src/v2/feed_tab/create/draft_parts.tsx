/*
 * Draws what a topic draft carries besides its words: a tagged player, a picture or video, and a
 * link. Each part gets its subject by props and leaves the removal itself to the caller through
 * `onRemove`; as long as that is missing, no remove button is drawn. A video's still and a link's
 * preview are loaded here with `useQuery`, keyed by uri or url and never stale, so the same
 * attachment drawn again is served from the cache while it is kept there.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { ApiClient } from '@/core/api';
import { getMediaKind } from '@/features/chat/media/upload_media';
import type { PickedMedia } from '@/platform/media_picker';
import { createThumbnail } from '@/platform/video_thumbnail';
import { getPlayerName } from '@/rules/players';
import { previewLink } from '@/state/topic';
import { Touchable } from '@/ui/buttons';
import { useKeyboardHeight } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { ProgressRing } from '@/ui/indicators/progress_ring';
import { Center } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import type { TaggedPlayer } from './player_tagger';

interface RemovableProps {
  /** Missing while the topic is on its way. */
  onRemove?: () => void;
}

/**
 * Lies over the top right corner of its parent, so it has to be the last child to stay above the
 * others. With the slop, the touch area is 28 + 2 × 8 = 44 points wide and, at an offset of 8,
 * ends just at the parent's edge.
 */
function RemoveButton({ subject, onPress }: { subject: string; onPress?: () => void }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  // Comes after the hooks, which have to run in the same order whether there is a handler or not.
  if (!onPress) return null;
  return (
    <Touchable
      accessibilityLabel={`Remove ${subject}`}
      hitSlop={8}
      onPress={onPress}
      style={styles.remove}
    >
      <Icon color={white} name="close" size={18} />
    </Touchable>
  );
}

/**
 * Has a button of its own within the row instead of `RemoveButton`, so the name shrinks to make
 * room for it and is cut to one line.
 */
export function DraftPlayer({ player, onRemove }: RemovableProps & { player: TaggedPlayer }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // `team` and `number` may be null, which `??` turns into undefined for the image while a number
  // of 0 is kept. The note uses `||`, so an empty team reads "FA" too: position "QB" without a
  // team gives "QB - FA", and without a position just "FA".
  const { player_id: playerId, sport, team, position, number } = player;
  const name = getPlayerName(player);
  return (
    <View style={styles.player}>
      <PlayerImage
        hideTeamLogo
        number={number ?? undefined}
        playerId={playerId}
        sport={sport}
        team={team ?? undefined}
        usePhoto
        width={32}
      />
      <View style={styles.lines}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <AppText style={styles.note}>
          {[position, team || 'FA'].filter(Boolean).join(' - ')}
        </AppText>
      </View>
      {onRemove && (
        <Touchable accessibilityLabel={`Remove ${name}`} hitSlop={8} onPress={onRemove}>
          <Icon color={secondaryText} name="close" size={22} />
        </Touchable>
      )}
    </View>
  );
}

/** With the keyboard up, the words above it stay in sight. */
const LOWEST = 188;
/**
 * Bounds of height divided by width. A panorama of 1000 × 200 (0.2) is drawn at 0.25, a portrait
 * of 1080 × 1920 (1.78) at 1.33.
 */
const [FLATTEST, TALLEST] = [1 / 4, 4 / 3];

/**
 * Without `progress`, nothing is being sent. A progress of 0 does count as sending and draws the
 * ring, hence the comparisons with undefined below.
 */
interface DraftMediaProps extends RemovableProps {
  media: PickedMedia;
  /** Percentage of what has been sent. */
  progress?: number;
}

export function DraftMedia({ media, progress, onRemove }: DraftMediaProps) {
  const styles = themed.useThemedStyles();
  const { mint, white } = useAppTheme();
  const { keyboardVisible } = useKeyboardHeight();
  const isVideo = getMediaKind(media) === 'video';
  // Runs for videos only. A picture is shown from its own uri, and `still` stays undefined for it.
  const { data: still } = useQuery(
    {
      queryKey: ['video_thumbnail', media.uri],
      // A failed still becomes null, which the query keeps as a result: it isn't tried again as an
      // error would be, and the gray background shows in its place.
      queryFn: () => createThumbnail(media.uri).catch(() => null),
      enabled: isVideo,
      staleTime: Infinity,
    },
    ApiClient.Client,
  );
  // Sizes that are missing or 0 × 0 give NaN, and a height of 0 gives 0; `||` replaces both by a
  // landscape 9 / 16. A clip of 640 × 360 has 0.5625, and as `aspectRatio` is width by height, the
  // style takes the inverse, 1.78.
  const shape = clamp(media.height / media.width || 9 / 16, FLATTEST, TALLEST);
  // 188 points with the keyboard up, 376 without. At a width of 350, the tallest shape would take
  // 467, so this limit cuts it further.
  const maxHeight = keyboardVisible ? LOWEST : 2 * LOWEST;
  // Later children lie above earlier ones: the picture, then either the play sign or the dimmed
  // progress, then the remove button, which can thus be pressed during the upload.
  return (
    <View style={[styles.media, { aspectRatio: 1 / shape, maxHeight }]}>
      <Picture source={isVideo ? still : media.uri} style={StyleSheet.absoluteFill} />
      {isVideo && progress === undefined && (
        <Center style={StyleSheet.absoluteFill}>
          <Icon color={white} name="play-circle" size={56} />
        </Center>
      )}
      {progress !== undefined && (
        <Center style={[StyleSheet.absoluteFill, styles.sending]}>
          <ProgressRing
            backgroundColor="#ffffff40"
            progress={progress / 100}
            size={52}
            tintColor={mint}
            width={5}
          />
          <AppText style={styles.percentage}>{`${progress}%`}</AppText>
        </Center>
      )}
      <RemoveButton onPress={onRemove} subject={isVideo ? 'video' : 'picture'} />
    </View>
  );
}

/** What the link will show as. It has its room before that is known. */
export function DraftLink({ url, onRemove }: RemovableProps & { url: string }) {
  const styles = themed.useThemedStyles();
  const { gray500, secondaryText } = useAppTheme();
  // `isLoading` ends with a failure as well, so a link without a preview leaves the placeholders
  // and shows its bare url.
  const { data: embed, isLoading } = useQuery(
    { queryKey: ['link_preview', url], queryFn: () => previewLink(url), staleTime: Infinity },
    ApiClient.Client,
  );
  // The empty object stands in while there is no data. The title then falls back to the url, and
  // the line with the host is left out.
  const { info, thumbnail, hostname } = embed?.data ?? {};
  // The row is 72 high in both states, so nothing below it moves when the preview arrives. The
  // button is out of the flow and covers the last 36 points; the empty corner of 32 and its gap of
  // 12 keep the words from running under it.
  return (
    <View style={styles.link}>
      <Center style={styles.thumbnail}>
        {!isLoading && (
          <Picture
            fallback={<Icon color={secondaryText} name="link" size={28} />}
            source={thumbnail?.url}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Center>
      {isLoading ? (
        <View style={[styles.lines, styles.bars]}>
          <ShimmerPlaceholder borderRadius={6} color={gray500} height={12} width="90%" />
          <ShimmerPlaceholder borderRadius={6} color={gray500} height={12} width="55%" />
        </View>
      ) : (
        <View style={styles.lines}>
          <AppText numberOfLines={2} style={styles.name}>
            {info?.title || url}
          </AppText>
          {!!hostname && (
            <View style={styles.host}>
              <Icon color={secondaryText} name="link" size={14} />
              <AppText numberOfLines={1} style={styles.note}>
                {hostname}
              </AppText>
            </View>
          )}
        </View>
      )}
      {onRemove && <View style={styles.corner} />}
      <RemoveButton onPress={onRemove} subject="link" />
    </View>
  );
}

/**
 * The components above can use this although it is declared last, because they read it only when
 * they render. `overflow: 'hidden'` clips the absolutely placed layers to the rounded corners, and
 * tabular digits keep the percentage from shaking as it counts.
 */
const themed = createThemedStyleSheet((theme) => ({
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#000000a6',
  },
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingLeft: 6,
    paddingRight: 14,
    borderRadius: 24,
    backgroundColor: theme.backgroundCard,
  },
  lines: { flexShrink: 1, gap: 2 },
  bars: { flex: 1, gap: 10 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
  media: { width: '100%', borderRadius: 8, overflow: 'hidden', backgroundColor: theme.gray600 },
  sending: { gap: 8, backgroundColor: '#000000a6' },
  percentage: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'], color: theme.white },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 72,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  thumbnail: { width: 96, height: 72, backgroundColor: theme.gray600 },
  host: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  corner: { width: 32 },
}));
