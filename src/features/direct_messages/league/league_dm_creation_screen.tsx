/*
 * Lets the user pick members of one league and opens the conversation with them, made anew if
 * there is none. The typed text narrows the league's members on the device, while the chosen ids
 * drive the lookup of a matching conversation, which is offered above the members. CREATE and a
 * press on that offer both end in the same call, which opens the conversation in the league's
 * panel.
 */
import { useState } from 'react';
import { showToastAfterLeaving } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { Dm } from '@/state/dm';
import { SectionHeaderRow } from '@/ui/rows';
import { toPlainWords } from '@/utils/text';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';
import { openConversation } from '../message_people';
import { ExistingDm } from '../people/existing_dm';
import { PeopleField } from '../people/name_field';
import { PeopleList } from '../people/people_list';
import { useMatchingDm } from '../people/use_matching_dm';
import { usePeopleChoice } from '../people/use_people_choice';
import { PanelPage, useLeagueColor } from './panel_page';

/**
 * The dots count towards this: a name of 13 characters stays whole, while "Bartholomew Jones",
 * with 17, becomes its first 10 and the dots, "Bartholome...".
 */
const LONGEST_NAME = 13;
const DOTS = '...';
const HINT = 'Search for leaguemates';

function shortenName(name: string): string {
  // Spreading splits by code point, so an emoji made of a surrogate pair is not cut in half as
  // slicing the string could do.
  const characters = [...name];
  if (characters.length <= LONGEST_NAME) return name;
  return characters.slice(0, LONGEST_NAME - DOTS.length).join('') + DOTS;
}

/** Starts a conversation among members of a league, or finds the one they have. */
export function LeagueDmCreationScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  const color = useLeagueColor(leagueId);
  const members = useAppSelector((state) => state.league.usersInLeague[leagueId]);
  const leagueName = useLeagueValue(leagueId, (league) => league?.name);
  const [creating, setCreating] = useState(false);
  const choice = usePeopleChoice({ isLocked: creating });
  const { matchingDm, findOrCreate } = useMatchingDm(choice.chosenIds);

  // Both sides of the comparison go through toPlainWords; changing only one of them would make
  // names stop matching.
  const sought = toPlainWords(choice.text);
  // Members may not be in the store yet, in which case the list is empty.
  const results = (members ?? []).filter(
    (member) => choice.canBeChosen(member) && toPlainWords(member.display_name).includes(sought),
  );

  const open = (dm: Dm) => openConversation(dm.dm_id, leagueId);

  // The creating flag is cleared before anything else happens, so the button is usable again on
  // failure too. The error toast comes before the focus check and is shown even to a user who has
  // moved on, but only a focused screen opens the conversation or goes back.
  async function create() {
    setCreating(true);
    const outcome = await findOrCreate();
    setCreating(false);
    if (outcome.errors) showToastAfterLeaving({ icon: 'error', text: outcome.errors[0] });
    if (!navigation.isFocused()) return;
    if (outcome.dm) open(outcome.dm);
    else navigation.goBack();
  }

  const action = (
    <DefaultHeader.TextButton
      color={color}
      disabled={choice.chosen.length === 0}
      loading={creating}
      onPress={create}
      text="CREATE"
    />
  );
  const header = (
    <>
      <ExistingDm dm={matchingDm} onPress={open} />
      <SectionHeaderRow title={toPlainWords(`${leagueName || 'Tavolen League'} members`)} />
    </>
  );

  return (
    <PanelPage action={action} title="New Message">
      <PeopleField choice={choice} label={HINT} placeholder={HINT} shorten={shortenName} />
      <PeopleList
        header={header}
        isFruitless={!!choice.text}
        onChoose={choice.add}
        people={results}
      />
    </PanelPage>
  );
}
