/*
 * Shows the sheet on which one line of a player can be chosen and put on the slip. The lines are
 * loaded first, and a table of the leading ones, the cards to choose from and the play button all
 * draw on that one list. The choice is kept in a hook of its own, and the button stands there only
 * while a side is chosen. Playing hands the group and the chosen line id to the slip, and the
 * sheet closes through a callback once that is agreed to. In a low window the scrolling moves from
 * the table to everything below the player.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { closeGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import {
  getFlattenedLineGroupInfo,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  isPromoLine,
  type LineGroup,
} from '@/rules/picks';
import { getPlayerName } from '@/rules/players';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useIsWindowLow } from '@/ui/hooks';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { GrabHandle } from '@/ui/sheets';
import { AppText, FixedTextSize } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PicksService } from '../lines/picks_service';
import { PreGameOverUnderDataHandler } from '../lines/pre_game_over_under_data_handler';
import { OutcomeTriangle } from '../outcome_triangle';
import { putOnSlip } from '../slip/put_on_slip';
import { LastFiveChart } from './last_five_chart';
import { LineGameText } from './line_game_text';
import { PlayerCardWithLineGroups } from './player_card_with_line_groups';
import { nameLine, usePickShares, usePlayerLines } from './player_lines';
import { useLoadRecentGames } from './recent_games';
import { useLineChoice } from './use_line_choice';

export interface PlayerProjectionParams {
  playerId: string;
  /**
   * Passed on to the cards only; neither the loading of the lines nor the play button depends on
   * it.
   */
  leagueId?: string;
  sport: string;
  season: string;
  /**
   * Counts as 'regular' when left out.
   */
  seasonType?: string;
  week?: number;
  /**
   * Limits the lines to these games. When left out, the highlighted line is asked for with the
   * game that the loaded lines name.
   */
  gameIds?: readonly string[];
  /** One of `AnalyticsSources.PicksUpsellSource`. */
  source: string;
}

interface PicksPlayerProjectionProps extends PlayerProjectionParams {
  /**
   * Runs on the close button, and also after a line has been agreed to, so it must do for both.
   */
  onClose: () => void;
}

/**
 * The const assertion keeps this a pair and not a string array of unknown length, so the
 * gradient's type can tell that there are two colours.
 */
const GROUND = [ColorsV2.SQUADS_PURPLE, '#5b2bb5'] as const;

