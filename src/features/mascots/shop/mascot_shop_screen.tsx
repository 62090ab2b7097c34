/*
 * Shows one of three tabs, where mascots are bought or the one that cheers in a league is chosen.
 * The rotation is a scrolling page; the other two tabs share a white panel that snaps between a
 * lowered and a raised place. The shared value `panel` is its offset and drives the fading
 * headers, the intro and the mascot on its edge, while `isExpanded` and `isMoving` decide which
 * header is shown. A purchase ends in `reveal`, which fills the modal that lies over every tab.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { AnalyticsTracker } from '@/core/analytics';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain, useAppNavigation } from '@/navigation';
import { getPresentWeek } from '@/rules/league';
import { getBuiltInMascot } from '@/rules/mascots';
import { getAllMascotsData, getItemTypes, getMyItems, RANDOM_MASCOT } from '@/state/iap';
import { getOwnMascotId } from '@/state/league';
import { GradientBox, GradientButton } from '@/ui/buttons';
import { SnapView, type SnapViewHandle } from '@/ui/drag';
import {
  useAppWindowDimensions,
  useDismissRequest,
  useLoadWhenMissing,
  useTimeout,
} from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';
import { MascotRevealModal } from '../detail/mascot_reveal';
import { setLeagueMascot } from '../league/set_league_mascot';
import { MascotImage } from '../picture/mascot_image';
import { CookieAmount } from '../purchase/cookie_amount';
import { PurchaseWithCookiesButton } from '../purchase/purchase_with_cookies_button';
import { MascotRotationTab } from '../rotation/mascot_rotation_tab';
import { shopStyles } from '../rotation/shop_styles';
import type { ShownMascot } from '../tile/tile';
import { MyMascotList } from './my_mascot_list';
import { getPanelPlaces, hideIf, usePanelFade, usePanelShift } from './panel_motion';
import { RandomMascotCard } from './random_mascot_card';
import { RandomMascotTab } from './random_mascot_tab';
import { SHOP_HEADER_HEIGHT, ShopHeader, type ShopTab } from './shop_header';

/**
 * All are optional: without them the shop chooses its first tab itself and has no team to set a
 * mascot for.
 */
interface MascotShopScreenProps {
  /** Where the mascots may cheer. */
  leagueId?: string;
  /** The random mascot is one step into the shop. */
  defaultTo?: ShopTab;
  /** Is unveiled at once. */
  showModal?: ShownMascot;
}

/** The panel has to be on its way down before its content changes. */
const BEFORE_SWITCH = 100;
/**
 * Counted from below the status bar, with the header included. The scroll view begins under the
 * header already, so its padding is this less `SHOP_HEADER_HEIGHT`.
 */
const ROTATION_TOP = 125;

