import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    /** The device can pay with Apple Pay. */
    applePay: boolean;
  }
}

export const canPayWithApple = (): boolean => pretended('applePay') ?? false;
