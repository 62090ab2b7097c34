/*
 * Draws one side of a trade as at most three round tokens with captions. TradeAssets decides how
 * many items have room and hands each of them to Asset, which chooses the drawing by the item's
 * kind. Words in a disc go through WordToken and players through PlayerDisc, and both end in
 * Token, which sets the caption below. The small-screen flag in the store decides the size for
 * both.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { parsePickTrade } from '@/rules/league';
import { getShortName } from '@/rules/players';
import { getTextFromWaiverFormat, type TradeItem } from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { PlayerDisc } from '../trade_player';
import { TradeText } from '../trade_text';

/**
 * Counts the last token too, the one that holds the number of hidden items.
 */
const MOST_TOKENS = 3;

const useTokenWidth = () => useAppSelector(({ device }) => (device.isSmallScreen ? 28 : 32));

/** One side of a trade as a row of round tokens. What has no room is counted in the last. */
export function TradeAssets({ trade, items }: { trade: Transaction; items: readonly TradeItem[] }) {
  // Four items or more give up one place for the count: 4 items show 2 and "+2", 5 show 2 and
  // "+3", and exactly 3 are all shown. So the count is never "+1". The text of an item is also its
  // key, so it must be unique within a side.
  const shown = items.length > MOST_TOKENS ? items.slice(0, MOST_TOKENS - 1) : items;
  const more = items.length - shown.length;
  return (
    <>
      {shown.map((item) => (
        <Asset item={item} key={item.text} trade={trade} />
      ))}
      {more > 0 && <WordToken caption=" " detail="assets" word={`+${more}`} />}
      {items.length === 0 && (
        <TradeText isQuiet look="note">
          Nothing
        </TradeText>
      )}
    </>
  );
}

function Asset({ trade, item: { kind, text } }: { trade: Transaction; item: TradeItem }) {
  const width = useTokenWidth();
  // The word in the disc is the item's text after formatting; no lookup in the trade is needed.
  if (kind === 'faab') return <WordToken caption="FAAB" word={getTextFromWaiverFormat(text)} />;
  // A pick whose text does not parse falls through to the player lookup, and draws nothing if it
  // is not found there either.
  const pick = kind === 'pick' && parsePickTrade(text);
  if (pick) {
    // Keeps what stands before the first hyphen: "2030-31" gives "2030", and a season without a
    // hyphen stays whole.
    const [year] = pick.season.split('-');
    return <WordToken caption="PICK" detail={year} word={getOrdinalFromNumber(pick.round)} />;
  }
  // A player missing from the map leaves a gap: he draws nothing, yet still takes one of the
  // places and is not in the "+n".
  const player = trade.player_map?.[text];
  return player ? (
    <Token caption={getShortName(player)}>
      <PlayerDisc leagueId={trade.league_id} player={player} width={width} />
    </Token>
  ) : null;
}

function WordToken({ word, detail, caption }: { word: string; detail?: string; caption: string }) {
  const styles = themed.useThemedStyles();
  // The border and two lines of text need more room than a picture: 28 + 4 = 32 on a small screen,
  // 32 + 4 = 36 on others.
  const size = useTokenWidth() + 4;
  return (
    <Token caption={caption}>
      <Center style={[styles.disc, { width: size, height: size }]}>
        <TradeText look="item" style={styles.word}>
          {word}
        </TradeText>
        {detail && (
          <TradeText isQuiet look="note" style={styles.detail}>
            {detail}
          </TradeText>
        )}
      </Center>
    </Token>
  );
}

/**
 * The caption is drawn even when it is a single space, as under the "+n" token, so that every disc
 * has a text line below it.
 */
function Token({ caption, children }: { caption: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.token}>
      {children}
      <TradeText look="note" style={styles.caption}>
        {caption}
      </TradeText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  token: { flexShrink: 1, minWidth: 40, alignItems: 'center', gap: 4, paddingHorizontal: 3 },
  caption: { maxWidth: '100%' },
  disc: {
    borderRadius: 999,
    borderWidth: 1,
    borderColor: theme.gray500,
    backgroundColor: theme.backgroundCard,
  },
  word: { fontSize: 11, lineHeight: 13 },
  detail: { fontSize: 8, lineHeight: 9 },
}));
