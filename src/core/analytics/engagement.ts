/*
 * Turns calls about the user, events and purchases into messages on the shared stream. Each
 * exported function packs its arguments into an object and posts it under one common type with its
 * own action, so callers depend on the stream alone.
 */
import { messageStream } from '@/core/message_bus';
import type { Properties } from './services';

/**
 * Adds this message type to the stream's own table of events, so that posting and subscribing are
 * checked against it.
 */
declare module '@/core/message_bus/message_stream' {
  // The data is typed merely as an object, so the compiler does not compare field names: renaming
  // one below also means changing whoever reads it.
  interface BusEvents {
    'braze:data_handler': Record<EngagementAction, { data: object }>;
  }
}

export const BRAZE_UTIL_CONSTANTS = {
  MESSAGE_BUS: {
    TYPE: 'braze:data_handler',
    ACTIONS: {
      REGISTER_TO_BRAZE: 'register_to_braze',
      LOG_EVENT: 'log_event',
      LOG_PURCHASE: 'log_purchase',
      REGISTER_DOB: 'register_dob',
      REGISTER_NAME: 'register_name',
      SET_USER_ATTRIBUTE: 'set_user_attribute',
    },
  },
} as const;

const { TYPE, ACTIONS } = BRAZE_UTIL_CONSTANTS.MESSAGE_BUS;

type EngagementAction = (typeof ACTIONS)[keyof typeof ACTIONS];

/** Callers need neither the user nor the service: `BrazeDataHandler` hears this and knows both. */
const post = (action: EngagementAction, data: object) =>
  messageStream.onNext({ type: TYPE, action, data });

/** The callback runs once the service knows the signed-in user. */
export const trackUser = (cb?: () => void) => post(ACTIONS.REGISTER_TO_BRAZE, { cb });

export const logEvent = (eventName: string, eventProperties?: Properties) =>
  post(ACTIONS.LOG_EVENT, { eventName, eventProperties });

/**
 * The price may be negative: a withdrawal of 10000 arrives as -10000.
 */
export const logPurchase = (
  productId: string,
  price: number,
  currencyCode: string,
  quantity: number,
  purchaseProperties?: Properties,
) => post(ACTIONS.LOG_PURCHASE, { productId, price, currencyCode, quantity, purchaseProperties });

/** January is month 0. */
export const registerDob = (year: number, month: number, day: number) =>
  post(ACTIONS.REGISTER_DOB, { year, month, day });

export const setName = (firstName: string, lastName: string) =>
  post(ACTIONS.REGISTER_NAME, { firstName, lastName });

export const setCustomUserAttribute = (key: string, value: unknown) =>
  post(ACTIONS.SET_USER_ATTRIBUTE, { key, value });
