/*
 * Ticks which members run the league and saves the whole choice at once, while somebody who may
 * not edit just sees the present commissioners. Members and their stored rights come from the
 * store; the ticks made here are laid over them by isChosen, and the drawn rows, the check, the
 * changed state and the saved ids all ask it. SettingsPage receives these as callbacks and flags
 * and holds the save button.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getCommishUserIdsMap, getLeagueMembers, updateOwners } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { SettingsPage } from '../form/settings_page';

interface EditLeagueCommissionerScreenProps {
  leagueId: string;
  title?: string;
}

/** Who runs the league. Bots aren't listed, and stay what they are. */
export function EditLeagueCommissionerScreen({
  leagueId,
  title = 'Update Commissioner',
}: EditLeagueCommissionerScreenProps) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const dispatch = useAppDispatch();
  const isEditable = useIsCommish(leagueId);
  const isGone = useLeagueValue(leagueId, (league) => !league);
  const members = useAppSelector((state) => getLeagueMembers(state, leagueId));
  const present = useAppSelector((state) => getCommishUserIdsMap(state, leagueId));
  // Only what was changed, so that another commissioner's choice isn't undone.
  const [changed, setChanged] = useState<Readonly<Record<string, boolean>>>({});
  // A local choice wins even when it is false, as ?? falls through only where nothing was changed.
  // With ada stored as commissioner and changed holding { ada: false } the answer is false; with
  // || it would be true again.
  const isChosen = (id: string) => changed[id] ?? !!present[id];

  // A member without an is_bot flag counts as a person.
  const people = members.filter(({ is_bot: isBot }) => !isBot);
  const listed = isEditable ? people : people.filter(({ is_owner: isOwner }) => isOwner);
  // Asks the people alone, so a bot that is a commissioner doesn't satisfy the check.
  const findFault = () =>
    people.some(({ user_id: id }) => isChosen(id))
      ? undefined
      : 'Please select at least one commissioner';
  const save = () => {
    // Filters members rather than people, because updateOwners is given the full list of
    // commissioners: a bot that is one has to be in it to stay one.
    const ids = members.map(({ user_id: id }) => id).filter(isChosen);
    return dispatch(updateOwners(leagueId, ids));
  };

  // Whether something changed is judged against the stored rights and not by what was pressed, so
  // ticking a row and unticking it again counts as no change.
  return (
    <SettingsPage
      findFault={findFault}
      isChanged={members.some(({ user_id: id }) => isChosen(id) !== !!present[id])}
      isEditable={isEditable}
      isGone={isGone}
      save={save}
      title={title}
    >
      {listed.map(({ user_id: id, avatar, display_name: name }) => (
        <OptionPressable
          accessibilityLabel={name}
          disabled={!isEditable}
          key={id}
          kind="checkbox"
          onPress={() => setChanged({ ...changed, [id]: !isChosen(id) })}
          selected={isChosen(id)}
          style={styles.row}
        >
          <Avatar avatar={avatar} displayName={name} noBorder width={40} />
          <AppText numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {isChosen(id) && <Icon color={mint} name="checkmark-circle" size={24} />}
        </OptionPressable>
      ))}
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
