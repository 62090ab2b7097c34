/*
 * Draws one box for each game that a team has in a given week, in order of start time, with the
 * weekday and the opponent. Games that haven't started get a filled background, the others just a
 * border. A week without games for the team draws nothing.
 */
import { View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getTeamsOfGame, hasStarted } from '@/rules/games';
import { getScoresForRound } from '@/state/score';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { getLeagueWeek } from '../waiver_status';

interface WeekGamesStripProps {
  leagueId: string;
  week: number;
  team: string;
}

/** A basketball player's games of the week: how many are still to come is what he is worth. */
export function WeekGamesStrip({ leagueId, week, team }: WeekGamesStripProps) {
  const styles = themed.useThemedStyles();
  // The given week is spread last and replaces the league's current one. filter makes a new array,
  // so sort doesn't reorder the store's list. As that array is new on every run, the shallow
  // comparison of its games is what prevents needless renders.
  const games = useAppSelectorShallowEqual((state) =>
    getScoresForRound(state, { ...getLeagueWeek(state, leagueId), week })
      .filter((game) => getTeamsOfGame(game).includes(team))
      .sort((first, second) => Number(first.start_time) - Number(second.start_time)),
  );
  if (games.length === 0) return null;
  return (
    <Row style={styles.strip}>
      {games.map((game) => {
        // The home team comes first: for A, the pair [A, B] reads 'vs B' and [B, A] reads '@ B'.
        const [home, away] = getTeamsOfGame(game);
        return (
          <View key={game.game_id} style={[styles.game, !hasStarted(game) && styles.toCome]}>
            <AppText style={styles.day}>{dayjs(game.start_time).format('ddd')}</AppText>
            <AppText numberOfLines={1} style={styles.opponent}>
              {home === team ? `vs ${away}` : `@ ${home}`}
            </AppText>
          </View>
        );
      })}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  game: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 6,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
  },
  toCome: { backgroundColor: theme.backgroundCard },
  day: { ...Fonts.Styles.Overline, color: theme.secondaryText, textTransform: 'uppercase' },
  opponent: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));
