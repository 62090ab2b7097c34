import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface QuestionPageProps {
  title: string;
  text?: ReactNode;
  /** Marks the text as something to heed. */
  hasInfoIcon?: boolean;
  /** Fills the room that is left, if that is enough for it. */
  picture?: PictureSource;
  /** Stands at the bottom: the way on. */
  footer: ReactNode;
  children?: ReactNode;
}

/** With less, a picture would be cut or too small to make out. */
const LEAST_ROOM = 96;

/** One question that fills the page, below the header of whoever asks it. */
export function QuestionPage({ title, text, hasInfoIcon, picture, ...page }: QuestionPageProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  useToastClearance(FOOT_BUTTON_HEIGHT);
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        tabIndex={0}
      >
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {!!text && (
          <View style={styles.explanation}>
            {hasInfoIcon && (
              <Icon
                color={secondaryText}
                name="information-circle-outline"
                size={18}
                style={styles.icon}
              />
            )}
            <AppText style={styles.text}>{text}</AppText>
          </View>
        )}
        {page.children}
        {picture && (
          <View
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            style={styles.stage}
          >
            {room >= LEAST_ROOM && <Picture source={picture} style={styles.picture} />}
          </View>
        )}
      </ScrollView>
      <SafeAreaBottomContainer style={styles.foot}>{page.footer}</SafeAreaBottomContainer>
    </View>
  );
}

/** In an explanation, what it is about. */
export const StrongText = ({ children }: { children: ReactNode }) => (
  <AppText inheritStyles style={themed.useThemedStyles().strong}>
    {children}
  </AppText>
);

const themed = createThemedStyleSheet((theme) => ({
  fill: { flex: 1 },
  // On a tablet, lines and buttons would otherwise run from edge to edge.
  page: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center' },
  content: { flexGrow: 1, padding: 16, paddingTop: 8 },
  title: { ...Fonts.Styles.H2, color: theme.primaryText },
  explanation: { flexDirection: 'row', gap: 6, marginTop: 8 },
  icon: { marginTop: 1 },
  text: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: theme.secondaryText },
  strong: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
  stage: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
  // It asks for no room itself, or phones would lengthen the page for it.
  picture: { position: 'absolute', width: 213, height: 160, maxHeight: '100%' },
  foot: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
}));
