import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { useAppTheme } from '@/ui/theme';
import { PicksTutorialCarouselContainer } from './picks_tutorial_carousel';

/** How picks work. Whoever leaves it for the first time is asked where he is. */
export function PicksTutorialScreen() {
  const store = useAppStore();
  const navigation = useNavigation();
  const { backgroundCard } = useAppTheme();

  useEffect(() => {
    const checkLocation = () => {
      const { dismissedMap, hasSeenLocationCheckScreen } = store.getState().nativePopup;
      if (hasSeenLocationCheckScreen || dismissedMap.locationCheckVerified) return;
      navigateMain('CheckLocationScreen', {
        showCloseButton: true,
        style: { backgroundColor: backgroundCard },
        onLocationVerified: (close) => close(),
      });
    };
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      // A pressed push or link leads elsewhere, and nothing may cover that.
      if (action.type === 'NAVIGATE') return;
      // At once, before anything that has waited below comes up.
      setTimeout(checkLocation);
    });
  }, [navigation, store, backgroundCard]);
  useEffect(() => {
    for (const screen of ['CHOOSE_GAME', 'GAME_TUTORIAL']) {
      AnalyticsTracker.trackAmplitudeScreen(screen, { sport: 'lounge' });
    }
  }, []);

  return <PicksTutorialCarouselContainer />;
}
