/*
 * Lists the leagues of a lineage by season, each as a row that loads its league on a press and
 * then opens it. The pressed id is remembered next to the loading flag, so that the spinner stands
 * on one row rather than on the whole list.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { openLeague } from '@/navigation';
import { getLeague, type League } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';

interface PreviousLeaguesListProps {
  lineage: readonly Pick<League, 'league_id' | 'season'>[];
}

/** A league's other seasons. One is opened only once it has been loaded. */
export function PreviousLeaguesList({ lineage }: PreviousLeaguesListProps) {
  const { mint } = useAppTheme();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  // Isn't reset when a request ends, which is why the spinner also checks the loading flag.
  const [askedId, setAskedId] = useState<string>();

  const open = (leagueId: string) =>
    send({
      request: () => {
        setAskedId(leagueId);
        return dispatch(getLeague(leagueId, true));
      },
      // Opens the league only if the dispatched load ended with a truthy result; otherwise the
      // user stays on the list.
      onSuccess: (_, isHere) => isHere && openLeague(leagueId),
    });

  const spinner = (
    <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={mint} />
  );

  return lineage.map(({ league_id: leagueId, season }, index) => (
    <SettingsMenuItem
      index={index}
      key={leagueId}
      mark={loading && leagueId === askedId && spinner}
      onPress={() => open(leagueId)}
      picture={<Icon color={mint} name="time-outline" size={24} />}
      title={season}
    />
  ));
}
