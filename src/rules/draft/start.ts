import type { Draft } from './types';

/** Whether a draft whose time comes waits for its commissioner, who alone can start it. */
export const waitsForCommish = ({ status, start_time, settings }: Draft): boolean =>
  status === 'pre_draft' && !!start_time && !settings?.autostart;

export const callToStart = (isCommish: boolean): string =>
  isCommish ? 'Open the draft room and start the draft.' : 'Your commissioner has to start it.';
