/*
 * Shows a player's stat line for one game, or a short note in its place. Whether he took part is
 * decided by keepPick: if it gives nothing back, the note is returned at once, otherwise the stat
 * text is drawn with the same note as its fallback.
 */
import { View } from 'react-native';
import { POSTPONED_GAMES_ARTICLE } from '@/core/config/outside_links';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { navigateMain } from '@/navigation';
import { keepPick, type PlayerGame } from '@/rules/basketball/counted_game';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { SPORT } from './use_player_games';

interface NbaPlayerGameStatTextProps {
  playerId: string;
  leagueId: string;
  season: string;
  game: PlayerGame;
  /** Aligns it to the right. */
  flip?: boolean;
}

/**
 * Opens the article on a screen within the app.
 */
const openRules = () => navigateMain('WebviewScreen', { url: POSTPONED_GAMES_ARTICLE, title: '' });

/** What a player did in a game that has begun, or that he took no part in it. */
export function NbaPlayerGameStatText({ game, flip, ...player }: NbaPlayerGameStatTextProps) {
  const { gameId, status } = game;
  const styles = themed.useThemedStyles();
  const satOut = !keepPick(game);
  // Built before the choice because it serves both ways out. "No stats" can be seen only as the
  // fallback, while "Did not play" and the link belong to the early return; the link needs a
  // postponed game as well.
  const note = (
    <View style={flip ? styles.right : styles.left}>
      <AppText style={styles.note}>{satOut ? 'Did not play' : 'No stats'}</AppText>
      {satOut && status === 'postponed' && (
        <Touchable accessibilityRole="link" hitSlop={8} onPress={openRules}>
          <AppText style={[styles.note, styles.link]}>Rules for PPD games</AppText>
        </Touchable>
      )}
    </View>
  );
  if (satOut) return note;
  // The spread holds just the player's, the league's and the season's values; of the game only its
  // id is passed on.
  return (
    <PlayerStatText
      {...player}
      fallback={note}
      flip={flip}
      fontSize={10}
      gameId={gameId}
      sport={SPORT}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  note: { ...Fonts.Styles.Caption1, lineHeight: 14, color: theme.secondaryText },
  link: { fontSize: 11, textDecorationLine: 'underline' },
}));
