/*
 * Builds the modal's header: a close button, and in the middle the title over a row with both
 * teams and the win chance between them. The roster ids decide the sides, and the league and week
 * are passed on together to the totals and the bar, which get no scores from here. An equally wide
 * look on both sides comes from one render function that mirrors the second team.
 */
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { MatchupRosterTotals } from '../totals/matchup_roster_totals';
import { WinChanceBar } from '../totals/win_chance_bar';

interface PlayByPlayHeaderProps {
  leagueId: string;
  week: number;
  /**
   * This team stands on the left, and its id is the one given to the win chance bar.
   */
  rosterId1: number;
  rosterId2: number;
}

/** The title over both teams' live totals, with the first team's chance between them. */
export function PlayByPlayHeader({ rosterId1, rosterId2, ...place }: PlayByPlayHeaderProps) {
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  const { backgroundDark, mint, red, gray500 } = useAppTheme();
  const { top } = useSafeAreaInsets();
  // The middle has a fixed width of 240, so a small screen gets a smaller score instead of more
  // room.
  const fontSize = useAppSelector(({ device }) => (device.isSmallScreen ? 12 : 13));
  // The chance bar fades in from invisible to full opacity, while the rest of the header is there
  // at once.
  const opacity = useAnimatedFromZero(1, 500);

  // Flipping reverses the row, so both avatars stand at the outer edges and both totals next to
  // the chance in the middle.
  const renderTeam = (rosterId: number, flip: boolean) => (
    <Row style={[styles.team, flip && styles.flipped]}>
      <RosterOwnersAvatar avatarSize={16} leagueId={place.leagueId} rosterId={rosterId} />
      <MatchupRosterTotals
        {...place}
        rosterId={rosterId}
        flip={flip}
        hideProjections
        isHorizontal
        scoreStyles={{ fontSize }}
      />
    </Row>
  );
  const center = (
    <View style={styles.center}>
      <AppText accessibilityRole="header" style={styles.title}>
        Play-By-Play
      </AppText>
      <Row style={styles.totals}>
        {renderTeam(rosterId1, false)}
        <View style={styles.chance}>
          <AppText style={styles.versus}>vs</AppText>
          <Animated.View style={{ opacity }}>
            <WinChanceBar
              {...place}
              isShowBarOnly
              matchupColor1={mint}
              matchupColor2={gray500}
              matchupColor3={red}
              rosterId={rosterId1}
            />
          </Animated.View>
        </View>
        {renderTeam(rosterId2, true)}
      </Row>
    </View>
  );

  // The top inset is added to the height, so the header keeps 68 for its content under the status
  // bar: an inset of 47 makes it 115 high.
  return (
    <DefaultHeader.Component
      backgroundColor={backgroundDark}
      centerContent={center}
      leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      rightContent={<DefaultHeader.ContentPlaceholder />}
      style={{ height: 68 + top }}
    />
  );
}

/**
 * The fixed widths depend on each other: 240 less twice 16 of padding, the 58 of the chance and
 * two gaps of 6 leaves 138, or 69 for each team. Widening one part takes room from the scores.
 */
const themed = createThemedStyleSheet((theme) => ({
  center: { width: 240, gap: 2 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText, textAlign: 'center' },
  totals: { height: 20, gap: 6, paddingHorizontal: 16 },
  team: { flex: 1, justifyContent: 'space-between' },
  flipped: { flexDirection: 'row-reverse' },
  chance: { width: 58, gap: 1 },
  versus: { ...Fonts.Styles.Caption1, color: theme.secondaryText, textAlign: 'center' },
}));
