import { useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppStore } from '@/core/store';
import { checkIsDynastyLeague, checkIsKeeperLeague, findSettingsFault } from '@/rules/league';
import {
  getLeaguePlayoffBracket,
  type League,
  updateLeagueMetadata,
  updateLeagueName,
  updateLeagueSettings,
  updateScoringSettings,
} from '@/state/league';
import { useLeagueValue } from '../../hooks';
import { getNameTexts } from './name_texts';
import { saveInTurn } from './save_in_turn';
import { addEdit, differs, type SettingRow, type SettingsEdit } from './setting_row';

/** What a form has changed in a league: the changed keys alone, so that nobody else's are undone. */
export interface LeagueEdits extends SettingsEdit {
  name?: string;
}

type Rows = readonly SettingRow<League>[];

const NO_ROWS: Rows = [];

const layOver = (league: League, { name, settings, scoring, metadata }: LeagueEdits): League => ({
  ...league,
  name: name ?? league.name,
  settings: { ...league.settings, ...settings },
  scoring_settings: { ...league.scoring_settings, ...scoring } as League['scoring_settings'],
  metadata: { ...league.metadata, ...metadata },
});

/** A league in which the rows' missing values stand as what they count as. */
function complete(league: League, rows: Rows): League {
  const settings: Record<string, number> = {};
  const metadata: Record<string, string> = {};
  for (const { key, place, fallback } of rows) {
    if (fallback === undefined || place === 'scoring') continue;
    if (place === 'metadata') metadata[key] = String(fallback);
    else settings[key] = Number(fallback);
  }
  return {
    ...league,
    settings: { ...settings, ...league.settings },
    metadata: { ...metadata, ...league.metadata },
  };
}

/** Which parts of a league a form's edits really change. */
const findChanges = (league: League, edits: LeagueEdits) => ({
  settings: differs(league.settings, edits.settings),
  name: edits.name !== undefined && edits.name !== league.name,
  metadata: differs(league.metadata, edits.metadata),
  scoring: differs(league.scoring_settings, edits.scoring),
});

function trackNewType(league: League): void {
  const isDynasty = checkIsDynastyLeague(league);
  if (isDynasty || checkIsKeeperLeague(league))
    AnalyticsTracker.trackLeagueCreateType(league.sport, isDynasty ? 'dynasty' : 'keeper');
}

/**
 * A league with a form's changes over it. They are laid over the league as the store holds it when
 * they are saved, and only what they change is sent. `rows` are the form's, for their fallbacks.
 */
export function useLeagueEdits(leagueId: string, rows: Rows = NO_ROWS) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [edits, setEdits] = useState<LeagueEdits>({});
  const held = useLeagueValue(leagueId, (league) => league);
  const start = held && complete(held, rows);
  const league = start && layOver(start, edits);
  const readStart = () => complete(store.getState().league.leaguesMap[leagueId], rows);

  /** A function gets the league with all changes so far, also those that aren't drawn yet. */
  const change = (edit: LeagueEdits | ((league: League) => LeagueEdits)) =>
    setEdits((before) =>
      addEdit(before, typeof edit === 'function' ? edit(layOver(readStart(), before)) : edit),
    );

  const save = async () => {
    const before = readStart();
    const next = layOver(before, edits);
    const changes = findChanges(before, edits);
    if (next.settings.type !== before.settings.type) trackNewType(next);
    const refusal = await dispatch(
      saveInTurn([
        changes.settings && updateLeagueSettings(leagueId, next.settings),
        changes.name && updateLeagueName(leagueId, next.name),
        changes.metadata && updateLeagueMetadata(leagueId, next.metadata ?? {}),
        changes.scoring && updateScoringSettings(leagueId, next.scoring_settings),
      ]),
    );
    const isNewBracket = next.settings.playoff_type !== before.settings.playoff_type;
    if (isNewBracket && !refusal) dispatch(getLeaguePlayoffBracket(leagueId));
    return refusal;
  };

  const changes = start && findChanges(start, edits);
  const findFault = () => {
    // An old league may hold what a new one can't; that is no matter of the scoring.
    if (!league || !(changes?.settings || changes?.name)) return undefined;
    return findSettingsFault(league, start, getNameTexts(league));
  };

  const isChanged = !!changes && Object.values(changes).includes(true);
  return { league, change, isGone: !league, isChanged, findFault, save };
}
