import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  setHasSeenPlayerCardInterestTooltip,
  setHasSeenPlayerCardTradeBlockTooltip,
} from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { useTimeout } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FadeContainer } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { ACTION_GAP } from './player_card_actions';
import { getTradeMarkKind, TRADE_ICONS, TRADE_MARKS } from './trade_buttons';

const HINTS = {
  block: {
    title: 'PLACE ON TRADE BLOCK',
    flag: 'hasSeenPlayerCardTradeBlockTooltip',
    setSeen: setHasSeenPlayerCardTradeBlockTooltip,
  },
  interest: {
    title: 'SEND TRADE INTEREST',
    flag: 'hasSeenPlayerCardInterestTooltip',
    setSeen: setHasSeenPlayerCardInterestTooltip,
  },
} as const;

interface PlayerCardTradeTooltipProps {
  leagueId: string;
  playerId: string;
  /** The team that has him. */
  rosterId: number;
  /** For the card, on which any touch ends the hint. */
  ref?: Ref<{ dismiss: () => void }>;
}

/** Explains the trade button, once, to whoever has not pressed it yet. Closing the card uses it up too. */
export function PlayerCardTradeTooltip({
  leagueId,
  playerId,
  rosterId,
  ref,
}: PlayerCardTradeTooltipProps) {
  const dispatch = useAppDispatch();
  const kind = useAppSelector((state) => {
    const shown = getTradeMarkKind(state, leagueId, playerId);
    if (!shown || state.nativePopup[HINTS[shown].flag]) return undefined;
    return TRADE_MARKS[shown](state, leagueId, playerId, rosterId) ? undefined : shown;
  });
  const [isDue, setIsDue] = useState(false);
  useTimeout(() => setIsDue(true), 1500);
  const markSeen = () => void (kind && dispatch(HINTS[kind].setSeen()));
  useImperativeHandle(ref, () => ({ dismiss: () => isDue && markSeen() }));
  const onGone = useEffectEvent(markSeen);
  useEffect(() => () => onGone(), []);
  if (!kind) return null;

  return (
    <FadeContainer duration={500} show={isDue} style={styles.hint}>
      <View style={styles.arrow} />
      <Touchable disabled={!isDue} onPress={markSeen} style={styles.box}>
        <Icon color={ColorsV2.APP_NAVY} name={`${TRADE_ICONS[kind]}-outline`} size={18} />
        <View>
          <AppText style={styles.title}>{HINTS[kind].title}</AppText>
          <AppText style={styles.text}>To start a trade conversation</AppText>
        </View>
      </Touchable>
    </FadeContainer>
  );
}

const TEAL = '#05CDB8';
const BOX = 32;

const styles = StyleSheet.create({
  // Below the header's buttons, since above them it would cover the player's figures.
  hint: { position: 'absolute', top: '100%', right: CARD_INSET, alignItems: 'flex-end' },
  arrow: {
    // Over the middle of the last button but one.
    marginRight: BOX + ACTION_GAP + BOX / 2 - 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderColor: 'transparent',
    borderBottomColor: TEAL,
  },
  box: {
    minWidth: 170,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: TEAL,
  },
  title: { ...Fonts.Styles.Menu, color: ColorsV2.APP_NAVY },
  text: { ...Fonts.Styles.Body3, color: ColorsV2.APP_NAVY },
});
