import { initialize } from '@/core/localisation';
import { StopWatch } from '@/core/stopwatch';

/** Texts are in the user's language once this resolves. */
export const textsReady = initialize();

StopWatch.start('app_boot');
