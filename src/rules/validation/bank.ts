import { WALLET } from '@/constants/input_limits';
import { createCheck, hasLength } from './result';

const createNumberCheck = (kind: string, pattern: RegExp, leastLength: number) =>
  createCheck({
    whenBlank: `Please enter bank ${kind} number`,
    accepts: (text) => pattern.test(text) && hasLength(text, leastLength),
    otherwise: `Please enter a valid bank ${kind} number`,
  });

export const validateBankAccountNumber = createNumberCheck(
  'account',
  WALLET.BANK_ACCOUNT_PATTERN,
  WALLET.BANK_ACCOUNT_MIN_LENGTH,
);

export const validateBankRoutingNumber = createNumberCheck(
  'routing',
  WALLET.BANK_ROUTING_PATTERN,
  WALLET.BANK_ROUTING_MIN_LENGHT,
);
