import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { countBench, getDraftLeagueId } from '@/rules/draft';
import { checkIsDynastyLeague } from '@/rules/league';
import { getDraft, getIsCommish as getIsHost, selectDraft } from '@/state/draft';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Field, FieldGroup } from '@/ui/inputs';
import { createThemedStyleSheet } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { SettingRows } from '../form/setting_rows';
import { SettingsPage } from '../form/settings_page';
import { DraftActions } from './draft_actions';
import { DraftOrderSection } from './draft_order_section';
import { listDraftRows } from './draft_rows';
import { SlotCounts } from './slot_counts';
import { StartTimeRow } from './start_time_row';
import { useDraftEdits } from './use_draft_edits';

interface DraftboardSettingsScreenProps {
  draftId: string;
  sport: string;
}

/** How a draft runs: a league's for its commissioners to change, a mock's for its host. */
export function DraftboardSettingsScreen({ draftId, sport }: DraftboardSettingsScreenProps) {
  const styles = themed.useThemedStyles();
  const { draft, order, change, forgetOrder, form } = useDraftEdits(draftId);
  const leagueId = draft?.league_id;
  // Whoever joins meanwhile gets a place in the order too.
  const members = useAppSelector(({ league }) => league.userIdsInLeague[leagueId ?? '']?.length);
  const { hasFailed, retry } = useLoadWhenMissing(
    `draft settings ${draftId} ${members ?? ''}`,
    (dispatch) => dispatch(getDraft(sport, draftId, true)),
  );
  const isHost = useAppSelector((state) => getIsHost(state, draftId, state.auth.user?.user_id));
  const isCommish = useIsCommish(leagueId);
  const hasSeasonStarted = useLeagueValue(leagueId, (league) => !!league?.settings.last_scored_leg);
  const isDynasty = useLeagueValue(leagueId, checkIsDynastyLeague);
  // A draft that is added during the season is still to come.
  const isFixed = hasSeasonStarted && !!draft && draft.status !== 'pre_draft';
  // By what is saved: the page stays as it is while the rounds are chosen.
  const saved = useAppSelector((state) => selectDraft(state, draftId));
  const hasOwnRounds =
    isDynasty || (hasSeasonStarted && !isFixed) || (!!saved && countBench(saved) < 0);
  const isEditable = leagueId ? isCommish && !isFixed : isHost;
  // Its teams have one player for each role.
  const isLol = isLeagueOfLegends(sport);
  const nameLabel = localize(KEYS.draftSettings.draftName.title);

  return (
    <SettingsPage
      {...form}
      isEditable={isEditable}
      lateNote={isFixed ? 'The season has begun, so these are fixed' : undefined}
      title={localize(KEYS.draftSettings.header)}
    >
      {!draft || !order ? (
        hasFailed ? (
          <FailedView onRetry={retry} />
        ) : (
          <LoadingView />
        )
      ) : (
        <>
          {!leagueId && isEditable && (
            <View style={styles.name}>
              <FieldGroup title={nameLabel}>
                <Field
                  accessibilityLabel={nameLabel}
                  autoFocus={false}
                  error={form.findFault()}
                  onChangeText={(name) => change({ metadata: { name } })}
                  value={draft.metadata?.name ?? ''}
                />
              </FieldGroup>
            </View>
          )}
          {leagueId && <StartTimeRow draft={draft} isEditable={isEditable} />}
          <SettingRows
            change={change}
            isEditable={isEditable}
            rows={listDraftRows(hasOwnRounds)}
            subject={draft}
          />
          {!isLol && (
            <SlotCounts
              change={change}
              draft={draft}
              hasOwnRounds={hasOwnRounds}
              isEditable={isEditable}
            />
          )}
          {(leagueId || (isEditable && !isLol)) && (
            <DraftOrderSection
              change={change}
              draft={draft}
              forgetOrder={forgetOrder}
              isEditable={isEditable}
              leagueId={getDraftLeagueId(draft)}
              order={order}
            />
          )}
          {isCommish && <DraftActions draft={draft} isEditable={isEditable} />}
        </>
      )}
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet(() => ({ name: { paddingHorizontal: 16 } }));
