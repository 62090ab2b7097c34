/*
 * Shows a strip of cards for the players who earned the Fast Five bonus, in LCS leagues that have
 * it switched on. The outer component decides whether there is anything to show, draws the heading
 * with its info button and passes its remaining props on to every card. A card finds its player
 * through useStarter, and the position it gets back decides the colour, the goal text and the
 * icon. The owner's name comes from the report's roster map.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { LCS_FAST_FIVE_STATS } from '@/rules/lol';
import type { FastFiveEntry, LolWeeklyReport } from '@/rules/reports';
import { IconButton } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { PlayerImage, TeamLogo } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { ReportText } from '../../reports/report_parts';
import { formatGoalTime } from '../champions/goal_time';
import { openFastFive } from '../champions/lol_fast_five_banner_matchup';
import { CardStrip, OwnerLine, useStarter } from './starter_parts';

interface LolFastFiveWeeklyReportProps {
  bonusPlayers?: FastFiveEntry[];
  sport: string;
  leagueId: string;
  rosterUserMap: LolWeeklyReport['roster_user_map'];
}

/** Who was the fastest of each position, in leagues that give a bonus for it. */
export function LolFastFiveWeeklyReport({ bonusPlayers, ...props }: LolFastFiveWeeklyReportProps) {
  // What is left after taking out the list is the same for all cards, so it is spread into each of
  // them as it is.
  const { sport, leagueId } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Only an explicit 0 counts as switched on. Where the league or the setting is absent, undefined
  // === 0 is false and the section stays hidden.
  const hasBonus = useLeagueValue(leagueId, (league) => league?.settings.disable_fast_five === 0);
  // Has to stay below the hooks, since React needs the same hooks to run on every render. The
  // length check covers a missing list as well as an empty one.
  if (sport !== 'lcs' || !hasBonus || !bonusPlayers?.length) return null;
  // The key of a card joins roster and player, so a roster with two fastest players still gets
  // distinct keys: "3 11" and "3 12".
  return (
    <View>
      <Row style={styles.heading}>
        <View accessible aria-label="Fast Five" role="heading">
          <Picture source={lolImages.fast_five_name} style={styles.banner} />
        </View>
        <IconButton
          color={secondaryText}
          label="About Fast Five"
          name="information-circle-outline"
          onPress={() => openFastFive(leagueId)}
          size={22}
        />
      </Row>
      <CardStrip>
        {bonusPlayers.map((entry) => (
          <FastestCard {...props} entry={entry} key={`${entry.roster_id} ${entry.player_id}`} />
        ))}
      </CardStrip>
    </View>
  );
}

type FastestCardProps = Omit<LolFastFiveWeeklyReportProps, 'bonusPlayers'> & {
  entry: FastFiveEntry;
};

function FastestCard({ entry, sport, rosterUserMap }: FastestCardProps) {
  const styles = themed.useThemedStyles();
  const { gray500 } = useAppTheme();
  const { team, username, position } = useStarter(sport, entry);
  // The gradient appends "00" to this colour as its alpha, so #FF6086 would fade to #FF608600, the
  // same hue but fully transparent. That works with six-digit hex values only, so position colours
  // and the gray fallback must both be written that way.
  const color = getColorForPosition(position) ?? gray500;
  // A position without a goal gives an empty text instead of throwing, because the optional chain
  // also skips toUpperCase.
  const goal = LCS_FAST_FIVE_STATS[position]?.smallDescription.toUpperCase() ?? '';
  return (
    <View style={styles.card}>
      <LinearGradient colors={[color, `${color}00`]} style={styles.top}>
        <Picture source={lolImages.fast_five_name} style={styles.mark} />
        <View style={styles.goal}>
          <FixedTextSize>
            <AppText style={styles.goalText}>{goal}</AppText>
          </FixedTextSize>
        </View>
        <Picture size={20} source={getLolPositionIcon(position)} tintColor="#fff" />
        <View>
          <PlayerImage
            sport={sport}
            team={team}
            backgroundColor="transparent"
            hideTeamLogo
            noBorderRadius
            playerId={entry.player_id}
            usePhoto
            width={40}
          />
          <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
        </View>
      </LinearGradient>
      <FixedTextSize>
        <View style={styles.texts}>
          <ReportText look="smallStrong">{username}</ReportText>
          <OwnerLine name={rosterUserMap?.[entry.roster_id]?.display_name} />
          <AppText style={styles.time}>{formatGoalTime(entry.time)}</AppText>
        </View>
      </FixedTextSize>
      <View style={styles.tip} />
    </View>
  );
}

/**
 * Shared by the card and the tip below it, so that the two stay equally wide.
 */
const WIDTH = 68;

/**
 * The tip is a box of no size, drawn by its borders alone. The transparent left and right ones are
 * 68 / 2 = 34 wide each and cut the coloured top one into a triangle, 68 wide and 10 high, that
 * points down. It has the background of the texts above it, so the two look like one shape. The
 * goal's minimum height of 28 is twice its line height of 14.
 */
const themed = createThemedStyleSheet((theme) => ({
  heading: { justifyContent: 'space-between' },
  banner: { width: 146, height: 14 },
  card: { width: WIDTH },
  top: {
    height: 142,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: theme.backgroundCard,
  },
  mark: { width: 60, height: 12 },
  // Room for two lines, so that the icons of all cards stand side by side.
  goal: { minHeight: 28, justifyContent: 'center' },
  goalText: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.white,
  },
  logo: { position: 'absolute', right: -10, bottom: 0, width: 20, height: 20 },
  texts: { alignItems: 'center', gap: 2, padding: 4, backgroundColor: theme.backgroundCard },
  time: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    lineHeight: 18,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: WIDTH / 2,
    borderRightWidth: WIDTH / 2,
    borderTopWidth: 10,
    borderColor: 'transparent',
    borderTopColor: theme.backgroundCard,
  },
}));
