import { View } from 'react-native';
import { FeaturedMascotsCarousel, type RotationProps } from './featured_mascots_carousel';
import { MascotRotation } from './mascot_rotation';

/** What the shop sells today: for everybody, and for this user. */
export const MascotRotationTab = ({ isReady, ...props }: RotationProps & { isReady: boolean }) => (
  <View style={{ gap: 24 }}>
    <FeaturedMascotsCarousel {...props} />
    <MascotRotation isReady={isReady} {...props} />
  </View>
);
