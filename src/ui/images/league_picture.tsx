/*
 * Draws a square gradient tile with a white icon from a league's name and sport alone, with no
 * picture to fetch. The name decides between a neutral shield and an emblem; the sport picks the
 * emblem and, for a lounge, the gradient too.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { Icon, type IconName } from '../icons';
import type { Gradient } from '../theme';
import { getLeagueDefaultAvatar } from './name_colors';

/**
 * Keyed by what getLeagueDefaultAvatar can return, so a colour added there without a gradient here
 * fails the type check.
 */
const gradients: Record<ReturnType<typeof getLeagueDefaultAvatar>, Gradient> = {
  mint: ['#2ee0c0', '#00958f'],
  blue: ['#5aa5ff', '#1a4fc4'],
  orange: ['#ffb25e', '#e0591a'],
  purple: ['#a58bff', '#5a35c9'],
  red: ['#ff7a8f', '#c9214f'],
  green: ['#7ddc7a', '#1f8a4a'],
  pink: ['#ff9fcb', '#c93a86'],
  light_blue: ['#7fe0ff', '#1b8cc4'],
};
const generic: Gradient = ['#606f8c', '#344054'];
const lounge: Gradient = ['#db84ff', '#7a24d6'];

const emblems: Record<string, IconName> = {
  nba: 'basketball',
  cbb: 'trophy',
  lounge: 'people',
};

/**
 * The name is tested before the sport: a lounge without a name, or with an empty one, is generic
 * too.
 */
function getGradient(sport: string | undefined, name: string | undefined): Gradient {
  if (!name) return generic;
  return sport === 'lounge' ? lounge : gradients[getLeagueDefaultAvatar(name)];
}

function getEmblem(sport = ''): IconName {
  return isLeagueOfLegends(sport) ? 'game-controller' : (emblems[sport] ?? 'american-football');
}

interface LeaguePictureProps {
  name?: string;
  sport?: string;
  size: number;
}

/** Stands for a league without a picture: its sport's emblem in a colour from its name. */
export function LeaguePicture({ name, sport, size }: LeaguePictureProps) {
  // At a size of 50 the corners have a radius of 10 and the icon is 31.
  return (
    <LinearGradient
      colors={getGradient(sport, name)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.tile, { width: size, height: size, borderRadius: size / 5 }]}
    >
      <Icon name={name ? getEmblem(sport) : 'shield'} size={size * 0.62} color="#ffffff" />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
