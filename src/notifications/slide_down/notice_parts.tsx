// What the notices are put together from.
import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { type HelpContent, presentIntercomContent } from '@/core/support';
import { generateLeagueDescription } from '@/rules/league';
import { AvatarLeague } from '@/ui/avatars';
import {
  GradientButton,
  type GradientButtonProps,
  OutlineButton,
  type OutlineButtonProps,
  Touchable,
} from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { AppText, type AppTextProps } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import type { NoticeLeague } from './notice_types';

export const NAVY = ColorsV2.APP_NAVY;
export const WHITE = '#ffffff';
export const INSET_TOP = 58;
export const CORNERS = { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 };

type Parent = { children: ReactNode };

/** Keeps texts and buttons clear of the status bar and the edges; pictures reach past it. */
export const Inset = ({ children }: Parent) => <View style={styles.inset}>{children}</View>;

/** Paints the whole panel. */
export const Backdrop = ({ color, picture }: { color?: string; picture?: PictureSource }) => (
  <View style={[styles.backdrop, { backgroundColor: color }]}>
    <Picture contentFit="cover" source={picture} style={styles.whole} />
  </View>
);

/** A faded picture at the right, behind the texts. */
export const CornerPicture = (props: { source?: PictureSource; style?: ImageStyle }) => (
  <Picture source={props.source} style={[styles.corner, props.style]} />
);

export const NoticeTitle = ({ style, ...props }: AppTextProps) => (
  <AppText accessibilityRole="header" screenShrink={3} style={[styles.title, style]} {...props} />
);

export const NoticeText = ({ style, ...props }: AppTextProps) => (
  <AppText style={[styles.description, style]} {...props} />
);

/** Along the bottom, at the right. */
export const Buttons = ({ children }: Parent) => <View style={styles.buttons}>{children}</View>;

interface FilledProps extends GradientButtonProps {
  fill?: string;
  color?: string;
}

export const FilledButton = ({ fill = NAVY, color = WHITE, textStyles, ...props }: FilledProps) => (
  <GradientButton
    gradient={[fill, fill]}
    height={32}
    numberOfLines={1}
    shadowHeight={0}
    textStyles={[styles.label, { color }, textStyles]}
    {...props}
  />
);

export const LineButton = (props: OutlineButtonProps) => (
  <OutlineButton borderColor={NAVY} height={32} textStyles={styles.label} {...props} />
);

interface DeclineProps {
  text: string;
  onPress: () => void;
  color?: string;
  hasIcon?: boolean;
}

/** The quiet way out, at the left of the buttons. */
export const DeclineButton = ({ text, onPress, color = NAVY, hasIcon }: DeclineProps) => (
  <Touchable accessibilityLabel={text} hitSlop={6} onPress={onPress} style={styles.decline}>
    {hasIcon && <Icon color={color} name="close" size={16} />}
    <AppText color={color} screenShrink={1} style={[styles.label, styles.declineLabel]}>
      {text}
    </AppText>
  </Touchable>
);

export const RestrictionsLink = ({ article }: { article: HelpContent }) => (
  <Touchable accessibilityRole="link" hitSlop={8} onPress={() => presentIntercomContent(article)}>
    <AppText style={styles.link}>*restrictions apply</AppText>
  </Touchable>
);

interface LeagueRowProps {
  league: NoticeLeague;
  nameColor: string;
  summaryColor: string;
}

export function LeagueRow({ league, nameColor, summaryColor }: LeagueRowProps) {
  return (
    <View style={styles.league}>
      <AvatarLeague avatar={league.avatar} name={league.name} sport={league.sport} width={44} />
      <View style={styles.leagueTexts}>
        <AppText color={nameColor} numberOfLines={1} style={styles.leagueName}>
          {league.name}
        </AppText>
        <AppText color={summaryColor} numberOfLines={1} style={Fonts.Styles.Body2}>
          {generateLeagueDescription(league)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { flex: 1, gap: 4, paddingTop: INSET_TOP, paddingHorizontal: 24, paddingBottom: 16 },
  // It also lies under a status bar that is taller than the inset.
  backdrop: { ...StyleSheet.absoluteFill, top: -16 },
  whole: { width: '100%', height: '100%' },
  corner: { position: 'absolute', right: 4, bottom: 52, opacity: 0.7 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 22, lineHeight: 28, color: NAVY },
  description: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 14, lineHeight: 19, color: NAVY },
  buttons: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: 12,
  },
  label: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 12, letterSpacing: 0.5 },
  decline: { height: 32, marginRight: 'auto', flexDirection: 'row', alignItems: 'center', gap: 4 },
  declineLabel: { fontSize: 11 },
  link: { fontSize: 10, paddingVertical: 4, textDecorationLine: 'underline', color: WHITE },
  league: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  leagueTexts: { flex: 1 },
  leagueName: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 18, lineHeight: 24 },
});
