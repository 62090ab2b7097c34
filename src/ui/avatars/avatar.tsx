import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { getImageUrl, PersonPortrait, Picture, TeamPortrait } from '../images';
import { AutoShrinkText } from '../text';
import { Fonts, type Gradient, useAppTheme } from '../theme';

export interface AvatarProps {
  /** An avatar id or a web address. */
  avatar?: string | null;
  displayName?: string | null;
  /** The diameter, the ring included. */
  width?: number;
  /** Draws a ring around the picture. */
  useGradient?: boolean;
  borderColors?: Gradient;
  isActive?: boolean;
  borderWidth?: number;
  noBorder?: boolean;
  /** Behind pictures that can be seen through. */
  backgroundColor?: string;
  highRes?: boolean;
  /** Pictures whoever has no avatar as a team. */
  useDefaultAvatarImage?: boolean;
  showName?: boolean;
}

const ACTIVE_RING: Gradient = ['#3EDAA9', '#10BEB1'];
const QUIET_RING: Gradient = ['#92A8BF', '#4D5A70'];

function getAddress(avatar: string, highRes?: boolean): string {
  return /^https?:/i.test(avatar) ? avatar : getImageUrl('user', { avatar, highRes });
}

/** A person in a circle. Without a picture and a name there is nobody to show. */
export function Avatar({
  avatar,
  displayName,
  width = 30,
  useGradient = false,
  borderColors = QUIET_RING,
  isActive = false,
  borderWidth = 2,
  noBorder = false,
  backgroundColor,
  highRes,
  useDefaultAvatarImage = false,
  showName = false,
}: AvatarProps) {
  const theme = useAppTheme();
  if (!avatar && !displayName) return null;

  const name = displayName ?? '';
  const ring = useGradient && !noBorder ? borderWidth : 0;
  const size = width - 2 * ring;
  const isTeam = useDefaultAvatarImage || name.startsWith('Team ');
  const Portrait = isTeam ? TeamPortrait : PersonPortrait;
  const portrait = <Portrait name={name} size={size} />;
  if (!avatar && isTeam) return portrait;

  return (
    <View style={{ width }}>
      <View style={[styles.frame, { width, height: width }]}>
        {ring > 0 && (
          <LinearGradient
            colors={isActive ? ACTIVE_RING : borderColors}
            start={{ x: 0.3, y: 0.3 }}
            end={{ x: 1, y: 1 }}
            style={[StyleSheet.absoluteFill, { borderRadius: width / 2 }]}
          />
        )}
        {avatar ? (
          <Picture
            source={getAddress(avatar, highRes)}
            fallback={portrait}
            style={{ width: size, height: size, borderRadius: size / 2, backgroundColor }}
          />
        ) : (
          portrait
        )}
      </View>
      {showName && !!displayName && (
        <View style={{ height: width / 2 }}>
          <AutoShrinkText
            text={displayName}
            style={[styles.name, { width, fontSize: width / 4, color: theme.primaryText }]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  name: { fontFamily: Fonts.INTER_REGULAR, textAlign: 'center' },
});