/** Where mascots are bought, and where the one that cheers for a team is chosen. */
export function MascotShopScreen({ leagueId, defaultTo, showModal }: MascotShopScreenProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { height } = useAppWindowDimensions();
  // The offset of the lowered panel. The raised one is at 0, so offsets shrink on the way up.
  const { rest } = getPanelPlaces(height);
  const top = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);

  const league = useAppSelector((state) => state.league.leaguesMap[leagueId ?? '']);
  const leg = getPresentWeek(league);
  // The mascot chosen for this leg settles `selectedMascot`. Where there is none, the built-in
  // mascot counts as the chosen one further down.
  const { allMascotsData, ownedMascots, selectedMascot } = useAppSelector((state) =>
    getAllMascotsData(state, getOwnMascotId(state, leagueId ?? '', leg)),
  );

  // Worked out once, at mount, so items that load later do not move the user to another tab. A
  // `defaultTo` of `mascot_shop` begins at the rotation, and without any, whoever owns a mascot
  // begins at his own.
  const [tab, setTab] = useState<ShopTab>(() => {
    if (defaultTo) return defaultTo === 'my_mascots' ? 'my_mascots' : 'mascot_rotation';
    return ownedMascots.length ? 'my_mascots' : 'mascot_rotation';
  });
  const [isExpanded, setIsExpanded] = useState(false);
  // True from the start of a drag until the panel rests, so that the raised header is there while
  // the panel is still on its way up.
  const [isMoving, setIsMoving] = useState(false);
  const [isReady, setIsReady] = useState(false);
  // Happens once for the whole screen: a tab that is opened later than 400 ms after the mount is
  // ready from its first render.
  useTimeout(() => setIsReady(true), 400);
  // Only an empty catalogue sets this off. Owned items that are missing on their own do not.
  useLoadWhenMissing(
    'mascots of the shop',
    (send) => Promise.all([send(getItemTypes()), send(getMyItems())]),
    !allMascotsData.length,
  );
  // Both the content of the reveal and its switch, as undefined closes it. `showModal` is only the
  // first value, so a later change of the prop has no effect.
  const [newMascot, setNewMascot] = useState(showModal);

  const panelView = useRef<SnapViewHandle>(null);
  const panel = useSharedValue(rest);
  // Clears the flag at once and not on arrival, so the lower header is back in reach while the
  // panel still moves. On the rotation there is no panel, and the snap is skipped.
  const lower = () => {
    setIsExpanded(false);
    panelView.current?.snapTo(0);
  };
  // The flag has to be cleared here too: the rotation has no panel that could reset it, and a flag
  // left true would hide the only header of that tab.
  const lowerAndOpenRotation = () => {
    lower();
    setTimeout(() => setTab('mascot_rotation'), BEFORE_SWITCH);
  };
  const isFocused = useIsFocused();
  // Holds only for the random mascot on a focused screen without a reveal, and leads one step back
  // to the rotation instead of out of the shop.
  useDismissRequest(isFocused && tab === 'mascot_shop' && !newMascot, lowerAndOpenRotation);

  // Looks the id up in the catalogue of the latest render. An unknown id leaves `newMascot`
  // undefined, so the modal stays shut and a toast tells of the mascot.
  const reveal = (typeId: string) => {
    const mascot = allMascotsData.find(({ id }) => id === typeId);
    setNewMascot(mascot);
    // One that came after the catalogue.
    if (!mascot) showToast({ icon: 'success', text: 'You have a new mascot!' });
  };
  const completePurchase = (typeId: string) => {
    reveal(typeId);
    // Depends only on how the shop was opened: `league` with a league id, `chat` without one.
    const context = leagueId ? 'league' : 'chat';
    AnalyticsTracker.trackPurchase(RANDOM_MASCOT, context);
    AnalyticsTracker.branch_trackPurchase(RANDOM_MASCOT, context);
    AnalyticsTracker.fb_trackPurchase(RANDOM_MASCOT, context);
  };
  // Serves the list of owned mascots and the reveal alike. Without a league it returns before
  // anything is tracked or sent; otherwise the choice is made for `leg`, the present week of that
  // league.
  const setStarter = async (typeId: string) => {
    if (!leagueId) return;
    AnalyticsTracker.trackMascotSetStarter(typeId);
    showReasonIfFailed(await dispatch(setLeagueMascot(leagueId, leg, typeId)));
  };

  const isRotation = tab === 'mascot_rotation';
  const isMine = tab === 'my_mascots';
  // Going from the owned mascots to the rotation takes the panel away, so it is lowered first. The
  // other way round there is nothing to lower.
  const switchTab = isMine ? lowerAndOpenRotation : () => setTab('my_mascots');
  // Belongs to the lower header, which is hidden while the panel is expanded, so the tab can
  // change without lowering anything.
  const leave = tab === 'mascot_shop' ? () => setTab('mascot_rotation') : goBack;

  // The first offset is where a part is fully seen, the second where it is gone. The lower header
  // fades within the first 30 points of the way up, and the raised one appears within the last 20.
  const headerFade = usePanelFade(panel, rest, rest - 30);
  const raisedHeaderFade = usePanelFade(panel, 0, 20);
  const cornersFade = usePanelFade(panel, 0, 15);
  // Makes room for the raised header: the intro and the list are not shifted at rest, and by `40 +
  // top` when the panel is up, which is 84 under a status bar of 44.
  const introShift = usePanelShift(panel, [0, rest], [40 + top, 0]);
  // During a drag upwards neither header is hidden, and the two fades keep them apart. At rest
  // exactly one of them is left.
  const raised = hideIf(!isExpanded && !isMoving);
  const lowered = hideIf(isExpanded);
  const raisedHeader = (
    <Animated.View
      aria-hidden={raised['aria-hidden']}
      style={[{ paddingTop: top }, raisedHeaderFade, raised.style]}
    >
      <ShopHeader
        icon="chevron-down"
        isOnWhite
        label="Lower the panel"
        onBack={lower}
        onSwitch={() => {
          // Without the wait the content would change in a panel that is still up. From the owned
          // mascots `switchTab` lowers and waits once more, so the rotation appears after about
          // 200 ms and not 100.
          lower();
          setTimeout(switchTab, BEFORE_SWITCH);
        }}
        tab={tab}
      />
    </Animated.View>
  );

  return (
    <View style={styles.screen}>
      <Picture
        contentFit="cover"
        source={isMine ? mascotShopImages.myMascotsBackdrop : mascotShopImages.shopBackdrop}
        style={[styles.backdrop, { height: rest + 50 }]}
      />

      {isRotation ? (
        <ScrollView
          contentContainerStyle={{ paddingTop: ROTATION_TOP - SHOP_HEADER_HEIGHT }}
          keyboardShouldPersistTaps="handled"
          style={{ marginTop: top + SHOP_HEADER_HEIGHT }}
        >
          <View style={[styles.rotation, { minHeight: height }]}>
            <RandomMascotCard
              onOpened={({ item_type_id }) => reveal(item_type_id)}
              onPress={() => setTab('mascot_shop')}
            />
            <MascotRotationTab
              isReady={isReady}
              leagueId={leagueId}
              onCompletePurchase={(result) =>
                'item_type_id' in result && completePurchase(result.item_type_id)
              }
            />
          </View>
        </ScrollView>
      ) : (
        <>
          {/* Behind the round corners of a panel that is drawn right up. */}
          <Animated.View style={[styles.corners, cornersFade]} />
          <FloatingMascot
            mascot={isMine ? (selectedMascot ?? getBuiltInMascot(true)) : undefined}
            panel={panel}
            rest={rest}
          />
          <SnapView
            offset={panel}
            onDragStart={() => setIsMoving(true)}
            onRest={() => setIsMoving(false)}
            onDragEnd={({ id }) => setIsExpanded(id === 'expanded')}
            points={[
              { offset: rest, id: 'default' },
              { offset: 0, id: 'expanded' },
            ]}
            ref={panelView}
            style={[styles.panel, { height }]}
          >
            {isMine ? (
              <>
                <View style={styles.raisedHeader}>{raisedHeader}</View>
                <Animated.View style={[styles.mine, introShift]}>
                  <View style={styles.intro}>
                    <AppText role="heading" style={shopStyles.title}>
                      My Mascots
                    </AppText>
                    <AppText style={shopStyles.text}>Select a mascot to cheer your team</AppText>
                  </View>
                  <MyMascotList
                    data={[...ownedMascots, getBuiltInMascot(!selectedMascot)]}
                    leagueId={leagueId}
                    onDiscoverPress={lowerAndOpenRotation}
                    onPress={(mascot) => {
                      AnalyticsTracker.trackMascotViewedMine(mascot.id);
                      // Hands over the mascot itself and not its id.
                      navigateMain('SpecificMascotScreen', { selectedMascot: mascot });
                    }}
                    onSetStarter={setStarter}
                    renderImage
                  />
                </Animated.View>
              </>
            ) : (
              <RandomMascotTab
                header={raisedHeader}
                isExpanded={isExpanded}
                isMoving={isMoving}
                isReady={isReady}
                mascots={allMascotsData}
                panel={panel}
              />
            )}
          </SnapView>
        </>
      )}

      <Animated.View
        aria-hidden={lowered['aria-hidden']}
        style={[styles.header, { top }, !isRotation && headerFade, lowered.style]}
      >
        <ShopHeader
          onBack={leave}
          onSwitch={switchTab}
          tab={tab}
          title={isRotation ? 'Shop' : undefined}
        />
      </Animated.View>

      {tab === 'mascot_shop' && <BuyButton onComplete={completePurchase} />}

      <MascotRevealModal
        hasLeague={!!league && league.status !== 'pre_draft'}
        mascot={newMascot}
        onClose={() => setNewMascot(undefined)}
        onSetStarter={setStarter}
        onUseAsMascotLeague={() => {
          // Leaves the shop as well, unlike `onClose`, which only puts the reveal away.
          setNewMascot(undefined);
          goBack();
        }}
        // Whoever has turned to another page meets it when he is back.
        visible={!!newMascot && isFocused}
      />
    </View>
  );
}

