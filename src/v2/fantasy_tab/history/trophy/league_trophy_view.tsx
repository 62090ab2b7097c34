import { View } from 'react-native';
import type { TrophyData, TrophyType } from '@/rules/history';
import type { BracketWinner } from '@/rules/playoffs';
import { getFormattedTeamRecord } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTrophyPicture } from './trophy_pictures';

export interface ShownTrophy {
  type: TrophyType;
  trophyData: TrophyData;
  /** Once the league is complete, the trophy names who has won it. */
  isComplete?: boolean;
  bracketData?: BracketWinner;
}

/** A longer banner is set smaller, and may take two lines. */
const SHORT_BANNER = 14;

/** A trophy under its banner, in a square. Everything in it is measured by the square's side. */
export function LeagueTrophyView({
  containerWidth: side,
  type,
  trophyData: { trophy, background, bannerText },
  isComplete,
  bracketData = {},
}: ShownTrophy & { containerWidth: number }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { roster_id: rosterId, display_name, avatar, wins, losses, ties } = bracketData;
  const name = display_name || `Team ${rosterId}`;
  const gap = side * 0.03;
  const nameSize = { fontSize: Math.max(11, side * 0.05) };
  return (
    <View style={[styles.frame, { width: side, height: side, gap, padding: side * 0.05 }]}>
      <Picture
        size={side}
        source={getTrophyPicture(type, 'background', background)}
        style={styles.background}
      />
      {!!bannerText && (
        <AppText
          allowFontScaling={false}
          numberOfLines={2}
          style={[
            styles.banner,
            {
              paddingHorizontal: 2 * gap,
              paddingVertical: gap / 3,
              fontSize: side * (bannerText.length > SHORT_BANNER ? 0.055 : 0.075),
              backgroundColor: type === 'winner' ? theme.yellow : theme.gray200,
            },
          ]}
        >
          {bannerText}
        </AppText>
      )}
      <View style={styles.stage}>
        <Picture source={getTrophyPicture(type, 'trophy', trophy)} style={styles.trophy} />
      </View>
      {isComplete && !!rosterId && (
        <Row style={[styles.holder, { gap, padding: gap / 2, paddingRight: 1.5 * gap }]}>
          <Avatar avatar={avatar} displayName={name} noBorder width={Math.round(side * 0.11)} />
          <AppText numberOfLines={1} style={[styles.name, nameSize]}>
            {name}
          </AppText>
          <AppText color={theme.secondaryText} style={nameSize}>
            {getFormattedTeamRecord(wins, losses, ties, { hideZeroTies: true })}
          </AppText>
        </Row>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  frame: { alignItems: 'center', borderRadius: 9, overflow: 'hidden' },
  background: { position: 'absolute', top: 0, left: 0 },
  banner: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    borderRadius: 6,
    overflow: 'hidden',
    textAlign: 'center',
    color: theme.dark,
  },
  stage: { flex: 1, alignSelf: 'stretch' },
  trophy: { position: 'absolute', width: '100%', height: '100%' },
  holder: { maxWidth: '100%', borderRadius: 99, backgroundColor: theme.backgroundBase },
  name: { fontFamily: Fonts.INTER_SEMIBOLD, flexShrink: 1, color: theme.primaryText },
}));
