/*
 * Asks the commissioner which type the renewed league shall have and passes the answer to the
 * member screen. The league and its members are loaded first, and the body shows the waiting or
 * the failure until they are there. The league's present type is preselected, and a pick of the
 * user takes its place. Anybody but the commissioner sees a request to turn to him and can't go
 * on.
 */
import { useState } from 'react';
import { LEAGUE_TYPE } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, DefaultHeader, useAppNavigation } from '@/navigation';
import { getIsCommish, getLeague, getUsersInLeague } from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { VerticalOptionList } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';

/**
 * A picked value goes through setChosen and the next screen into the renewal request, so it has to
 * be a LEAGUE_TYPE; name and description are only for reading.
 */
const TYPES = [
  {
    name: 'Redraft (most popular)',
    description:
      'All rosters from this season are reset.  Owners must participate in a draft where all players are available.',
    value: LEAGUE_TYPE.REDRAFT,
  },
  {
    name: 'Keeper',
    description:
      'Each owner can designate players to keep on their roster for next season.  The number of keepers is customizable via league settings.',
    value: LEAGUE_TYPE.KEEPER,
  },
  {
    name: 'Dynasty',
    description:
      'All rosters stay with owners.  Owners will need to conduct a draft from the new rookies and free agent pool.',
    value: LEAGUE_TYPE.DYNASTY,
  },
];

/** A league that has been renewed is no longer in the user's list, so it comes with its members. */
const useLeagueToRenew = (leagueId: string) =>
  useLoadWhenMissing(`league to renew ${leagueId}`, (dispatch) =>
    Promise.all([dispatch(getLeague(leagueId, true)), dispatch(getUsersInLeague(leagueId))]),
  );

/**
 * What both renewal screens are opened with; the member screen needs the league type on top.
 */
export interface Renewal {
  leagueId: string;
  /** The ids of those who don't come along. */
  leftOut?: readonly string[];
}

export function LeagueContinueTypeScreen({ leagueId, leftOut }: Renewal) {
  const { navigate } = useAppNavigation();
  const { loading, hasFailed, retry } = useLeagueToRenew(leagueId);
  // Undefined until the league is in the store, which keeps the Next button disabled as long as
  // nothing is picked.
  const present = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.settings.type);
  const isCommish = useAppSelector((state) =>
    getIsCommish(state, leagueId, state.auth.user?.user_id),
  );
  const [chosen, setChosen] = useState<number>();
  // The pick wins over the present type: with present 2 and nothing picked this is 2, after a pick
  // of 1 it is 1. The ?? lets a type of 0 count as a value, and the check for undefined below does
  // the same.
  const leagueType = chosen ?? present;
  const canGoOn = isCommish && leagueType !== undefined;

  const renderBody = () => {
    // Loading and failure come before the role, because the role is read from the store and can't
    // be relied on until the league is there. Otherwise a commissioner could be told to ask his
    // commissioner.
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    if (!isCommish) {
      const title = 'Please let your commissioner know to renew the league.';
      return <EmptyView icon="person" title={title} />;
    }
    return (
      <>
        <SectionHeaderRow title="Select League Type" />
        <VerticalOptionList items={TYPES} onSelected={setChosen} selectedValue={leagueType} />
      </>
    );
  };
  return (
    <CollapsingTitleScreen
      rightContent={
        <DefaultHeader.TextButton
          disabled={!canGoOn}
          onPress={() =>
            canGoOn && navigate('LeagueContinueMemberScreen', { leagueId, leagueType, leftOut })
          }
          text={localize(KEYS.common.next).toUpperCase()}
        />
      }
      title="League Type"
    >
      {renderBody()}
    </CollapsingTitleScreen>
  );
}
