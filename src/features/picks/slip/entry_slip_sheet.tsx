import { View } from 'react-native';
import { CompletedContestReview } from '@/features/contests/entry/completed_contest_review';
import {
  logShareExit,
  type PlacedEntry,
  readOrigin,
  type ShareExit,
} from '@/features/contests/entry/log_share_exit';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { ActiveContestEntryCard } from './active_contest_entry_card';
import { ActiveContestEntryPromoBar } from './active_contest_entry_promo_bar';
import { entrySlip, type Slip, withoutLines } from './entry_slip';
import { SlipButton } from './slip_button';
import { useSlip } from './slip_context';
import type { SlipLine } from './use_slip_lines';

interface EntrySlipSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** The entry is paid; the slip empties itself. */
  onPlaced: (placed: PlacedEntry) => void;
  /** Takes the slip's place until the sheet is closed. */
  placed?: PlacedEntry;
  /** The user wants to see all his entries. */
  onShowEntries?: () => void;
}

const readPlayers = ({ numPlayers }: Slip) => numPlayers;
const readWarning = ({ warningMessage }: Slip) => warningMessage;

function removeLine({ key }: SlipLine): void {
  const slip = entrySlip.read();
  slip.setSlipState(withoutLines(slip, [key]));
}

/** The slip, over whatever screen the user has come from. */
export function EntrySlipSheet(props: EntrySlipSheetProps) {
  const { isVisible, onClose, onPlaced, placed, onShowEntries } = props;
  const players = useSlip(readPlayers);
  if (placed) {
    const leave = (reason: ShareExit) => {
      if (reason !== 'shared') logShareExit(reason, placed.parlay, placed.origin);
      onClose();
      if (reason === 'entries') onShowEntries?.();
    };
    return (
      <BottomSheetModal
        {...SHEET_LOOK}
        icon={undefined}
        isVisible={isVisible}
        label="Contest Entered!"
        onClose={() => leave('closeWithoutSharing')}
        title={undefined}
      >
        <CompletedContestReview {...placed} onClose={leave} />
      </BottomSheetModal>
    );
  }
  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      isVisible={isVisible}
      onClose={onClose}
      title={counted(players, 'pick')}
    >
      <EntrySlipContent onClose={onClose} onPlaced={onPlaced} />
    </BottomSheetModal>
  );
}

/** All that the sheet holds. Only the lines scroll. */
function EntrySlipContent({
  onClose,
  onPlaced,
}: Pick<EntrySlipSheetProps, 'onClose' | 'onPlaced'>) {
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  const warning = useSlip(readWarning);
  return (
    <View style={styles.content}>
      {!!warning && (
        <Row accessibilityRole="alert" style={styles.warning}>
          <Icon color={yellow} name="alert-circle" size={20} />
          <AppText style={styles.reason}>{warning}</AppText>
        </Row>
      )}
      <ActiveContestEntryCard closeModal={onClose} onEditLine={removeLine} />
      <ActiveContestEntryPromoBar />
      <SlipButton
        onAddPlayers={onClose}
        onPlaced={(parlay) => onPlaced({ parlay, origin: readOrigin() })}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { flexShrink: 1, gap: 12 },
  warning: {
    gap: 12,
    alignItems: 'flex-start',
    padding: 12,
    borderRadius: 12,
    backgroundColor: `${theme.yellow}1F`,
  },
  reason: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: theme.yellow },
}));
