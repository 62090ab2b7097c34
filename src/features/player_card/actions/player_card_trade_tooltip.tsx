import { useEffect, useEffectEvent, useState } from 'react';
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
import { getTradeMarkKind, TRADE_ICONS } from './trade_buttons';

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
}

/** Explains the trade button, once: a press on the hint uses it up, and so does closing the card. */
export function PlayerCardTradeTooltip({ leagueId, playerId }: PlayerCardTradeTooltipProps) {
  const dispatch = useAppDispatch();
  const kind = useAppSelector((state) => {
    const shown = getTradeMarkKind(state, leagueId, playerId);
    return shown && !state.nativePopup[HINTS[shown].flag] ? shown : undefined;
  });
  const [isDue, setIsDue] = useState(false);
  useTimeout(() => setIsDue(true), 1500);
  const markSeen = () => void (kind && dispatch(HINTS[kind].setSeen()));
  const onGone = useEffectEvent(markSeen);
  useEffect(() => () => onGone(), []);
  if (!kind) return null;

  return (
    <FadeContainer duration={500} show={isDue} style={styles.hint}>
      <Touchable disabled={!isDue} onPress={markSeen} style={styles.box}>
        <Icon color={ColorsV2.APP_NAVY} name={`${TRADE_ICONS[kind]}-outline`} size={18} />
        <View>
          <AppText style={styles.title}>{HINTS[kind].title}</AppText>
          <AppText style={styles.text}>To start a trade conversation</AppText>
        </View>
      </Touchable>
      <View style={styles.arrow} />
    </FadeContainer>
  );
}

const TEAL = '#05CDB8';
const BOX = 32;

const styles = StyleSheet.create({
  // Above the header's buttons: below them it would cover the tabs.
  hint: { position: 'absolute', bottom: BOX + 12, right: CARD_INSET, alignItems: 'flex-end' },
  arrow: {
    // Over the middle of the last button but one.
    marginRight: BOX + ACTION_GAP + BOX / 2 - 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderTopWidth: 10,
    borderColor: 'transparent',
    borderTopColor: TEAL,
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
