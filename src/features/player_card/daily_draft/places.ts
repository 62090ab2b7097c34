/** What those who are not ranked or drafted are given. */
const NO_PLACE = 999;

export const toPlace = (place?: number) => (place && place < NO_PLACE ? place : undefined);
