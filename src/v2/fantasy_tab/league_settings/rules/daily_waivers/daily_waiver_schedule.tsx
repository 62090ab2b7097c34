/*
 * Turns a league's stored daily-waiver settings into lines of text, Monday to Sunday. The hour and
 * zone go into one phrase, each type of day gets its words, and `readWeek` then tells which words
 * stand beside which day.
 */
import { View } from 'react-native';
import { DAILY_WAIVERS_DAYS_TYPE } from '@/constants/league';
import { loadCustomDailyWaivers } from '@/rules/waivers';
import type { League } from '@/state/league';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getZoneLabel, nameHour, readWeek } from './schedule';

/**
 * In the order of `readWeek`, since the two are matched by index.
 */
const DAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** A league's daily waivers as a few lines of its overview; nothing where it has none. */
export function DailyWaiverSchedule({ settings }: Pick<League, 'settings'>) {
  const styles = themed.useThemedStyles();
  // Comes after the style hook, which has to run on every render.
  if (!settings.daily_waivers) return null;
  // An hour of 15 reads as "3 PM", followed by the zone's label.
  const waivers = `Waivers (${nameHour(loadCustomDailyWaivers(settings).hour)} ${getZoneLabel()})`;
  const words = {
    [DAILY_WAIVERS_DAYS_TYPE.FA]: 'Free Agents',
    [DAILY_WAIVERS_DAYS_TYPE.WAIVER]: waivers,
    [DAILY_WAIVERS_DAYS_TYPE.LOCKED]: 'Locked',
    [DAILY_WAIVERS_DAYS_TYPE.WAIVERFA]: `${waivers} > Free Agents`,
  };
  return (
    <View>
      {readWeek(settings).map((type, day) => (
        <Row key={DAYS[day]}>
          <AppText style={styles.day}>{`${DAYS[day]}:`}</AppText>
          <AppText style={styles.text}>{words[type]}</AppText>
        </Row>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  day: { ...Fonts.Styles.Body3, width: 40, color: theme.secondaryText },
  text: { ...Fonts.Styles.Body3, flex: 1, color: theme.primaryText },
}));
