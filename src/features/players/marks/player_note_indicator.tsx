import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';

/** Marks a player on whom the league holds a note. */
export function PlayerNoteIndicator({
  leagueId,
  playerId,
}: {
  leagueId: string;
  playerId: string;
}) {
  const { yellow } = useAppTheme();
  const hasNote = useAppSelector(
    ({ league }) => !!league.leaguePlayersStatusMap[leagueId]?.[playerId]?.metadata?.note,
  );
  if (!hasNote) return null;
  return (
    <View aria-label="Has a note" role="img">
      <Icon color={yellow} name="document-text" size={20} />
    </View>
  );
}
