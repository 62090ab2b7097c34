import { trophy } from '@/assets/art/prizes';

/** The top three: where a typed season holds each name, and the cup that goes with it. */
export const PLACES = [
  { rank: 1, field: 'first_place', cup: trophy('gold') },
  { rank: 2, field: 'second_place', cup: trophy('silver') },
  { rank: 3, field: 'third_place', cup: trophy('bronze') },
] as const;
