import { AnalyticsTracker } from '@/core/analytics';
import { useAppNavigation } from '@/navigation';
import { OutlineButton } from '@/ui/buttons';
import { getMainColorForSport } from '@/ui/theme';

interface FindLeagueButtonProps {
  sport: string;
  text: string;
  /** The game's name in the statistics, where it has another. */
  game?: string;
}

/** For whoever would rather join others than start anew. */
export function FindLeagueButton({ sport, text, game = sport }: FindLeagueButtonProps) {
  const { navigate } = useAppNavigation();
  const find = () => {
    AnalyticsTracker.trackFindLeagueToJoin(game);
    navigate('MatchmakingLobbyScreen', { sport });
  };
  return (
    <OutlineButton
      borderColor={getMainColorForSport(sport)}
      height={48}
      onPress={find}
      text={text}
    />
  );
}
