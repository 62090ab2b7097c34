/*
 * Lists what each statistic is worth, in one group for the player and one for his team, on a
 * dimmed layer over its parent. The rows come from the fixed settings of the sport and their
 * values from the league, with the sport's defaults for what the league doesn't set. Fast five
 * bonuses are narrowed down to the role of the player whose breakdown is open.
 */
import { StyleSheet, View } from 'react-native';
import { getLOLStatIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { hasFastFive } from '@/rules/lol';
import {
  DEFAULT_SCORING_SETTINGS,
  SCORING_SETTINGS,
  type ScoringSettingRow,
  type StatMap,
} from '@/rules/scoring';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { round } from '@/utils/numbers';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';

interface LolScoringHelpProps {
  leagueId: string;
  sport: string;
  position: string | null | undefined;
  onClose: () => void;
}

const texts = KEYS.scoreBreakdown;

/**
 * Brings both spellings of one role together, whatever their case: BOT and ADC both become adc. A
 * missing position stays undefined.
 */
const toRole = (position: string | null | undefined) =>
  position?.toLowerCase().replace('bot', 'adc');

function describe(
  { key, description, grouping }: ScoringSettingRow,
  scoring: StatMap,
  sport: string,
) {
  // The league's value goes first, then the sport's default, then 0. A league that sets a
  // statistic to 0 keeps its 0 and doesn't get the default, because ?? skips only what is missing.
  const value = round(scoring[key] ?? DEFAULT_SCORING_SETTINGS[sport]?.[key] ?? 0, 2);
  // Picks and bans multiply a game's points.
  if (grouping === 'PickAndBan') return `${description}: ×${value}`;
  return localize(texts.points, { description, value });
}

/** What each statistic is worth in the league, over the breakdown. A tap anywhere closes it. */
export function LolScoringHelp({ leagueId, sport, position, onClose }: LolScoringHelpProps) {
  const styles = themed.useThemedStyles();
  // Takes the league whole, for its settings and for the fast five test. As long as there is none,
  // the bonus rows are left out and the other rows show the defaults.
  const league = useLeagueValue(leagueId, (held) => held);
  // Rows other than bonuses stay for everyone. A bonus row needs a league with fast five and the
  // player's own role, so a BOT player sees the row for ADC but not the one for another lane.
  const rows = (SCORING_SETTINGS[sport] ?? []).filter(
    (row) =>
      row.grouping !== 'Bonus' ||
      (league && hasFastFive(league) && toRole(row.position) === toRole(position)),
  );
  const isOfTeam = ({ grouping }: ScoringSettingRow) => grouping === 'Team';
  // The two filters are exact opposites, so each row lands in one group and in no other. Pick and
  // ban rows and bonuses count as the player's.
  const groups = [
    { title: texts.playerPoints, rows: rows.filter((row) => !isOfTeam(row)) },
    { title: texts.teamPoints, rows: rows.filter(isOfTeam) },
  ];
  return (
    <Touchable accessibilityLabel="Close help" onPress={onClose} style={styles.backdrop}>
      <View style={styles.box}>
        <DragScrollView>
          {groups.map((group) => (
            <View key={localize(group.title)} style={styles.group}>
              <AppText style={styles.title}>{localize(group.title).toUpperCase()}</AppText>
              {group.rows.map((row) => (
                <Row key={row.key} style={styles.row}>
                  <Picture
                    size={16}
                    source={getLOLStatIcon(row.key, 'gray')}
                    style={styles.icon}
                    tintColor="#ffffff"
                  />
                  <AppText style={styles.text}>
                    {describe(row, league?.scoring_settings ?? {}, sport)}
                  </AppText>
                </Row>
              ))}
            </View>
          ))}
        </DragScrollView>
      </View>
    </Touchable>
  );
}

/**
 * The box may shrink below the height of its rows, which leaves the scroll view inside to take up
 * the rest when the sheet is low.
 */
const themed = createThemedStyleSheet((theme) => ({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  box: {
    flexShrink: 1,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  group: { gap: 4, paddingVertical: 8 },
  title: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  row: { gap: 8, minHeight: 20 },
  icon: { width: 16 },
  text: { ...Fonts.Styles.Body3, flex: 1, color: theme.primaryText },
}));
