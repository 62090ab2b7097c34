/*
 * Draws one entry of a college pool's standings on top of the shared row, adding the picks per
 * round, the points, the picked champion and the press that opens the bracket. The caller passes
 * only the ranking item; the entry itself is read from the store by league and roster id, both
 * here and in the champion's part. Whether the tournament has started governs what may be seen:
 * before that, a press only brings an alert, and other people's tiebreakers stay out. The first
 * opening sets a flag in the store that removes the hint from the list's first row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { artwork } from '@/assets/catalogues/general/artwork';
import { showAlert } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { PoolRank } from '@/rules/league';
import { setHasSeenBracketStandingsTutorial } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useLeagueSeason, useLeagueValue } from '../../hooks';
import { SchoolLogo } from '../drawing/school_logo';
import {
  getSchoolColor,
  useHasTournamentStarted,
  useIsOwnEntry,
  useIsSchoolOut,
  useSchools,
} from '../use_bracket';
import { BracketMaxPoints } from './bracket_max_points';
import { BracketScoringTable } from './bracket_scoring_table';
import { ChampionLine } from './champion_line';
import { PoolEntryRow } from './pool_entry_row';
import { getCorrectPerRound } from './rounds';

interface BracketStandingsTeamListItemProps {
  /**
   * Carries the rank, the order and whether the entry has won. Points and picks are not taken from
   * it but from the roster in the store.
   */
  item: PoolRank;
  /** Its place in the list, from 0. */
  index: number;
  /**
   * Together with the item's roster id this finds the entry in the store.
   */
  leagueId: string;
  /** Smaller, and without the champion: above the bracket itself. */
  minMode?: boolean;
  /** Marks the user's own entries. */
  highlight?: boolean;
}

/** One entry of a pool: its place, its owner and its right picks. A press opens the bracket. */
export const BracketStandingsTeamListItem = memo(function BracketStandingsTeamListItem({
  item,
  index,
  leagueId,
  minMode = false,
  highlight = true,
}: BracketStandingsTeamListItemProps) {
  // The memo compares props only. The selectors below still redraw the row when its entry, the
  // league or the theme changes, so the parent needn't pass any of these down.
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const { rosterId } = item;
  // Stays undefined until the league's rosters are loaded. The reads below allow for that: the
  // points fall back to 0 and the champion to none.
  const entry = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  const hasStarted = useHasTournamentStarted(leagueId);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Holds back the warning sign for a missing champion while the league's status is "pre_draft".
  // After that, an entry without a champion is marked as incomplete.
  const isBeforeSeason = useLeagueValue(leagueId, (league) => league?.status === 'pre_draft');
  // The highlight only affects the row's colour. An own entry without it still counts as own for
  // renaming and for its tiebreaker.
  const isMarked = isOwn && highlight;

  // The winner of round 6, the final of a college bracket, is the champion.
  const champion = entry?.metadata?.round_6_winner;
  const points = entry?.settings?.fpts ?? 0;
  const open = () => {
    // Checked before anything else, so a refused press neither sets the tutorial flag nor
    // navigates.
    if (!hasStarted) {
      showAlert({ title: 'Bracket can only be viewed after the tournament begins' });
      return;
    }
    dispatch(setHasSeenBracketStandingsTutorial());
    navigateMain('BracketDetailModal', { leagueId, rosterId });
  };

  // The order of the children matters. The touchable fills the area and comes after the score so
  // that it takes the presses there; the champion's line follows it, and the hint comes last,
  // letting presses through to what lies below. For an entry that hasn't won, the mark is falsy
  // and the shared row shows the place instead.
  return (
    <PoolEntryRow
      item={item}
      leagueId={leagueId}
      isOwn={isOwn}
      minMode={minMode}
      color={isMarked ? theme.orange : undefined}
      mark={
        item.isWinner && (
          <View aria-label="Winner" role="img">
            <Picture size={24} source={artwork.matchup_trophy} />
          </View>
        )
      }
    >
      <View>
        <View style={styles.score}>
          <BracketScoringTable
            hideTotalPoints
            numCorrectPerRound={getCorrectPerRound(entry?.settings ?? undefined)}
          />
          <Center style={[styles.total, { width: isSmallScreen ? 34 : 40 }]}>
            <FixedTextSize>
              <AppText style={styles.points}>{points}</AppText>
            </FixedTextSize>
            {!isBeforeSeason && !champion && (
              <View aria-label="Incomplete" role="img" style={styles.warning}>
                <Icon color={theme.yellow} name="warning" size={12} />
              </View>
            )}
          </Center>
        </View>
        {/* It lies over the figures, which are no part of its name. */}
        <Touchable
          accessibilityLabel={`Open this bracket, ${counted(points, 'point')}`}
          onPress={open}
          style={StyleSheet.absoluteFill}
        />
        {!minMode && (
          <PickedChampion
            leagueId={leagueId}
            rosterId={rosterId}
            isOwn={isOwn}
            hasStarted={hasStarted}
          />
        )}
        {index === 0 && hasStarted && <FirstPressHint />}
      </View>
    </PoolEntryRow>
  );
});

