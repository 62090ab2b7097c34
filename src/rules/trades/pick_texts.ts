import { getOrdinalFromNumber, prefixNumberWithFillerDigits } from '@/utils/numbers';
import {
  getDraftOrderForRound,
  getDraftSize,
  getPickNumber,
  getSlotsByRoster,
  type Seating,
} from '../draft/pick_order';
import type { Draft, DraftPick } from '../draft/types';
import { type FuturePick, parsePickTrade, type RosterRules } from '../league';
import { formatLolSeasonText } from '../lol/seasons';
import { getOwnerName, type MembersById, type RostersById } from './owner_name';

export interface PickTextParts {
  /** "2027 1st Rd - 1.05", and the player once the pick has been used. */
  text: string;
  round: string;
  roundSuffix: string;
  /** In two digits, once the order of the draft is known. */
  pickInRound?: string;
  season: string;
  playerName?: string;
  /** Of a pick that began with another team. */
  pickOwnerName?: string;
}

export interface PickTextSources {
  pickTradeFormat: string;
  /** The team from whose side the pick is seen. */
  rosterId?: number;
  rostersInLeagueMap?: RostersById;
  usersInLeagueMap?: MembersById;
  draft?: Pick<Draft, 'type' | 'settings'> & Seating;
  /** By draft slot − 1: the picks that each team has made. */
  draftboardData?: { rosterPlayers: readonly (readonly DraftPick[])[] };
  /** The season whose picks are on that board. */
  currentSeason?: string;
  /** The season whose picks the draft puts in order. */
  sportSeason?: string;
}

type Viewer = Pick<RosterRules, 'roster_id' | 'owner_id'> | undefined;

function findInDraft(pick: FuturePick, sources: PickTextSources, viewer: Viewer) {
  const { draft, draftboardData, rostersInLeagueMap: rosters } = sources;
  const slots = getSlotsByRoster(draft, rosters);
  const slot = slots[pick.roster_id];
  if (!draft || !slot) return {};
  const course = [getDraftSize(draft).teams, draft.type, draft.settings] as const;
  const place = getDraftOrderForRound(pick.round, slot, ...course);
  const overall = getPickNumber(slot - 1, pick.round - 1, ...course);
  const column = draftboardData?.rosterPlayers[(slots[viewer?.roster_id ?? 0] ?? 0) - 1];
  const player = column?.find(({ pick_no }) => pick_no === overall)?.metadata;
  return {
    ...(pick.season === sources.sportSeason && {
      pickInRound: prefixNumberWithFillerDigits(place, 2),
    }),
    ...(pick.season === sources.currentSeason &&
      player && { playerName: `${player.first_name} ${player.last_name}` }),
  };
}

function describePick(
  sources: PickTextSources,
  viewer: Viewer,
  namesOwner: boolean,
): PickTextParts {
  const pick = parsePickTrade(sources.pickTradeFormat);
  if (!pick) return { text: '', round: '', roundSuffix: '', season: '' };
  const { roster_id: origin, season, round } = pick;
  const ordinal = getOrdinalFromNumber(round);
  const { pickInRound, playerName } = findInDraft(pick, sources, viewer);
  const pickOwnerName =
    origin === sources.rosterId
      ? undefined
      : getOwnerName(origin, sources.rostersInLeagueMap, sources.usersInLeagueMap);
  const text = [
    season.includes('-') ? `${formatLolSeasonText(season)} ${ordinal}` : `${season} ${ordinal} Rd`,
    pickInRound && `- ${round}.${pickInRound}`,
    namesOwner && pickOwnerName && `(${pickOwnerName})`,
    playerName && `- ${playerName}`,
  ];
  return {
    text: text.filter(Boolean).join(' '),
    round: String(round),
    roundSuffix: ordinal.slice(-2),
    pickInRound,
    season,
    playerName,
    pickOwnerName,
  };
}

/** A pick's label in its parts, for rows that lay them out themselves. */
export const generateTextFromPickTradeFormat2 = (sources: PickTextSources): PickTextParts =>
  describePick(sources, sources.rostersInLeagueMap?.[sources.rosterId ?? ''], false);

/** A pick's label in one line: "2027 1st Rd - 1.05 (ben)". */
export function generateTextFromPickTradeFormat(
  pickTradeFormat: string,
  rosterId: number | undefined,
  rostersInLeagueMap: RostersById,
  usersInLeagueMap: MembersById,
  draft?: PickTextSources['draft'],
  draftboardData?: PickTextSources['draftboardData'],
  viewer?: Viewer,
  currentSeason?: string,
  sportSeason?: string,
): string {
  const teams = { rosterId, rostersInLeagueMap, usersInLeagueMap };
  const drafting = { draft, draftboardData, currentSeason, sportSeason };
  return describePick({ pickTradeFormat, ...teams, ...drafting }, viewer, true).text;
}
