export { createNewLeague, type NewLeague } from './create_league';
