/*
 * Lists the people invited to one league in a sheet, each with a button that withdraws the
 * invitation. A row leaves the list when its withdrawal has succeeded, and the sheet closes once
 * none is left. Each row calls useWithdrawal for itself and so has its own loading flag.
 */
import { useEffect, useState } from 'react';
import { Avatar } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { SheetCard } from '@/ui/sheets';
import { Fonts, useAppTheme } from '@/ui/theme';
import type { Person } from './tiles';
import { useWithdrawal } from './use_invitations';

/**
 * Height that the rows leave free: in a window of 800 points the list grows to 660 and scrolls
 * beyond that.
 */
const ROOM_ABOVE = 140;

interface PendingInvitationModalProps {
  leagueId: string;
  pendingInvites: readonly Person[];
  onClose: () => void;
}

/** Everybody who has been invited to a league and hasn't answered. */
export function PendingInvitationModal(props: PendingInvitationModalProps) {
  const { leagueId, pendingInvites, onClose } = props;
  const { height } = useAppWindowDimensions();
  // Only the first value of the prop is taken, and later changes of it don't reach an open sheet.
  // The rows go by onWithdrawn instead.
  const [people, setPeople] = useState(pendingInvites);
  const isEmpty = people.length === 0;
  // This also closes a sheet that was opened with nobody in it. While the list is empty, a new
  // onClose from the parent runs it again, so a stable function is best.
  useEffect(() => {
    if (isEmpty) onClose();
  }, [isEmpty, onClose]);

  return (
    <SheetCard onClose={onClose} title="Pending Invitation">
      <DragScrollView style={{ maxHeight: height - ROOM_ABOVE }}>
        {people.map((person, index) => (
          <PendingRow
            index={index}
            key={person.userId}
            leagueId={leagueId}
            onWithdrawn={() =>
              setPeople((shown) => shown.filter(({ userId }) => userId !== person.userId))
            }
            person={person}
          />
        ))}
      </DragScrollView>
    </SheetCard>
  );
}

interface PendingRowProps {
  leagueId: string;
  person: Person;
  index: number;
  onWithdrawn: () => void;
}

function PendingRow({ leagueId, person, index, onWithdrawn }: PendingRowProps) {
  const { salmon } = useAppTheme();
  const { loading, withdraw } = useWithdrawal(leagueId);
  const { name, avatar } = person;
  return (
    <SettingsMenuItem
      control={
        <OutlineButton
          borderColor={salmon}
          height={32}
          loading={loading}
          loadingColor={salmon}
          onPress={() => withdraw(person, onWithdrawn)}
          subject={name}
          text="WITHDRAW"
          textStyles={Fonts.Styles.ButtonSmall}
        />
      }
      index={index}
      picture={<Avatar avatar={avatar} displayName={name} width={40} />}
      title={name}
    />
  );
}
