import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { useGameOfLine } from '@/features/picks/lines/use_game_of_line';
import { navigateMain } from '@/navigation';
import { readGameStart } from '@/rules/games';
import type { LineGroup } from '@/rules/picks';
import { getFlattenedLineGroupInfo, getFullLabelFromWagerType } from '@/rules/picks';
import { getPlayerName } from '@/rules/players';
import { GradientBox } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize, GradientText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs, getNow } from '@/utils/dates';
import { PromoFrame, Restrictions } from './promo_frame';
import { PromoLineButton } from './promo_line_button';

interface ThinBannerProps {
  width: number;
  sport: string;
  /** The copy on better terms. */
  linePromotion: LineGroup;
  lineGroupId: string;
  analyticsSource: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Leads to the line itself, in place of the picks' tab. */
  onPress?: () => void;
}

const GROUND = ['#4a2491', '#7d2fe0'] as const;
const SALE = ['#ffc98a', '#ff9a4d'];
/** In a topic's header on a small phone the words stand closer. */
const NARROW = 330;
const PHOTO = 55;

function useEnd(sport: string, gameId: string): string {
  const { startsAt } = readGameStart(useGameOfLine(sport, gameId) ?? {});
  const day = dayjs(startsAt);
  return !startsAt || day.isSame(getNow(), 'day') ? 'Ending soon!' : `Ends ${day.format('MMM D')}`;
}

/** One line on better terms, until its game begins. */
export function PromoLineThinPromoBanner(props: ThinBannerProps) {
  const { width, sport, linePromotion: line, analyticsSource } = props;
  const styles = themed.useThemedStyles();
  const { subjectId = '', wagerType } = getFlattenedLineGroupInfo(line);
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[subjectId]);
  const end = useEnd(sport, line.game_id);
  const isNarrow = width < NARROW;
  const open = () => {
    if (props.onPress) props.onPress();
    else navigateMain('PicksTab');
    AnalyticsTracker.trackPressPicksUpsell(analyticsSource, wagerType);
  };
  const subject = [player && getPlayerName(player), getFullLabelFromWagerType(sport, wagerType)];
  return (
    <FixedTextSize>
      <PromoFrame
        footer={
          <Restrictions
            article={IntercomArticles.PAID_ENTRY_CONTESTS_TERMS}
            style={styles.note}
            textStyle={isNarrow && styles.smallNote}
          />
        }
        ground={<GradientBox gradient={GROUND} style={styles.ground} />}
        label={`VUZER ${end} PICK ON SALE ${subject.filter(Boolean).join(', ')}`}
        left={
          <View style={isNarrow && styles.cropped}>
            <PlayerImage
              backgroundColor="transparent"
              height={PHOTO}
              hideTeamLogo
              noBorderRadius={sport !== 'mlb'}
              number={player?.number ?? undefined}
              playerId={subjectId}
              sport={sport}
              team={player?.team ?? undefined}
              usePhoto
              width={PHOTO}
            />
          </View>
        }
        onPress={open}
        right={
          <PromoLineButton
            customBackgroundColor="#ffffff26"
            customBorderColor="#A35FE3"
            discountTextColor="#ffffff"
            isLarge
            lineGroupId={props.lineGroupId}
            sport={sport}
          />
        }
        contentStyle={isNarrow ? styles.narrowContent : styles.content}
        style={[styles.card, { width }, props.containerStyle]}
      >
        <Row style={styles.line}>
          <AppText style={[styles.logo, isNarrow && styles.smallLogo]}>VUZER</AppText>
          <Icon color="white" name="time-outline" size={isNarrow ? 10 : 12} />
          <AppText numberOfLines={1} style={[styles.end, isNarrow && styles.smallEnd]}>
            {end}
          </AppText>
        </Row>
        <Row>
          <GradientText
            colors={SALE}
            numberOfLines={1}
            style={[styles.title, isNarrow && styles.smallTitle]}
          >
            PICK ON SALE
          </GradientText>
          <AppText style={styles.star}>*</AppText>
        </Row>
      </PromoFrame>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { height: 56, borderRadius: 8 },
  ground: { position: 'absolute', inset: 0 },
  content: { gap: 8, paddingRight: 8 },
  narrowContent: { gap: 4, paddingRight: 4 },
  cropped: { width: 44, alignItems: 'center', overflow: 'hidden' },
  line: { gap: 4 },
  logo: { ...Fonts.Styles.Overline, color: theme.white },
  end: { ...Fonts.Styles.Caption1, flexShrink: 1, fontSize: 11, color: theme.white },
  smallLogo: { fontSize: 9 },
  smallEnd: { fontSize: 9 },
  smallTitle: { fontSize: 12 },
  smallNote: { fontSize: 10 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 14, lineHeight: 19 },
  star: { ...Fonts.Styles.Body3, color: theme.gray300 },
  note: { marginTop: -1 },
}));
