import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { useLeagueNote } from '../notes/use_league_note';

/** Marks a player on whom the league holds a note. */
export function PlayerNoteIndicator({
  leagueId,
  playerId,
}: {
  leagueId: string;
  playerId: string;
}) {
  const { yellow } = useAppTheme();
  const note = useLeagueNote(leagueId, playerId);
  if (!note) return null;
  return (
    <View aria-label="Has a note" role="img">
      <Icon color={yellow} name="document-text" size={20} />
    </View>
  );
}
