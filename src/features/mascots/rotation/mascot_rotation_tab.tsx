import { View } from 'react-native';
import { getFeaturedMascots } from '@/state/iap';
import { useLoadWhenMissing } from '@/ui/hooks';
import { withinMoment } from '@/utils/within_time';
import { FeaturedMascotsCarousel, type RotationProps } from './featured_mascots_carousel';
import { LineupSkeleton, MascotRotation } from './mascot_rotation';

/** What the shop sells today: for everybody, and for this user. */
export function MascotRotationTab({ isReady, ...props }: RotationProps & { isReady: boolean }) {
  const { loading, result } = useLoadWhenMissing('featured mascots', (send) =>
    withinMoment(send(getFeaturedMascots())),
  );
  if (loading) return <LineupSkeleton />;
  return (
    <View style={{ gap: 24 }}>
      <FeaturedMascotsCarousel {...props} mascots={result?.itemTypes ?? []} />
      <MascotRotation isReady={isReady} {...props} />
    </View>
  );
}
