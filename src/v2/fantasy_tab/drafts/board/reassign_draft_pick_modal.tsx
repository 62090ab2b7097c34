import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { formatPickTrade } from '@/rules/league';
import { getRosterListByDraftOrder, getUsersInDraftMap, selectDraft } from '@/state/draft';
import { assignRosterDraftPick } from '@/state/league';
import { GradientButton } from '@/ui/buttons';
import { useFormSending } from '@/ui/hooks';
import { ChoiceList } from '@/ui/pickers';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface ReassignDraftPickModalProps {
  draftId: string;
  leagueId: string;
  /** The cell, each counted from 0. */
  row: number;
  column: number;
  onClose: () => void;
}

/** The commissioner gives a team's pick to another member of the league. */
export function ReassignDraftPickModal(props: ReassignDraftPickModalProps) {
  const { draftId, leagueId, row, column, onClose } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { send, loading, errors } = useFormSending();
  const [chosen, setChosen] = useState<number>();
  const season = useAppSelector((state) => selectDraft(state, draftId)?.season ?? '');
  const rosters = useAppSelector((state) => getRosterListByDraftOrder(state, draftId, leagueId));
  const users = useAppSelector((state) => getUsersInDraftMap(state, draftId));
  const own = rosters[column];
  const items = rosters.flatMap(({ roster_id: value, owner_id: ownerId }) => {
    const name = users[ownerId ?? '']?.user_display_name;
    return own && name && value !== own.roster_id ? { value, name } : [];
  });

  const assign = () =>
    own &&
    chosen !== undefined &&
    send({
      request: () => {
        const pick = { roster_id: own.roster_id, season, round: row + 1 };
        return dispatch(
          assignRosterDraftPick(leagueId, formatPickTrade(pick, chosen, own.roster_id)),
        );
      },
      onSuccess: onClose,
    });
  return (
    <SheetCard
      footer={
        <GradientButton
          disable={chosen === undefined}
          loading={loading}
          onPress={assign}
          text="ASSIGN PICK"
        />
      }
      onClose={onClose}
      title="Re-assign Pick"
    >
      <AppText style={styles.hint}>Select another member to assign this pick</AppText>
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      <ChoiceList
        items={items}
        onSelect={(value) => setChosen(value === chosen ? undefined : value)}
        selectedValue={chosen}
        style={styles.list}
      />
    </SheetCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  hint: {
    ...Fonts.Styles.Body3,
    textAlign: 'center',
    paddingBottom: 8,
    color: theme.secondaryText,
  },
  list: { flexShrink: 1 },
}));
