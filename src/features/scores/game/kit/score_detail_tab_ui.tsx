import { StyleSheet, View, type ViewProps } from 'react-native';
import { isCollege } from '@/constants/sports';
import { TeamService } from '@/core/services';
import type { Side } from '@/rules/games';
import { AppText, type AppTextProps, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { AppToggleSelector } from '@/ui/toggles';
import { SideLogo } from '../../items/side_logo';

/* What every section of a game's pages is made of. */

const { useTeamsBySport } = TeamService.Hooks;

export function SectionHeaderText({ style, ...text }: AppTextProps) {
  const styles = themed.useThemedStyles();
  return <AppText accessibilityRole="header" {...text} style={[styles.title, style]} />;
}

export const SectionContentContainer = (props: ViewProps) => <View {...props} />;

interface SectionProps extends ViewProps {
  title: string;
  /** Without it, the children stand alone. */
  show?: boolean;
}

export function Section({ title, show = true, children, ...content }: SectionProps) {
  if (!show) return children;
  return (
    <>
      <SectionHeaderText>{title}</SectionHeaderText>
      <SectionContentContainer {...content}>{children}</SectionContentContainer>
    </>
  );
}

interface TeamToggleSelectorProps {
  value: Side;
  onChangeValue: (side: Side) => void;
  sport: string;
  awayTeam: string;
  homeTeam: string;
  /** The picks game shows letters in place of emblems. */
  isPicks?: boolean;
}

/** Chooses the club that a section shows: the guests, or the hosts. */
export function TeamToggleSelector(props: TeamToggleSelectorProps) {
  const { value, onChangeValue, sport, awayTeam, homeTeam, isPicks = false } = props;
  const styles = themed.useThemedStyles();
  const { data } = useTeamsBySport(sport);

  const renderClub = (side: Side, team: string) => {
    const record = data?.teamsMap[team];
    const name = record?.metadata?.school || record?.name || team || 'TBD';
    return (
      <View style={styles.club}>
        <View style={styles.logo}>
          <SideLogo
            hideTeamLogo={isPicks}
            sport={sport}
            team={team}
            width={isCollege(sport) ? 12 : 16}
          />
        </View>
        <View style={styles.nameBox}>
          <AutoShrinkText
            key={name}
            leastScale={0.8}
            shorter={team}
            style={[styles.name, side === value && styles.chosen]}
            text={name}
          />
        </View>
      </View>
    );
  };

  return (
    <AppToggleSelector<Side>
      onChangeValue={onChangeValue}
      options={[
        { value: 'away', render: () => renderClub('away', awayTeam) },
        { value: 'home', render: () => renderClub('home', homeTeam) },
      ]}
      style={fixed.toggle}
      value={value}
    />
  );
}

const fixed = StyleSheet.create({ toggle: { marginBottom: 8, marginHorizontal: 16 } });

const themed = createThemedStyleSheet((theme) => ({
  title: {
    ...Fonts.Styles.Subhead,
    marginVertical: 10,
    paddingTop: 24,
    paddingHorizontal: 16,
    color: theme.gray200,
  },
  club: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  logo: {
    width: 16,
    height: 16,
    marginRight: 4,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  nameBox: { flexShrink: 1 },
  name: {
    ...Fonts.Styles.ButtonSmall,
    color: theme.secondaryText,
    textTransform: 'uppercase',
  },
  chosen: { color: theme.backgroundDark },
}));
