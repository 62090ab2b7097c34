/*
 * Shows a card whose button, labelled with the season, opens the league of the season before. The
 * season and sport are read from the store by league id, while the loader dispatches the request
 * that fills the store when the league is missing. Once the season arrives, the selector renders
 * the card again.
 */
import { useAppSelector } from '@/core/store';
import { openLeague } from '@/navigation';
import { getLeague } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { useLeagueSport, useLeagueValue } from '../../hooks';

/** Leads to the season before. It shows once that has been loaded. */
export function PreviousLeagueCard({ previousLeagueId }: { previousLeagueId: string }) {
  const theme = useAppTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const season = useLeagueValue(previousLeagueId, (league) => league?.season);
  const sport = useLeagueSport(previousLeagueId);

  // Must stay above the early return: hooks have to run on each render, and this request is what
  // ends the empty state.
  useLoadWhenMissing(`league ${previousLeagueId}`, (dispatch) =>
    dispatch(getLeague(previousLeagueId, true)),
  );

  if (!season) return null;
  return (
    <LeagueSectionCard
      description="View your previous season"
      right={
        <OutlineButton
          borderColor={theme.getColorForSport(sport)}
          height={40}
          onPress={() => openLeague(previousLeagueId)}
          screenShrink={1}
          style={{ minWidth: isSmallScreen ? 80 : 100, paddingHorizontal: 8 }}
          text={season}
        />
      }
      title="Previous Season"
    />
  );
}
