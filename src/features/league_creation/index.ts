export { createNewLeague, type NewLeague } from './create_league';
export type { Creation } from './make_league';
export { CreationStep } from './steps/creation_step';
