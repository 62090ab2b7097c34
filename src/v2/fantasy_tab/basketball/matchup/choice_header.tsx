/*
 * Lays out the head of one side of a matchup: the button handed in, two texts about the game, and
 * the player's points. The game's state decides between the status and the tip-off time, and a
 * live game gets a gradient with white letters. Without a game the texts are left out, while
 * button and points remain.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { hasStarted } from '@/rules/games';
import { GradientBox } from '@/ui/buttons';
import { createThemedStyleSheet, toLegible, useAppTheme } from '@/ui/theme';
import type { ShownGame } from '../use_player_games';
import { OpponentText, StatusText, TipOffText } from './game_texts';
import { type MatchupSide, useSideStyles } from './side';

/**
 * Fixed, so that a side with a game and one without are equally high.
 */
export const CHOICE_HEADER_HEIGHT = 52;

interface ChoiceHeaderProps extends MatchupSide {
  /** The game that counts, or that would if it were locked. */
  game?: ShownGame;
  /**
   * Matters in Lock-In only, where it greys points that are not locked yet.
   */
  isProvisional: boolean;
  isLockIn: boolean;
  hasGames: boolean;
  button: ReactNode;
}

const WHITE = '#ffffff';
/** A little darker where white letters need it. */
const LIVE_GRADIENT = [
  toLegible('#AB7F52', WHITE),
  toLegible('#AB644C', WHITE),
  '#AB4245',
] as const;

/** A starter's game of the week with its points, beside the button that chooses it. */
export function ChoiceHeader(props: ChoiceHeaderProps) {
  // What remains in side is the player's place in the matchup, passed on whole to the texts.
  const { game, isProvisional, isLockIn, hasGames, button, ...side } = props;
  const { leagueId, week, player, flip } = side;
  const { line, texts } = useSideStyles(flip);
  const styles = themed.useThemedStyles();
  const { yellow, secondaryText, gray200 } = useAppTheme();
  // Lock-In never takes on the live look, even while the game is being played.
  const isLive = !isLockIn && game?.status === 'in_game';
  const onLive = isLive ? WHITE : undefined;
  // Used only when the game is not live, as white goes first below. Undefined leaves the colour to
  // the score text.
  const pointsColor = isLockIn ? (isProvisional ? secondaryText : undefined) : gray200;

  return (
    <View style={[line, styles.header]}>
      {isLive && (
        <GradientBox
          end={{ x: flip ? 0 : 1, y: 1 }}
          gradient={LIVE_GRADIENT}
          start={{ x: flip ? 0.1 : 0.9, y: -0.8 }}
          style={styles.ground}
        />
      )}
      {button}
      <View style={texts}>
        {game && <OpponentText {...side} color={onLive} game={game} />}
        {game &&
          (isLockIn || hasStarted(game) ? (
            <StatusText {...side} color={onLive} game={game} />
          ) : (
            <TipOffText {...side} color={yellow} game={game} />
          ))}
      </View>
      <PlayerScoreText
        leagueId={leagueId}
        week={week}
        enableDynamicProj={!!game}
        gameId={game?.gameId}
        isFluidWidth
        isHideTrend={isLive}
        playerId={player.player_id}
        projTextColor={onLive}
        rightAligned={flip}
        scoreTextColor={onLive ?? pointsColor}
        scoreTextStyle={styles.points}
        showPickText={hasGames}
      />
    </View>
  );
}

/**
 * Hiding the overflow cuts the gradient, which fills the whole header, to the rounded corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: {
    height: CHOICE_HEADER_HEIGHT,
    paddingHorizontal: 6,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  points: { fontSize: 15, lineHeight: 19 },
  ground: { position: 'absolute', inset: 0 },
}));
