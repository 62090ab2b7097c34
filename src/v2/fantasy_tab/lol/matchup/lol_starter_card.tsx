/*
 * Draws one starter's card for a team, week and position: the player, his points, the pick and ban
 * tiles, and a row for each match. The card's data comes from the store through getLolSide, and
 * findOwnChoice decides which tile, if either, the user may press. Only the matches that the user
 * has folded or unfolded are kept as local state. Tiles, points and player open modals or the
 * player card and change nothing here themselves.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { type RootState, useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getPlayerName } from '@/rules/players';
import { formatPoints } from '@/rules/scoring';
import { getIsWeekComplete, getMyRosterId, getRosterMatchup } from '@/state/league';
import { getLolSide, type LolCard } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { ChangeGlow } from '@/ui/loading';
import { PlayerImage } from '@/ui/player_image';
import { AppText, AutoShrinkText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '../../hooks';
import { canAddUpWeek } from '../../matchups/totals/matchup_totals';
import { LolFlyingStatOverlay } from '../champions/lol_flying_stat_overlay';
import { LolChampionTile } from './lol_champion_tile';
import { LolMatchScheduleRow } from './lol_match_schedule_row';
import { getSideColor } from './side_look';

/**
 * Everything but flipped says whose card it is and is passed on together to find the user's
 * choice.
 */
interface LolStarterCardProps {
  leagueId: string;
  week: number;
  /** Whose player it shows; nobody's in a week without an opponent. */
  rosterId: number | undefined;
  /**
   * The key under which the side's cards are held; a position without an entry shows the empty
   * card.
   */
  position: string;
  /** For the team on the right, whose lines run from its own edge. */
  flipped: boolean;
}

/**
 * The photo and the dashed ring of an empty place share this size, so both kinds of card begin
 * with a row of the same height.
 */
const PHOTO_SIZE = 40;

/** The user picks for his own players, and bans for those whom they meet. */
function findOwnChoice(
  state: RootState,
  { leagueId, week, rosterId }: Pick<LolStarterCardProps, 'leagueId' | 'week' | 'rosterId'>,
): 'pick' | 'ban' | undefined {
  // Undefined for somebody without a team in this league, who then gets no choice on any card.
  const ownId = getMyRosterId(state, leagueId);
  const { opponentLeg } = getRosterMatchup(state, leagueId, week, ownId);
  if (!ownId || !rosterId || !opponentLeg) return undefined;
  // Who had no match in a week that is over can't be picked for either.
  if (getIsWeekComplete(state, leagueId, week)) return undefined;
  // If the user's team 3 meets team 5 this week, a card of team 3 gives 'pick', one of team 5
  // gives 'ban', and one of team 7 gives nothing.
  if (rosterId === ownId) return 'pick';
  return opponentLeg.roster_id === rosterId ? 'ban' : undefined;
}

