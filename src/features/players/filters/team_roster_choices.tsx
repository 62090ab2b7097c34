/*
 * Draws the sheet in which a list is narrowed to one leaguemate's roster or to one team. Both
 * kinds of item are drawn by the same helper and answer with a tagged pair, which goes straight to
 * the owner's callback. The sheet keeps no state: what is marked follows from the chosen value
 * handed in, and closing is left to the owner.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { Leaguemate } from './use_leaguemates';

/**
 * The first member tells how to read the second: roster 3 is ['roster', 3], a team is its string,
 * and no filter is null in both places. Checking the first lets TypeScript narrow the second.
 */
export type FilterChoice =
  [type: 'team', team: string] | [type: 'roster', rosterId: number] | [null, null];

/**
 * Owners recognise it by its empty first member, not by comparing the array itself.
 */
export const NO_FILTER: FilterChoice = [null, null];

/**
 * Taken off the window's height to bound the scrolling part, so a window 800 high leaves the list
 * at most 600.
 */
const ROOM_ABOVE = 200;
/**
 * Shared by avatars, team circles and the check laid over them; they must agree for the check to
 * cover the picture exactly.
 */
const SIZE = 40;

interface TeamRosterChoicesProps {
  sport: string;
  teams: readonly string[];
  leaguemates: readonly Leaguemate[];
  /**
   * Carries the value without its type. That is enough, since a roster's number never strictly
   * equals a team's string, and null or undefined matches no item.
   */
  chosen?: FilterChoice[1];
  onChoose: (choice: FilterChoice) => void;
}

/** The filter's sheet. Pressing what is chosen lets go of it. */
export function TeamRosterChoices({
  sport,
  teams,
  leaguemates,
  chosen,
  onChoose,
}: TeamRosterChoicesProps) {
  const styles = themed.useThemedStyles();
  const maxHeight = useWindowDimensions().height - ROOM_ABOVE;

  // A plain function and not a component: a component defined in here would be a new type on each
  // render, and React would mount its items anew. The key is the bare value, so it has to be
  // unique within its section only.
  const drawItem = (choice: FilterChoice, name: string, picture: ReactNode) => {
    const isChosen = choice[1] === chosen;
    return (
      <OptionPressable
        accessibilityLabel={name}
        key={choice[1]}
        onPress={() => onChoose(isChosen ? NO_FILTER : choice)}
        selected={isChosen}
        style={styles.item}
      >
        <View aria-hidden>
          {picture}
          {isChosen && (
            <View style={[styles.round, styles.check]}>
              <Icon color="white" name="checkmark" size={26} />
            </View>
          )}
        </View>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      </OptionPressable>
    );
  };
  // The items come with their keys already set by the helper above.
  const drawSection = (title: string, items: ReactNode[]) => (
    <>
      <AppText style={styles.section}>{title}</AppText>
      <View aria-label={title} role="radiogroup" style={styles.items}>
        {items}
      </View>
    </>
  );

  // Clear sends the empty choice even when nothing is chosen. An empty list of leaguemates removes
  // that section with its title, which is how an owner offers teams alone.
  return (
    <>
      <View style={styles.header}>
        <AppText role="heading" style={styles.title}>
          Filter By
        </AppText>
        <Touchable hitSlop={12} onPress={() => onChoose(NO_FILTER)}>
          <AppText style={styles.clear}>Clear</AppText>
        </Touchable>
      </View>
      <DragScrollView contentContainerStyle={styles.content} style={{ maxHeight }}>
        {leaguemates.length > 0 &&
          drawSection(
            'Leaguemate',
            leaguemates.map(({ rosterId, name, avatar }) =>
              drawItem(
                ['roster', rosterId],
                name,
                <Avatar avatar={avatar} displayName={name} useGradient width={SIZE} />,
              ),
            ),
          )}
        {drawSection(
          sport,
          teams.map((team) =>
            drawItem(
              ['team', team],
              team,
              <LinearGradient colors={['#92A8BF', '#4D5A70']} style={styles.round}>
                <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
              </LinearGradient>,
            ),
          ),
        )}
      </DragScrollView>
    </>
  );
}

/**
 * Six items of 16.66% make 99.96%, just within the row; at 16.67% they would make 100.02% and the
 * sixth would wrap.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  title: { ...Fonts.Styles.H4, color: theme.primaryText },
  clear: { ...Fonts.Styles.TextCtaLarge, textTransform: 'uppercase', color: theme.mint },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  section: {
    ...Fonts.Styles.Menu,
    margin: 10,
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  // Six to a row at any width.
  item: { width: '16.66%', alignItems: 'center', gap: 4, paddingVertical: 8, paddingHorizontal: 2 },
  round: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  check: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: theme.mint,
    // Dense enough that the check doesn't mingle with the letters beneath.
    backgroundColor: 'rgba(0, 130, 116, 0.92)',
  },
  logo: { width: 32, height: 32 },
  name: { ...Fonts.Styles.Caption1, color: theme.primaryText },
}));
