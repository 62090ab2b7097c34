import { useState } from 'react';
import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { generateTeamMetadata } from '@/rules/teams';
import { type Draft, type DraftSettings, randomizeDraftOrder } from '@/state/draft';
import { LeagueMemberRow } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { DraftPositionTeamRow } from '@/ui/rows';
import { SettingRowWithInputBox, SettingsSection } from '@/ui/settings';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { generateMap } from '@/utils/lists';
import { readNumber } from '@/utils/numbers';
import { DraftAddRemoveList } from './draft_add_remove_list';
import { type DraftEdits, OPEN_SLOT } from './use_draft_edits';

interface DraftOrderSectionProps {
  draft: Draft;
  leagueId: string | undefined;
  order: readonly string[];
  change: (edit: DraftEdits) => void;
  forgetOrder: () => void;
  isEditable: boolean;
}

const invalid = (text = localize(KEYS.common.invalidEntry)) => showToast({ icon: 'error', text });

/** A slot's own budget, from what was typed; `undefined` leaves it the common one. */
function readBudget(text: string, rounds: number): { budget?: number } | undefined {
  const budget = readNumber(text, { refusesPoint: true });
  if (budget === undefined) return void invalid();
  if (budget && budget < rounds) return void invalid(localize(KEYS.draftSettings.budget.tooLow));
  return { budget: budget || undefined };
}

/** Who drafts from which slot and, in an auction, with how much. */
export function DraftOrderSection(props: DraftOrderSectionProps) {
  const { draft, leagueId, order, change, forgetOrder, isEditable } = props;
  const styles = themed.useThemedStyles();
  const { mint, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const [editedIndex, setEditedIndex] = useState<number>();
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId ?? '']);
  const users = draft.usersInDraft ?? [];
  const usersById = generateMap(users, 'user_id');
  // Of a league's members, those who own a team draft.
  const teams = useAppSelector(({ league }) => league.rostersInLeague[draft.league_id ?? '']);
  const waiting = users.filter(
    ({ user_id: userId }) =>
      !order.includes(userId) && (teams?.some(({ owner_id }) => owner_id === userId) ?? true),
  );
  const { draft_id: draftId, sport, settings, type } = draft;
  const { budget: common = 0, rounds = 0 } = settings ?? {};
  const texts = KEYS.draftSettings;

  const setSlot = (index: number, userId: string) => change({ order: order.with(index, userId) });
  const setBudget = (slot: number, text: string) => {
    const answer = readBudget(text, rounds);
    const key = `budget_${slot}` as const;
    if (answer) change({ settings: { [key]: answer.budget } });
  };
  const resetBudgets = () => {
    const none: Record<string, undefined> = {};
    for (const key of Object.keys(settings ?? {}))
      if (key.startsWith('budget_')) none[key] = undefined;
    change({ settings: none as DraftSettings });
  };
  const randomize = () =>
    send({
      ask: {
        title: localize(texts.randomize.title),
        message: leagueId && localize(texts.randomize.confirm),
      },
      request: async () => {
        const answer = await dispatch(randomizeDraftOrder(draftId, sport));
        if (!answer.errors) forgetOrder();
        return answer;
      },
      toast: { text: localize(texts.randomize.complete) },
      onErrors: ([reason]) => invalid(reason),
    });

  return (
    <SettingsSection title={localize(texts.draftOrder.title)}>
      {isEditable && (
        <Row style={styles.intro}>
          <AppText style={styles.text}>{localize(texts.draftOrder.description)}</AppText>
          <OutlineButton
            borderColor={mint}
            height={40}
            loading={loading}
            onPress={randomize}
            text={localize(texts.randomize.button)}
          />
        </Row>
      )}
      {(isEditable || isLeagueOfLegends(sport)) && waiting.length > 0 && (
        <View style={styles.waiting}>
          <AppText style={styles.waitingTitle}>{localize(KEYS.leagueTeamItem.noPosition)}</AppText>
          {waiting.map((user) => (
            <LeagueMemberRow
              disabled
              key={user.user_id}
              team={generateTeamMetadata(members, user.user_id)}
              user={user}
            />
          ))}
        </View>
      )}
      {order.map((userId, index) => {
        const user = usersById[userId];
        const slot = index + 1;
        const own = settings?.[`budget_${slot}`];
        return (
          <Row key={slot}>
            <View style={styles.team}>
              <DraftPositionTeamRow
                disabled={!isEditable}
                index={index}
                onPress={() => setEditedIndex(index)}
                team={generateTeamMetadata(members, userId)}
                user={user}
              />
            </View>
            {isEditable && type === 'auction' && (
              <View style={styles.budget}>
                <SettingRowWithInputBox
                  isDefault={!own}
                  keyboardType="numeric"
                  modalTitle={localize(texts.budget.title)}
                  name={`@${user?.user_display_name ?? `Team ${slot}`}`}
                  onUpdateValue={(text) => setBudget(slot, text)}
                  textLabel="$"
                  value={own ?? common}
                />
              </View>
            )}
          </Row>
        );
      })}
      {isEditable && type === 'auction' && (
        <View style={styles.reset}>
          <OutlineButton
            borderColor={mint}
            height={40}
            onPress={resetBudgets}
            text={localize(texts.budget.reset)}
          />
        </View>
      )}
      <BottomSheetModal
        {...SHEET_LOOK}
        isVisible={editedIndex !== undefined}
        onClose={() => setEditedIndex(undefined)}
        title={localize(texts.selectTeam)}
      >
        {editedIndex !== undefined && (
          <DraftAddRemoveList
            availableUsers={waiting}
            onSelect={(user) => {
              setSlot(editedIndex, user?.user_id ?? OPEN_SLOT);
              setEditedIndex(undefined);
            }}
            selectedUser={usersById[order[editedIndex]]}
            usersInLeagueMap={members}
          />
        )}
      </BottomSheetModal>
      {type === 'auction' && !isEditable && !!common && (
        <AppText color={secondaryText} style={styles.note}>
          {localize(texts.budget.everybody, { amount: `$${common}` })}
        </AppText>
      )}
    </SettingsSection>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  intro: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  text: { ...Fonts.Styles.Body2, flex: 1, color: theme.secondaryText },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16, paddingTop: 8 },
  waitingTitle: { ...Fonts.Styles.Body3, width: '100%', color: theme.secondaryText },
  team: { flex: 1 },
  budget: { paddingRight: 16 },
  reset: { padding: 16 },
  note: { ...Fonts.Styles.Body3, paddingHorizontal: 16, paddingTop: 8 },
}));
