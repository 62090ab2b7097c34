/*
 * Loads and shows the written outlook for a player's season. useOutlookText reads the text from
 * the store and requests it when it is not held, and SeasonOutlook draws it under a title with the
 * season. It can be used alone where just the text, or the fact that there is one, matters.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getSeasonLabel } from '@/rules/players';
import { getPlayerOutlook } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import type { CardValues } from '../card_values';

type OutlookOf = Pick<CardValues, 'sport' | 'playerId' | 'currentSeason'>;

/** Not everybody has one. */
export function useOutlookText(
  { sport, playerId, currentSeason }: OutlookOf,
  isWanted = true,
): string | undefined {
  // An outlook already in the store is used at once, and the load below is then not wanted.
  const outlook = useAppSelector(({ player }) => player.playerOutlook[sport]?.[playerId]);
  useLoadWhenMissing(
    `outlook ${sport} ${playerId} ${currentSeason}`,
    (dispatch) => dispatch(getPlayerOutlook(sport, playerId, currentSeason)),
    isWanted && !outlook,
  );
  // Undefined both while loading and when there is no text, so a caller can't tell the two apart.
  // SeasonOutlook draws nothing in either case.
  return outlook?.metadata?.description;
}

/** What is expected of him in the season that lies ahead. */
export function SeasonOutlook(props: OutlookOf) {
  const styles = themed.useThemedStyles();
  const description = useOutlookText(props);
  if (!description) return null;
  return (
    <View style={styles.card}>
      <AppText role="heading" style={styles.title}>
        {`${getSeasonLabel(props.sport, props.currentSeason)} Season Outlook`}
      </AppText>
      <AppText style={styles.description}>{description}</AppText>
    </View>
  );
}

/**
 * The card sets its own side margin, so it needs no inset from its parent.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    gap: 6,
    marginHorizontal: CARD_INSET,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  description: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
}));
