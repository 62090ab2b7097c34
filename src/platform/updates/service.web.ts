import { reloadAppAsync } from 'expo';
import { wait } from '@/utils/wait';
import { pretend, pretended } from '../pretend';
import type { UpdateService } from './types';

const STEP_TIME = 200;

const getInstalled = () => pretended('installedUpdates') ?? {};

/** A page is always the newest there is: it only has the updates that it is told to pretend. */
export const updateService: UpdateService = {
  getRunning: async () => getInstalled().running,

  getPending: async () => getInstalled().pending,

  async check() {
    const offered = pretended('updateService')?.offers;
    return offered?.label === getInstalled().running?.label ? undefined : offered;
  },

  async download(onProgress) {
    const { offers, download } = pretended('updateService') ?? {};
    for (const percent of [25, 50, 75, 100]) {
      await wait(STEP_TIME);
      onProgress(percent);
      if (percent === 50 && download === 'fails') throw new Error('The download broke off');
      if (percent === 50 && download === 'stalls') await new Promise(() => undefined);
    }
    pretend({ installedUpdates: { ...getInstalled(), pending: offers } });
  },

  restart() {
    const { pending } = getInstalled();
    if (pending) pretend({ installedUpdates: { running: pending } });
    return reloadAppAsync();
  },
};
