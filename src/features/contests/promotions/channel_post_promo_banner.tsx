/*
 * Fills one slot of a list with a promotion. Where `isAllowDfs` holds, promoted lines are loaded
 * and take turns; if there are none, or it doesn't hold, `Others` draws one invitation by `luck`.
 * That draw waits until the request for trending channels has ended, and the drawn number is then
 * kept.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PicksService } from '@/features/picks/lines/picks_service';
import { getUniqueIdForLineGroup, type LineGroup } from '@/rules/picks';
import { CHANNEL_ID, getTrendingChannels } from '@/state/channel';
import { isAllowDfs } from '@/state/preference';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { Center } from '@/ui/layout';
import { PlayOnce } from '@/ui/motion';
import { OverUnderEightLegPromoBanner } from './over_under_eight_leg_promo_banner';
import { PromoLineThinPromoBanner } from './promo_line_thin_promo_banner';
import { SpecificChannelPromoBanner } from './specific_channel_promo_banner';

interface StripProps {
  /** Of the slot; what it holds is narrower by `itemPadding`. */
  width: number;
  /**
   * Taken off once, not for each side: a slot of 375 with a padding of 32 gives a banner of 343.
   */
  itemPadding?: number;
  /** Where it stands, for the analytics. */
  analyticsSource: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether its list has scrolled it away. */
  isScrolledAway?: boolean;
  /** From 0 to 1: which invitation it is. Strips that must agree share one. */
  luck?: number;
}

const HEIGHT = 56;
const TURN = 5000;
/**
 * Times both the fade and the removal of the line beneath. A shorter delay for the removal would
 * bare the background while the new line is still half transparent.
 */
const FADE = 300;
const FADE_IN = [0, 1];

/**
 * The order counts, since the drawn number is an index into what is left of this list.
 */
const PROMOTED_CHANNELS = [
  CHANNEL_ID.FANTASY_ADVICE,
  CHANNEL_ID.NFL,
  CHANNEL_ID.NBA,
  CHANNEL_ID.MLB,
  CHANNEL_ID.NHL,
  CHANNEL_ID.SOCCER,
];

/** A slot between the rows of a page: promoted lines by turns, or else one invitation to look around. */
export function ChannelPostPromoBanner(props: StripProps) {
  // Two components instead of a condition inside one, so the hook for promoted lines runs only
  // where `isAllowDfs` holds.
  return useAppSelector(isAllowDfs) ? <PicksOrOthers {...props} /> : <Others {...props} />;
}

function PicksOrOthers(props: StripProps) {
  const { data, isLoading } = PicksService.Hooks.useSortedActivePromoLinesData();
  // Something will show: the rows below don't have to move for it.
  if (isLoading) {
    return (
      <View style={props.containerStyle}>
        <View style={styles.slot} />
      </View>
    );
  }
  // `hasPicks` doesn't mean that lines were found, but that the picks banner may join the draw.
  return data.lineGroups.length > 0 ? (
    <PromotedLines {...props} lines={data.lineGroups} />
  ) : (
    <Others {...props} hasPicks />
  );
}

/**
 * `turn` is the line coming in, `settledTurn` the last one fully shown. Both count on without
 * wrapping, and the remainder picks the line: with 3 lines, turn 5 shows index 2.
 */
function PromotedLines({ lines, ...props }: StripProps & { lines: readonly LineGroup[] }) {
  const { width, itemPadding = 0, analyticsSource, isScrolledAway } = props;
  const { isScreenAndTabFocused: isFocused } = useIsScreenAndTabFocused();
  const [turn, setTurn] = useState(0);
  // The line before it stays beneath until a new one has faded in.
  const [settledTurn, setSettledTurn] = useState(0);
  // A pause keeps the turn it has reached; afterwards a full interval passes before the next one.
  const isTurning = isFocused && !isScrolledAway && lines.length > 1;
  useEffect(() => {
    if (!isTurning) return;
    const timer = setInterval(() => setTurn((index) => index + 1), TURN);
    return () => clearInterval(timer);
  }, [isTurning]);
  useEffect(() => {
    const timer = setTimeout(() => setSettledTurn(turn), FADE);
    return () => clearTimeout(timer);
  }, [turn]);

  return (
    <View style={props.containerStyle}>
      <View style={[styles.slot, { width }]}>
        {[...new Set([settledTurn, turn])].map((index) => {
          // The set holds one index at rest and two during a fade, the older first so that the
          // newer is drawn over it. The turn itself is the key, so each new turn mounts afresh and
          // fades in, while turn 0 counts as already faded and shows at once.
          const line = lines[index % lines.length];
          return (
            <PlayOnce
              duration={FADE}
              elapsed={index === 0 ? FADE : 0}
              key={index}
              property="opacity"
              style={styles.turn}
              values={FADE_IN}
            >
              <PromoLineThinPromoBanner
                analyticsSource={analyticsSource}
                linePromotion={line}
                lineGroupId={getUniqueIdForLineGroup(line)}
                sport={line.sport}
                width={width - itemPadding}
              />
            </PlayOnce>
          );
        })}
      </View>
    </View>
  );
}

/** Decided once it is known what there is, and kept. */
function Others({ hasPicks, ...props }: StripProps & { hasPicks?: boolean }) {
  const dispatch = useAppDispatch();
  const trending = useAppSelector(({ channel }) => channel.trendingChannelsMap);
  const joined = useAppSelector(({ channel }) => channel.channels);
  // `Math.random` is passed, not called, so the number is drawn on the first render only.
  const [ownLuck] = useState(Math.random);
  const { luck = ownLuck } = props;
  const [selectedPromo, setSelectedPromo] = useState<number>();
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    // `finally` settles it after a failure too; the draw then uses the channels already in the
    // store.
    dispatch(getTrendingChannels(12)).finally(() => setIsSettled(true));
  }, [dispatch]);

  const invitations = PROMOTED_CHANNELS.flatMap((id) =>
    trending[id] && !joined.includes(id) ? trending[id] : [],
  );
  const count = invitations.length + (hasPicks ? 1 : 0);
  // With 3 channels and picks the count is 4, and a luck of 0.6 gives floor(2.4) = 2. Picks hold
  // number 0, so this is `invitations[1]`. Luck has to stay below 1, which would point past the
  // end.
  if (isSettled && selectedPromo === undefined) setSelectedPromo(Math.floor(luck * count));

  const width = props.width - (props.itemPadding ?? 0);
  const isPicks = hasPicks && selectedPromo === 0;
  const channel = invitations[(selectedPromo ?? -1) - (hasPicks ? 1 : 0)];
  // Before the draw, room is held only with picks, as then something is sure to come. Without them
  // the list may turn out empty, so nothing is drawn until a channel is found.
  if (!isPicks && !channel && !(hasPicks && !isSettled)) return null;
  return (
    <View style={props.containerStyle}>
      <Center style={[styles.slot, { width: props.width }]}>
        {isPicks && (
          <OverUnderEightLegPromoBanner analyticsSource={props.analyticsSource} width={width} />
        )}
        {channel && (
          <SpecificChannelPromoBanner
            backgroundColors={['#A3BCD4', '#E6EEFA']}
            channel={channel}
            width={width}
          />
        )}
      </Center>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { height: HEIGHT },
  turn: { position: 'absolute', inset: 0, alignItems: 'center' },
});
