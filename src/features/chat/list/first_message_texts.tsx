import { View } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { League } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { ChatPlace } from '../types';

function listTexts(isLeague: boolean, league?: League): string[] {
  const { header, description, cbbHeader, cbbDescription, empty } = KEYS.chatList;
  if (!isLeague) return [localize(empty.header), localize(empty.description), localize(empty.cta)];
  if (league?.sport === 'lounge') {
    return [
      'Squad Chat',
      'Use this chat to chit chat, follow games together, and discuss which contests to join!',
    ];
  }
  return isBracketLeague(league?.sport, league?.season_type)
    ? [localize(cbbHeader), localize(cbbDescription)]
    : [localize(header), localize(description)];
}

/** Stands where the first message will. */
export function FirstMessageTexts({ chatType, parentId }: ChatPlace) {
  const styles = themed.useThemedStyles();
  const league = useAppSelector((state) => state.league.leaguesMap[parentId]);
  const [header, ...lines] = listTexts(chatType === 'league', league);
  return (
    <View style={styles.area}>
      <AppText accessibilityRole="header" style={styles.header}>
        {header}
      </AppText>
      {lines.map((line) => (
        <AppText key={line} style={styles.line}>
          {line}
        </AppText>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  area: { flex: 1, justifyContent: 'flex-end', gap: 4, padding: 20 },
  header: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 20, color: theme.primaryText },
  line: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
}));
