import { View } from 'react-native';
import { getTeamsOfGame } from '@/rules/games';
import type { Game } from '@/state/score';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';

const WEEK = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const MATCH_DAYS = ['thursday', 'friday', 'saturday', 'sunday'];

const getWeekday = (time: number) => WEEK[dayjs(time).day()];

/** "monday" → whom a team meets on that day of the device's week: of two games, the later counts. */
function getOpponents(games: readonly Game[], team = ''): Partial<Record<string, string>> {
  const opponents: Partial<Record<string, string>> = {};
  for (const game of games) {
    const teams = getTeamsOfGame(game);
    const opponent = teams.includes(team) && teams.find((other) => other !== team);
    if (opponent && game.start_time) opponents[getWeekday(game.start_time)] = opponent;
  }
  return opponents;
}

/**
 * The usual days of a competition. When it plays on others too, only those on which it does: a phone has
 * no room for more.
 */
export function listMatchDays(games: readonly Game[], sport: string): string[] {
  const usual = sport === 'lck' ? ['wednesday', ...MATCH_DAYS] : MATCH_DAYS;
  const starts = games.flatMap((game) => game.start_time ?? []).sort((a, b) => a - b);
  const played = [...new Set(starts.map(getWeekday))];
  return played.every((day) => usual.includes(day)) ? usual : played;
}

interface LolMatchDayStripProps {
  /** All of the week's. */
  games: readonly Game[];
  team?: string;
  sport: string;
}

/** Whom a team meets in a week, day by day. */
export function LolMatchDayStrip({ games, team, sport }: LolMatchDayStripProps) {
  const opponents = getOpponents(games, team);
  const styles = themed.useThemedStyles();
  return (
    <FixedTextSize>
      <Row style={styles.strip}>
        {listMatchDays(games, sport).map((day) => (
          <View key={day} style={styles.day}>
            <AppText numberOfLines={1} style={styles.name}>
              {day.slice(0, 3).toUpperCase()}
            </AppText>
            {!!opponents[day] && (
              <AppText numberOfLines={1} style={styles.quiet}>
                {'vs '}
                <AppText style={styles.opponent}>{opponents[day]}</AppText>
              </AppText>
            )}
          </View>
        ))}
      </Row>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { gap: 4 },
  day: { flexBasis: 40, flexShrink: 1, minWidth: 33, height: 28 },
  name: { ...Fonts.Styles.Caption1Bold, color: theme.secondaryText },
  quiet: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  opponent: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
}));
