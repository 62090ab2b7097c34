import { ScrollView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { ReactionIcon } from '../reactions/reaction_icon';
import type { Reactor } from './use_reaction_members';

/** Who gave which reaction. In a league, people go by their teams. */
export function ReactorStrip({ reactors, parentId }: { reactors: Reactor[]; parentId: string }) {
  const theme = useGetTheme();
  const members = useAppSelector((state) => state.league.usersInLeagueMap[parentId]);
  const ground = { backgroundColor: theme.reactionBackgroundColor, borderColor: theme.borderColor };
  return (
    <ScrollView
      contentContainerStyle={styles.strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      tabIndex={0}
    >
      {reactors.map(({ reaction, reactor_id, reactor_avatar, reactor_display_name }) => {
        const team = members?.[reactor_id]?.metadata;
        const name = team?.team_name || reactor_display_name;
        return (
          <Row key={`${reaction} ${reactor_id}`} style={[styles.pill, ground]}>
            <Center
              aria-label={reaction}
              role="img"
              style={[styles.circle, { backgroundColor: theme.primaryBackgroundColor }]}
            >
              <ReactionIcon style={styles.icon} type={reaction} />
            </Center>
            <Avatar avatar={team?.avatar || reactor_avatar} displayName={name} width={28} />
            <AppText color={theme.primaryTextColor} numberOfLines={1} style={styles.name}>
              {name}
            </AppText>
          </Row>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8, padding: 10 },
  pill: {
    gap: 6,
    padding: 2,
    paddingRight: 14,
    borderRadius: 24,
    borderWidth: 1,
    boxShadow: '0 2px 8px #00000066',
  },
  circle: { width: 40, height: 40, borderRadius: 20 },
  icon: { width: 22, height: 22 },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, maxWidth: 160 },
});