/**
 * Far above the upper edge of the screen, where the floating mascot ends up when the panel is
 * raised.
 */
const GONE = -1000;
/**
 * For small screens only. Others get 150 on either platform.
 */
const SMALL_SIZE = Platform.OS === 'ios' ? 100 : 135;

interface FloatingMascotProps {
  /** Without one it is a riddle. */
  mascot?: ShownMascot | ReturnType<typeof getBuiltInMascot>;
  /**
   * Has to be the value that `SnapView` moves, with the same `rest`, or mascot and panel would
   * drift apart.
   */
  panel: ReturnType<typeof useSharedValue<number>>;
  rest: number;
}

/** Stands on the panel's edge, and leaves the screen with it. */
function FloatingMascot({ mascot, panel, rest }: FloatingMascotProps) {
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const size = isSmallScreen ? SMALL_SIZE : 150;
  // Puts the mascot's top above the panel's edge, with its lowest 10 points behind the panel,
  // which is drawn later. At a size of 150 the lift is -140, so with the edge at 400 it reaches
  // from 260 to 410.
  const lift = 10 - size;
  // Follows the edge until 20 points are left, when its top is at `lift` and just 10 points of it
  // are still on the screen. The last 20 take it from there to `GONE`. The offsets must stay in
  // rising order.
  const place = usePanelShift(panel, [0, 20, rest], [GONE, lift, rest + lift]);
  return (
    <Animated.View style={[styles.floating, place]}>
      {mascot ? (
        <MascotImage
          config={mascot.config}
          isSticker
          mood={mascot.id ? 'idle_happy' : 'idle'}
          size={size}
          urlSuffix="-mobile"
        />
      ) : (
        <Picture size={size} source={mascotShopImages.mysteryMascot} />
      )}
    </Animated.View>
  );
}

