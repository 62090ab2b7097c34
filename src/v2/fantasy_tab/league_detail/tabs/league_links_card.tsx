/*
 * Lists links to a league's other pages in one card. Each link is a plain record with its text,
 * icon and action, and the card filters out the hidden ones before it renders the rest. Values
 * from the store decide what is hidden and which schedule screen opens.
 */
import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { navigateMain } from '@/navigation';
import { checkIsBeforeSeason } from '@/rules/league';
import { Touchable } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueSport, useLeagueValue, useMyRosterId } from '../../hooks';

interface Link {
  /**
   * Also serves as the React key of the row, so no two links may have the same text.
   */
  text: string;
  icon: IconName;
  /**
   * Left out, it means the link is shown.
   */
  isHidden?: boolean;
  open: () => void;
}

/** The ways from the LEAGUE tab to the league's other pages. */
export function LeagueLinksCard({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // 0 stands for a user without a team here. It hides the schedule link below, so that screen
  // isn't opened with it.
  const rosterId = useMyRosterId(leagueId) ?? 0;
  const isBeforeSeason = useLeagueValue(leagueId, checkIsBeforeSeason);
  // True when the league continues an earlier one, which is what gives the lineage page something
  // to show.
  const isRenewed = useLeagueValue(leagueId, (league) => !!league?.previous_league_id);

  const isLol = isLeagueOfLegends(useLeagueSport(leagueId));

  // Built anew on each render, so the actions hold the current league and roster ids. Before the
  // season, a league with no predecessor is left with history, draft results and legend.
  const links: Link[] = [
    {
      text: 'My Schedule',
      icon: 'calendar-outline',
      isHidden: isBeforeSeason || !rosterId,
      open: () =>
        navigateMain(isLol ? 'LolMatchupScheduleScreen' : 'LeagueMatchupScheduleScreen', {
          leagueId,
          rosterId,
        }),
    },
    {
      text: 'League History',
      icon: 'ribbon-outline',
      open: () => navigateMain('LeagueHistoryScreen', { leagueId }),
    },
    {
      text: 'Previous Leagues',
      icon: 'time-outline',
      isHidden: !isRenewed,
      open: () => navigateMain('LeagueLineageScreen', { leagueId }),
    },
    {
      text: 'Draft Results',
      icon: 'grid-outline',
      open: () => navigateMain('ViewLeagueDraftHistoryScreen', { leagueId }),
    },
    { text: 'Legend', icon: 'help-circle-outline', open: () => navigateMain('LeagueLegendScreen') },
  ];

  return (
    <LeagueSectionCard icon="albums-outline" title="More">
      <View style={styles.links}>
        {links
          .filter(({ isHidden }) => !isHidden)
          .map(({ text, icon, open }) => (
            <Touchable key={text} onPress={open} style={styles.link} underlayColor={theme.gray600}>
              <Icon color={theme.gray300} name={icon} size={24} />
              <AppText style={styles.text}>{text}</AppText>
              <Icon color={theme.gray300} name="chevron-forward" size={18} />
            </Touchable>
          ))}
      </View>
    </LeagueSectionCard>
  );
}

/**
 * The negative margins stretch the rows 16 beyond the card's content on both sides, so the pressed
 * colour does too. Each row's own padding of 16 brings its icon and text back in line.
 */
const themed = createThemedStyleSheet((theme) => ({
  links: { marginHorizontal: -16, marginVertical: -6 },
  link: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  text: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
