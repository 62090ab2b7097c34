import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { BareView } from '@/platform/bare_view';
import { AutoShrinkText } from '../text';
import { Fonts, type Gradient, useAppTheme } from '../theme';
import { HepIndicator, LatestWinnerIndicator } from './avatar_marks';
import { AvatarPicture } from './avatar_picture';
import { ProfileLink } from './profile_link';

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
  /** Only its middle shows. */
  isNarrow?: boolean;
  /** Pictures whoever has no avatar as a team. */
  useDefaultAvatarImage?: boolean;
  showName?: boolean;
  /** Who it is and in which league, for the marks. */
  userId?: string | null;
  leagueId?: string;
  /** The team that it stands for: its owner may have others. */
  rosterId?: number;
  showLatestWinnerIndicator?: boolean;
  showHepIndicator?: boolean;
  /** A tap leads to the profile of `userId`, after `onOpenProfile`. */
  openProfile?: boolean;
  onOpenProfile?: () => void;
}

const ACTIVE_RING: Gradient = ['#3EDAA9', '#10BEB1'];
const QUIET_RING: Gradient = ['#92A8BF', '#4D5A70'];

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
  isNarrow,
  useDefaultAvatarImage = false,
  showName = false,
  userId,
  leagueId,
  rosterId,
  showLatestWinnerIndicator,
  showHepIndicator,
  openProfile,
  onOpenProfile,
}: AvatarProps) {
  const theme = useAppTheme();
  if (!avatar && !displayName) return null;

  const name = displayName ?? '';
  const border = noBorder ? 0 : borderWidth;
  const size = useGradient ? width - 2 * border : width;
  const isTeam = useDefaultAvatarImage || name.startsWith('Team ');
  // The picture for teams without one stands bare: no ring, no name.
  const isBare = !avatar && isTeam;
  const box = isBare ? size : width;

  const portrait = (
    <BareView style={[styles.frame, { width: box, height: box }]}>
      {size < box && (
        <LinearGradient
          colors={isActive ? ACTIVE_RING : borderColors}
          start={{ x: 0.3, y: 0.3 }}
          end={{ x: 1, y: 1 }}
          style={[StyleSheet.absoluteFill, { borderRadius: width / 2 }]}
        />
      )}
      <AvatarPicture
        avatar={avatar}
        name={name}
        isTeam={isTeam}
        width={width}
        size={size}
        highRes={highRes}
        isNarrow={isNarrow}
        backgroundColor={backgroundColor}
      />
      {showLatestWinnerIndicator && (
        <LatestWinnerIndicator
          leagueId={leagueId}
          userId={userId}
          rosterId={rosterId}
          imageSize={width / 1.5}
        />
      )}
      {showHepIndicator && (
        <HepIndicator
          leagueId={leagueId}
          userId={userId}
          imageSize={width / 2.25}
          style={{ bottom: border - width / 4.5 }}
        />
      )}
    </BareView>
  );
  const picture =
    showName && !isBare && displayName ? (
      <BareView style={{ width: box }}>
        {portrait}
        <BareView style={{ height: width / 2 }}>
          <AutoShrinkText
            text={displayName}
            style={[styles.name, { width, fontSize: width / 4, color: theme.primaryText }]}
          />
        </BareView>
      </BareView>
    ) : (
      portrait
    );
  if (!openProfile || !userId) return picture;
  return (
    <ProfileLink name={name} onOpen={onOpenProfile} userId={userId}>
      {picture}
    </ProfileLink>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  name: { fontFamily: Fonts.INTER_REGULAR, textAlign: 'center' },
});
