/*
 * Chooses which settings a squad's member sees: the general page alone, or for the captain a
 * switch between that page and the captain's own. Squad and role come from `useSquad`, so a
 * captain who hands the squad over falls back to the general page as soon as the store says so. A
 * missing squad shows the view for a league that is gone, unless the reader is just leaving it.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CollapsingTitleScreen } from '@/navigation';
import { useAppWindowDimensions, useDidUpdateEffect } from '@/ui/hooks';
import { Held } from '@/ui/layout';
import { LeagueGoneView } from '@/v2/fantasy_tab/league_detail/league_gone_view';
import { PageSwitch } from '@/v2/fantasy_tab/league_settings/form/page_switch';
import { SquadCaptainPage } from './squad_captain_page';
import { SquadGeneralPage } from './squad_general_page';
import { useSquad } from './use_squad';
import { useSquadExit } from './use_squad_exit';

/** What a squad has in place of a league's settings. */
export function SquadLeagueSettingsScreen({ leagueId }: { leagueId: string }) {
  const { squad, isCaptain } = useSquad(leagueId);
  // One exit is shared by both pages, so `isLeaving` covers archiving, leaving and disbanding
  // alike.
  const ways = useSquadExit(leagueId);
  const [selected, select] = useState(0);
  // Built once because both roles show it: directly for a member, as the first page of the row for
  // the captain.
  const general = <SquadGeneralPage {...ways} leagueId={leagueId} />;
  return (
    // While the way leads out, the squad that is gone still stands here.
    <Held isHolding={!squad && ways.exit.isLeaving}>
      <CollapsingTitleScreen
        subtitle={squad && 'Squad Settings'}
        title={squad?.name ?? ''}
        titleLines={1}
      >
        {!squad && <LeagueGoneView />}
        {squad && !isCaptain && general}
        {squad && isCaptain && (
          <>
            <PageSwitch names={['GENERAL', 'CAPTAIN']} onSelect={select} selected={selected} />
            <PageRow
              pages={[general, <SquadCaptainPage exit={ways.exit} key="captain" squad={squad} />]}
              selected={selected}
            />
          </>
        )}
      </CollapsingTitleScreen>
    </Held>
  );
}

/** Pages side by side, each as wide as the window. Only a choice moves them. */
function PageRow({ pages, selected }: { pages: readonly ReactNode[]; selected: number }) {
  const { width } = useAppWindowDimensions();
  const row = useRef<ScrollView>(null);
  // Runs on a new width too, since the old offset would then stop between two pages. At a width of
  // 400, page 1 stands at x = 400; after a turn to 800 it stands at 800. The first render needs no
  // scroll, as page 0 is at 0.
  useDidUpdateEffect(() => row.current?.scrollTo({ x: selected * width }), [selected, width]);
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      pagingEnabled
      ref={row}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width }} inert={index !== selected}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
