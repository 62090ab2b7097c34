/*
 * Draws a matchup as one row for each position that the league plays, with a starter card on
 * either side and the position's badge over the gap between them. The cards get only ids and a
 * position, and read their own data from the store. Placeholders stand in for the rows while the
 * week loads for the first time.
 */
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { useAppSelector } from '@/core/store';
import { getLolPositions } from '@/rules/lol';
import { Picture } from '@/ui/images';
import { InTurn } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import type { MatchupRowsProps } from '../../matchups/rows/lineup_rows';
import { canAddUpWeek } from '../../matchups/totals/matchup_totals';
import { LolFastFiveBannerMatchup } from '../champions/lol_fast_five_banner_matchup';
import { LolCardsLoading } from './lol_cards_loading';
import { LolStarterCard } from './lol_starter_card';

/**
 * The badge is wider than the gap of 8 between the cards, so it covers (32 - 8) / 2 = 12 of each.
 * Cards have to keep text out of that corner.
 */
const BADGE_SIZE = 32;
/**
 * Holds a row's place until InTurn draws it, so that the list keeps roughly its length; real rows
 * grow with their matches.
 */
const USUAL_HEIGHT = 200;

/** Two League of Legends teams, position by position. */
export function LolMatchupPositionRows(props: MatchupRowsProps) {
  const { leagueId, week, rosterId1, rosterId2, isLoading, weekSelector } = props;
  const styles = themed.useThemedStyles();
  // Used only to ask whether a position is played: the order comes from getLolPositions, and a
  // position that the league lists twice still gets one row. Without a league there are no rows.
  const slots = useLeagueValue(leagueId, (league) => league?.roster_positions) ?? [];
  const isHeld = useAppSelector((state) => canAddUpWeek(state, leagueId, week));
  // A reload of a week that is already held keeps its cards on screen; only a first load swaps
  // them for placeholders.
  const isComing = isLoading && !isHeld;
  return (
    <View style={styles.rows}>
      {weekSelector && (
        <>
          <View style={styles.week}>{weekSelector}</View>
          <LolFastFiveBannerMatchup leagueId={leagueId} />
        </>
      )}
      {isComing && <LolCardsLoading isMatchup />}
      {getLolPositions()
        .filter((position) => !isComing && slots.includes(position))
        .map((position) => (
          <InTurn key={position} placeholder={<View style={styles.room} />}>
            <View style={styles.row}>
              {[rosterId1, rosterId2].map((rosterId, side) => (
                <LolStarterCard
                  leagueId={leagueId}
                  week={week}
                  rosterId={rosterId}
                  position={position}
                  flipped={side === 1}
                  // Another matchup begins with its own matches open.
                  key={`${week} ${rosterId} ${side}`}
                />
              ))}
              <View style={styles.middle}>
                <View aria-label={position} role="img" style={styles.badge}>
                  <Picture size={20} source={getLolPositionIcon(position, true)} />
                </View>
              </View>
            </View>
          </InTurn>
        ))}
    </View>
  );
}

/**
 * The middle layer spans the whole row on top of both cards, so without pointerEvents 'none' it
 * would take the taps meant for their upper part.
 */
const themed = createThemedStyleSheet((theme) => ({
  rows: { gap: 12, paddingHorizontal: 12, paddingTop: 12 },
  week: { alignItems: 'center', marginVertical: -8 },
  room: { height: USUAL_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  middle: {
    position: 'absolute',
    top: 8,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundBase,
  },
}));
