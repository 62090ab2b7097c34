/*
 * Lists a league's teams with boxes for waiver position and, in leagues that bid, for the budget
 * left. Typed text is kept by roster id beside the store, and showEntry lays it over the held
 * values for display. On saving, applyEntry turns each team's text into settings, and one update
 * is sent for each team that was edited. Those who aren't commissioners see the same boxes but
 * can't type in them.
 */
import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppStore } from '@/core/store';
import { isFaabLeague } from '@/rules/waivers';
import { updateRosterSettings } from '@/state/league';
import { AppTextInput } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { TeamRows } from '../../../commissioner/team_rows';
import { useIsCommish, useLeagueValue } from '../../../hooks';
import { SettingsPage } from '../../form/settings_page';
import { applyEntry, showEntry, type WaiverEntry } from './waiver_entries';

/**
 * Keyed by roster id. A team is missing until something is typed for it, which is how the page
 * knows what has changed and what to send.
 */
type Entries = Readonly<Record<number, WaiverEntry>>;

interface EntryBoxProps {
  label: string;
  value: string;
  isEditable: boolean;
  onChange: (text: string) => void;
}

/**
 * Passes on the raw text, so a box can be empty or half typed; it is turned into a number on
 * saving. Five characters at most allow values up to 99999.
 */
function EntryBox({ label, value, isEditable, onChange }: EntryBoxProps) {
  const styles = themed.useThemedStyles();
  return (
    <AppTextInput
      accessibilityLabel={label}
      editable={isEditable}
      keyboardType="numeric"
      maxLength={5}
      onChangeText={onChange}
      selectTextOnFocus
      style={styles.box}
      value={value}
    />
  );
}

/** The order in which the teams get players off waivers, and what each has left to bid. */
export function EditWaiverPositionScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isEditable = useIsCommish(leagueId);
  const league = useLeagueValue(leagueId, (held) => held);
  const [entries, setEntries] = useState<Entries>({});
  // This runs before the check for a missing league, hence the optional access.
  const isFaab = isFaabLeague(league?.settings);
  const { navigateFaabTitle, navigateTitle } = KEYS.mainSettings.commish.options.editWaiver;

  // Merges with what was typed before, so that one box doesn't wipe the other: position '2'
  // followed by budget '40' for team 3 gives { 3: { position: '2', budget: '40' } }.
  const enter = (rosterId: number, entry: WaiverEntry) =>
    setEntries((before) => ({ ...before, [rosterId]: { ...before[rosterId], ...entry } }));

  // Sends the updates side by side. The budget typed is what is left, but what is stored is what
  // was used: with a total of 100, typing 40 saves waiver_budget_used as 60.
  const save = async () => {
    // Read from the store at the moment of saving, not from the last render, because applyEntry
    // copies all of a team's settings and would otherwise write back older values.
    const { leaguesMap, rostersInLeagueMap } = store.getState().league;
    const results = await Promise.all(
      Object.entries(entries).map(([id, entry]) => {
        const rosterId = Number(id);
        // A team that has left the store since it was edited gives undefined and is skipped.
        const roster = rostersInLeagueMap[leagueId]?.[rosterId];
        return (
          roster &&
          dispatch(
            updateRosterSettings(
              leagueId,
              rosterId,
              applyEntry(leaguesMap[leagueId], roster, entry),
            ),
          )
        );
      }),
    );
    // Returns the first failed result in the order of the entries, or undefined if none has
    // errors. Updates that went through are not undone when another fails.
    return results.find((result) => result?.errors);
  };

  // Any entry counts as a change, even if the text typed equals the held value.
  return (
    <SettingsPage
      isChanged={Object.keys(entries).length > 0}
      isEditable={isEditable}
      isGone={!league}
      save={save}
      title={localize(isFaab ? navigateFaabTitle : navigateTitle)}
    >
      {league && (
        <>
          <FixedTextSize>
            <Row style={styles.heads}>
              <AppText style={[styles.head, styles.teams]}>TEAMS</AppText>
              <AppText style={[styles.head, styles.column]}>WAIVER</AppText>
              {isFaab && <AppText style={[styles.head, styles.column]}>FAAB</AppText>}
            </Row>
          </FixedTextSize>
          <TeamRows
            leagueId={leagueId}
            renderRight={(roster, name) => {
              const { roster_id: rosterId } = roster;
              // Typed text wins even when it is empty, so a cleared box stays empty instead of
              // jumping back to the held value.
              const shown = showEntry(league, roster, entries[rosterId]);
              return (
                <Row style={styles.boxes}>
                  <EntryBox
                    isEditable={isEditable}
                    label={`Waiver position of ${name}`}
                    onChange={(position) => enter(rosterId, { position })}
                    value={shown.position}
                  />
                  {isFaab && (
                    <EntryBox
                      isEditable={isEditable}
                      label={`Budget left of ${name}`}
                      onChange={(budget) => enter(rosterId, { budget })}
                      value={shown.budget}
                    />
                  )}
                </Row>
              );
            }}
          />
        </>
      )}
    </SettingsPage>
  );
}

/**
 * Shared by headings and boxes, as is the gap of 6, so that the columns have the same widths.
 */
const BOX = 52;

const themed = createThemedStyleSheet((theme) => ({
  heads: { gap: 6, paddingHorizontal: 16, paddingVertical: 8 },
  head: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  teams: { flex: 1 },
  column: { width: BOX, textAlign: 'center' },
  boxes: { gap: 6 },
  box: {
    width: BOX,
    height: 44,
    borderRadius: 12,
    textAlign: 'center',
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
    backgroundColor: theme.backgroundCard,
  },
}));
