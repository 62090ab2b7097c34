import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { countBench, getSlotKey, getStartingSlots } from '@/rules/draft';
import { BENCH } from '@/rules/league';
import type { Draft } from '@/state/draft';
import { SettingsSection, Stepper } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { SettingsEdit } from '../form/setting_row';
import { getSlotTitle, SlotRow } from '../form/slot_row';

interface SlotCountsProps {
  draft: Draft;
  change: (edit: SettingsEdit) => void;
  hasOwnRounds: boolean;
  isEditable: boolean;
}

/**
 * How many players of each kind a team drafts. The bench is what the rounds leave over, so a slot
 * more is a round more, unless the rounds are chosen apart.
 */
export function SlotCounts({ draft, change, hasOwnRounds, isEditable }: SlotCountsProps) {
  const styles = themed.useThemedStyles();
  const { sport, settings, league_id } = draft;
  const rounds = settings?.rounds ?? 0;
  const starting = getStartingSlots(sport).map((slot) => ({
    slot,
    key: getSlotKey(slot),
    count: settings?.[getSlotKey(slot)] ?? 0,
  }));
  const all = hasOwnRounds
    ? starting
    : [...starting, { slot: BENCH, key: '', count: countBench(draft) }];
  const shown = isEditable ? all : all.filter(({ count }) => count > 0);
  if (shown.length === 0) return null;

  const setCount = (key: string, before: number, count: number) =>
    change({
      settings: {
        ...(key && { [key]: count || undefined }),
        ...(!hasOwnRounds && { rounds: rounds + count - before }),
      },
    });
  return (
    <SettingsSection
      note={league_id && isEditable ? localize(KEYS.draftSettings.slotsNote) : undefined}
      title={localize(KEYS.common.Roster)}
    >
      <View style={styles.card}>
        {shown.map(({ slot, key, count }) => {
          const name = getSlotTitle(sport, slot);
          return (
            <SlotRow key={slot} slot={slot} sport={sport}>
              {isEditable ? (
                <Stepper
                  name={name}
                  onChange={(next) => setCount(key, count, next)}
                  value={count}
                />
              ) : (
                <AppText style={styles.count}>{count}</AppText>
              )}
            </SlotRow>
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
  count: {
    ...Fonts.Styles.Body1Bold,
    fontVariant: ['tabular-nums'],
    paddingRight: 12,
    color: theme.primaryText,
  },
}));
