/*
 * Holds what is needed to list a team part by part: the order and titles of the parts, a test for
 * a team without players, the view for that case, and the titled block itself. The keys in
 * SECTIONS are those of RosterSections, so a caller can walk SECTIONS and look up the rows of each
 * part.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { EmptyView } from '@/ui/feedback';
import { InTurn, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { RosterSections } from './roster_sections';

/** The parts of a team in their order, with their titles. */
export const SECTIONS = [
  ['starters', KEYS.roster.starters],
  ['bench', KEYS.roster.bench],
  ['reserve', KEYS.roster.reserve],
  ['taxi', KEYS.roster.taxi],
] as const;

/**
 * Rows alone are not enough: a team whose places are all empty has rows without a player and gives
 * false.
 */
export const hasPlayers = (sections: RosterSections) =>
  Object.values(sections).some((rows) => rows.some(({ player }) => player));

export const NoPlayers = () => (
  <EmptyView
    icon="people"
    message={localize(KEYS.roster.noTeamHint)}
    title={localize(KEYS.roster.noTeam)}
  />
);

interface RosterSectionProps {
  title: string;
  /** At the right of the title. */
  controls?: ReactNode;
  /**
   * Has to be an array, even for one row, because its length and map are used directly.
   */
  children: readonly ReactNode[];
}

/** One part of a team under its title; nothing where it has no rows. */
export function RosterSection({ title, controls, children }: RosterSectionProps) {
  // Each row is wrapped under its place as the key, so the wrapper stays mounted when another
  // player moves into that place.
  return (
    children.length > 0 && (
      <View>
        <InTurn isUrgent={!!controls}>
          <RosterSectionTitle controls={controls} title={title} />
        </InTurn>
        {children.map((row, place) => (
          <InTurn key={place}>{row}</InTurn>
        ))}
      </View>
    )
  );
}

export function RosterSectionTitle({ title, controls }: Omit<RosterSectionProps, 'children'>) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.bar}>
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      {controls}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: { minHeight: 36, paddingLeft: 12, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Menu, flex: 1, color: theme.secondaryText, textTransform: 'uppercase' },
}));
