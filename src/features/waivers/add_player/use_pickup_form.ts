/*
 * Holds the choices of an add sheet and leads them from validation to the request. The first goOn
 * validates and starts the slide, a timer then moves the step to 'confirm', and the next goOn
 * validates again and sends. With isAtOnce the first press sends. Refusals return to the form,
 * with a message or a toast. The roster is read live, so drops that have left the team fall out,
 * and a player who has joined by another way closes the sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { showToast, type ToastRecord } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { isFaabLeague } from '@/rules/waivers';
import type { League, Roster } from '@/state/league';
import type { Player } from '@/state/player';
import { useFormSending, useTimeout } from '@/ui/hooks';
import { checkBid, readBid } from '../bid_field';
import { getRosterRoom } from './roster_room';
import { sendPickup } from './send_pickup';

/** How long the form takes to give way. The button waits as long. */
export const SLIDE_TIME = 300;

const FREES_NONE = 'Whoever is on the taxi squad or injured reserve frees no place.';

interface PickupForm {
  league: League;
  roster?: Roster;
  player: Player;
  isClaim: boolean;
  onClose: () => void;
  /** Already chosen to go. */
  leaving?: Player;
  /** Sends it without a second look, where the form says all that the confirmation would. */
  isAtOnce?: boolean;
}

/** What is chosen in the add sheet, and its way from the form over the confirmation to the server. */
export function usePickupForm(props: PickupForm) {
  const { league, roster, player, isClaim, onClose } = props;
  const { league_id: leagueId, settings, sport } = league;
  const dispatch = useAppDispatch();
  const week = useAppSelector((state) => state.sportInfo[sport]?.leg || 1);
  const [bidText, setBidText] = useState(`${settings.waiver_bid_min ?? 0}`);
  // Takes leaving on the first render only. A caller whose leaving player can change has to
  // remount the hook's component, as with a key.
  const [chosenIds, setDropIds] = useState<readonly string[]>(
    props.leaving ? [props.leaving.player_id] : [],
  );
  const [step, setStep] = useState<'form' | 'sliding' | 'confirm'>('form');
  const { loading, errors, setErrors, send } = useFormSending();
  const [isSent, setIsSent] = useState(false);
  useTimeout(() => setStep('confirm'), step === 'sliding' ? SLIDE_TIME : null);

  // A co-owner may let a chosen player go meanwhile.
  const dropIds = chosenIds.filter((id) => roster?.players?.includes(id));
  const room = getRosterRoom(league, roster, player.position ?? '', dropIds);
  const bid = isClaim && isFaabLeague(settings) ? readBid(bidText, settings) : undefined;
  const backToForm = () => setStep('form');

  const validate = () => {
    if (room.reachedLimit) {
      showToast({ icon: 'error', text: `You are over the position limit for ${room.position}` });
      return false;
    }
    // Drops must make up for any overfill as well. With openSlots at -1, one drop brings the sum
    // to 0, which is still no place, and the message asks for 1 - (-1) = 2. That number is the
    // whole need, not what remains after the chosen drops.
    if (!room.isBoundless && room.openSlots + room.freedSlots <= 0) {
      const needed = `You must drop ${1 - room.openSlots} player first`;
      const isForNothing = room.freedSlots < dropIds.length;
      setErrors([isForNothing ? `${FREES_NONE} ${needed}` : needed]);
      return false;
    }
    return bid === undefined || checkBid(bid, settings, roster);
  };

  const news = isClaim ? 'has been added to your waivers' : 'has joined your team!';
  const toast: ToastRecord = { icon: 'success', text: `${getPlayerName(player)} ${news}` };

  // What was given up has arrived after all, or another tab or device has sent it.
  const hasJoined = !isClaim && !!roster?.players?.includes(player.player_id);
  // isSent and loading keep the form's own success out of this, which send already answers with
  // its toast and onSuccess. Otherwise the sheet would close and report twice.
  const isSettled = hasJoined && !isSent && !loading;
  // An effect event sees the latest onClose and toast without making them dependencies, so new
  // ones don't run the effect again.
  const closeSettled = useEffectEvent(() => {
    onClose();
    showToast({ ...toast, stays: true });
  });
  useEffect(() => {
    if (isSettled) closeSettled();
  }, [isSettled]);

  const confirm = () => {
    const rosterId = roster?.roster_id ?? 0;
    const pickup = { leagueId, rosterId, week, playerId: player.player_id, dropIds, isClaim, bid };
    send({
      async request() {
        const result = await dispatch(sendPickup(pickup));
        setIsSent(!result.errors);
        if (result.errors) backToForm();
        return result;
      },
      onSuccess: onClose,
      toast,
    });
  };

  const chooseDrops = (ids: readonly string[]) => {
    setDropIds(ids);
    setErrors([]);
  };

  const isBusy = loading || step === 'sliding';
  const goOn = () => {
    // Ignores presses during the slide and while a request is under way, so a double tap neither
    // skips the confirmation nor sends twice.
    if (isBusy) return;
    if (!validate()) return backToForm();
    if (step === 'confirm' || props.isAtOnce) return confirm();
    Keyboard.dismiss();
    setErrors([]);
    setStep('sliding');
  };

  return {
    step,
    isBusy,
    errors,
    week,
    room,
    bid,
    bidText,
    setBidText,
    dropIds,
    chooseDrops,
    goOn,
    backToForm,
  };
}
