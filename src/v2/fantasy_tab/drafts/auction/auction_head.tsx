import { View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { draftPassOffering, draftResumeOffering } from '@/state/draft';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Tab } from '@/ui/toggles';
import { DraftPlayerLine } from '../panel/draft_player_line';
import { useAuctionValues } from '../players/stat_columns';
import { useRoom } from '../room';
import { AuctionBidRow } from './auction_bid_row';
import { type Auction, useAuction } from './use_auction';

const NAVY = '#022047';
const PALE = '#a3bbd3';

/** What is going on, where no player is shown. */
function describeAuction(auction: Auction): [headline: string, explanation: string] {
  const { status, isFilling, isNominating, nominatorName } = auction;
  if (isFilling) return ['Select a player', ''];
  if (status === 'pre_draft') return ['Draft not started', 'Set your nomination queue to prepare'];
  if (status === 'paused') return ['Draft paused', 'Waiting for the draft to resume'];
  if (status === 'complete') return ['Draft completed!', 'Good luck on your season!'];
  return isNominating
    ? ['Your turn to nominate!', 'Select a player to nominate']
    : [`${nominatorName} is nominating...`, 'Please wait.'];
}

/** Leaves the bidding for the nominated player, or comes back to it. */
function PassButton({ hasPassed }: { hasPassed: boolean }) {
  const styles = themed.useThemedStyles();
  const { draftId, sport } = useRoom();
  const dispatch = useAppDispatch();
  const change = hasPassed ? draftResumeOffering : draftPassOffering;
  return (
    <Touchable
      accessibilityLabel={hasPassed ? 'Bid again' : 'PASS'}
      hitSlop={8}
      onPress={async () => showReasonIfFailed(await dispatch(change(sport, draftId)))}
      style={styles.pass}
    >
      {hasPassed ? (
        <Icon color={NAVY} name="arrow-undo" size={18} />
      ) : (
        <>
          <View style={styles.dash} />
          <AppText style={styles.passWord}>PASS</AppText>
        </>
      )}
    </Touchable>
  );
}

/** Where the board fades into the panel, so that the player's photo stands free. */
export function AuctionFade() {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  return (
    <View>
      <GradientBox
        end={{ x: 0, y: 1 }}
        gradient={[`${backgroundBase}00`, backgroundBase]}
        start={{ x: 0, y: 0 }}
        style={styles.fade}
      />
    </View>
  );
}

/** Stands above the panel's tabs in an auction: the player, the offers, and the user's own. */
export function AuctionHead() {
  const styles = themed.useThemedStyles();
  const { backgroundDark, gray500 } = useAppTheme();
  const { sport, leagueId, slot } = useRoom();
  const auction = useAuction();
  const { status, isFilling, shownId, nominatedId, isLeading, isFull, hasPassed } = auction;
  const isRunning = status === 'drafting';
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[shownId]);
  const getValue = useAuctionValues();
  const isShown = !!player && (isRunning || isFilling);
  const [headline, explanation] = describeAuction(auction);

  return (
    <View>
      <View style={styles.ground} />
      <Tab
        borderColor={gray500}
        color={backgroundDark}
        leftComponent={() => (
          <View style={styles.left}>
            {isShown ? (
              <DraftPlayerLine isFullName player={player} suffix={`| Proj $${getValue(shownId)}`} />
            ) : (
              <>
                <AppText numberOfLines={1} style={styles.headline}>
                  {headline}
                </AppText>
                <AppText numberOfLines={1} style={styles.explanation}>
                  {explanation}
                </AppText>
              </>
            )}
          </View>
        )}
        rightComponent={() => (
          <Row style={styles.right}>
            {isShown && (
              <Touchable
                accessibilityLabel="Player card"
                onPress={() =>
                  openPlayerCard({ playerId: shownId, team: player.team, sport, leagueId })
                }
              >
                <PlayerImage
                  height={48}
                  hideTeamLogo
                  imgStyle={styles.photo}
                  playerId={shownId}
                  sport={sport}
                  team={player.team ?? undefined}
                  usePhoto
                  width={74}
                />
              </Touchable>
            )}
            {isRunning && !!nominatedId && !isLeading && !isFull && !isFilling && slot > 0 && (
              <Center style={styles.passPlace}>
                <PassButton hasPassed={hasPassed} />
              </Center>
            )}
          </Row>
        )}
      />
      {(isRunning || isFilling) && slot + Number(isFilling) > 0 && (
        <AuctionBidRow auction={auction} key={isFilling ? 'assign' : nominatedId} />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: -32,
    height: 44,
    borderRadius: 0,
    pointerEvents: 'none',
  },
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 12,
    height: 44,
    backgroundColor: theme.backgroundBase,
  },
  left: { minWidth: 210, paddingTop: 6, paddingLeft: 16, paddingRight: 4 },
  headline: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  explanation: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  right: {
    gap: 12,
    height: 52,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingRight: 12,
  },
  photo: { borderRadius: 0, backgroundColor: 'transparent' },
  passPlace: { height: 40 },
  pass: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: PALE,
  },
  dash: { width: 10, height: 2, borderRadius: 1, backgroundColor: NAVY },
  passWord: { fontFamily: Fonts.INTER_BOLD, fontSize: 9, lineHeight: 11, color: NAVY },
}));
