import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    advertisingId: string;
  }
}

/** Only iOS is asked for one. */
export const getAdvertisingId = async (): Promise<string | undefined> => pretended('advertisingId');
