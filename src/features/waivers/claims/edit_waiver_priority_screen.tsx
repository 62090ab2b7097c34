/*
 * Lets the user reorder pending claims and saves the result as one sequence. The claims come
 * sorted from the store, are split into groups of equal bids, and each group goes to a list that
 * hands back a reordered copy. The first such copy puts the groups into local state, which enables
 * the save button and the guard for unsaved changes. Saving flattens the groups from the top, and
 * success leaves the screen; errors appear above the list.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { isFaabLeague } from '@/rules/waivers';
import type { Transaction } from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useFormSending, useUnsavedChanges } from '@/ui/hooks';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { useOwnClaims, useOwnTeam } from '../own_team';
import { saveClaimOrder } from './change_claims';
import { WaiverClaimPriorityList } from './waiver_claim_priority_list';

type Group = readonly Transaction[];

/** Between different bids it is the bid that decides, so only equal ones can change places. */
function groupClaims(claims: Group, isFaab: boolean): Group[] {
  // Outside FAAB leagues each claim counts as bidding 0, which puts them all in one group where
  // any two neighbours can change places.
  const bidOf = ({ settings }: Transaction) => (isFaab ? (settings?.waiver_bid ?? 0) : 0);
  // Bids of 5, 0 and 5 give the groups [first, third] and [second]: the highest bid leads, and
  // filter keeps the incoming order inside a group. Without claims there are no groups, which the
  // screen takes as its empty case.
  return [...new Set(claims.map(bidOf))]
    .sort((first, second) => second - first)
    .map((bid) => claims.filter((claim) => bidOf(claim) === bid));
}

/** Where the user says which of their claims is tried first. */
export function EditWaiverPriorityScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { league } = useOwnTeam(leagueId);
  const isFaab = isFaabLeague(league?.settings);
  const { claims, ...load } = useOwnClaims(leagueId);
  // Undefined until the first move, so the groups follow the store until then. Afterwards this
  // copy is shown, and claims that load later don't enter it; moving a claim back does not unset
  // it either.
  const [moved, setGroups] = useState<readonly Group[]>();
  const groups = moved ?? groupClaims(claims, isFaab);
  const { loading, errors, send } = useFormSending();
  const texts = KEYS.leagueTransactions.waiverPriority;
  useUnsavedChanges(!!moved);

  const save = () =>
    send({
      // The place in the flattened list decides the priority: a group of two and a group of one,
      // all still pending, are saved as 0, 1 and 2.
      request: () => dispatch(saveClaimOrder(leagueId, groups.flat())),
      onSuccess: () => leaveScreen(navigation),
    });

  function renderNone() {
    if (load.loading) return <LoadingView />;
    if (load.hasFailed) return <FailedView onRetry={load.retry} />;
    const none = localize(KEYS.leagueTransactions.waiverClaims.none);
    return <EmptyView icon="time-outline" title={none} />;
  }

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.TextButton
            disabled={!moved}
            loading={loading}
            onPress={save}
            text={localize(KEYS.common.Save)}
          />
        }
        title={localize(texts.header)}
      />
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      {groups.length === 0 ? (
        renderNone()
      ) : (
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          tabIndex={0}
        >
          <AppText style={styles.description}>
            {localize(isFaab ? texts.faabDescription : texts.description)}
          </AppText>
          {groups.map((group, index) => (
            <WaiverClaimPriorityList
              isFaab={isFaab}
              key={index}
              onUpdateWaivers={(next) =>
                setGroups(groups.map((one) => (one === group ? next : one)))
              }
              sport={league?.sport ?? ''}
              startIndex={groups.slice(0, index).flat().length}
              waivers={group}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  content: { ...READING_COLUMN, gap: 20, padding: 16, paddingBottom: 48 },
  description: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
}));
