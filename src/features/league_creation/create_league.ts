import { LEAGUE_TYPE } from '@/constants/league';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import type { Operation } from '@/core/store';
import { navigateMain } from '@/navigation';
import {
  countRosterPositions,
  type DraftType,
  generateDefaultPositionLimitConfig,
} from '@/rules/draft';
import { getReceptionTypeForLeague, type LeagueChoices, type LeagueTemplate } from '@/rules/league';
import { planLeague } from '@/rules/scoring';
import { newDraft } from '@/state/draft';
import { type Creation, createLeague, getAllLeagues, type League } from '@/state/league';
import { setSelectedNav } from '@/state/native_nav';
import { motivationCreated } from '@/state/native_popup';
import { getCreateSeason } from '@/state/sport_info';

/** The choices so far. Each step gets them as its params, and hands them on with its own. */
export interface NewLeague extends Omit<LeagueChoices, 'season'> {
  /** The one that new leagues are made for, unless given. */
  season?: string;
  draftType?: DraftType;
  /** The league whose rules it takes over. */
  copiedId?: string;
  /** Chooses the dynasty first where the kind is asked for. */
  isDynasty?: boolean;
  createdCallback?: (creation: Creation) => void;
}

const KINDS: Record<number, string> = {
  [LEAGUE_TYPE.KEEPER]: 'keeper',
  [LEAGUE_TYPE.DYNASTY]: 'dynasty',
};

function trackKind({ sport, settingsMap }: LeagueTemplate, isCopy: boolean): void {
  if (sport !== 'nfl') return;
  const kind = KINDS[settingsMap.type ?? LEAGUE_TYPE.REDRAFT] ?? 'redraft';
  if (isCopy) AnalyticsTracker.trackLeagueCopyType(sport, kind);
  else AnalyticsTracker.trackLeagueCreateType(sport, kind);
}

/** The league's first draft has a round for each place in its teams. */
const createFirstDraft = (template: LeagueTemplate, leagueId: string, type: DraftType = 'snake') =>
  newDraft({
    ...{ type, leagueId },
    sport: template.sport,
    season: template.season,
    seasonType: template.seasonType,
    name: template.name,
    teams: template.settingsMap.num_teams ?? 0,
    rounds: template.rosterPositions.length,
    slots: countRosterPositions(template.rosterPositions),
    positionLimits: generateDefaultPositionLimitConfig(template.sport),
    scoringType: isLeagueOfLegends(template.sport)
      ? undefined
      : getReceptionTypeForLeague(template.scoringSettingsMap),
    pickTimer: isLeagueOfLegends(template.sport) ? 60 : 120,
  });

/** Makes a league of the choices, or of another league's rules, and gives it a draft. */
export const createNewLeague =
  (choices: NewLeague, copied?: League): Operation<Promise<Creation & { open?: () => void }>> =>
  async (dispatch, getState) => {
    const { sport, draftType, createdCallback } = choices;
    const season = choices.season || getCreateSeason(getState(), sport);
    const isFirst = getAllLeagues(getState()).length === 0;
    const template = planLeague({ ...choices, season }, copied);
    const creation = await dispatch(createLeague(template));
    const { league } = creation;
    createdCallback?.(creation);
    if (!league) return creation;

    trackKind(template, !!copied);
    motivationCreated();
    const leagueId = league.league_id;
    if (sport === 'lounge') {
      const open = () => {
        // The terms that a first squad brings wait until its steps are left, and what follows waits for them.
        navigateMain('PicksTab');
        dispatch(setSelectedNav('SOLO_OVER_UNDER', leagueId, { sport, isFounded: true }));
      };
      return { league, open };
    }
    const hasDraft = !isBracketLeague(sport, template.seasonType);
    // Without it the league is there all the same, and its commissioner can set one up.
    if (hasDraft) dispatch(createFirstDraft(template, leagueId, draftType));
    return {
      league,
      open: () =>
        navigateMain('LeaguesDetailScreen', {
          leagueId,
          // The first league's steps lead through its draft.
          triggerConfirmation:
            isFirst && hasDraft
              ? {
                  notificationType: 'league_created_onboarding',
                  payload: { league, isCommish: true },
                }
              : { notificationType: 'league_created_confirmation', payload: { league } },
        }),
    };
  };
