import { noteLiveChange, serverOperation, storeAction } from '@/core/store';
import * as requests from '../requests';
import type { PaymentMethod } from '../types';
import { requireAnswer, toMethodInput } from './answers';

export const myPaymentMethods = () =>
  serverOperation({
    request: () => requireAnswer(requests.paymentMethodsRequest()),
    completed: (paymentMethods) => ({
      type: 'wallet/GET_MY_PAYMENT_METHODS_COMPLETED',
      paymentMethods,
    }),
    failed: { type: 'wallet/GET_MY_PAYMENT_METHODS_ERROR' },
  });

export const removePaymentMethod = (method: PaymentMethod) =>
  serverOperation({
    request: () => requests.removeMethodRequest({ payment_method: toMethodInput(method) }),
    completed: () =>
      noteLiveChange(storeAction({ type: 'wallet/ON_DELETE_PAYMENT_METHOD_COMPLETED', method })),
    failed: { type: 'wallet/ON_DELETE_PAYMENT_METHOD_ERROR' },
    reload: myPaymentMethods(),
  });
