/*
 * Turns the fetched minis into sections, one for each category that has any, and gives the first
 * featured mini a view of its own above the rows. Failure is looked at first, then loading, then
 * emptiness, so the groups are built from a list that has arrived. The saved minis are read once
 * at mount, so saving one changes the order after a remount and not before.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { MiniCategory } from '@/core/services';
import { useAppDispatch, useAppStore } from '@/core/store';
import { viewMinis } from '@/state/mini';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { ShimmerPlaceholder } from '@/ui/loading';
import { PlainSkeleton } from '@/ui/loading/skeleton_parts';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { MiniTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { useThirdPartyDevModeEnabled } from '../developer/third_party';
import { FeaturedMini } from './featured_mini';
import { MiniCard } from './mini_card';
import { groupMinis } from './mini_groups';
import { type ListedMini, useMiniList } from './version_map';

const SOURCE = 'minis_tab';

/** Every mini that the user can open, by category. Once he has seen them, their dots are due no more. */
export function MinisListContainer() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { miniList, environment, isLoaded, hasFailed, retry } = useMiniList();
  const isDeveloper = useThirdPartyDevModeEnabled();
  // What is saved during a visit moves up only for the next one.
  const { getState } = useAppStore();
  // Read from the store in the initializer and not through a selector: saving a mini then doesn't
  // reorder the rows while the user is looking at them. The key that the screen changes between
  // visits is what makes this run again.
  const [saved] = useState(() => getState().mini.savedMinis);
  const isTestCDN = !!environment.isMiniTestCDN;

  // As a hook this has to stand before the early returns. It hands over the whole list, including
  // minis that the grouping leaves out, such as embedded ones. An empty list, as there is before
  // the fetch ends, is not reported.
  useEffect(() => {
    if (miniList.length > 0) dispatch(viewMinis(miniList));
  }, [dispatch, miniList]);

  // A failed first load leaves isLoaded false as well, so this has to come before the skeleton,
  // which would otherwise stay up for good and offer no way to retry.
  if (hasFailed) {
    return (
      <FailedView
        message="Check your connection and try again."
        onRetry={() => void retry()}
        title="The minis didn’t load"
      />
    );
  }
  if (!isLoaded) return <MinisSkeleton />;

  const groups = groupMinis(miniList, { saved, isDeveloper });
  // A map can have loaded and still give no group, for instance when it holds nothing but embedded
  // minis and the user is no developer.
  if (groups.length === 0) {
    return (
      <EmptyView
        icon="game-controller"
        message="New ones show up here by themselves."
        title="No minis yet"
      />
    );
  }

  const drawCard = (mini: ListedMini) => (
    <MiniCard
      disabled={mini.category === MiniCategory.COMING_SOON}
      isTestCDN={isTestCDN}
      mini={mini}
      source={SOURCE}
    />
  );
  return (
    <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
      {groups.map(({ category, minis }, index) => {
        // Saved minis come first in a group, so if the host lists A and B as featured and B is
        // saved, B gets the large view and A becomes a row. In other categories this is undefined,
        // and the filter below keeps every mini.
        const featured = category === MiniCategory.FEATURED ? minis[0] : undefined;
        const rows = minis.filter((mini) => mini !== featured);
        // With a single featured mini there are no rows, and the card is left out with them. Lines
        // stand between rows only: three rows have two.
        const group = (
          <View style={styles.group}>
            {featured && <FeaturedMini isTestCDN={isTestCDN} mini={featured} source={SOURCE} />}
            {rows.length > 0 && (
              <View style={styles.card}>
                {rows.map((mini, row) => (
                  <View key={mini.id}>
                    {row > 0 && <View style={styles.line} />}
                    {drawCard(mini)}
                  </View>
                ))}
              </View>
            )}
          </View>
        );
        // Empty categories are gone from the groups, so the hint goes by index and hangs on
        // whichever section is on top, not on a certain category.
        return (
          <View key={category}>
            <SectionHeaderRow containerStyle={styles.heading} title={category} />
            {index === 0 ? <FirstHint>{group}</FirstHint> : group}
          </View>
        );
      })}
    </ScrollView>
  );
}

/** On the first visit the list's beginning says what minis are. */
const FirstHint = ({ children }: { children: ReactNode }) => (
  <SequentialTabTooltip
    height={84}
    tooltipBackgroundColor="#8a3a17"
    tooltipBorderColor="#8a3a17"
    tooltipKey="minis"
    tooltipSequenceNumber={MiniTooltipSequenceNumber.SportsAddons}
    tooltipText="They know your leagues, and ask before they see your email or phone."
    tooltipTitle="Small apps, for your leagues"
    useModalTooltipWrapper
    width={useAppWindowDimensions().width - 20}
  >
    {children}
  </SequentialTabTooltip>
);

/**
 * Shares the padding, heading and card styles with the real list, so that little moves when the
 * minis arrive.
 */
function MinisSkeleton() {
  const styles = themed.useThemedStyles();
  const { gray600 } = useAppTheme();
  // Without a radius the ends are fully round: a bar of height 12 gets 6. The square of 32 passes
  // 8, or it would turn into a circle.
  const drawBar = (width: number, height: number, borderRadius?: number) => (
    <ShimmerPlaceholder
      borderRadius={borderRadius ?? height / 2}
      color={gray600}
      height={height}
      width={width}
    />
  );
  // The widths double as keys, so they must differ from each other.
  return (
    <PlainSkeleton style={styles.list}>
      <SectionHeaderRow containerStyle={styles.heading} title={MiniCategory.SPORTUTILITY} />
      <View style={styles.card}>
        {[110, 130].map((width) => (
          <View key={width} style={styles.loadingRow}>
            {drawBar(32, 32, 8)}
            <View style={styles.loadingLines}>
              {drawBar(width, 12)}
              {drawBar(width + 50, 10)}
            </View>
          </View>
        ))}
      </View>
    </PlainSkeleton>
  );
}

/**
 * The line's margin of 64 is where the text of a loading row begins: 16 of padding, 32 for the
 * square and 16 of gap.
 */
const themed = createThemedStyleSheet((theme) => ({
  list: { padding: 16, paddingTop: 8, paddingBottom: 32 },
  heading: { minHeight: 40, marginTop: 8, paddingHorizontal: 0 },
  group: { gap: 12 },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  line: { height: 1, marginLeft: 64, backgroundColor: theme.gray600 },
  loadingRow: { height: 64, flexDirection: 'row', alignItems: 'center', gap: 16, paddingLeft: 16 },
  loadingLines: { gap: 8 },
}));
