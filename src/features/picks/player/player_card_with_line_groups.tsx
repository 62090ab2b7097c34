/*
 * Lets the user pick a side of one of a player's lines, in a strip of fixed height with two
 * states. It starts as a horizontal list of buttons; once a line is picked or opened, the chooser
 * of its sides takes the list's place. The picks belong to the parent, which passes them in and
 * hears of changes through onSelect, while the component itself holds just the key of the opened
 * line. A line barred in the user's area leads to an explanation instead, and fantasy-points lines
 * near the start of the row can carry a hint until it is dismissed.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PromoLineButton } from '@/features/contests/promotions/promo_line_button';
import { NamedSheet, navigateMainNested } from '@/navigation';
import { triggerHaptic } from '@/platform/haptics';
import {
  findOption,
  getFlattenedLineGroupInfo,
  getFullLabelFromWagerType,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  isFantasyPointsWagerType,
  isLineGroupCorrelated,
  isLineGroupDisabledInArea,
  isPromoLine,
  isWagerTypeWithTooltip,
  type LineGroup,
  type PickOutcome,
} from '@/rules/picks';
import { getCachedUserLocation } from '@/state/location';
import { setDismissedMap } from '@/state/native_popup';
import type { Player } from '@/state/player';
import { Avatar } from '@/ui/avatars';
import { CloseIconButton, IconButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText, FixedTextSize } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { TooltipWrapper } from '@/ui/tooltips';
import type { ById } from '@/utils/records';
import { FriendsInParlayAvatars } from '../entries/friends_in_parlay_avatars';
import { useLoadLeagueEntries } from '../entries/use_load_league_entries';
import { OutcomeTriangle } from '../outcome_triangle';

interface PlayerCardWithLineGroupsProps {
  player: Player;
  lineGroups: readonly LineGroup[];
  /** The squad or league in which the card was opened: its members' picks show under the lines. */
  leagueId?: string;
  /** Line-group key → what has been picked so far, of any player. */
  selectedLineGroups: ById<LineGroup>;
  /** The line whose sides show at first, if any. */
  firstKey?: string;
  /** The chosen side of this player's picked line. */
  selectedLineId?: string;
  /** A toggle: the side that is chosen already is taken back. */
  onSelect: (group: LineGroup, outcome: PickOutcome | undefined, lineId?: string) => void;
}

const LABELS: Record<PickOutcome, string> = { over: 'OVER', under: 'UNDER' };
const SIDES: readonly PickOutcome[] = ['over', 'under'];
/**
 * The same key is looked up in dismissedMap and sent with the dismissal, so both uses have to
 * agree.
 */
const FANTASY_HINT = 'overUnderFantasyPointsTooltip';

/**
 * Baseball lines get the full label, those of other sports the short one. Both functions take the
 * same arguments, so the choice is made between the functions themselves.
 */
const getLabel = (sport: string, wagerType?: string) =>
  (sport === 'mlb' ? getFullLabelFromWagerType : getShortLabelFromWagerType)(sport, wagerType);

