/*
 * Shows the active leagues from the store as a row of checkboxes. It holds no selection of its
 * own: the parent passes `selectedSet`, a press hands a changed copy to `onSelected`, and the
 * ticks move once the parent passes that copy back.
 */
import { useAppSelector } from '@/core/store';
import { getLeaguesAndArchivedData } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ShareTargets, TARGET_WIDTH, Target } from './share_targets';

interface LeaguePickerProps {
  selectedSet: ReadonlySet<string>;
  onSelected: (leagueIds: ReadonlySet<string>) => void;
}

/** The user's active leagues, any number of which can be ticked. */
export function LeaguePicker({ selectedSet, onSelected }: LeaguePickerProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { activeLeagues } = useAppSelector(getLeaguesAndArchivedData);

  // `delete` tells whether the id was there, so one call both unticks and decides. From {a, b},
  // pressing b gives {a}, and pressing c gives {a, b, c}. The copy is needed because the parent
  // keeps the set in React state, and the same object handed back would cause no new render.
  function toggle(leagueId: string) {
    const next = new Set(selectedSet);
    if (!next.delete(leagueId)) next.add(leagueId);
    onSelected(next);
  }

  return (
    <ShareTargets>
      {activeLeagues.length === 0 && (
        <AppText style={styles.none}>You have no leagues to share to</AppText>
      )}
      {activeLeagues.map(({ league_id: id, name, sport, avatar }) => (
        <Target
          accessibilityRole="checkbox"
          aria-checked={selectedSet.has(id)}
          key={id}
          label={name}
          onPress={() => toggle(id)}
          style={styles.league}
        >
          <AvatarLeague avatar={avatar} name={name} sport={sport} width={TARGET_WIDTH} />
          {selectedSet.has(id) && (
            <Center style={styles.check}>
              <Icon color={theme.backgroundBase} name="checkmark" size={16} />
            </Center>
          )}
        </Target>
      ))}
    </ShareTargets>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  none: { ...Fonts.Styles.Body2, alignSelf: 'center', padding: 8, color: theme.secondaryText },
  league: { width: 92, paddingHorizontal: 4 },
  check: {
    position: 'absolute',
    right: -8,
    bottom: -5,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: theme.mint,
  },
}));
