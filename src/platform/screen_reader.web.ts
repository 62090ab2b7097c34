import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    screenReader: boolean;
  }
}

/** Browsers keep that to themselves. */
export function subscribeToScreenReader(listener: (isOn: boolean) => void): () => void {
  listener(pretended('screenReader') ?? false);
  return () => {};
}
