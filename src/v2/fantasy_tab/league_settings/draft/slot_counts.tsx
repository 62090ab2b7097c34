import { View } from 'react-native';
import { POSITION_TEXT_MAP } from '@/constants/position_labels';
import { getSlotKey, getStartingSlots } from '@/rules/draft';
import { BENCH } from '@/rules/league';
import type { Draft } from '@/state/draft';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { SettingsSection, Stepper } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { sumOf } from '@/utils/numbers';
import { getTextForPosition } from '@/utils/position_names';
import type { SettingsEdit } from '../form/setting_row';

interface SlotCountsProps {
  draft: Draft;
  change: (edit: SettingsEdit) => void;
  isDynasty: boolean;
  isEditable: boolean;
}

/**
 * How many players of each kind a team drafts. The bench is what the rounds leave over, so a slot
 * more is a round more; a dynasty's rounds are chosen apart.
 */
export function SlotCounts({ draft, change, isDynasty, isEditable }: SlotCountsProps) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const { sport, settings } = draft;
  const rounds = settings?.rounds ?? 0;
  const starting = getStartingSlots(sport).map((slot) => ({
    slot,
    key: getSlotKey(slot),
    count: settings?.[getSlotKey(slot)] ?? 0,
  }));
  const bench = rounds - sumOf(starting.map(({ count }) => count));
  const all = isDynasty ? starting : [...starting, { slot: BENCH, key: '', count: bench }];
  const shown = isEditable ? all : all.filter(({ count }) => count > 0);
  if (shown.length === 0) return null;

  const setCount = (key: string, before: number, count: number) =>
    change({
      settings: {
        ...(key && { [key]: count || undefined }),
        ...(!isDynasty && { rounds: rounds + count - before }),
      },
    });
  return (
    <SettingsSection title="Roster">
      <View style={styles.card}>
        {shown.map(({ slot, key, count }) => {
          const position = slot.replace('_', ' ');
          // The dark colour of the shared slots is for light grounds.
          const color = slot.includes('FLEX') ? gray300 : getColorForPosition(position);
          const name = POSITION_TEXT_MAP[sport]?.[slot] ?? getTextForPosition(position);
          return (
            <Row key={slot} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <AppText style={styles.name}>{name}</AppText>
              {isEditable ? (
                <Stepper
                  name={name}
                  onChange={(next) => setCount(key, count, next)}
                  value={count}
                />
              ) : (
                <AppText style={styles.count}>{count}</AppText>
              )}
            </Row>
          );
        })}
      </View>
    </SettingsSection>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  row: { gap: 12, minHeight: 48, paddingLeft: 16, paddingRight: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
  count: {
    ...Fonts.Styles.Body1Bold,
    fontVariant: ['tabular-nums'],
    paddingRight: 12,
    color: theme.primaryText,
  },
}));