/** A player's lines in a row. The one that is pressed becomes the choice of its side, in place. */
export function PlayerCardWithLineGroups(props: PlayerCardWithLineGroupsProps) {
  const { lineGroups, selectedLineGroups, onSelect } = props;
  const styles = themed.useThemedStyles();
  useLoadLeagueEntries(props.leagueId);
  // null once it was closed.
  const [ownKey, setOpenedKey] = useState<string | null>();
  // undefined means that the user has opened or closed nothing yet, and firstKey applies. null has
  // to be told apart from it: falling back to firstKey after a close would open that line again at
  // once.
  const openedKey = ownKey === undefined ? props.firstKey : ownKey;
  const find = (isWanted: (key: string) => boolean) =>
    lineGroups.find((group) => isWanted(getUniqueIdForLineGroup(group)));
  // A picked line goes before the opened one: with b picked and a opened, the sides of b show. A
  // key that belongs to none of this player's lines finds nothing, and the list is shown.
  const inHand = find((key) => key in selectedLineGroups) ?? find((key) => key === openedKey);

  if (inHand) {
    const { selectedLineId } = props;
    // A line that is opened but not picked has no option with the selected id, so chosen is
    // undefined.
    const chosen = inHand.options.find(({ line_id }) => line_id === selectedLineId)?.outcome;
    // Serves the two sides and the cross alike. The cross passes the side already chosen, which
    // onSelect, being a toggle, takes back; with no side chosen it passes undefined, and the line
    // is merely closed. The key is set to null in each case, so that a pick taken back returns the
    // user to the list. After a new pick the sides stay in view because the line is then found in
    // selectedLineGroups.
    const choose = (outcome: PickOutcome | undefined) => {
      if (outcome) onSelect(inHand, outcome, selectedLineId);
      setOpenedKey(null);
    };
    return (
      <View style={styles.row}>
        <SideChooser chosen={chosen} group={inHand} onChoose={choose} />
      </View>
    );
  }
  return (
    <ScrollView
      contentContainerStyle={styles.list}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      {lineGroups.map((group, index) => {
        // One key serves the React list, the opened line and the lookup in selectedLineGroups, so
        // it must come from the same function throughout.
        const key = getUniqueIdForLineGroup(group);
        return (
          <LineButton
            {...props}
            group={group}
            isInSight={index < IN_SIGHT}
            key={key}
            onOpen={() => setOpenedKey(key)}
          />
        );
      })}
    </ScrollView>
  );
}

interface SideChooserProps {
  group: LineGroup;
  chosen: PickOutcome | undefined;
  onChoose: (outcome: PickOutcome | undefined) => void;
}

function SideChooser({ group, chosen, onChoose }: SideChooserProps) {
  const styles = themed.useThemedStyles();
  const { primaryText, secondaryText, lilac, gray400 } = useAppTheme();
  const [isExplained, setIsExplained] = useState(false);
  const { sport = '', wagerType = '', outcomeValue } = getFlattenedLineGroupInfo(group);
  // Both sides of a suspended line are dimmed and disabled, and "Paused" replaces the label. The
  // cross stays enabled, so the chooser can still be left.
  const isPaused = group.status === 'suspended';

  // Disabled too, though not dimmed, is a side for which the line has no option: a line with just
  // an over still shows its under. This is called as a plain function; used as a component, it
  // would be a new type on each render and its buttons would be remounted.
  const side = (outcome: PickOutcome) => (
    <OptionPressable
      disabled={isPaused || !findOption(group, outcome)}
      kind="checkbox"
      onPress={() => onChoose(outcome)}
      selected={outcome === chosen}
      style={[styles.side, outcome === chosen && styles.chosen, isPaused && styles.dim]}
    >
      <OutcomeTriangle
        color={outcome === chosen ? lilac : gray400}
        height={14}
        outcome={outcome}
        width={18}
      />
      <AppText style={styles.sideLabel}>{LABELS[outcome]}</AppText>
    </OptionPressable>
  );

  // The sheet stays in the tree and follows isExplained, so the info button and the sheet's own
  // closing need only set that flag.
  return (
    <FixedTextSize>
      <View style={styles.chooser}>
        <CloseIconButton
          color={primaryText}
          onPress={() => onChoose(chosen)}
          size={20}
          style={styles.cross}
        />
        <AppText numberOfLines={2} style={styles.period}>
          {'FULL\nGAME'}
        </AppText>
        <View style={styles.pill}>
          {side('over')}
          <View style={styles.middle}>
            <AppText numberOfLines={1} style={styles.value}>
              {outcomeValue}
            </AppText>
            <View style={styles.stat}>
              <AppText numberOfLines={2} style={styles.label}>
                {isPaused ? 'Paused' : getLabel(sport, wagerType)}
              </AppText>
              {isWagerTypeWithTooltip(sport, wagerType) && (
                <IconButton
                  color={secondaryText}
                  label="What counts"
                  name="information-circle-outline"
                  onPress={() => setIsExplained(true)}
                  size={14}
                  style={styles.info}
                />
              )}
            </View>
          </View>
          {side('under')}
        </View>
      </View>
      <NamedSheet
        name="wager_type_info_modal"
        onClose={() => setIsExplained(false)}
        params={{ sport, wagerType }}
        visible={isExplained}
      />
    </FixedTextSize>
  );
}

