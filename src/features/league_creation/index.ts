export { type Creation, createNewLeague, type NewLeague } from './create_league';
export { CreationStep } from './steps/creation_step';
