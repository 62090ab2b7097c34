import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { entrySlip, type Slip } from '@/features/picks/slip/entry_slip';
import { useSlip } from '@/features/picks/slip/slip_context';
import { getSquadSports, type Parlay } from '@/rules/picks';
import { updateParlay } from '@/state/dfs';
import { getSortedActiveLeaguesBySports } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { ColorsV2, useAppTheme } from '@/ui/theme';
import { type EntryOrigin, logShareExit } from './log_share_exit';
import { SoloOverUnderShareEntryModal } from './share_entry_modal';

const SPORTS = ['lounge', ...getSquadSports()];

/** With whom an entry can be shared: squads, and leagues of sports that can be picked. */
const getGroups = (state: RootState) => getSortedActiveLeaguesBySports(state, SPORTS);

/** Without a group, nothing offers to share. */
export const useCanShare = () => useAppSelector((state) => getGroups(state).length > 0);

const readLastGroup = ({ lastSharedLeagueId }: Slip) => lastSharedLeagueId;

const choose = (leagueId: string | null) =>
  entrySlip.read().setSlipState({ lastSharedLeagueId: leagueId });

interface ShareEntrySheetProps {
  parlay: Parlay;
  /** Without it the slip tells where the entry came from. */
  origin?: EntryOrigin;
  isVisible: boolean;
  onClose: () => void;
  /** It is shared, and the sheet closed. */
  onShared?: () => void;
}

/** Shares an entry with one of the user's groups. */
export function ShareEntrySheet(props: ShareEntrySheetProps) {
  const { parlay, origin, isVisible, onClose, onShared } = props;
  const dispatch = useAppDispatch();
  const { white } = useAppTheme();
  const { loading, send } = useSending();
  const lastGroup = useSlip(readLastGroup);
  const leagues = useAppSelector(getGroups);
  // The last one may have been left since.
  const chosen = leagues.find(({ league_id: id }) => id === lastGroup)?.league_id;

  const share = () => {
    if (!chosen) return;
    send({
      request: () => dispatch(updateParlay(parlay.parlay_id, { leagueId: chosen })),
      onSuccess: () => {
        AnalyticsTracker.trackDfsDidShareContest();
        logShareExit('shared', parlay, origin);
        onClose();
        onShared?.();
      },
      toast: { icon: 'success', slideTop: true, text: 'Successfully shared entry!' },
      onErrors: (reasons) => showToast({ icon: 'error', slideTop: true, text: reasons.join(' ') }),
    });
  };
  const close = () => {
    // What has been sent can't be called back: its answer closes the sheet.
    if (loading) return;
    onClose();
    logShareExit('closeShareModalWithoutSharing', parlay, origin);
  };

  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      containerBackgroundColorOveride={ColorsV2.APP_GREY_600}
      indicatorColorOverride={white}
      isVisible={isVisible}
      onClose={close}
      paddingBottom={0}
      title="Share in..."
    >
      <SoloOverUnderShareEntryModal
        chosenId={chosen}
        isSharing={loading}
        leagues={leagues}
        onChoose={choose}
        onShare={share}
      />
    </BottomSheetModal>
  );
}