/**
 * Each button receives the card's props whole, since it weighs its line against the picks made so
 * far, of any player.
 */
interface LineButtonProps extends PlayerCardWithLineGroupsProps {
  group: LineGroup;
  /** Without a scroll, so that a hint can point to it. */
  isInSight: boolean;
  onOpen: () => void;
}

/**
 * Takes the place of opening a line that is barred where the user is. Such a button is dimmed but
 * stays pressable, so that the reason can be shown.
 */
const explainArea = () =>
  navigateMainNested('PicksLocationAvailabilityModal', 'LocationAvailabilityCheckScreen', {
    variant: 'unsupported-line',
  });

function LineButton(props: LineButtonProps) {
  const { group, player, leagueId, selectedLineGroups, onOpen } = props;
  const styles = themed.useThemedStyles();
  const place = useAppSelector(getCachedUserLocation);
  const players = useAppSelector((state) => state.player.playerInfoMap);
  const key = getUniqueIdForLineGroup(group);
  const { sport = '', wagerType = '', outcomeValue } = getFlattenedLineGroupInfo(group);
  const isOffered = !isLineGroupDisabledInArea(group, place);
  const isPromoted = isPromoLine(group);
  // Judged against everything in selectedLineGroups, so a pick made on another player can block
  // this line. A correlated line is dimmed like one barred by area, but it can't be pressed at
  // all, and this holds even when both apply.
  const isCorrelated = isLineGroupCorrelated(group, player, selectedLineGroups, players);
  const open = () => {
    triggerHaptic('impactMedium');
    onOpen();
  };
  // Built once, because it is shown either bare or inside the hint.
  const label = (
    <AppText numberOfLines={1} style={styles.label}>
      {getLabel(sport, wagerType)}
    </AppText>
  );
  // A promoted line brings its own button, so it goes without the pill's style, the label and the
  // hint. What stands below depends on leagueId: with one, the picks of friends on this line;
  // without one, the user's own mark.
  return (
    <FixedTextSize>
      <View style={styles.item}>
        <Touchable
          disabled={isCorrelated}
          onPress={isOffered ? open : explainArea}
          style={[!isPromoted && styles.line, (isCorrelated || !isOffered) && styles.dim]}
        >
          {isPromoted ? (
            <PromoLineButton
              isSelected={key in selectedLineGroups}
              lineGroupId={key}
              sport={group.sport}
            />
          ) : (
            <AppText style={styles.lineValue}>{outcomeValue}</AppText>
          )}
          {isPromoted ? null : props.isInSight && isFantasyPointsWagerType(wagerType) ? (
            <FantasyHint sport={sport} wagerType={wagerType}>
              {label}
            </FantasyHint>
          ) : (
            label
          )}
        </Touchable>
        {leagueId ? (
          <FriendsInParlayAvatars
            avatarOffset={12}
            avatarWidth={16}
            gameId={group.game_id}
            isHideBorder
            leagueId={leagueId}
            maxNumAvatars={4}
            outcomes={SIDES}
            playerId={player.player_id}
            showExtraCount
            wagerType={wagerType}
          />
        ) : (
          <OwnMark isChosen={key in selectedLineGroups} />
        )}
      </View>
    </FixedTextSize>
  );
}

/** Where nobody else's picks can show: the user's own, or the mark of the picks. */
function OwnMark({ isChosen }: { isChosen: boolean }) {
  const { lilac } = useAppTheme();
  const user = useAppSelector(({ auth }) => auth.user);
  return isChosen ? (
    <Avatar avatar={user?.avatar} displayName={user?.display_name} noBorder width={16} />
  ) : (
    <Icon color={lilac} name="flash" size={12} />
  );
}

interface FantasyHintProps {
  sport: string;
  wagerType: string;
  children: ReactNode;
}

