export { createNewLeague, type NewLeague } from './create_league';
export type { Creation } from './make_league';
