/*
 * Loads the featured mascots and the rotation's lineup side by side, keeps both in local state and
 * hands them to the carousel and the rotation below it. A skeleton takes the place of the whole
 * tab until the featured load has settled, whatever the lineup does. The same `load` runs at
 * mount, at each change of `returns`, and when the rotation calls `reload`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { MascotItemType } from '@/core/services';
import { useAppDispatch } from '@/core/store';
import {
  getFeaturedMascots,
  getMascotRotationTimer,
  getRotationItems,
  setMascotRotationTimerOfLastVisit,
} from '@/state/iap';
import { useReturns } from '@/ui/hooks';
import { withinMoment } from '@/utils/within_time';
import type { ShownMascot } from '../tile/tile';
import { FeaturedMascotsCarousel, type RotationProps } from './featured_mascots_carousel';
import { LineupSkeleton, MascotRotation } from './mascot_rotation';

/** What the shop sells today: for everybody, and for this user. */
export function MascotRotationTab({ isReady, ...props }: RotationProps & { isReady: boolean }) {
  const dispatch = useAppDispatch();
  const returns = useReturns();
  const [featured, setFeatured] = useState<readonly MascotItemType[]>();
  const [lineup, setLineup] = useState<readonly ShownMascot[]>();
  const [hasFailed, setHasFailed] = useState(false);

  const loadFeatured = async () => {
    const asked = dispatch(getFeaturedMascots());
    // Late ones may take the place of others, but push nothing down.
    const answer = await (featured?.length ? asked : withinMoment(asked));
    // Without an answer the shown mascots stay. At a first load that makes an empty list, which
    // still ends the skeleton.
    setFeatured((shown = []) => answer?.itemTypes ?? shown);
  };
  const loadLineup = async () => {
    setHasFailed(false);
    const [, mascots] = await Promise.all([
      dispatch(getMascotRotationTimer()),
      dispatch(getRotationItems()),
    ]);
    // Only the items decide about failure, and an earlier lineup stays in the state beside the
    // flag.
    if (!Array.isArray(mascots)) return setHasFailed(true);
    setLineup(mascots);
    dispatch(setMascotRotationTimerOfLastVisit());
  };
  const load = () => {
    loadFeatured();
    loadLineup();
  };
  // Sees the `featured` of the latest render without being a dependency of the effect.
  const loadAnew = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it loads at each return
  useEffect(() => loadAnew(), [returns]);

  if (!featured) return <LineupSkeleton />;
  return (
    <View style={{ gap: 24 }}>
      <FeaturedMascotsCarousel {...props} mascots={featured} />
      <MascotRotation
        {...props}
        hasFailed={hasFailed}
        isReady={isReady}
        lineup={lineup}
        onLineup={setLineup}
        reload={load}
      />
    </View>
  );
}
