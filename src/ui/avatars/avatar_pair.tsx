import { StyleSheet, View } from 'react-native';
import { Avatar } from './avatar';
import type { PicturedUser } from './user_record';

interface AvatarPairProps {
  width: number;
  users: readonly (PicturedUser | undefined)[];
  /** The colour behind the pair: a ring of it sets the two apart. */
  backgroundBorderColor?: string;
}

const BORDER = 2;

/** Two people who talk or deal with each other, the first in front. */
export function AvatarPair({ width, users, backgroundBorderColor: color }: AvatarPairProps) {
  const outset = color ? BORDER : 0;
  const draw = (user?: PicturedUser) => (
    <Avatar
      avatar={user?.avatar}
      displayName={user?.display_name}
      width={width * 0.7 + 2 * outset}
      useGradient
      borderColors={color ? [color, color] : undefined}
    />
  );
  return (
    <View style={{ width, height: width }}>
      <View style={[styles.corner, { top: -outset, right: -outset }]}>{draw(users[1])}</View>
      <View style={[styles.corner, { bottom: -outset, left: -outset }]}>{draw(users[0])}</View>
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute' } });
