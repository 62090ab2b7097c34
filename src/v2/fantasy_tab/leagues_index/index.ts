export { LeaguesIndexScreen } from './leagues_index_screen';
