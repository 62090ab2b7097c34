/*
 * Shows how many roster spots of each kind a league has and, for the NFL, a second pane with
 * position limits. All values come from one `useSlotEdits` call in the screen, which both panes
 * read and write, so changes in either survive a switch of panes and go out with a single save.
 * The commissioner gets steppers, everyone else plain numbers. The league's draft is loaded as
 * well, since the note under the spots depends on it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getPositionOrderIdpArray, getSlotKey, getStartingSlots } from '@/rules/draft';
import { BENCH } from '@/rules/league';
import { getDraft } from '@/state/draft';
import { RowButton } from '@/ui/buttons';
import { useLoadWhenMissing } from '@/ui/hooks';
import { SettingsSection, Stepper } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { sumOf } from '@/utils/numbers';
import { counted } from '@/utils/text';
import { useIsCommish } from '../../hooks';
import { PageSwitch } from '../form/page_switch';
import { SettingsPage } from '../form/settings_page';
import { getSlotTitle, SlotRow } from '../form/slot_row';
import { useSlotEdits } from './use_slot_edits';

/**
 * Taken from the hook's return type, so the panes follow any change to the hook without a second
 * declaration.
 */
type Edits = ReturnType<typeof useSlotEdits>;

interface PaneProps {
  edits: Edits;
  isEditable: boolean;
}

/** What becomes of a draft that has yet to begin: it has a round a spot, unless it got its own number. */
function describeDraft({ draft, league }: Edits, total: number): string | undefined {
  // With no draft loaded, or one that is past this status, there is no note.
  if (draft?.status !== 'pre_draft') return undefined;
  const rounds = draft.settings?.rounds ?? 0;
  // The rounds are compared with the league's spots as saved, not with the edited total. With 15
  // rounds and 15 saved spots the draft counts as following, so adding a spot announces 16 rounds;
  // a draft of 12 rounds keeps its 12.
  return rounds === league?.roster_positions.length
    ? `The draft follows these spots: ${counted(total, 'round')}.`
    : `The draft keeps its own number of rounds, ${rounds}: it is changed under Draft Settings.`;
}

function SpotsPane({ edits, isEditable }: PaneProps) {
  const styles = themed.useThemedStyles();
  const { sport, countOf, setCount } = edits;
  // Only the NFL has defensive slots here. For other sports the list is empty, so every slot
  // counts as usual and the IDP section stays away.
  const defenders = sport === 'nfl' ? getPositionOrderIdpArray() : [];
  const starting = getStartingSlots(sport);
  const isDefender = (slot: string) => defenders.includes(getSlotKey(slot));
  // The bench is appended by hand, to this list and to the total, so it comes after the starting
  // slots.
  const usual = [...starting.filter((slot) => !isDefender(slot)), BENCH];
  // Counts the IDP spots too, although they are listed in a section of their own: 9 usual, 2 IDP
  // and 6 bench spots give 17.
  const total = sumOf([...starting, BENCH].map(countOf));

  const list = (slots: readonly string[]) => {
    // The commissioner needs the slots at 0 in order to raise them; for others they would be empty
    // rows.
    const shown = isEditable ? slots : slots.filter((slot) => countOf(slot) > 0);
    return (
      <View style={styles.card}>
        {shown.map((slot) => (
          <SlotRow key={slot} slot={slot} sport={sport}>
            {isEditable ? (
              <Stepper
                name={getSlotTitle(sport, slot)}
                onChange={(count) => setCount(slot, count)}
                value={countOf(slot)}
              />
            ) : (
              <AppText style={styles.count}>{countOf(slot)}</AppText>
            )}
          </SlotRow>
        ))}
      </View>
    );
  };
  const idp = starting.filter(isDefender);
  // The commissioner sees this section even when all its counts are 0, as there would otherwise be
  // no way to add the first defender. Others see it only if a slot is in use.
  const showsIdp = idp.length > 0 && (isEditable || idp.some((slot) => countOf(slot) > 0));
  const note = isEditable ? describeDraft(edits, total) : undefined;
  return (
    <>
      <SettingsSection note={note} title={`Roster spots: ${total}`}>
        {list(usual)}
      </SettingsSection>
      {showsIdp && <SettingsSection title="IDP roster spots">{list(idp)}</SettingsSection>}
    </>
  );
}

/**
 * A limit of 0 means that there is none. It is shown as "NO LIMIT" rather than as a number, which
 * might read as "none allowed".
 */
function LimitsPane({ edits, isEditable }: PaneProps) {
  const styles = themed.useThemedStyles();
  const { sport, limited, getLimit, setLimit } = edits;
  return (
    <SettingsSection title="Position limits">
      <View style={styles.card}>
        {limited.map((position) => {
          // For the commissioner this value picks the control: above 0 a stepper, at 0 a button
          // that sets the limit to 1 and so brings the stepper up.
          const limit = getLimit(position);
          const name = getSlotTitle(sport, position);
          return (
            <SlotRow key={position} slot={position} sport={sport}>
              {!isEditable && (
                <AppText style={styles.count}>{limit > 0 ? limit : 'NO LIMIT'}</AppText>
              )}
              {isEditable && limit > 0 && (
                <Stepper name={name} onChange={(next) => setLimit(position, next)} value={limit} />
              )}
              {isEditable && limit === 0 && (
                <RowButton
                  accessibilityLabel={`${name}: NO LIMIT`}
                  color="transparent"
                  onPress={() => setLimit(position, 1)}
                  text="NO LIMIT"
                />
              )}
            </SlotRow>
          );
        })}
      </View>
    </SettingsSection>
  );
}

interface EditLeagueRosterSettingsScreenProps {
  leagueId: string;
}

/** How many players of each kind a team has, and how many of one position it may hold. */
export function EditLeagueRosterSettingsScreen({ leagueId }: EditLeagueRosterSettingsScreenProps) {
  const isEditable = useIsCommish(leagueId);
  const edits = useSlotEdits(leagueId);
  // 0 is the spots pane and 1 the limits pane, in the order of the names given to PageSwitch.
  const [pane, setPane] = useState(0);
  // The draft can still be missing here. It is asked for only if the league names one and it isn't
  // held yet, and until it arrives the spots are shown without a note.
  const { league, draft, sport } = edits;
  // The limits are the draft's too.
  useLoadWhenMissing(
    `draft ${league?.draft_id}`,
    (dispatch) => dispatch(getDraft(sport, league?.draft_id ?? '')),
    !!league?.draft_id && !draft,
  );
  const view = { edits, isEditable };
  const renderBody = () => {
    // Other sports have no position limits on this screen, so they get the spots without a switch.
    if (sport !== 'nfl') return <SpotsPane {...view} />;
    return (
      <>
        <PageSwitch
          names={['ROSTER SPOTS', 'POSITION LIMITS']}
          onSelect={setPane}
          selected={pane}
        />
        {pane === 0 ? <SpotsPane {...view} /> : <LimitsPane {...view} />}
      </>
    );
  };
  // `isChanged` and `save` cover both panes, so a change made in the hidden one is saved as well.
  return (
    <SettingsPage
      isChanged={edits.isChanged}
      isEditable={isEditable}
      isGone={!league}
      save={edits.save}
      title="Roster Settings"
    >
      {renderBody()}
    </SettingsPage>
  );
}

/**
 * Tabular figures have equal widths, which keeps the counts aligned from row to row.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  count: {
    ...Fonts.Styles.Body2Bold,
    fontVariant: ['tabular-nums'],
    paddingRight: 12,
    color: theme.primaryText,
  },
}));
