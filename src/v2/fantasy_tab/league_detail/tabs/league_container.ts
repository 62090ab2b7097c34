/*
 * Chooses which set of tabs a league gets and returns it as a component for the caller to render,
 * not as an element.
 */
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { checkIsBeforeSeason } from '@/rules/league';
import type { League } from '@/state/league';
import { BracketLeagueContainer } from '../../brackets/pool/bracket_league_container';
import { LolPostDraftContainer } from '../../lol/league/lol_post_draft_container';
import { LolPreDraftContainer } from '../../lol/league/lol_pre_draft_container';
import { LolPoolContainer } from '../../lol/pool/lol_pool_container';
import { NflNbaPostdraftContainer } from './postdraft_container';
import { NflNbaPredraftContainer } from './predraft_container';

/** The tabs that suit a league: by its kind first, then by how far it is. */
export function findLeagueContainer(league: League) {
  if (league.sport === 'cbb') return BracketLeagueContainer;
  if (isLeagueOfLegends(league.sport)) {
    // Pools are told apart before the season is looked at, so a pool keeps the same tabs before
    // and after its start.
    if (isBracketLeague(league.sport, league.season_type)) return LolPoolContainer;
    return checkIsBeforeSeason(league) ? LolPreDraftContainer : LolPostDraftContainer;
  }
  // Every remaining sport ends up here, not only the two in the names.
  return checkIsBeforeSeason(league) ? NflNbaPredraftContainer : NflNbaPostdraftContainer;
}
