/*
 * Shows one match of a player's week as a rounded well. A single game that has begun is drawn
 * directly as a LolGameRow. One that hasn't gets a header with its start and opponent. A series
 * has a header that can be pressed, with the game rows below it while it is expanded. The parent
 * holds the expanded state and is told of a press through onPressHeader; the row itself only
 * remembers whether its opening should be animated.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { CALLED_OFF, getTeamsOfGame, hasStarted } from '@/rules/games';
import { sumPoints } from '@/rules/lol';
import { formatPoints } from '@/rules/scoring';
import type { LolCard, ScoredMatch } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { ChangeGlow } from '@/ui/loading';
import { useAnimatedFromZero } from '@/ui/motion';
import { PlayerImage } from '@/ui/player_image';
import { AppText, AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LolGameResultDot } from './lol_game_result_dot';
import { LolGameRow } from './lol_game_row';
import { describeMatchStart } from './match_start';

interface LolMatchScheduleRowProps {
  leagueId: string;
  week: number;
  card: LolCard;
  match: ScoredMatch;
  flipped: boolean;
  isExpanded: boolean;
  onPressHeader: (matchId: string) => void;
}

/**
 * In milliseconds.
 */
const OPENING = 300;

/** What has just been opened comes in softly. */
function Unfolding({ children }: { children: React.ReactNode }) {
  // The animation starts when this component is mounted, so it plays again each time the rows are
  // opened. The content grows from 60% of its height, held at its top edge below the header.
  const shown = useAnimatedFromZero(1, OPENING);
  const scaleY = shown.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });
  return (
    <Animated.View style={{ opacity: shown, transform: [{ scaleY }], transformOrigin: 'top' }}>
      {children}
    </Animated.View>
  );
}

/** One match of a player's week. A match of several games opens at a press. */
export function LolMatchScheduleRow(props: LolMatchScheduleRowProps) {
  const { leagueId, week, card, match, flipped, isExpanded, onPressHeader } = props;
  const styles = themed.useThemedStyles();
  // What is open from the start stands there at once.
  const [opensSoftly, setOpensSoftly] = useState(!isExpanded);
  // The state above is set once: false for a row that is mounted open, true for one mounted
  // closed, which will therefore unfold however it gets opened.
  const isSmall = useAppSelector(({ device }) => device.isSmallScreen);
  const { sport, game_id: matchId, status, metadata } = match;
  const team = card.player?.team;
  // The first team that isn't the player's own, or undefined if there is none.
  const opponent = getTeamsOfGame(match).find((one) => one !== team);
  // The games of this match that count for the card, by game id. Without an entry nothing counts,
  // so the points are summed over an empty list.
  const counted = card.counted[matchId] ?? {};
  const hasBegun = hasStarted(match);
  // A missing number of games reads as 1, so such a match is no series.
  const isSeries = Number(metadata?.number_of_games ?? 1) > 1;
  // What is left of a match that is decided won't be played.
  const places =
    status === 'complete'
      ? match.games.length
      : Math.max(match.games.length, Number(metadata?.number_of_games ?? 1));
  // With one game listed of a planned three, an open match gives max(1, 3) = 3 places, and the
  // last two are undefined and drawn as still to come. Once it is complete with two games, it
  // gives just 2.
  const games = Array.from({ length: places }, (_, index) => match.games[index]);
  const line = [styles.line, flipped && styles.flipped];

  // A game still to come is passed as counted, so it is never dimmed. In a series the header owns
  // the upper corners, so no row is first. The index can serve as key because places keep their
  // order and are only added or dropped at the end.
  const rows = games.map((game, index) => (
    <LolGameRow
      leagueId={leagueId}
      week={week}
      card={card}
      game={game}
      flipped={flipped}
      isCounted={!game || game.game_id in counted}
      isFirst={!isSeries && index === 0}
      isLast={index === games.length - 1}
      key={index}
      place={index + 1}
    />
  ));
  // The check for length matters for a complete match without any listed games: it has no rows and
  // falls through to the header, instead of leaving an empty well.
  if (!isSeries && hasBegun && games.length > 0) return <View style={styles.well}>{rows}</View>;

  const start = describeMatchStart(match.start_time);
  // A match that is called off says so in place of its start time. The text is also the key of its
  // AutoShrinkText, so a changed text mounts a new one.
  const startText = CALLED_OFF[status] ?? start.text;
  // Only counted games enter the sum, so it can be lower than what the rows add up to.
  const points = formatPoints(sumPoints(Object.values(counted)).adjustedPoints);
  const header = (
    <FixedTextSize>
      {hasBegun ? (
        <>
          <AppText style={styles.points}>{points}</AppText>
          <ChangeGlow of={points} />
          {!isExpanded && isSeries && (
            <View style={[line, styles.dots, isSmall && styles.narrow]}>
              {games.map((game, index) => (
                <LolGameResultDot game={game} key={index} team={team} />
              ))}
            </View>
          )}
        </>
      ) : (
        <AutoShrinkText
          key={startText}
          numberOfLines={2}
          style={[styles.start, start.isToday && styles.today, flipped && styles.atRight]}
          text={startText}
        />
      )}
      <View style={styles.space} />
      <View style={[line, isSmall && styles.narrow]}>
        <AppText style={styles.versus}>{localize(KEYS.common.vs)}</AppText>
        <PlayerImage sport={sport} team={opponent} width={isSmall ? 16 : 18} />
        <AppText style={styles.opponent}>{opponent}</AppText>
      </View>
    </FixedTextSize>
  );
  // Later styles win: single raises the height from 32 to 44, and tight lowers the padding from 10
  // to 6.
  const look = [line, styles.header, isSmall && styles.tight, !isSeries && styles.single];
  if (!isSeries) return <View style={[styles.well, ...look]}>{header}</View>;
  return (
    <View style={styles.well}>
      <Touchable
        aria-expanded={isExpanded}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={() => {
          // A series that was open from the start has this at false. After the first press it
          // stays true, so closing and opening it again is animated.
          setOpensSoftly(true);
          onPressHeader(matchId);
        }}
        style={look}
      >
        {header}
      </Touchable>
      {isExpanded && (opensSoftly ? <Unfolding>{rows}</Unfolding> : rows)}
    </View>
  );
}

/**
 * The space between points and opponent takes up the free width and keeps them at opposite ends,
 * in either direction. On a small screen narrow follows dots and so removes their margin.
 */
const themed = createThemedStyleSheet((theme) => ({
  well: { borderRadius: 14, backgroundColor: theme.backgroundDark },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flipped: { flexDirection: 'row-reverse' },
  header: { height: 32, paddingHorizontal: 10 },
  single: { height: 44 },
  space: { flex: 1 },
  dots: { marginHorizontal: 4 },
  narrow: { gap: 2, marginHorizontal: 0 },
  tight: { paddingHorizontal: 6 },
  points: {
    ...Fonts.Styles.Body2Bold,
    lineHeight: 18,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  // A date and a time stand on two lines.
  start: { ...Fonts.Styles.Body3, flexShrink: 1, lineHeight: 14, color: theme.aqua },
  atRight: { textAlign: 'right' },
  today: { fontFamily: Fonts.INTER_BOLD },
  versus: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  opponent: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));