/** A starter's week: his champions, his points, and each of his matches. It needs a loaded week. */
export function LolStarterCard({ flipped, ...place }: LolStarterCardProps) {
  const { leagueId, week, rosterId, position } = place;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const sport = useLeagueSport(leagueId) ?? '';
  // Typed as possibly undefined because the lookup by position can miss, which the type of an
  // index access need not show.
  const card: LolCard | undefined = useAppSelector(
    (state) => getLolSide(state, leagueId, week, rosterId).cards[position],
  );
  // The result is a plain string or undefined, so changes in the store render the card again only
  // when the choice itself changes.
  const choice = useAppSelector((state) => findOwnChoice(state, place));
  // Without the week's matches, nobody can say that he has none.
  const isHeld = useAppSelector((state) => canAddUpWeek(state, leagueId, week));
  // Holds only what the user pressed, by match id. A match without an entry follows the default,
  // which can still move on to another match.
  const [pressed, setPressed] = useState<Partial<Record<string, boolean>>>({});
  const player = card?.player;
  const line = [styles.line, flipped && styles.flipped];
  const aligned = flipped && styles.right;

  // Covers both a missing card and a card without a player, and has to stay below the hooks, which
  // must run in the same order on every render. The place counts for 0 points, which is written
  // out here and not left as a dash.
  if (!card || !player) {
    return (
      <View style={styles.card}>
        <View style={[line, styles.person]}>
          <View style={styles.nobody}>
            <Icon color={theme.gray400} name="person" size={20} />
          </View>
          <AppText style={[styles.missing, aligned]}>No player</AppText>
        </View>
        <View style={[line, styles.noMatch]}>
          <AppText style={styles.detail}>No match</AppText>
          <AppText style={[styles.detail, styles.nothing]}>{formatPoints(0)}</AppText>
        </View>
      </View>
    );
  }

  const { matches, liveMatchId, defaultMatchId, substitute } = card;
  // A dash means that nothing can be said yet: the week isn't held or the player hasn't started. A
  // starter who has played and scored nothing shows a formatted 0 instead.
  const points = isHeld && card.hasStarted ? formatPoints(card.adjustedPoints) : '-';
  // Before the first match there is nothing to unfold.
  const first = card.hasStarted ? liveMatchId || defaultMatchId : '';
  // A press outweighs the default, and ?? keeps a stored false. If match B is live, B is open and
  // A closed; once C is live, C opens and B closes by itself, unless the user had pressed either
  // of them.
  const isOpen = (matchId: string) => pressed[matchId] ?? matchId === first;
  // Stores the opposite of what is shown, not of what is stored, so the first press on a match
  // that is open by default closes it.
  const toggle = (matchId: string) => setPressed({ ...pressed, [matchId]: !isOpen(matchId) });
  const { player_id: playerId, team } = player;
  // Returns the handler instead of opening the modal at once, so that it can be built while
  // rendering: choose(true) for a pick, choose(false) for a ban.
  const choose = (isPick: boolean) => () =>
    openGlobalModal({
      modal: 'lol_pick_ban',
      modalParams: { leagueId, playerId, round: week, position, isPick },
    });
  // Choosing ends when the player's first match starts, and waits until the week is held, because
  // hasStarted can't be relied on before that. Without a choice the tiles get no onPress.
  const open = card.hasStarted || !isHeld ? undefined : choice;

  // The ban is made by the opposing team, so its tile takes the colour of the other side, while
  // the pick has that of the player's own. The score breakdown stays disabled until there are
  // points to explain. "No match" is shown only for a held week, as an empty list may otherwise
  // just mean that the matches haven't arrived.
  return (
    <View style={styles.card}>
      <Touchable
        onPress={() => openPlayerCard({ playerId, team, leagueId, sport })}
        style={[line, styles.person]}
      >
        <PlayerImage
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={PHOTO_SIZE}
        />
        <View style={[styles.names, flipped ? styles.clearLeft : styles.clearRight]}>
          <TightText style={[styles.name, aligned]}>{getPlayerName(player)}</TightText>
          <TightText style={[styles.detail, aligned]}>
            {[team, substitute && `↪ ${getPlayerName(substitute)}`].filter(Boolean).join(' · ')}
          </TightText>
        </View>
      </Touchable>
      <View style={[line, styles.figures]}>
        <Touchable
          disabled={!card.hasStarted}
          onPress={() =>
            openGlobalModal({
              modal: 'lol_score_breakdown',
              modalParams: { leagueId, week, rosterId, playerId },
            })
          }
          style={styles.totals}
        >
          <FixedTextSize>
            <AutoShrinkText
              style={[styles.points, !card.hasStarted && styles.waiting, aligned]}
              text={points}
            />
            {card.hasStarted && (
              <AppText style={[styles.detail, aligned]}>{formatPoints(card.basePoints)}</AppText>
            )}
          </FixedTextSize>
          <ChangeGlow of={points} />
        </Touchable>
        <LolChampionTile
          color={getSideColor(theme, flipped)}
          heroId={card.pick}
          kind="Pick"
          onPress={open === 'pick' ? choose(true) : undefined}
          sport={sport}
        />
        <LolChampionTile
          color={getSideColor(theme, !flipped)}
          heroId={card.ban}
          kind="Ban"
          onPress={open === 'ban' ? choose(false) : undefined}
          sport={sport}
        />
        <LolFlyingStatOverlay card={card} flipped={flipped} leagueId={leagueId} />
      </View>
      {matches.map((match) => (
        <LolMatchScheduleRow
          leagueId={leagueId}
          week={week}
          card={card}
          match={match}
          flipped={flipped}
          isExpanded={isOpen(match.game_id)}
          key={match.game_id}
          onPressHeader={toggle}
        />
      ))}
      {matches.length === 0 && isHeld && (
        <View style={[line, styles.noMatch]}>
          <AppText style={styles.detail}>No match</AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The names begin 2 + 8 inside the card and get another 8 on the side of the badge, 18 in all,
 * which clears the 12 that the badge covers. The minimum height of the totals leaves room for the
 * points at 26 and the base line at 17, so the card doesn't grow when the second line appears.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    minWidth: 0,
    gap: 2,
    padding: 2,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flipped: { flexDirection: 'row-reverse' },
  right: { textAlign: 'right' },
  person: { padding: 8, paddingBottom: 4 },
  names: { flex: 1, minWidth: 0 },
  // The position's badge lies over the corners that meet.
  clearRight: { paddingRight: 8 },
  clearLeft: { paddingLeft: 8 },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 19, color: theme.primaryText },
  detail: {
    ...Fonts.Styles.Body3,
    lineHeight: 17,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  figures: { alignItems: 'flex-start', paddingHorizontal: 8, paddingTop: 4, paddingBottom: 8 },
  totals: { flex: 1, minWidth: 0, minHeight: 46, borderRadius: 8, overflow: 'hidden' },
  points: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    lineHeight: 26,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  waiting: { color: theme.secondaryText },
  nobody: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: PHOTO_SIZE / 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.gray500,
    alignItems: 'center',
    justifyContent: 'center',
  },
  missing: { ...Fonts.Styles.Body2, flex: 1, color: theme.secondaryText },
  noMatch: {
    height: 32,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: theme.backgroundDark,
  },
  nothing: { fontFamily: Fonts.INTER_BOLD },
}));
