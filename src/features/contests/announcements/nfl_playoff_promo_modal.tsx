/*
 * Draws a static promotion page: a header with a close button above a scrolling column of artwork,
 * two steps and the small print. It keeps no state and sends nothing, so the caller's onClose,
 * reached from both the close icon and GOT IT, is the way out. The picture sizes are worked out
 * from the window width on each render, while the steps and terms come from constants. The link
 * inside the terms opens a support article and leaves the page itself open.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { playoffImages } from '@/assets/catalogues/changelog';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { CloseIconButton, FlatButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * The text doubles as the React key, so no two steps may share one. Each picture is drawn 32 high,
 * which is why its width is set here by hand.
 */
const STEPS = [
  { picture: playoffImages.enter, width: 214, text: 'Enter any SEA vs BUF contest' },
  {
    picture: playoffImages.win,
    width: 153,
    text: 'For each robot tv commercial that airs during the game, you get $4 (max $20)*',
  },
];

/**
 * Ends in a space because the link and the closing full stop are added in the JSX. The amounts
 * repeat those of the second step, so change both together: $4 an airing reaches the $20 limit
 * after five.
 */
const TERMS =
  "*Certain age, state, and other restrictions apply. Users must submit a SQUADS contest which includes a player from SEA vs. BUF (2/8/26) to be eligible to win. Users win $4 USD each time a robot commercial airs nationally during the Big Game. Maximum of $20.00 USD per user. In the event of a win, money will be credited directly to eligible users' Tavolen Wallets. View the complete ";

/** How one game's promotion works. */
export function NflPlayoffPromoModal({ onClose }: { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const { white, purple, dark } = useAppTheme();
  const { width } = useAppWindowDimensions();
  const { top } = useSafeAreaInsets();
  // The height follows the width, so a window 400 wide gives a picture 236.8 high. The box around
  // it is 40 lower, 196.8, and since it aligns its child to the end and hides overflow, the top 40
  // of the picture are cut off.
  const picture = { width, height: 0.592 * width };
  return (
    <View style={[styles.page, { marginTop: top }]}>
      <Row style={styles.header}>
        <CloseIconButton color={white} onPress={onClose} size={32} style={styles.side} />
        <AppText role="heading" style={styles.heading}>
          How it works
        </AppText>
        <View style={styles.side} />
      </Row>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Picture
          contentFit="cover"
          source={playoffImages.ground}
          style={[styles.ground, { width, height: 1.21875 * width }]}
        />
        <View style={[styles.window, { height: picture.height - 40 }]}>
          <Picture contentFit="cover" source={playoffImages.top} style={picture} />
        </View>
        {STEPS.map(({ text, ...step }) => (
          <View key={text} style={styles.step}>
            <Picture source={step.picture} style={{ width: step.width, height: 32 }} />
            <AppText style={styles.text}>{text}</AppText>
          </View>
        ))}
        <View style={styles.foot}>
          <FlatButton
            backgroundColor={purple}
            borderRadius={24}
            height={48}
            onPress={onClose}
            text="GOT IT"
            textColor={dark}
          />
          <AppText style={styles.terms}>
            {TERMS}
            <AppText
              inheritStyles
              onPress={() => presentIntercomContent(IntercomArticles.WHO_CAN_PLAY)}
              role="link"
              style={styles.link}
            >
              {'terms & condition'}
            </AppText>
            .
          </AppText>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The ground is absolutely placed at the bottom of the scroll content, so it takes no room in the
 * column and, being rendered first, lies beneath the rest. The content's flexGrow keeps that
 * bottom at the screen's edge when the column is short. The side width is used on both ends of the
 * header to keep the heading centred.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: '#19202F' },
  header: { height: 60 },
  side: { width: 50 },
  heading: {
    flex: 1,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    textAlign: 'center',
    color: theme.white,
  },
  content: { flexGrow: 1, gap: 24, paddingBottom: 40 },
  ground: { position: 'absolute', left: 0, bottom: 0 },
  window: { justifyContent: 'flex-end', overflow: 'hidden' },
  step: { alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  text: { ...Fonts.Styles.H4, lineHeight: 28, textAlign: 'center', color: theme.white },
  foot: { gap: 16, paddingHorizontal: 24 },
  terms: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.gray200 },
  link: { textDecorationLine: 'underline', color: theme.lavender },
}));
