import { removeEmbedTokenBrackets } from '@/rules/messages';
import { decodeMessage } from '@/utils/text';
import type { Topic } from './types';

/** As it was typed: the server stores tokens in brackets, and signs such as "&" by their names. */
export const getTypedTitle = ({ title }: Topic): string =>
  decodeMessage(removeEmbedTokenBrackets(title));
