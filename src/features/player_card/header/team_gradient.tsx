import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';
import type { Team } from '@/state/team';
import { getLabelColor } from '@/ui/theme';
import { darkenAndDesaturate } from '@/utils/colors';

/** A team's colours on a card, and the `ink` that can be read on them. */
export function getCardColors(teamData: Team | undefined) {
  const { color1, color2 } = teamData?.metadata ?? {};
  const first = `#${color1 || 'b1b1b1'}`;
  const gradient = [first, darkenAndDesaturate(first, 25, 20)] as const;
  return { gradient, second: `#${color2 || 'AAAAAA'}`, ink: getLabelColor(...gradient) };
}

export function TeamGradient({ teamData, ...view }: ViewProps & { teamData?: Team }) {
  return (
    <LinearGradient
      colors={getCardColors(teamData).gradient}
      end={{ x: 1, y: 0.5 }}
      start={{ x: 0, y: 0.5 }}
      {...view}
    />
  );
}