/**
 * Leaves the purchase to `PurchaseWithCookiesButton`, which passes the press handler and the
 * loading state to the button drawn inside it. Of the result only the id of the mascot goes on to
 * `onComplete`.
 */
function BuyButton({ onComplete }: { onComplete: (typeId: string) => void }) {
  // Undefined as long as the catalogue has no entry for the random mascot; the button then shows a
  // dash for the price.
  const price = useAppSelector(({ iap }) => iap.itemTypesMap[RANDOM_MASCOT]?.config.cookie_cost);
  return (
    <SafeAreaBottomContainer style={styles.foot}>
      <GradientBox
        end={{ x: 0.5, y: 1 }}
        gradient={['#ffffff00', '#ffffff']}
        locations={[0, 0.4]}
        start={{ x: 0.5, y: 0 }}
        style={[StyleSheet.absoluteFill, styles.untouchable]}
      />
      <PurchaseWithCookiesButton
        itemTypeId={RANDOM_MASCOT}
        name="a random mascot"
        onComplete={({ item_type_id }) => onComplete(item_type_id)}
        price={price}
      >
        {(onPress, loading) => (
          <GradientButton
            accessibilityLabel={`RANDOM MASCOT ${counted(price ?? '', 'cookie')}`}
            height={46}
            loading={loading}
            onPress={onPress}
            renderPrimaryComponent={() => (
              <>
                <AppText style={styles.buyText}>RANDOM MASCOT</AppText>
                <CookieAmount cookies={price ?? '-'} />
              </>
            )}
          />
        )}
      </PurchaseWithCookiesButton>
    </SafeAreaBottomContainer>
  );
}

/**
 * Backdrop, corners, mascot, panel, lower header and foot are placed absolutely, so their order in
 * the tree decides which covers which. The floating mascot and the gradient behind the buy button
 * take no touches, so that drags and presses reach what lies beneath them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#ffffff' },
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%' },
  corners: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 15,
    backgroundColor: '#ffffff',
  },
  header: { position: 'absolute', left: 0, right: 0 },
  rotation: {
    gap: 24,
    paddingTop: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#ffffff',
  },
  floating: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#ffffff',
  },
  raisedHeader: { position: 'absolute', top: 0, left: 0, right: 0 },
  mine: { flex: 1, paddingTop: 20 },
  intro: { paddingHorizontal: 24, gap: 4 },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    paddingHorizontal: 24,
    paddingBottom: 8,
  },
  buyText: { ...Fonts.Styles.ButtonLarge, color: ColorsV2.APP_NAVY },
  untouchable: { pointerEvents: 'none' },
});
