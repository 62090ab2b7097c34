/*
 * Shows a pool's limits and scoring: two facts with icons above a table of the points each round
 * can bring. Everything is read from the league in the store, so only the league's id comes in.
 * The rounds and their points come from the same helper module, and the table joins them by
 * position, with one header row ahead of the rounds.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppBasicTable } from '@/ui/tables';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useLeagueValue } from '../../hooks';
import { useEntryLimit } from '../entry_name';
import { getPointsPerRound, listPoolRounds } from './rounds';

function Fact({ icon, text }: { icon: IconName; text: string }) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.fact}>
      <Icon color={useAppTheme().yellow} name={icon} size={20} />
      <AppText style={styles.factText}>{text}</AppText>
    </Row>
  );
}

/** What a pool allows, and what its right picks are worth. */
export function BracketSettingsAndRules({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const limit = useEntryLimit(leagueId);
  const league = useLeagueValue(leagueId, (held) => held);
  // A setting that is absent, or a league that isn't there yet, counts as not hidden, so the fact
  // then reads "Show Champ Pick".
  const isHidden = !!league?.settings.hide_final_pick;
  const rounds = listPoolRounds(league?.sport);
  // Pairs with the rounds by index, which holds because getPointsPerRound maps over the same list
  // for the league's sport. A round of 4 games at 8 points a pick shows 8 and then 32.
  const points = league ? getPointsPerRound(league) : [];
  // One object tints the second column, the header row and the even rounds. The row styles start
  // with the header just as the data does, so both arrays must keep the same length and order.
  const tint = { containerStyle: styles.tinted };

  return (
    <View style={styles.content}>
      <Row style={styles.facts}>
        <Fact icon="albums-outline" text={counted(limit, 'Max Bracket')} />
        <Fact
          icon={isHidden ? 'eye-off-outline' : 'eye-outline'}
          text={`${isHidden ? 'Hide' : 'Show'} Champ Pick`}
        />
      </Row>
      <AppBasicTable
        columns={[undefined, tint]}
        data={[
          ['ROUND', 'PTS PER CORRECT', 'TOTAL POINTS'],
          ...rounds.map(({ name, games }, index) => [
            { text: name, textStyle: styles.round },
            points[index],
            points[index] * games,
          ]),
        ]}
        rows={[
          { ...tint, textStyle: styles.head },
          ...rounds.map(({ round }) => (round % 2 === 0 ? tint : undefined)),
        ]}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 12, paddingTop: 12 },
  facts: { justifyContent: 'space-evenly', flexWrap: 'wrap', gap: 12 },
  fact: { gap: 8 },
  factText: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  tinted: { backgroundColor: `${theme.yellow}0d` },
  head: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  round: { color: theme.secondaryText },
}));
