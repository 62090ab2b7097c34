/*
 * Renders one line of a player: form on the left, selector on the right. The line group is
 * flattened into its ids and value, and a live stat, if there is one, takes the place of the
 * recent-form chart. The slip decides which pick shows as held and whether another pick there
 * rules this line out, while the user's area can bar it separately. A promoted line gets a taller,
 * outlined row with a strip above it that shows the value before the promotion, fetched by its own
 * small component.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector, useAppStore } from '@/core/store';
import {
  getFlattenedLineGroupInfo,
  getUniqueIdForLineGroup,
  isLineGroupDisabledInArea,
  isPromoLine,
  type LineGroup,
} from '@/rules/picks';
import { getIsLocationBlocked } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PicksLineSelector } from '../../board/picks_line_selector';
import { findHeldGroup, findHeldLineId, findRival } from '../../board/players/wager_controls';
import { PicksService } from '../../lines/picks_service';
import { LastFiveChart } from '../../player/last_five_chart';
import { useSlip } from '../../slip/slip_context';
import { useCurrentStat } from './carousel_game';

/**
 * A minimum, not a fixed height: the row grows if its content needs more.
 */
export const ROW_HEIGHT = 68;
/**
 * The extra 18 over a plain row makes room for the offer strip above the line.
 */
const PROMOTED_ROW_HEIGHT = 86;

/** What the slip holds of a line's player, and whose pick there the line can't go with. */
function usePick(lineGroup: LineGroup) {
  // The store itself is taken, not a selected value, so that the slip selector below can read
  // players at the moment it runs.
  const store = useAppStore();
  const { subjectId = '', sport = '', subject } = getFlattenedLineGroupInfo(lineGroup);
  // This comes before the line id, which is looked up within the held group found here.
  const held = useSlip((slip) => findHeldGroup(slip, sport, subjectId));
  const heldLineId = useSlip((slip) => findHeldLineId(slip, held));
  const rival = useSlip((slip) => {
    const players = store.getState().player.playerInfoMap;
    // The loaded player record wins over the subject that came with the line. With neither, team
    // and position stay undefined and the lookup still runs.
    const { team, position } = players[sport]?.[subjectId] ?? subject ?? {};
    return findRival(lineGroup, { player_id: subjectId, team, position }, slip, players);
  });
  return { held, heldLineId, rival };
}

/** One line of a player, to be picked beside what he has reached of it, or did of late. */
export function PlayerLinesCarouselRow({ lineGroup }: { lineGroup: LineGroup }) {
  const styles = themed.useThemedStyles();
  const {
    outcomeValue,
    wagerType,
    subjectId = '',
    sport = '',
  } = getFlattenedLineGroupInfo(lineGroup);
  // Undefined means no live stat to show and lets the chart in; a stat of 0 still counts and is
  // shown as 0.
  const current = useCurrentStat(lineGroup);
  const { held, heldLineId, rival } = usePick(lineGroup);
  // The area is checked only while location isn't blocked; with a blocked location the line is not
  // marked as unsupported here. The selector returns a boolean, so a new location redraws the row
  // only if the answer flips.
  const isBarred = useAppSelector(
    (state) =>
      !getIsLocationBlocked(state) &&
      isLineGroupDisabledInArea(lineGroup, getCachedUserLocation(state)),
  );
  const isPromoted = isPromoLine(lineGroup);
  return (
    <View style={[styles.row, isPromoted && styles.promoted]}>
      {isPromoted && (
        <View style={styles.offer}>
          <Picture size={16} source={AppImages.discount_badge_orange_2} />
          <AppText style={styles.sale}>ON SALE</AppText>
          <UsualValue lineGroup={lineGroup} />
        </View>
      )}
      <View style={styles.line}>
        <View style={styles.form}>
          {current !== undefined ? (
            <AppText style={styles.reached}>{current}</AppText>
          ) : (
            wagerType && (
              <LastFiveChart
                isPromo={isPromoted}
                outcomeValue={outcomeValue ?? 0}
                playerId={subjectId}
                sport={sport}
                wagerType={wagerType}
              />
            )
          )}
        </View>
        <View style={styles.selector}>
          <PicksLineSelector
            buttonSizes={BUTTONS}
            disabled={!!rival}
            isGameSelected
            isUnsupportedInArea={isBarred}
            lineGroup={lineGroup}
            notice={rival && `Not with ${rival}`}
            selectedLineGroup={held}
            selectedLineId={heldLineId}
            source={AnalyticsSources.ContestEntryAddPlayerSource.Expanded}
          />
        </View>
      </View>
    </View>
  );
}

const BUTTONS = { width: 56, height: 48, triangle: 15 };

/**
 * A component of its own, mounted for promoted lines only, so plain rows never call the promotion
 * hook. Until the original line is there, or if its value is missing or 0, nothing is drawn.
 */
function UsualValue({ lineGroup }: { lineGroup: LineGroup }) {
  const styles = themed.useThemedStyles();
  const key = getUniqueIdForLineGroup(lineGroup);
  const { data } = PicksService.Hooks.usePromoLineGroup(lineGroup.sport, key);
  const value = data?.original && getFlattenedLineGroupInfo(data.original).outcomeValue;
  return value ? <AppText style={styles.usual}>{value}</AppText> : null;
}

/**
 * The promoted style is laid over the row style. Its margin 4, border 1 and padding 7 add up to
 * the plain row's margin of 12, so contents of both kinds line up. It must name the bottom colour
 * again, because the row's more specific borderBottomColor would otherwise beat borderColor.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: ROW_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.gray600,
  },
  promoted: {
    minHeight: PROMOTED_ROW_HEIGHT,
    marginHorizontal: 4,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderBottomColor: theme.orange,
    borderColor: theme.orange,
    borderRadius: 12,
  },
  offer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  sale: { ...Fonts.Styles.Overline, color: theme.orange },
  usual: { ...Fonts.Styles.Body3, textDecorationLine: 'line-through', color: theme.orange },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  form: { width: 96, alignItems: 'center' },
  selector: { flex: 1 },
  reached: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    fontVariant: ['tabular-nums'],
    color: theme.white,
  },
}));
