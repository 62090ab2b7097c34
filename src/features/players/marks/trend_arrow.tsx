import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { TrendMarksLoader } from '@/features/players/loaders/marks_loaders';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';

const LOOKS = {
  up: { icon: 'trending-up', color: 'green', label: 'Trending up' },
  down: { icon: 'trending-down', color: 'salmon', label: 'Trending down' },
} as const;

/** Marks a player whom many leagues add, or many drop. */
export function TrendArrow({ sport, playerId = '' }: { sport: string; playerId?: string }) {
  const theme = useAppTheme();
  const look = useAppSelector(({ league }) => {
    const ups = league.trendingUpPlayersMap[sport];
    if (!ups) return 'missing';
    if (ups[playerId]) return LOOKS.up;
    return league.trendingDownPlayersMap[sport]?.[playerId] && LOOKS.down;
  });
  if (look === 'missing') return !!playerId && <TrendMarksLoader sport={sport} />;
  if (!look) return null;
  return (
    <View aria-label={look.label} role="img" style={styles.arrow}>
      <Icon color={theme[look.color]} name={look.icon} size={14} />
    </View>
  );
}

const styles = StyleSheet.create({ arrow: { top: 1 } });
