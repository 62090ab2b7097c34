import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import type { RosterCompletionMap } from '@/rules/draft';
import { getDraftPositionFilters, selectDraft } from '@/state/draft';
import { Chip } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { useRoom } from '../room';
import { ALL, ROOKIES } from './player_filters';

interface DraftPositionFiltersProps {
  selected: string;
  onSelect: (filter: string) => void;
  /** How far the user's team is filled; left out where that is of no interest. */
  completion?: RosterCompletionMap;
}

/** The draft's positions as chips, with how many of each the user's team has. */
export function DraftPositionFilters({
  selected,
  onSelect,
  completion,
}: DraftPositionFiltersProps) {
  const styles = themed.useThemedStyles();
  const { draftId, sport } = useRoom();
  const filters = useAppSelector((state) => getDraftPositionFilters(state, draftId));
  const hasRookies = useAppSelector(
    (state) =>
      !isLeagueOfLegends(sport) && selectDraft(state, draftId)?.settings?.player_type !== 2,
  );
  return [ALL, ...filters, ...(hasRookies ? [ROOKIES] : [])].map((filter) => {
    const label = getTextForPosition(filter.replace('_', ' ')).toUpperCase();
    const count = completion?.[filter];
    const isOpen = !!count && count.filled < (count.slots ?? 0);
    return (
      <Chip
        accessibilityLabel={`${label} filter`}
        key={filter}
        onPress={() => onSelect(filter)}
        selected={filter === selected}
        style={styles.chip}
      >
        <AppText style={styles.label}>{label}</AppText>
        {count && (
          <AppText style={[styles.count, isOpen && styles.open]}>
            {`${count.filled}/${count.slots ?? 0}`}
          </AppText>
        )}
      </Chip>
    );
  });
}

const themed = createThemedStyleSheet((theme) => ({
  chip: {
    flexDirection: 'column',
    gap: 0,
    height: 'auto',
    minHeight: 36,
    minWidth: 46,
    borderRadius: 20,
    paddingVertical: 1,
  },
  label: { ...Fonts.Styles.Menu, fontSize: 11, lineHeight: 14, color: theme.gray300 },
  count: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  open: { color: theme.white },
}));
