import { showToast } from '@/core/message_bus';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Fonts, redesignDarkTheme } from '@/ui/theme';

const { aqua, white } = redesignDarkTheme;

/** Says in which order topics now stand, over the panel that shows them. */
export function useSortToast() {
  const { width, isPanel } = useAppWindowDimensions();
  // Toasts come in the middle of the window, where the right panel begins.
  const left = isPanel ? width / 2 : 0;
  return (filter: string) =>
    showToast({
      text: filter === 'trending' ? 'Sorted by Hottest' : 'Sorted by Latest',
      slideTop: true,
      time: 3000,
      style: {
        left,
        width: 160,
        height: 32,
        alignItems: 'center',
        justifyContent: 'center',
        paddingHorizontal: 0,
        paddingVertical: 0,
        borderWidth: 0.5,
        borderRadius: 16,
        borderColor: aqua,
        backgroundColor: `${aqua}CC`,
      },
      textStyle: { fontFamily: Fonts.INTER_REGULAR, fontSize: 14, color: white },
    });
}
