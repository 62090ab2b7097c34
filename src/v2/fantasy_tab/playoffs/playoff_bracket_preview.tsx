/*
 * Draws the upper and lower brackets that a set of playoff settings leads to, before any real
 * matchups exist. Both sets of rounds come from one calculation and go to the same kind of board
 * that shows real playoffs, only with seed slots in the boxes.
 */
import { View } from 'react-native';
import {
  getPreviewBracketRounds,
  type PlayoffSettings,
  type PreviewMatchup,
} from '@/rules/playoffs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { BracketBoard } from './bracket_board';
import { BracketSlot } from './bracket_slot';
import { LoserBracketHeading } from './loser_bracket_heading';

/**
 * Uses nothing from the component, so a single function serves both boards and keeps its identity
 * between renders.
 */
const renderBox = ({ team1, team2 }: PreviewMatchup) => (
  <>
    <BracketSlot {...team1} />
    <BracketSlot {...team2} />
  </>
);

/** The brackets that these settings would give, with seeds in place of teams. */
export function PlayoffBracketPreview({ settings }: { settings: PlayoffSettings }) {
  const styles = themed.useThemedStyles();
  // The arguments go by position and most are plain numbers, so their order matters. A setting
  // that is absent counts as 0.
  const { rounds, loserRounds } = getPreviewBracketRounds(
    settings.playoff_week_start ?? 0,
    settings.playoff_teams ?? 0,
    settings.playoff_round_type ?? 0,
    settings.playoff_seed_type ?? 0,
    settings.playoff_type ?? 0,
    settings.num_teams ?? 0,
  );
  return (
    <View style={styles.preview}>
      <AppText role="heading" style={styles.title}>
        Bracket preview
      </AppText>
      <BracketBoard renderBox={renderBox} rounds={rounds} settings={settings} />
      <BracketBoard
        heading={<LoserBracketHeading playoffType={settings.playoff_type} />}
        renderBox={renderBox}
        rounds={loserRounds}
        settings={settings}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  preview: { gap: 12 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.secondaryText },
}));
