import { memo } from 'react';
import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getDraftName, getRosterPositionsText } from '@/rules/draft';
import type { Draft } from '@/state/draft';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { InTurn, Row } from '@/ui/layout';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { getMockDraftSport } from './mock_draft_sports';

/** The user's mock drafts, each of which leads to its board. */
export function MockDraftList({ drafts }: { drafts: readonly Draft[] }) {
  return (
    <View style={{ paddingBottom: 80 }}>
      {drafts.map((draft, index) => (
        <InTurn isUrgent={index < AT_FIRST} key={draft.draft_id}>
          <MockDraftListItem draft={draft} />
        </InTurn>
      ))}
    </View>
  );
}

/** As many as a phone shows. */
const AT_FIRST = 8;

/** Its league's picture, or a board in the sport's colours. */
function DraftPicture({ sport, metadata }: Draft) {
  const styles = themed.useThemedStyles();
  const { mockDraftBackgroundColor: backgroundColor } = useGetTheme();
  const league = useAppSelector((state) => state.league.leaguesMap[metadata?.league_id ?? '']);
  const { board, icon } = getMockDraftSport(sport);
  if (league) {
    return <AvatarLeague avatar={league.avatar} name={league.name} sport={sport} width={32} />;
  }
  return (
    <View>
      <Picture size={32} source={board} />
      <View style={[styles.badge, { backgroundColor }]}>
        <Picture size={13} source={icon} />
      </View>
    </View>
  );
}

export const MockDraftListItem = memo(function MockDraftListItem({ draft }: { draft?: Draft }) {
  const styles = themed.useThemedStyles();
  const colors = useGetTheme();
  const { backgroundCard } = useAppTheme();
  const navigation = useAppNavigation();
  if (!draft?.type) return null;

  const { draft_id: draftId, sport, status, settings, created } = draft;
  const title = getDraftName(draft);
  const slots = getRosterPositionsText(sport, settings);
  const label = status.toUpperCase().replace('_', '-');
  const isDrafting = label === 'DRAFTING';
  return (
    <Touchable
      onPress={() => navigation.navigate('DraftboardScreen', { draftId, sport, title })}
      style={styles.row}
      underlayColor={backgroundCard}
    >
      <View aria-hidden>
        <DraftPicture {...draft} />
      </View>
      <View style={styles.texts}>
        <AppText color={colors.mockDraftPrimaryTextColor} numberOfLines={1} style={styles.name}>
          {title}
        </AppText>
        <AppText color={colors.mockDraftSecondaryTextColor} numberOfLines={2} style={styles.slots}>
          {isLeagueOfLegends(sport) ? `${sport.toUpperCase()}: ${slots}` : slots}
        </AppText>
      </View>
      <View style={styles.state}>
        <Row style={[styles.status, isDrafting && styles.running]}>
          <AppText
            color={isDrafting ? colors.mockDraftDraftingTextColor : colors.mockDraftStatusTextColor}
            style={styles.label}
          >
            {label}
          </AppText>
        </Row>
        {!!created && (
          <AppText color={colors.mockDraftSecondaryTextColor} style={styles.age}>
            <RelativeTime since={created} />
          </AppText>
        )}
      </View>
    </Touchable>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -4,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...Fonts.Styles.Body1Bold, fontSize: 16 },
  slots: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 14 },
  state: { width: 78, alignItems: 'flex-end', gap: 4 },
  status: { height: 18, borderRadius: 9 },
  running: { paddingHorizontal: 8, backgroundColor: `${theme.mint}26` },
  label: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 10 },
  age: { ...Fonts.Styles.Body3, fontSize: 10, lineHeight: 14 },
}));
