import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import type { CardValues } from '../card_values';
import { getCardColors } from './team_gradient';

export const PICTURE_SIZE = 100;

interface IdentityProps {
  card: CardValues;
  picture: ReactNode;
  /** The small line and the large one. */
  names: readonly [string | null | undefined, string | null | undefined];
  children: ReactNode;
}

/** The upper part of a header: a picture, and beside it who has him and who he is. */
export function Identity({ card, picture, names, children }: IdentityProps) {
  const { leagueId, owner, teamData, usePicksPlayerCard } = card;
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const color = getCardColors(teamData).ink;
  const [first, last] = names.map((name) => name?.toUpperCase() ?? '');
  return (
    <View style={styles.identity}>
      <View style={[styles.picture, { width: isSmallScreen ? 124 : 136 }]}>{picture}</View>
      <View style={styles.texts}>
        <Row style={styles.ownerLine}>
          {owner && <Icon color={color} name="arrow-forward" size={12} />}
          {!!leagueId && !usePicksPlayerCard && (
            <AppText color={color} numberOfLines={1} style={styles.owner}>
              {owner?.display_name ?? 'Free Agent'}
            </AppText>
          )}
        </Row>
        <View accessible role="heading">
          <AutoShrinkText key={`first ${first}`} style={[styles.first, { color }]} text={first} />
          <AutoShrinkText key={`last ${last}`} style={[styles.last, { color }]} text={last} />
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  identity: { minHeight: 136, flexDirection: 'row', paddingTop: 6 },
  picture: { alignItems: 'center', justifyContent: 'center', paddingBottom: 4 },
  texts: { flex: 1, paddingRight: 16, paddingBottom: 12 },
  ownerLine: { height: 30, gap: 4, marginRight: 32 },
  owner: { ...Fonts.Styles.Body3Bold, flexShrink: 1 },
  first: { fontFamily: Fonts.POPPINS_MEDIUM, fontSize: 16, lineHeight: 20 },
  last: { ...Fonts.Styles.H4, lineHeight: 26 },
});
