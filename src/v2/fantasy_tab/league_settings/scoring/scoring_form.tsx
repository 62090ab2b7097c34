/*
 * Draws the scoring form for sports whose rows come from getScoringRowsOf, with football's long
 * table split into groups by a strip of chips. Typed values and presets go to the parent through
 * change, and come back in the league prop with the edits laid over it; nothing is sent until the
 * parent saves. Reset is the exception: it asks, sends the standard scoring at once, and then
 * brings the form into line. The chosen group is the one piece of state kept here.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { showAlert, showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { useRevealOnPage } from '@/navigation';
import { getPresetScoring, getScoringRowsOf, type ScoringPreset } from '@/rules/scoring';
import { updateScoringSettings } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { Chip } from '@/ui/options';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ScoringRows, type ScoringViewProps } from './scoring_rows';

/**
 * Keyed by a row's grouping; a group without an entry shows its own name. The section title below
 * the chips uses the grouping itself, so "Misc" is a title where the chip says MISCELLANEOUS.
 */
const CHIP_NAMES: Partial<Record<string, string>> = {
  'Special Teams Defense': 'Special Teams',
  Misc: 'Miscellaneous',
  Bonus: 'Bonuses',
};

const PRESETS: { preset: ScoringPreset; title: string; name: string }[] = [
  { preset: 'espn', title: 'ESPN', name: 'ESPN' },
  { preset: 'yahoo', title: 'YAHOO', name: 'Yahoo' },
];

/**
 * Leaves part of the chip before in sight, as a hint that the strip scrolls back: a chip at x 400
 * is scrolled to 352.
 */
const ROOM_BEFORE = 48;

/** The groups of a long table, of which one is open. */
export function GroupChips(props: {
  groups: readonly { key: string; name: string }[];
  selected: string;
  sport: string;
  /**
   * Receives the key, not the name on the chip.
   */
  onSelect: (key: string) => void;
}) {
  const styles = themed.useThemedStyles();
  const reveal = useRevealOnPage();
  const strip = useRef<View>(null);
  const row = useRef<ScrollView>(null);
  // A ref, since changing it needs no new render.
  const hasBegun = useRef(false);
  // Whoever comes for a group at the end sees which one it is.
  const beginAt = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Just the selected chip has this handler, and its place is unknown until it is laid out. The
    // guard makes the jump happen once: without it, choosing another chip could move the strip
    // under the user's finger.
    if (!hasBegun.current) row.current?.scrollTo({ x: layout.x - ROOM_BEFORE, animated: false });
    hasBegun.current = true;
  };
  const select = (key: string) => {
    props.onSelect(key);
    // Groups differ in length, so after a change the page is asked to bring the strip into view
    // again.
    if (strip.current) reveal(strip.current);
  };
  return (
    <View ref={strip}>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={row}
        showsHorizontalScrollIndicator={false}
      >
        {props.groups.map(({ key, name }) => (
          <Chip
            key={key}
            onLayout={key === props.selected ? beginAt : undefined}
            onPress={() => select(key)}
            selected={key === props.selected}
            sport={props.sport}
            text={name.toUpperCase()}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** Football's and basketball's points, with the presets and the way back to the standard. */
export function ScoringForm({
  league,
  change,
  defaultTab,
}: ScoringViewProps & { defaultTab?: string }) {
  const styles = themed.useThemedStyles();
  const { orange } = useAppTheme();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const rows = getScoringRowsOf(league);
  // A Set keeps the order of first appearance, so the chips follow the order of the rows. A row
  // without a grouping falls under the empty string.
  const groups = [...new Set(rows.map(({ grouping = '' }) => grouping))];
  // Read on the first render alone. A defaultTab has to be a grouping as the rows spell it,
  // "Bonus" and not "Bonuses"; another word would match no row.
  const [selected, setSelected] = useState(defaultTab ?? groups[0]);
  // Sports other than football get their rows in one untitled section, without chips or presets.
  const hasGroups = league.sport === 'nfl';
  const shown = hasGroups ? rows.filter(({ grouping }) => grouping === selected) : rows;

  /** A preset is the whole scoring: what the league has besides the rows would go on counting unseen. */
  const apply = ({ preset, name }: (typeof PRESETS)[number]) => {
    // Each present key is first set to undefined, then the preset is spread over that, so the
    // order matters. From { idp_tkl: 3, rec: 1 } and a preset with rec 0.5 comes { idp_tkl:
    // undefined, rec: 0.5 }. Leaving idp_tkl out instead would keep its 3, because change merges
    // an edit into the league.
    const others = Object.keys(league.scoring_settings ?? {}).map((key) => [key, undefined]);
    change({ scoring: { ...Object.fromEntries(others), ...getPresetScoring(rows, preset) } });
    showToast({
      icon: 'success',
      text: `Settings preset to ${name}. Click save once you are done!`,
    });
  };

  // Unlike a preset, this doesn't wait for the form's save: once confirmed it is sent directly,
  // which is why the question calls it final.
  const reset = () => {
    const scoring = getPresetScoring(rows, 'standard');
    return send({
      ask: {
        title: 'Reset Scoring Settings',
        message: 'Confirm to reset. Cannot be undone!',
        isDestructive: true,
      },
      // The standard is laid over the present scoring and doesn't replace it, so a key that the
      // standard lacks keeps its value.
      request: () =>
        dispatch(
          updateScoringSettings(league.league_id, { ...league.scoring_settings, ...scoring }),
        ),
      // Without this, earlier edits in the form would still lie over the scoring just saved and
      // show the old figures.
      onSuccess: () => change({ scoring }),
      // Shows the first message when there are several.
      onErrors: ([message]) => showAlert({ title: 'Oh No!', message }),
      toast: { icon: 'success', text: 'Saved!' },
    });
  };

  return (
    <View>
      {hasGroups && (
        <GroupChips
          groups={groups.map((key) => ({ key, name: CHIP_NAMES[key] ?? key }))}
          onSelect={setSelected}
          selected={selected}
          sport={league.sport}
        />
      )}
      <SettingsSection title={hasGroups ? selected : undefined}>
        <ScoringRows change={change} league={league} rows={shown} />
      </SettingsSection>
      {hasGroups && (
        <SettingsSection title="Popular presets">
          <Row style={styles.presets}>
            {PRESETS.map((one) => (
              <Touchable key={one.preset} onPress={() => apply(one)} style={styles.preset}>
                <AppText style={styles.presetTitle}>{one.title}</AppText>
                <AppText style={styles.presetText}>
                  {`Default to ${one.name} scoring settings`}
                </AppText>
              </Touchable>
            ))}
          </Row>
        </SettingsSection>
      )}
      <SettingsSection>
        <SettingsMenuItem
          description="Reset to default scoring settings."
          icon="refresh"
          index={0}
          mark={null}
          onPress={reset}
          title="Reset"
          tintColor={orange}
        />
      </SettingsSection>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  chips: { gap: 8, paddingHorizontal: 16 },
  presets: { gap: 12, paddingHorizontal: 16 },
  preset: { flex: 1, gap: 4, padding: 16, borderRadius: 16, backgroundColor: theme.backgroundCard },
  presetTitle: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  presetText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
