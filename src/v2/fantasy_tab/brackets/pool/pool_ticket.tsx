/*
 * Shows a pool's invitation and its rules as parts of a ticket that unfold one by one. Before the
 * tournament starts there are two parts, shaped as the top and bottom of one ticket; afterwards
 * the invitation goes and the rules stand alone. Each part keeps its own open state, so both can
 * be open at once.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { InviteFriendsCard } from '@/features/invites/league_card/invite_friends_card';
import { Touchable } from '@/ui/buttons';
import { TicketView } from '@/ui/decoration';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { blendColors, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueSport } from '../../hooks';
import { useHasTournamentStarted } from '../use_bracket';
import { BracketSettingsAndRules } from './bracket_settings_and_rules';

interface SectionProps {
  title: string;
  /**
   * The part's position in the ticket. It must fit the neighbours that are really shown, so "none"
   * is for a part that stands alone.
   */
  type: 'top' | 'bottom' | 'none';
  children: ReactNode;
}

/** A part of the ticket that unfolds at a press on its title. */
function Section({ title, type, children }: SectionProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase, yellow } = useAppTheme();
  // Starts closed, and the children are only mounted while open. Closing a part therefore discards
  // any local state inside it, and a closed invitation card does no work.
  const [isOpen, setOpen] = useState(false);
  return (
    <TicketView
      backgroundColor={blendColors(backgroundBase, yellow, 0.05)}
      borderColor={blendColors(backgroundBase, yellow, 0.2)}
      parentBackgroundColor={backgroundBase}
      type={type}
    >
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.heading}>
        <AppText color={yellow} style={styles.title}>
          {title}
        </AppText>
        <Icon color={yellow} name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </TicketView>
  );
}

/** Whom to bring along, while there is still time, and what the pool's rules are. */
export function PoolTicket({ leagueId }: { leagueId: string }) {
  // When this turns true, the first part leaves an empty slot in the parent view, so the rules
  // keep their place among the children and stay open if they were.
  const hasStarted = useHasTournamentStarted(leagueId);
  const isCommish = useIsCommish(leagueId);
  // The invitation card gets "cbb" as long as the league's sport isn't known.
  const sport = useLeagueSport(leagueId) ?? 'cbb';
  return (
    <View>
      {!hasStarted && (
        <Section title="INVITE TO POOL" type="top">
          <InviteFriendsCard hideHeader isCommish={isCommish} leagueId={leagueId} sport={sport} />
        </Section>
      )}
      <Section title="SETTINGS & RULES" type={hasStarted ? 'none' : 'bottom'}>
        <BracketSettingsAndRules leagueId={leagueId} />
      </Section>
    </View>
  );
}

const themed = createThemedStyleSheet(() => ({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 24,
  },
  title: Fonts.Styles.ButtonLarge,
  content: { paddingHorizontal: 12, paddingBottom: 16 },
}));