/** A player's lines, of which one can be played at once. It begins with the one that led here. */
export function PicksPlayerProjection({ onClose, ...props }: PicksPlayerProjectionProps) {
  const { playerId, leagueId, sport, season, seasonType = 'regular', week, gameIds } = props;
  const styles = themed.useThemedStyles();
  const { gradients, white } = useAppTheme();
  // On a turned phone it doesn't do that the table alone scrolls.
  const isLow = useIsWindowLow();
  // In a low window everything under the player scrolls as one, and LinesTable then lays out its
  // rows without a scroller. Both have to switch on the same condition, or one scroller would end
  // up inside the other.
  const Offer = isLow ? DragScrollView : View;
  // A player who isn't in the store yet still gets an object with his id, so the name and picture
  // below need no check of their own. The fallback stands outside the selector, since a new object
  // returned from inside would look like a change at every store update.
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]) ?? {
    player_id: playerId,
  };
  const position = player.position ?? undefined;
  // Has to come before the highlighted line, which may need the game found here.
  const offered = usePlayerLines({ sport, playerId, gameIds });
  // Used only for firstKey, the card to begin with. Until a game is given or found, gameIds stays
  // undefined; a game given by the opener wins over the loaded one.
  const highlighted = PicksService.Hooks.useHighlightedLineForPlayer({
    ...{ playerId, position, sport, season, seasonType, week },
    gameIds: gameIds ?? (offered.gameId ? [offered.gameId] : undefined),
  }).data;
  const choice = useLineChoice(offered.lines);
  // Runs from the first render, so the past games needn't wait for the lines that the table is
  // built from.
  useLoadRecentGames(sport, playerId);

  const { group, option } = choice;
  // A suspended line can stay chosen, but its button is disabled and says that the line is paused.
  const isPaused = group?.status === 'suspended';
  // Puts the chosen line on the slip. It does nothing without both a group and a side, which also
  // narrows their types for the lines below.
  const play = async () => {
    if (!group || !option) return;
    const key = getUniqueIdForLineGroup(group);
    // Both maps use the same key, which is how the slip finds the chosen line id that belongs to a
    // group.
    const lines = { lineGroupsMap: { [key]: group }, lineIdsMap: { [key]: option.line_id } };
    // Handed over and not called here, because putOnSlip decides when the lines are agreed to. The
    // global modal is closed before the sheet that lies under it.
    const onAgreed = () => {
      closeGlobalModal();
      onClose();
    };
    // The press is tracked only when putOnSlip resolves to a truthy value, so a line that didn't
    // go on the slip isn't counted as played.
    if (await putOnSlip(lines, { onAgreed }))
      AnalyticsTracker.trackPressPicksUpsellPlay(props.source);
  };

  return (
    <SafeAreaBottomContainer style={styles.sheet}>
      <PreGameOverUnderDataHandler />
      <LinearGradient
        colors={GROUND}
        end={{ x: 1, y: 1 }}
        start={{ x: 0, y: 0 }}
        style={styles.header}
      >
        <AppText color={white} role="heading" style={styles.title}>
          Play a line
        </AppText>
        <GrabHandle />
        <CloseIconButton color={white} onPress={onClose} size={20} style={styles.close} />
      </LinearGradient>
      <View style={styles.player}>
        <PlayerImage
          height={52}
          number={player.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={player.team ?? undefined}
          usePhoto
          width={52}
        />
        <View style={styles.about}>
          <AppText numberOfLines={1} style={styles.name}>
            {getPlayerName(player)}
          </AppText>
          <View style={styles.game}>
            <AppText style={styles.detail}>
              {[position, player.team].filter(Boolean).join(' • ')}
            </AppText>
            {offered.gameId && (
              <LineGameText
                gameId={offered.gameId}
                sport={sport}
                style={styles.detail}
                team={player.team ?? undefined}
              />
            )}
          </View>
        </View>
      </View>
      <Offer style={[styles.offer, isLow && styles.lowOffer]}>
        {offered.isLoading && <LoadingView />}
        {offered.hasFailed && <FailedView isCompact onRetry={offered.retry} />}
        {!offered.isLoading && !offered.hasFailed && offered.lines.length === 0 && (
          <EmptyView
            icon="pause-circle-outline"
            message="They show here as soon as there are any."
            title="No lines right now"
          />
        )}
        {offered.lines.length > 0 && (
          <>
            <LinesTable lines={offered.lines.slice(0, TABLE_ROWS)} playerId={playerId} />
            <PlayerCardWithLineGroups
              leagueId={leagueId}
              lineGroups={offered.lines}
              onSelect={choice.onSelect}
              player={player}
              firstKey={highlighted.lineGroup && getUniqueIdForLineGroup(highlighted.lineGroup)}
              selectedLineGroups={choice.selectedLineGroups}
              selectedLineId={option?.line_id}
            />
            <View style={styles.foot}>
              {/* As high with and without a choice, so that nothing moves from under the finger. */}
              <View style={styles.play}>
                {option ? (
                  <GradientButton
                    disable={isPaused}
                    gradient={gradients.lilac}
                    onPress={play}
                    text={isPaused ? 'LINE IS PAUSED' : 'PLAY THIS LINE'}
                  />
                ) : (
                  <AppText style={styles.legal}>Choose over or under to play a line</AppText>
                )}
              </View>
              <AppText style={styles.legal}>Played for real money. Not offered everywhere.</AppText>
            </View>
          </>
        )}
      </Offer>
    </SafeAreaBottomContainer>
  );
}

/**
 * The table takes the first three lines at most, while the cards get the whole list: of five
 * lines, three have a row and all five a card.
 */
const TABLE_ROWS = 3;

