import { showToast } from '@/core/message_bus';
import { Fonts, redesignDarkTheme } from '@/ui/theme';

const { aqua, white } = redesignDarkTheme;

/** Says in which order topics now stand. */
export const showSortToast = (filter: string) =>
  showToast({
    text: filter === 'trending' ? 'Sorted by Hottest' : 'Sorted by Latest',
    slideTop: true,
    time: 3000,
    style: {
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
