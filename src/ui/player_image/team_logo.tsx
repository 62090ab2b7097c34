import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { getImageUrl, Picture } from '../images';

interface TeamLogoProps {
  sport: string;
  team?: string;
  /** The team's letters in place of its emblem. */
  useInitials: boolean;
  fallback?: ReactNode;
  style?: StyleProp<ImageStyle>;
}

/** Whoever is between clubs has none. */
export function TeamLogo({ sport, team, useInitials, fallback, style }: TeamLogoProps) {
  const uri = team && getImageUrl('team', { sport, team, teamLogoInitials: useInitials });
  return <Picture source={uri} fallback={fallback} contentFit="contain" style={style} />;
}
