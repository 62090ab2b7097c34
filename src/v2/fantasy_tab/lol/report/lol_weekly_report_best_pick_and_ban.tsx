/*
 * Draws up to two cards side by side, one for the week's best pick and one for its best ban. The
 * outer component decides which cards there are; each card then finds its player through
 * `useStarter` and its champion's name in the store, while the points come with the entry itself.
 * The owner's name is read from the report's map by the entry's roster id.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { ChampionEntry, LolWeeklyReport } from '@/rules/reports';
import { formatPoints } from '@/rules/scoring';
import { getHeroNameFromId } from '@/state/hero';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ReportSection, ReportText } from '../../reports/report_parts';
import { LolChampionFrame } from '../champions/lol_champion_frame';
import { OwnerLine, useStarter } from './starter_parts';

interface LolWeeklyReportBestPickAndBanProps {
  bestPick?: ChampionEntry;
  bestBan?: ChampionEntry;
  sport: string;
  rosterUserMap: LolWeeklyReport['roster_user_map'];
}

/** The choices of the week that have gained a team most, and cost one most. */
export function LolWeeklyReportBestPickAndBan(props: LolWeeklyReportBestPickAndBanProps) {
  const styles = themed.useThemedStyles();
  const { bestPick, bestBan, ...rest } = props;
  // An entry without a `hero_id` counts as missing. A single card fills the whole row, since
  // `flex: 1` shares the width only among the cards that are there.
  if (!bestPick?.hero_id && !bestBan?.hero_id) return null;
  return (
    <View style={styles.cards}>
      {!!bestPick?.hero_id && <ChoiceCard {...rest} entry={bestPick} title="BEST PICK" />}
      {!!bestBan?.hero_id && <ChoiceCard {...rest} entry={bestBan} isBan title="BEST BAN" />}
    </View>
  );
}

interface ChoiceCardProps extends Omit<LolWeeklyReportBestPickAndBanProps, 'bestPick' | 'bestBan'> {
  title: string;
  entry: ChampionEntry;
  isBan?: boolean;
}

function ChoiceCard({ title, entry, isBan, sport, rosterUserMap }: ChoiceCardProps) {
  const styles = themed.useThemedStyles();
  const { mint, salmon } = useAppTheme();
  const { username } = useStarter(sport, entry);
  const champion = useAppSelector((state) => getHeroNameFromId(state, sport, entry.hero_id));
  // Points that are left out count as 0, which is shown without a sign. Above 0 a plus goes before
  // what `formatPoints` returns; below 0 nothing is added here.
  const { points = 0 } = entry;
  // Frame and points share this colour, which goes by the kind of choice and not by the sign: a
  // ban with +4 is still salmon.
  const color = isBan ? salmon : mint;
  return (
    <View style={styles.half}>
      <ReportSection title={title}>
        <Row accessible style={styles.card}>
          <LolChampionFrame sport={sport} color={color} heroId={entry.hero_id} size={60} />
          <View style={styles.texts}>
            <ReportText look="name">{champion ?? ''}</ReportText>
            <ReportText
              isQuiet
              look="small"
            >{`${isBan ? 'against' : 'for'} ${username}`}</ReportText>
            <OwnerLine name={rosterUserMap?.[entry.roster_id]?.display_name} />
            <ReportText color={color} look="name">
              {`${points > 0 ? '+' : ''}${formatPoints(points)}`}
            </ReportText>
          </View>
        </Row>
      </ReportSection>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  cards: { flexDirection: 'row', gap: 10 },
  half: { flex: 1, minWidth: 0 },
  card: { gap: 8, padding: 8, borderRadius: 12, backgroundColor: theme.backgroundCard },
  texts: { flex: 1, minWidth: 0, gap: 1 },
}));
