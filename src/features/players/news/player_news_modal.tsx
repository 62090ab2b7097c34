/*
 * Frames a PlayerNewsList with a header and a close button, on the dark background.
 */
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { FlexFill } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { PlayerNewsList } from './player_news_list';

/** The latest about the players of the user's team, the newest first. */
export function PlayerNewsModal({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  // The panel's prop must be a string, hence the fallback while the hook has no sport. The sport
  // is part of the panel's load key, so its arrival makes a new key.
  const sport = useLeagueSport(leagueId) ?? '';
  return (
    <FlexFill style={{ backgroundColor: backgroundDark }}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title="Player News"
      />
      <PlayerNewsList leagueId={leagueId} sort="new" sport={sport} />
    </FlexFill>
  );
}
