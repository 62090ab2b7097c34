import { formatTimer } from '@/utils/text';

/** When in a game a goal was reached: "5:05", "1:02:05"; nothing while that is unknown. */
export const formatGoalTime = (time: number | undefined) => formatTimer(time).replace(/^0/, '');