/** Tells a newcomer once how the points of such lines are counted. */
function FantasyHint({ sport, wagerType, children }: FantasyHintProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const isDismissed = useAppSelector(({ nativePopup }) => nativePopup.dismissedMap[FANTASY_HINT]);
  const [isClosed, setIsClosed] = useState(false);
  // isClosed hides this hint at once, without waiting for the store, while dismissedMap hides it
  // on the other lines as well. The return stands below all the hooks because their order must not
  // change between renders.
  if (isDismissed || isClosed) return children;
  const close = () => {
    setIsClosed(true);
    dispatch(setDismissedMap(FANTASY_HINT));
  };
  const openRules = () => {
    close();
    const modalParams = { sport, wagerType };
    // The hint is closed first and the rules are opened half a second later, which gives the
    // tooltip time to go before the modal comes up.
    setTimeout(
      () =>
        openGlobalModal({ modal: 'wager_type_info_modal', modalPosition: 'bottom', modalParams }),
      500,
    );
  };
  // visible is constant: the tooltip shows whenever this point is reached, and goes when the early
  // return above leaves the wrapper out.
  return (
    <TooltipWrapper
      delay={600}
      disableOpenOnPress
      height={116}
      onClose={close}
      showCloseIcon
      tooltip={
        <View style={styles.hint}>
          <AppText style={styles.hintTitle}>Total Fantasy Points</AppText>
          <AppText style={styles.hintText}>
            The scoring for fantasy points is based on Tavolen's scoring system
          </AppText>
          <Touchable hitSlop={8} onPress={openRules}>
            <AppText style={styles.hintLink}>{'CHECK SCORING RULES >'}</AppText>
          </Touchable>
        </View>
      }
      visible
      width={300}
    >
      {children}
    </TooltipWrapper>
  );
}

/**
 * Shared by the list and the chooser, so that switching between them doesn't shift what lies
 * below. The pill is 4 lower, at 58, and its radius of 31 is more than half of that, which rounds
 * its ends fully.
 */
const HEIGHT = 62;
/**
 * Indexes 0 to 3 count as in sight. Four ordinary buttons of 72 with three gaps of 8, after the
 * padding of 16, end at 328; a fifth could lie beyond the edge of a narrow screen, where a hint
 * would point at nothing visible.
 */
const IN_SIGHT = 4;

/**
 * The row sets flexGrow to 0 because a ScrollView grows to fill its parent by default. Each side
 * has a transparent border from the start, so that choosing it changes the border's colour without
 * changing the layout.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexGrow: 0, height: HEIGHT },
  list: { gap: 8, paddingHorizontal: 16 },
  item: { alignItems: 'center', gap: 4 },
  line: {
    width: 72,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  dim: { opacity: 0.5 },
  lineValue: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    lineHeight: 18,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
  chooser: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
  },
  cross: { backgroundColor: theme.backgroundCard },
  period: {
    ...Fonts.Styles.Overline,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  pill: {
    flex: 1,
    height: HEIGHT - 4,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    borderRadius: HEIGHT / 2,
    backgroundColor: theme.backgroundCard,
  },
  side: {
    flexGrow: 1,
    flexBasis: 64,
    maxWidth: 96,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 1,
    borderRadius: HEIGHT / 2,
    borderColor: 'transparent',
  },
  chosen: { borderColor: theme.lilac, backgroundColor: ColorsV2.SQUADS_MEDIUM_PURPLE },
  sideLabel: { ...Fonts.Styles.Overline, color: theme.primaryText },
  middle: { flexGrow: 1, flexBasis: 72, alignItems: 'center' },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    lineHeight: 25,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  stat: { flexDirection: 'row', alignItems: 'center' },
  info: { minWidth: 18, minHeight: 18 },
  hint: {
    flex: 1,
    gap: 6,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ColorsV2.APP_GREY_600,
  },
  hintTitle: { ...Fonts.Styles.TextCtaLarge, color: theme.white },
  hintText: { ...Fonts.Styles.Body3, color: theme.white },
  hintLink: { ...Fonts.Styles.Menu, color: theme.white },
}));
