/*
 * Runs the adding of a player in two steps, a form for the bid and the drops and then a
 * confirmation, with one button below that serves both. `usePickupForm` holds the step, the bid,
 * the chosen drops and the sending; the sheet feeds it the player and the roster and draws what it
 * returns. The rest is layout: what is fixed, scrolls or is left out depends on the height of the
 * window and the keyboard.
 */
import { useRef } from 'react';
import { Keyboard, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { League, Roster } from '@/state/league';
import type { Player } from '@/state/player';
import { BarePressable, GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useIsWindowLow, useKeyboardHeight } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { NbaPlayerWeekGames } from '@/v2/fantasy_tab/basketball/roster/nba_player_week_games';
import { LeagueSelectableRosterDrop } from '@/v2/fantasy_tab/rosters/pickers/league_selectable_roster_drop';
import { useOwnTeam } from '../own_team';
import { useWaiverFacts } from '../waiver_status';
import { AddPlayerConfirmationModal } from './add_player_confirmation_modal';
import { AddPlayerHeader } from './add_player_header';
import { PickupBid, PickupErrors } from './pickup_bid';
import { describeRoom } from './roster_room';
import { SlidingSteps } from './sliding_steps';
import { usePickupForm } from './use_pickup_form';

export interface AddDropPlayerSheetProps {
  leagueId: string;
  sport: string;
  /** A line of statistics will do: it has the player's own record under `player`. */
  playerData: Player & { player?: Partial<Player> | null };
  /** "waiver" makes it a claim; with any other he is added at once. */
  playerStatus?: string;
  /**
   * Shared by the header, the backdrop and the form.
   */
  onClose: () => void;
}

/** Of a turned phone, the keyboard leaves only enough for the bid and the button. */
const HEIGHT_FOR_HEADER = 280;

/** Puts one player on the user's team, or claims him, and lets others go for him. */
export function AddDropPlayerSheet(props: AddDropPlayerSheetProps) {
  // The league is settled here so that the hooks of `Sheet` can count on having one. The roster
  // may still be missing and is passed on as it is.
  const { league, roster } = useOwnTeam(props.leagueId);
  useWaiverFacts(props.leagueId);
  return league ? <Sheet {...props} league={league} roster={roster} /> : null;
}

function Sheet(props: AddDropPlayerSheetProps & { league: League; roster?: Roster }) {
  const { leagueId, sport, playerData, playerStatus, league, roster, onClose } = props;
  const styles = themed.useThemedStyles();
  useToastClearance(FOOT_BUTTON_HEIGHT);
  const { yellow } = useAppTheme();
  const userId = useAppSelector((state) => state.auth.user?.user_id ?? '');
  // Fields of the line itself win over those of the record under `player`, which fills in what the
  // line lacks. Spreading a null or missing record adds nothing.
  const player = { ...playerData.player, ...playerData };
  // Any other status, or none, means an immediate add. Besides the form and the text about room,
  // it decides whether players who have already played are barred from being dropped: they are for
  // an add, not for a claim.
  const isClaim = playerStatus === 'waiver';
  const form = usePickupForm({ league, roster, player, isClaim, onClose });
  const list = useRef<ScrollView>(null);

  // Built from the form's present values on each render, so it shows the bid and drop as they
  // stand. With no drop chosen `dropIds[0]` is undefined, no player is found and the column says
  // NONE.
  const confirmation = (
    <AddPlayerConfirmationModal
      addPlayer={player}
      bid={form.bid}
      dropPlayer={roster?.player_map?.[form.dropIds[0]]}
      onBack={form.backToForm}
      playerStatus={playerStatus}
      sport={sport}
      waiverPosition={roster?.settings?.waiver_position}
    />
  );

  // In a low window the bid and headings move into the list and scroll with it, as fixed they
  // would leave the roster too little room. The list's jump on `onBuilt` is then left out, since
  // it would carry them along.
  const isLow = useIsWindowLow();
  const { height } = useWindowDimensions();
  // The header needs more than 280 left above the keyboard. A window 390 high shows it, but with a
  // keyboard of 200 only 190 remain and it goes.
  const { keyboardHeight } = useKeyboardHeight();
  // Made once and placed in one of two spots, above the list or at its top, never in both.
  const about = (
    <>
      {sport === 'nba' && !!player.team && (
        <NbaPlayerWeekGames leagueId={leagueId} player={player} week={form.week} />
      )}
      <PickupBid form={form} leagueId={leagueId} style={styles.bid} />
      <AppText role="heading" style={styles.title}>
        Select player to drop
      </AppText>
      <Row style={styles.warning}>
        <Icon color={yellow} name="warning" size={16} />
        <AppText style={styles.warningText}>{describeRoom(form.room, isClaim)}</AppText>
      </Row>
    </>
  );

  // The pressable comes first so that the form and footer lie over it and get their touches before
  // it. The footer stays outside the sliding steps, so errors and button remain in place while the
  // step changes; `goOn` is the same call for NEXT and CONFIRM.
  return (
    <View style={styles.sheet}>
      {/* Where the form has sunk away, the backdrop shows and must act as one. */}
      <BarePressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} tabIndex={-1} />
      <SlidingSteps confirmation={confirmation} step={form.step}>
        {height - keyboardHeight > HEIGHT_FOR_HEADER && (
          <AddPlayerHeader league={league} onClose={onClose} player={player} />
        )}
        {!isLow && about}
        <DragScrollView onScrollBeginDrag={Keyboard.dismiss} ref={list} style={styles.list}>
          {isLow && about}
          <LeagueSelectableRosterDrop
            disablePlayedPlayers={!isClaim}
            leagueId={leagueId}
            onBuilt={(y) => !isLow && list.current?.scrollTo({ y, animated: false })}
            onChange={form.chooseDrops}
            week={form.week}
            userId={userId}
          />
        </DragScrollView>
      </SlidingSteps>
      <SafeAreaBottomContainer style={styles.footer}>
        {/* Here it moves no row away from the finger. */}
        <PickupErrors form={form} />
        <GradientButton
          height={50}
          loading={form.isBusy}
          onPress={form.goOn}
          style={styles.button}
          text={form.step === 'form' ? 'NEXT' : 'CONFIRM'}
        />
      </SafeAreaBottomContainer>
    </View>
  );
}

/**
 * `overflow` clips what slides beyond the sheet. The footer has its own ground because the sheet
 * has none.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: { flex: 1, overflow: 'hidden' },
  bid: { alignSelf: 'center', width: 220, paddingBottom: 12 },
  list: { flex: 1, borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  title: {
    ...Fonts.Styles.Subhead,
    paddingHorizontal: 16,
    paddingTop: 12,
    color: theme.primaryText,
  },
  warning: { gap: 8, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8 },
  warningText: { ...Fonts.Styles.Body3, flex: 1, lineHeight: 17, color: theme.yellow },
  footer: { backgroundColor: theme.backgroundDark },
  button: { marginHorizontal: 16, marginTop: 12, marginBottom: 5 },
}));
