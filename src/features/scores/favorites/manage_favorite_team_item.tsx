/*
 * Draws one team as a checkbox row with a star, and carries out the change when it is tapped. The
 * stored state comes from a query, and the user's choice is laid over it while one of two
 * mutations runs. In a list of favorites the row also hides itself as soon as the star is off.
 */
import { View } from 'react-native';
import { getQueryErrors } from '@/core/api';
import { type Team, TeamService } from '@/core/services';
import { getFullTeamName } from '@/rules/teams';
import { useSavedValue } from '@/ui/hooks';
import { getSportIcon, Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { OptionPressable } from '@/ui/options';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { blendColors, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const { useAddFavoriteTeam, useIsFavoriteTeam, useRemoveFavoriteTeam } = TeamService.Hooks;

/**
 * The least height of a row, not a fixed one. The usual content stays within it: 32 for the image
 * and twice 8 of padding make 48.
 */
export const TEAM_ROW_HEIGHT = 56;

interface ManageFavoriteTeamItemProps {
  team: Team;
  /** In the list of favorites: a team that is no favorite any more is gone at once. */
  optimisticallyRemoveOnUnfavorite?: boolean;
  showSportIcon?: boolean;
}

/** A team with its star. A change that is refused is undone, and says why. */
export function ManageFavoriteTeamItem({
  team,
  optimisticallyRemoveOnUnfavorite = false,
  showSportIcon = false,
}: ManageFavoriteTeamItemProps) {
  const styles = themed.useThemedStyles();
  const { yellow, gray300, backgroundCard } = useAppTheme();
  // While the query has no data, the team counts as no favorite.
  const { data: isStored = false } = useIsFavoriteTeam(team.sport, team.team);
  const { mutateAsync: add } = useAddFavoriteTeam();
  const { mutateAsync: remove } = useRemoveFavoriteTeam();
  // mutateAsync rejects on failure, so the second handler turns the failure into a result with
  // errors. The promise thus resolves either way, and the hook tells a refusal from a success by
  // what it gets.
  const [isFavorite, choose] = useSavedValue(isStored, (next) =>
    (next ? add : remove)(team).then(
      () => ({}),
      (failure) => ({ errors: getQueryErrors(failure) }),
    ),
  );
  // Must stay below the hooks, since React needs the same hooks on each render. The component
  // remains mounted while it shows nothing, so its state lives on and the row can come back if the
  // removal is refused.
  if (optimisticallyRemoveOnUnfavorite && !isFavorite) return null;

  return (
    <OptionPressable
      kind="checkbox"
      onPress={() => choose(!isFavorite)}
      selected={isFavorite}
      style={styles.row}
      underlayColor={backgroundCard}
    >
      <View aria-hidden>
        <PlayerImage
          fallback={<TeamBadge team={team} />}
          sport={team.sport}
          team={team.team}
          width={32}
        />
      </View>
      <AppText numberOfLines={1} style={styles.name}>
        {getFullTeamName(team)}
      </AppText>
      {showSportIcon && (
        <View style={styles.sport}>
          <Picture size={12} source={getSportIcon(team.sport, true)} />
        </View>
      )}
      <Icon
        color={isFavorite ? yellow : gray300}
        name={isFavorite ? 'star' : 'star-outline'}
        size={24}
      />
    </OptionPressable>
  );
}

/** Stands for a logo that can't be had, in the team's colours. */
function TeamBadge({ team: { metadata } }: { team: Team }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, primaryText } = useAppTheme();
  // The colours in the metadata are used as hex digits without their #, which is put in front
  // here. A team without metadata or without a colour gets the theme's instead.
  const fill = metadata?.color1 ? `#${metadata.color1}` : backgroundCard;
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      <Icon
        color={metadata?.color2 ? `#${metadata.color2}` : primaryText}
        name="shield"
        size={18}
      />
    </View>
  );
}

/**
 * The negative outlineOffset draws the outline inside the row's edges.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: TEAM_ROW_HEIGHT,
    paddingHorizontal: 16,
    paddingVertical: 8,
    outlineOffset: -2,
  },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.secondaryText },
  sport: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: blendColors(theme.backgroundCard, theme.lavender, 0.1),
  },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
