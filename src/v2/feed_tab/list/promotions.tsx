import { useState } from 'react';
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { type RootState, useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { ChannelPostPromoBanner } from '@/features/contests/promotions/channel_post_promo_banner';
import { navigateMain } from '@/navigation';
import { CHANNEL_ID, hidePromotedItem } from '@/state/channel';
import type { Topic } from '@/state/topic';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Stands between topics. */
export interface PromotedEntry {
  promoted: true;
  type: string;
}

export type TopicEntry = Topic | PromotedEntry;

const LEAGUES_OPEN = 'promotedLeague1';
/** Below so many topics, the channel speaks for itself first. */
const PLACE = 5;

export const STRIP: PromotedEntry = { promoted: true, type: 'strip' };
const ABOVE_STRIP = 3;

const isTopic = (entry: TopicEntry | undefined): entry is Topic =>
  !!entry && !('promoted' in entry);

/**
 * Every list of topics has a strip above its fourth. It stays with that one when others come in
 * above, so that nothing in sight moves.
 */
export function useStrip(topics: readonly TopicEntry[]): readonly TopicEntry[] {
  const [below, setBelow] = useState<string>();
  const place = topics.findIndex((entry) => isTopic(entry) && entry.topic_id === below);
  const fourth = topics[ABOVE_STRIP];
  if (place < 0 && isTopic(fourth) && fourth.topic_id !== below) setBelow(fourth.topic_id);
  return place < 0 ? topics : [...topics.slice(0, place), STRIP, ...topics.slice(place)];
}

const PROMOTION_CHANNELS: readonly string[] = [
  CHANNEL_ID.ALERT,
  CHANNEL_ID.FANTASY_CHAT,
  CHANNEL_ID.FANTASY_ADVICE,
  CHANNEL_ID.HIGHLIGHTS,
  CHANNEL_ID.NFL,
  CHANNEL_ID.NBA,
  CHANNEL_ID.SOCCER,
  CHANNEL_ID.NHL,
  CHANNEL_ID.MLB,
  CHANNEL_ID.NCAA_FOOTBALL,
  CHANNEL_ID.NCAA_BASKETBALL,
];

const isPromotedIn = ({ channel }: RootState, channelId: string | undefined, type: string) =>
  PROMOTION_CHANNELS.includes(channelId ?? '') && !channel.promotedItemHideMap[type];

/** Puts the promotions into a channel's topics. What is dismissed is missing from the next visit on. */
export function usePromotions(channelId: string) {
  const { getState } = useAppStore();
  const [isShown] = useState(() => isPromotedIn(getState(), channelId, LEAGUES_OPEN));
  return (topics: readonly Topic[]): readonly TopicEntry[] =>
    isShown && topics.length > PLACE
      ? [...topics.slice(0, PLACE), { promoted: true, type: LEAGUES_OPEN }, ...topics.slice(PLACE)]
      : topics;
}

interface SlotProps {
  currentChannelId?: string;
  type: string;
  isScrolledAway: boolean;
}

export const PromotedItemSlot = ({ isScrolledAway, ...props }: SlotProps) =>
  props.type === STRIP.type ? (
    <Strip isScrolledAway={isScrolledAway} />
  ) : (
    <PromotedItem {...props} />
  );

function Strip({ isScrolledAway }: Pick<SlotProps, 'isScrolledAway'>) {
  const { width } = useAppWindowDimensions();
  return (
    <ChannelPostPromoBanner
      analyticsSource="topic_list"
      containerStyle={STRIP_PLACE}
      isScrolledAway={isScrolledAway}
      itemPadding={32}
      width={width}
    />
  );
}

const STRIP_PLACE = { alignItems: 'center', justifyContent: 'center', paddingBottom: 8 } as const;

/** Whether it shows is decided once. */
function PromotedItem({ currentChannelId, type }: Omit<SlotProps, 'isScrolledAway'>) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [isHide] = useState(() => !isPromotedIn(getState(), currentChannelId, type));
  if (isHide || type !== LEAGUES_OPEN) return null;
  return <LeaguesOpenPromoCard onDismiss={() => dispatch(hidePromotedItem(type))} />;
}

function LeaguesOpenPromoCard({
  sport = 'nfl',
  onDismiss,
}: {
  sport?: string;
  onDismiss: () => void;
}) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const season = useAppSelector((state) => state.sportInfo[sport]?.league_create_season ?? '');
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const [isHide, setIsHide] = useState(false);
  if (isHide) return null;

  function dismiss() {
    setIsHide(true);
    onDismiss();
  }

  function createLeague() {
    navigateMain('CreateFantasyModal');
    onDismiss();
  }

  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        <View style={styles.head}>
          <AppText style={styles.title}>{`${season} Leagues are open!`}</AppText>
          <CloseIconButton onPress={dismiss} size={22} />
        </View>
        <View style={styles.block}>
          <Picture
            source={AppImages.create_league_trophy}
            style={[styles.picture, isSmallScreen && styles.smallPicture]}
          />
          <AppText style={styles.text}>Try a Dynasty League today.</AppText>
          <GradientButton
            gradient={[mint, mint]}
            height={36}
            maxWidth={158}
            onPress={createLeague}
            size="small"
            text="Create League"
            textStyles={styles.label}
          />
        </View>
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  frame: { paddingTop: 8, paddingHorizontal: 8, paddingBottom: 14 },
  card: {
    paddingTop: 12,
    paddingHorizontal: 12,
    borderRadius: 2,
    backgroundColor: theme.backgroundCard,
    boxShadow: '0 2px 6px #00000033',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 21, color: theme.primaryText },
  block: { height: 90, gap: 16, alignItems: 'flex-start' },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 160, height: 90 },
  smallPicture: { width: 128, height: 72 },
  text: { fontSize: 14, color: theme.secondaryText },
  label: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 13, color: theme.white },
}));
