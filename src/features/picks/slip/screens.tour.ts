import type { TourSamples } from '@/navigation';
import type { slipScreens } from './screens';

const nothing = () => undefined;

export const slipSamples = {
  squad_custom_amount: () => ({ parlayOdds: 3.4, onUpdateCustomAmount: nothing }),
  overwrite_entry: () => ({ onConfirm: nothing }),
} satisfies TourSamples<typeof slipScreens>;
