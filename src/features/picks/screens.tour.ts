import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import type { TourSamples } from '@/navigation';
import type { picksScreens } from './screens';

export const picksSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  clear_squad_entry: () => ({ onClear: () => undefined }),
} satisfies TourSamples<typeof picksScreens>;
