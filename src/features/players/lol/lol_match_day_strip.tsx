import { View } from 'react-native';
import { getTeamsOfGame } from '@/rules/games';
import type { Game } from '@/state/score';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';

/** "monday" → a team's match on that day. */
export type MatchDays = Partial<Record<string, { opponent?: string; time?: string }>>;

const WEEK = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const MATCH_DAYS = ['thursday', 'friday', 'saturday', 'sunday'];

/** Whom a team meets on which of the device's weekdays. Of two games on a day, the later counts. */
export function getMatchDays(games: readonly Game[], team: string | null | undefined): MatchDays {
  const days: MatchDays = {};
  for (const game of games) {
    const teams = getTeamsOfGame(game);
    const opponent = team && teams.includes(team) && teams.find((other) => other !== team);
    if (opponent && game.start_time) days[WEEK[dayjs(game.start_time).day()]] = { opponent };
  }
  return days;
}

export function LolMatchDayStrip({ schedule, sport }: { schedule: MatchDays; sport: string }) {
  const styles = themed.useThemedStyles();
  return (
    <FixedTextSize>
      <Row style={styles.strip}>
        {(sport === 'lck' ? ['wednesday', ...MATCH_DAYS] : MATCH_DAYS).map((day) => {
          const { opponent, time } = schedule[day] ?? {};
          return (
            <View key={day} style={styles.day}>
              <AppText numberOfLines={1} style={styles.quiet}>
                <AppText style={[styles.strong, !time && styles.free]}>
                  {day.slice(0, 3).toUpperCase()}
                </AppText>
                {time && ` ${time}`}
              </AppText>
              {!!opponent && (
                <AppText numberOfLines={1} style={styles.quiet}>
                  {'vs '}
                  <AppText style={styles.strong}>{opponent}</AppText>
                </AppText>
              )}
            </View>
          );
        })}
      </Row>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { gap: 4 },
  day: { flexBasis: 40, flexShrink: 1, minWidth: 33, height: 28 },
  quiet: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  strong: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  free: { color: theme.secondaryText },
}));
