import { View } from 'react-native';
import {
  getFlattenedLineGroupInfo,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
} from '@/rules/picks';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PicksService } from '../lines/picks_service';
import { usePickShares } from './player_lines';

interface CommunityPickPercentageProps {
  sport: string;
  season: string;
  seasonType: string;
  gameId: string;
  subjectId: string;
  subjectType?: string;
  wagerType: string;
}

const { useAvailablePromoLinesForPlayer, usePreGameLineGroupsForPlayer } = PicksService.Hooks;

/** How the other users have picked a line. */
export function CommunityPickPercentage(props: CommunityPickPercentageProps) {
  const { sport, gameId, subjectId, wagerType } = props;
  const styles = themed.useThemedStyles();
  const shares = usePickShares(props);
  const ahead = usePreGameLineGroupsForPlayer(sport, subjectId, wagerType).data;
  const group = ahead?.find(({ game_id }) => game_id === gameId);
  const { data: promoted } = useAvailablePromoLinesForPlayer(sport, subjectId);
  const value = group && getFlattenedLineGroupInfo(group).outcomeValue;
  if (!value || !shares) return null;
  const over = Math.round(shares.over);
  const promotion = promoted[getUniqueIdForLineGroup(group)];
  return (
    <View style={styles.card}>
      <AppText role="heading" style={styles.title}>
        COMMUNITY PICK
      </AppText>
      <FixedTextSize>
        <Row style={styles.figures}>
          <AppText style={styles.share}>{`Less (${100 - over}%)`}</AppText>
          <AppText numberOfLines={1} style={styles.line}>
            {promotion && (
              <AppText inheritStyles style={styles.usual}>
                {value}
              </AppText>
            )}
            {promotion && ' '}
            <AppText inheritStyles style={promotion && styles.promoted}>
              {promotion?.options[0]?.outcome_value ?? value}
            </AppText>
            {` ${getShortLabelFromWagerType(sport, wagerType)?.toUpperCase()}`}
          </AppText>
          <AppText style={styles.share}>{`(${over}%) More`}</AppText>
        </Row>
      </FixedTextSize>
      <Row style={styles.bar}>
        <View style={[styles.part, styles.under, { flexGrow: shares.under }]} />
        <View style={[styles.part, styles.over, { flexGrow: shares.over }]} />
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    gap: 8,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  figures: { justifyContent: 'space-between', gap: 8 },
  share: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  line: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
  usual: { color: theme.yellow, opacity: 0.7, textDecorationLine: 'line-through' },
  promoted: { fontFamily: Fonts.INTER_BOLD, fontSize: 18, color: theme.primaryText },
  bar: { gap: 4 },
  part: { flexBasis: 0, minWidth: 4, height: 8, borderRadius: 4 },
  under: { backgroundColor: ColorsV2.UNDER_COLOR },
  over: { backgroundColor: ColorsV2.OVER_COLOR },
}));
