import { GradientButton } from '@/ui/buttons';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { counted } from '@/utils/text';
import type { Slip } from './entry_slip';
import { useSlip } from './slip_context';
import { SlipNotice } from './slip_notice';

const readPlayers = ({ numPlayers }: Slip) => numPlayers;
const DOWNWARD = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };
const GRADIENT = ['#D77FFE', '#943BFE'] as const;

/** Says that a line found no room; `onClose(true)` leads to the slip. */
export function ActiveContestDecision({ onClose }: { onClose: (showSlip: boolean) => void }) {
  const styles = themed.useThemedStyles();
  const players = useSlip(readPlayers);
  return (
    <SafeAreaBottomContainer style={styles.card}>
      <SlipNotice
        current={counted(players, 'pick')}
        icon="ticket"
        onClose={() => onClose(false)}
        text="Your slip is full, so your line was not added."
        title="Entry Slip is Full"
      >
        <GradientButton
          {...DOWNWARD}
          buttonStyles={styles.button}
          gradient={GRADIENT}
          onPress={() => onClose(true)}
          text="View entry slip"
        />
      </SlipNotice>
    </SafeAreaBottomContainer>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  button: { borderWidth: 1, borderColor: theme.lilac },
}));
