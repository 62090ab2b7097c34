import { Keyboard, View } from 'react-native';
import { openLeague } from '@/navigation';
import { generateLeagueDescription } from '@/rules/league';
import type { League } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const STATUS_LABELS: Partial<Record<League['status'], { text: string; color: string }>> = {
  pre_draft: { text: 'PRE DRAFT', color: '#01BAFF' },
  drafting: { text: 'DRAFTING', color: '#FFAE58' },
};

function describe(league: League) {
  if (league.sport === 'cbb') return { description: 'Bracket Rally Pool' };
  if (league.status === 'post_season') return {};
  const description = generateLeagueDescription(league).toUpperCase();
  return { description, label: STATUS_LABELS[league.status] };
}

interface Props {
  league: League;
  onCloseSearch: () => void;
}

export function LeagueNavSearchListItem({ league, onCloseSearch }: Props) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const { description, label } = describe(league);

  const open = () => {
    Keyboard.dismiss();
    onCloseSearch();
    openLeague(league.league_id);
  };

  return (
    <Touchable onPress={open} style={styles.row} underlayColor={backgroundCard}>
      <AvatarLeague avatar={league.avatar} name={league.name} sport={league.sport} width={32} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {league.name}
        </AppText>
        {!!description && (
          <Row style={styles.line}>
            <AppText numberOfLines={1} style={styles.description}>
              {description}
            </AppText>
            {label && (
              <AppText style={[styles.label, { color: label.color }]}>{label.text}</AppText>
            )}
          </Row>
        )}
      </View>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  line: { gap: 8 },
  description: { ...Fonts.Styles.Body3, flexShrink: 1, fontSize: 11, color: theme.secondaryText },
  label: { ...Fonts.Styles.Body3Bold, flexShrink: 0, fontSize: 11 },
}));