/** What others expect of his main lines, and what he has done. */
function LinesTable({ lines, playerId }: { lines: readonly LineGroup[]; playerId: string }) {
  const styles = themed.useThemedStyles();
  // Asks the same hook as the sheet does, so the rows go without their own scroller exactly when
  // the sheet scrolls.
  const isLow = useIsWindowLow();
  const rows = lines.map((group) => (
    <LineRow group={group} key={getUniqueIdForLineGroup(group)} playerId={playerId} />
  ));
  return (
    <FixedTextSize>
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <AppText style={[styles.column, styles.line]}>LINE</AppText>
          <AppText style={[styles.column, styles.community]}>COMMUNITY</AppText>
          <AppText style={[styles.column, styles.chart]}>LAST FIVE</AppText>
        </View>
        {isLow ? (
          rows
        ) : (
          <DragScrollView style={styles.rows} tabIndex={0}>
            {rows}
          </DragScrollView>
        )}
      </View>
    </FixedTextSize>
  );
}

/**
 * One line of the table: its value and stat, the side that the community leans to, and the bars of
 * the last games.
 */
function LineRow({ group, playerId }: { group: LineGroup; playerId: string }) {
  const styles = themed.useThemedStyles();
  const { lilac, backgroundCard } = useAppTheme();
  // The defaults give the chart and the label plain strings and a number even where the group
  // lacks them; a missing value then reads as 0.
  const { sport = '', wagerType = '', outcomeValue = 0 } = getFlattenedLineGroupInfo(group);
  // May be empty, as when no shares are known. The community cell is rendered regardless and keeps
  // its width, so the chart doesn't shift to the left.
  const shares = usePickShares(nameLine(group));
  // Picks the larger share, and a tie goes to over. With over 38.4 and under 61.6 the row shows
  // the under triangle and 62%; with 50 each it shows over and 50%.
  const isOver = !!shares && shares.over >= shares.under;
  return (
    <View style={[styles.row, styles.divided]}>
      <AppText numberOfLines={1} style={styles.line}>
        <AppText inheritStyles style={styles.value}>
          {outcomeValue}
        </AppText>
        {` ${getShortLabelFromWagerType(sport, wagerType)?.toUpperCase()}`}
      </AppText>
      <View style={styles.community}>
        {shares && (
          <>
            <OutcomeTriangle
              color={toLegible(lilac, backgroundCard)}
              height={11}
              outcome={isOver ? 'over' : 'under'}
              width={14}
            />
            <AppText style={styles.value}>
              {`${Math.round(isOver ? shares.over : shares.under)}%`}
            </AppText>
          </>
        )}
      </View>
      <LastFiveChart
        containerStyle={styles.chart}
        isPromo={isPromoLine(group)}
        outcomeValue={outcomeValue}
        playerId={playerId}
        sport={sport}
        wagerType={wagerType}
      />
    </View>
  );
}

/**
 * The head and the rows share the widths of community (76) and chart (96), and the line column
 * takes what is left, so the captions stand above their cells. The table may shrink, but not below
 * 100: the head of 32 and one row of 68. In the sheet, lowOffer comes after offer in the style
 * list and so lifts its minimum height.
 */
const themed = createThemedStyleSheet((theme) => ({
  // As high as his usual lines: the sheet keeps its height while they load.
  offer: { flexShrink: 1, minHeight: 396 },
  lowOffer: { minHeight: 0 },
  sheet: {
    flexShrink: 1,
    paddingBottom: 8,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  header: { height: 64, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 14 },
  title: Fonts.Styles.Title,
  close: { position: 'absolute', top: 12, right: 8 },
  player: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, paddingLeft: 16 },
  about: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  game: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  table: {
    flexShrink: 1,
    minHeight: 100,
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  head: { height: 32 },
  column: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  divided: { height: 68, borderTopWidth: 1, borderTopColor: theme.gray600 },
  line: { ...Fonts.Styles.Caption1, flex: 1, color: theme.secondaryText },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  community: {
    width: 76,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    textAlign: 'right',
  },
  chart: { width: 96, textAlign: 'right' },
  foot: { gap: 4, paddingTop: 12, paddingHorizontal: 16 },
  play: { height: 55, justifyContent: 'center' },
  legal: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
}));