interface PickedChampionProps {
  leagueId: string;
  rosterId: number;
  /**
   * Lets owners see their own tiebreaker before the start.
   */
  isOwn: boolean;
  hasStarted: boolean;
}

/** Whom the entry has picked as champion, its guess of the final's points, and what it can still reach. */
function PickedChampion({ leagueId, rosterId, isOwn, hasStarted }: PickedChampionProps) {
  // Read again from the store, so the row above passes ids and flags instead of the entry.
  const entry = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  const isHidden = useLeagueValue(leagueId, (league) => !!league?.settings.hide_final_pick);
  const schools = useSchools();
  const champion = entry?.metadata?.round_6_winner;
  // Must stay above the early return, since hooks have to run in the same order at each render,
  // even without a champion.
  const isOut = useIsSchoolOut(useLeagueSeason(leagueId) ?? '', champion);
  // With the league's hiding on, the line stays out until the start even for the user's own entry,
  // as ownership isn't asked here.
  if (!champion || (isHidden && !hasStarted)) return null;
  // Other people's guesses appear only after the start. A guess of 140 becomes the note " (TB
  // 140)"; a missing guess or one of 0 leaves the note empty.
  const guess = isOwn || hasStarted ? entry?.settings?.tiebreaker : undefined;
  return (
    <ChampionLine
      isOut={isOut}
      logo={<SchoolLogo color={getSchoolColor(schools[champion])} size={16} team={champion} />}
      note={guess ? ` (TB ${guess})` : ''}
      team={champion}
    >
      {hasStarted && <BracketMaxPoints leagueId={leagueId} rosterId={rosterId} />}
    </ChampionLine>
  );
}

/** Until somebody's bracket has been opened from here. */
function FirstPressHint() {
  const styles = themed.useThemedStyles();
  // The flag lives in the store and not in the row, so opening any bracket removes the hint and it
  // stays away when rows are recycled.
  const isSeen = useAppSelector(({ nativePopup }) => nativePopup.hasSeenBracketStandingsTutorial);
  if (isSeen) return null;
  return (
    <View style={styles.hint}>
      <Center style={styles.hintCircle}>
        <Icon name="hand-left" size={28} />
      </Center>
    </View>
  );
}

/**
 * The hint covers the whole area of score and champion, so its "pointerEvents" of "none" is
 * essential: without it the hint would swallow the very press it asks for. The two-digit suffixes
 * on the colours are hex alpha and need six-digit theme colours before them.
 */
const themed = createThemedStyleSheet((theme) => ({
  score: { flexDirection: 'row' },
  total: {
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: `${theme.lavender}0d`,
  },
  points: {
    ...Fonts.Styles.Body2Bold,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  warning: { position: 'absolute', top: 3, right: 3 },
  hint: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  hintCircle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: theme.orange,
    backgroundColor: `${theme.backgroundCard}cc`,
  },
}));
