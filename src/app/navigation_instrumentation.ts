import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { captureTrace } from '@/platform/crash_reports';

/** Times each change of screen, from the wish for it to the frame that shows it. */
export class NavigationInstrumentation {
  /** Gives a way to stop. */
  registerNavigationContainer(container: NavigationContainerRef<ParamListBase>): () => void {
    let wishedAt: number | undefined;
    const stopNotingWishes = container.addListener('__unsafe_action__', () => {
      wishedAt = Date.now();
    });
    const stopNotingChanges = container.addListener('state', () => {
      const name = container.getCurrentRoute()?.name;
      const startedAt = wishedAt;
      wishedAt = undefined;
      if (!name || !startedAt) return;
      requestAnimationFrame(() => captureTrace(name, 'navigation', startedAt));
    });
    return () => {
      stopNotingWishes();
      stopNotingChanges();
    };
  }
}
