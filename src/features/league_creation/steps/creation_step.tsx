import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { DefaultHeader } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import {
  READING_COLUMN,
  useAppWindowDimensions,
  useKeyboardHeight,
  useOccupation,
} from '@/ui/hooks';
import { AboveKeyboard, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import type { NewLeague } from '../create_league';
import { LeaguePreview } from './league_preview';

/** A lower window has no room left between the title and the choices. */
const ROOMY_WINDOW = 700;
/** The name's field needs less than choices do. */
const ROOMY_FOR_NAMING = 560;
const ROOM_ABOVE_KEYBOARD = 500;

interface CreationStepProps {
  title: string;
  subtitle?: string;
  /** The league as it has become by now. It shows where there is room. */
  league: NewLeague;
  /** The name is what is asked for, and stands in its field. */
  isNaming?: boolean;
  /** The choices are many, and need all the room. */
  isList?: boolean;
  children: ReactNode;
  onNext: () => void;
  /** The word on the props. */
  next?: string;
  disabled?: boolean;
  loading?: boolean;
}

/** One question on the way to a new league: its choices rest on the button, in the thumb's reach. */
export function CreationStep({
  title,
  subtitle,
  league,
  isList,
  children,
  ...props
}: CreationStepProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useNavigation();
  // The first question can be answered again at a press.
  const question = league.name ? 'Leave your new league?' : undefined;
  useOccupation(true, question, 'What you have chosen will be lost.');
  const { height } = useAppWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  useToastClearance(useIsFocused() ? FOOT_BUTTON_HEIGHT : 0);
  const roomy = props.isNaming ? ROOMY_FOR_NAMING : ROOMY_WINDOW;
  const hasRoom = height >= roomy && height - keyboardHeight >= ROOM_ABOVE_KEYBOARD;
  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title=""
      />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.body}
        tabIndex={0}
      >
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {!!subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
        <View style={[styles.middle, isList && styles.list]}>
          {hasRoom && !isList && <LeaguePreview isNaming={props.isNaming} league={league} />}
        </View>
        {children}
      </ScrollView>
      <SafeAreaBottomContainer style={styles.footer}>
        <GradientButton
          disable={props.disabled}
          gradient={getButtonGradientForSport(league.sport)}
          loading={props.loading}
          onPress={props.onNext}
          text={(props.next ?? localize(KEYS.common.next)).toUpperCase()}
        />
      </SafeAreaBottomContainer>
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  body: { flex: 1 },
  content: { ...READING_COLUMN, flexGrow: 1, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.H2, color: theme.primaryText },
  subtitle: { ...Fonts.Styles.Body2, marginTop: 4, color: theme.secondaryText },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  list: { flexGrow: 0, paddingVertical: 4 },
  footer: { ...READING_COLUMN, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
}));
