import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { IntercomArticles } from '@/core/support';
import { TicketMark } from '@/features/picks/entries/ticket_mark';
import { navigateMain } from '@/navigation';
import { LIMITS } from '@/rules/picks';
import { GradientBox } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PromoFrame, Restrictions } from './promo_frame';

const GROUND = ['#3a1a6e', '#9139ff'] as const;
const TITLE = `${LIMITS.mostLegs} PICKS, 1 ENTRY`;

/** Says how many picks an entry can hold. */
export function OverUnderEightLegPromoBanner(props: { width: number; analyticsSource: string }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const open = () => {
    navigateMain('PicksTab');
    AnalyticsTracker.trackPressPicksUpsell(props.analyticsSource, 'eight_leg_bundle');
  };
  return (
    <FixedTextSize>
      <PromoFrame
        contentStyle={styles.content}
        footer={<Restrictions article={IntercomArticles.PAID_ENTRY_CONTESTS_TERMS} />}
        ground={<GradientBox gradient={GROUND} style={styles.ground} />}
        label={TITLE}
        left={
          <View style={styles.tickets}>
            {Array.from({ length: LIMITS.mostLegs }, (_, index) => (
              <TicketMark color={TICKET} key={index} width={19} />
            ))}
          </View>
        }
        onPress={open}
        right={<Icon color={white} name="chevron-forward" size={20} />}
        style={[styles.card, { width: props.width }]}
      >
        <AppText numberOfLines={1} style={styles.title}>
          {TITLE}
        </AppText>
      </PromoFrame>
    </FixedTextSize>
  );
}

const TICKET = '#e0b3ff';

const themed = createThemedStyleSheet((theme) => ({
  card: { height: 56, borderRadius: 8 },
  ground: { position: 'absolute', inset: 0 },
  content: { gap: 12, paddingHorizontal: 14 },
  tickets: { width: 4 * 19 + 9, flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 14, lineHeight: 20, color: theme.white },
}));
