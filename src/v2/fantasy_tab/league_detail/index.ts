// Its sheet comes through the same door: code that two doors shared would load before any screen.
export { LeagueRosterPlayerSwitchModal } from '../rosters/league_roster_player_switch_modal';
export { LeagueRosterStack } from './league_roster_stack';
export { LeaguesDetailStack } from './leagues_detail_stack';
