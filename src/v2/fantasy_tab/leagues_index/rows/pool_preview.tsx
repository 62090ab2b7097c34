import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getBracketStandingsData } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** How many brackets a pool has and, once their games have begun, how the user's best one stands. */
export function PoolPreview({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const isBeforeStart = useAppSelector(
    ({ league }) => league.leaguesMap[leagueId]?.status === 'pre_draft',
  );
  const { all, own } = useAppSelector((state) =>
    getBracketStandingsData(state, leagueId, state.auth.user?.user_id),
  );
  const points = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[own[0]?.rosterId]?.settings?.fpts ?? 0,
  );
  const { bestBracket, bracketCount, sharedPlace } = KEYS.leagueNav;
  const count = all.length;
  return (
    <AppText style={styles.text}>
      {isBeforeStart || own.length === 0
        ? localize(count === 1 ? bracketCount.one : bracketCount.many, { count })
        : localize(points === 1 ? bestBracket.one : bestBracket.many, {
            place: own[0].rank.replace(/^T(.+)/, (_, place) => localize(sharedPlace, { place })),
            points,
          })}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
