import { removeEmbedTokenBrackets } from '@/rules/messages';
import type { Topic } from '@/state/topic';
import { decodeMessage } from '@/utils/text';

/** As it was typed: the server stores tokens in brackets, and signs such as "&" by their names. */
export const getTypedTitle = ({ title }: Topic): string =>
  decodeMessage(removeEmbedTokenBrackets(title));
