/*
 * Shows League of Legends scoring one group at a time, with chips to switch between groups. The
 * groups come from the league's scoring rows, and the chosen one decides the body: picks and bans
 * and the Fast Five have views of their own, while other groups share the general scoring rows.
 * The chosen group is the one piece of state held here. Edits leave through `change`, and values
 * are read back from the league passed in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { LCS_FAST_FIVE_STATS } from '@/rules/lol';
import { getScoringRowsOf } from '@/rules/scoring';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { SettingsSection, Stepper } from '@/ui/settings';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { SettingRows } from '../form/setting_rows';
import { listPickAndBanRows } from './lol_scoring_rows';
import { GroupChips } from './scoring_form';
import { ScoringRows, type ScoringViewProps } from './scoring_rows';
import { getGroupName, ScoredRows } from './scoring_summary';

/**
 * `defaultTab` is the key of a group, such as 'Bonus', not the name on its chip.
 */
interface LolScoringProps extends ScoringViewProps {
  isEditable: boolean;
  defaultTab?: string;
}

const TITLE = 'Fast Five';
/**
 * Serves both as the value shown where the league holds none and as the value written when the
 * bonus is switched on.
 */
const USUAL_BONUS = 5;

/** The week's bonus for the first to reach each role's goal. */
function LolFastFiveBonusSettings({
  league,
  change,
  isEditable,
}: Omit<LolScoringProps, 'defaultTab'>) {
  const styles = themed.useThemedStyles();
  const { gray500, primaryText } = useAppTheme();
  // One row for each role's goal; the keys of these rows are also the ones that the switch writes.
  const rows = getScoringRowsOf(league).filter(({ grouping }) => grouping === 'Bonus');
  // The setting is stored as a negative, so a league without it has the bonus on.
  const isOn = league.settings.disable_fast_five !== 1;
  // A held 0 is kept as 0; only a missing value reads as 5.
  const getBonus = (key: string) => league.scoring_settings?.[key] ?? USUAL_BONUS;
  // Changes the switch and the points in a single edit, so that they can't disagree. Switching off
  // sets each goal to 0, since the points would otherwise still be held. Switching on writes 5 to
  // each, so a bonus of 8 switched off and on again comes back as 5.
  const switchTo = (on: boolean) =>
    change({
      settings: { disable_fast_five: on ? 0 : 1 },
      scoring: Object.fromEntries(rows.map(({ key }) => [key, on ? USUAL_BONUS : 0])),
    });
  // The heading and the switch are there in either state, while the goals appear only when the
  // bonus is on. Members get the same layout with text in place of the switch and steppers.
  return (
    <View>
      <Row accessibilityLabel={TITLE} role="heading" style={styles.heading}>
        <Picture size={24} source={lolImages.fast_five} />
        <Picture source={lolImages.fast_five_name} tintColor={primaryText} />
      </Row>
      <Row style={styles.offer}>
        <AppText style={styles.promise}>
          Top performing player of the week will earn the FAST FIVE bonus
        </AppText>
        {isEditable ? (
          <ThemedSwitch
            accessibilityLabel={TITLE}
            onValueChange={switchTo}
            trackColor={{ true: getMainColorForSport(league.sport), false: gray500 }}
            value={isOn}
          />
        ) : (
          <AppText style={styles.name}>{localize(isOn ? KEYS.common.Yes : KEYS.common.No)}</AppText>
        )}
      </Row>
      {isOn &&
        rows.map(({ key, position = '' }) => (
          <Row key={key} style={styles.goal}>
            <Center style={styles.role}>
              <Picture size={20} source={getLolPositionIcon(position)} />
            </Center>
            <View style={styles.texts}>
              <AppText style={styles.name}>{position.toUpperCase()}</AppText>
              <AppText style={styles.target}>
                {'Fastest '}
                <AppText inheritStyles style={styles.goalName}>
                  {LCS_FAST_FIVE_STATS[position]?.description}
                </AppText>
              </AppText>
            </View>
            {isEditable ? (
              <Stepper
                name={position.toUpperCase()}
                onChange={(value) => change({ scoring: { [key]: value } })}
                value={getBonus(key)}
              />
            ) : (
              <AppText style={styles.name}>{getBonus(key)}</AppText>
            )}
          </Row>
        ))}
    </View>
  );
}

/** League of Legends' points: picks and bans, statistics, and the Fast Five. */
export function LolLeagueScoringSettingsForm({
  league,
  change,
  isEditable,
  defaultTab,
}: LolScoringProps) {
  const rows = getScoringRowsOf(league);
  // A Set keeps the order of first appearance, so the chips follow the order of the scoring rows
  // and each group appears once.
  const groups = [...new Set(rows.map(({ grouping = '' }) => grouping))];
  // `defaultTab` counts on the first render only; later the choice belongs to the chips. Without
  // it the first group is open.
  const [selectedGroup, setSelectedGroup] = useState(defaultTab ?? groups[0]);
  const view = { league, change, isEditable };
  // Picks the body for the chosen group. The two special groups must be tested first, or their
  // rows would fall through to the general list below.
  const renderGroup = () => {
    // The scoring rows merely bring up this chip; the rows of the body come from
    // listPickAndBanRows and are drawn by the settings form.
    if (selectedGroup === 'PickAndBan')
      return <SettingRows {...view} rows={listPickAndBanRows()} subject={league} />;
    if (selectedGroup === 'Bonus') return <LolFastFiveBonusSettings {...view} />;
    // Members get a plain list of these rows, and the commissioner gets the same rows with
    // controls.
    const own = rows.filter(({ grouping }) => grouping === selectedGroup);
    if (!isEditable) return <ScoredRows league={league} rows={own} />;
    return (
      <SettingsSection title={getGroupName(selectedGroup)}>
        <ScoringRows change={change} league={league} rows={own} />
      </SettingsSection>
    );
  };
  // The chips select by key and show the name from getGroupName, so a name can change without
  // affecting the tests in renderGroup.
  return (
    <View>
      <GroupChips
        groups={groups.map((key) => ({ key, name: getGroupName(key) }))}
        onSelect={setSelectedGroup}
        selected={selectedGroup}
        sport={league.sport}
      />
      {renderGroup()}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  heading: { gap: 12, marginTop: 28, paddingHorizontal: 16 },
  offer: { gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  promise: { ...Fonts.Styles.Body2, flex: 1, color: theme.secondaryText },
  goal: { gap: 12, minHeight: 56, paddingHorizontal: 16 },
  role: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.backgroundCard },
  texts: { flex: 1 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  goalName: Fonts.Styles.Body3Bold,
  target: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
