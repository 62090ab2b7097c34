import { View } from 'react-native';
import { LEAGUE_STATUS } from '@/constants/league';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { alertReason } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import { generateDefaultPositionLimitConfig } from '@/rules/draft';
import { type Draft, newDraft, selectDraft } from '@/state/draft';
import { createSupplementalDraft } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeagueStatus } from '../../hooks';

const SLOTS = 'slots_';

/** A league's draft once more from the start, with the settings that it has. */
function startOver(draft: Draft) {
  const { settings = {}, metadata, sport, type, season } = draft;
  const slots = Object.entries(settings ?? {}).flatMap(([key, count]) =>
    key.startsWith(SLOTS) && count ? [[key.slice(SLOTS.length), count]] : [],
  );
  return newDraft({
    sport,
    type,
    season,
    seasonType: draft.season_type,
    teams: settings?.teams ?? 0,
    rounds: settings?.rounds ?? 0,
    slots: Object.fromEntries(slots),
    scoringType: metadata?.scoring_type,
    pickTimer: settings?.pick_timer,
    name: metadata?.name,
    description: metadata?.description,
    leagueId: draft.league_id ?? undefined,
    resetLeagueDraft: true,
    positionLimits: isLeagueOfLegends(sport)
      ? generateDefaultPositionLimitConfig(sport)
      : undefined,
  });
}

/** What a commissioner can do to a league's draft as a whole. */
export function DraftActions({ draft, isEditable }: { draft: Draft; isEditable: boolean }) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { send } = useSending();
  const leagueId = draft.league_id;
  const status = useLeagueStatus(leagueId);
  if (!leagueId) return null;
  const { reset } = KEYS.draftSettings;
  const supplemental = KEYS.mainSettings.general.supplementalDraft.standard;

  const restart = () =>
    send({
      ask: {
        title: localize(reset.title),
        message: localize(reset.confirm),
        isDestructive: true,
      },
      // As it is saved: what the form has changed still waits for "SAVE".
      request: () => dispatch(startOver(selectDraft(store.getState(), draft.draft_id) ?? draft)),
      toast: { icon: 'success', text: localize(KEYS.draftSettings.done) },
      onErrors: alertReason,
    });
  const addDraft = () =>
    send({
      ask: { title: localize(supplemental.title), message: localize(supplemental.description) },
      request: () => dispatch(createSupplementalDraft(leagueId)),
      toast: {
        icon: 'success',
        text: localize(KEYS.draftSettings.supplementalAdded),
      },
      onErrors: alertReason,
    });

  return (
    <View style={styles.actions}>
      {status === LEAGUE_STATUS.IN_SEASON && (
        <SettingsMenuItem
          description={localize(supplemental.description)}
          mark={null}
          onPress={addDraft}
          title={localize(supplemental.title)}
        />
      )}
      {isEditable && (
        <SettingsMenuItem
          description={localize(reset.description)}
          index={1}
          mark={null}
          onPress={restart}
          tintColor={salmon}
          title={localize(reset.title)}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet(() => ({ actions: { marginTop: 24 } }));
