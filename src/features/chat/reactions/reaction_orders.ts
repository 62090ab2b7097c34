/*
 * Fixes the orders in which kinds of reaction appear, built from shared runs so that they agree
 * except where they differ on purpose.
 */
import type { ReactionType } from '@/constants/reaction_types';

type Order = readonly ReactionType[];

const FACES: Order = ['like', 'happy', 'facepalm', 'sad', 'shock'];
const LATECOMERS: Order = ['eyes', 'heart', 'thinking', 'clown', 'goat'];

/** Of chips with equal counts. */
export const CHIP_ORDER: Order = [...FACES, 'angry', 'smart', 'poop', 'fire', ...LATECOMERS];

/** Of the people who have reacted. */
export const MEMBER_ORDER: Order = [...FACES, 'angry', 'smart', 'fire', 'poop', ...LATECOMERS];

/**
 * Two rows of seven, holding the same fourteen kinds as the orders above.
 */
export const PICKER_ROWS: readonly Order[] = [
  [...FACES, 'thinking', 'clown'],
  ['heart', 'fire', 'poop', 'eyes', 'angry', 'smart', 'goat'],
];
