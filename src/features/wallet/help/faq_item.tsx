import { useState } from 'react';
import {
  LayoutAnimation,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { navigateContent } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

export interface Faq {
  /** The question. */
  header: string;
  /** The answer. */
  description: string;
  video?: { url?: string; title?: string; duration?: string | number };
  article?: { url?: string; title?: string; subtitle?: string };
  /** Where the answer leads. */
  pressable?: { title: string; onPress: () => void };
  isDefaultOpen?: boolean;
}

interface FaqItemProps {
  faq?: Faq;
  isDefaultOpen?: boolean;
  headerStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  hideBottomBorder?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

/** A question, which a press opens to its answer. */
export function FaqItem({
  faq,
  isDefaultOpen = false,
  headerStyle,
  descriptionStyle,
  hideBottomBorder,
  itemContainerStyle,
}: FaqItemProps) {
  const { mint } = useAppTheme();
  const styles = themed.useThemedStyles();
  const [isOpen, setIsOpen] = useState(isDefaultOpen);
  if (!faq) return null;

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View style={[styles.item, !hideBottomBorder && styles.ruled, itemContainerStyle]}>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.heading}>
        <AppText style={[styles.question, headerStyle]}>{faq.header}</AppText>
        <Icon color={mint} name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
      </Touchable>
      {isOpen && (
        <View style={styles.answer}>
          <AppText style={[styles.text, descriptionStyle]}>{faq.description}</AppText>
          {faq.video && <VideoCard {...faq.video} />}
          {faq.article && <ArticleCard {...faq.article} />}
          {faq.pressable && (
            <Touchable onPress={faq.pressable.onPress} style={styles.link}>
              <AppText style={styles.linkText}>{faq.pressable.title}</AppText>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

/** Without an address there is nothing to open. */
const opener = (url?: string, title?: string) =>
  url ? { onPress: () => navigateContent('WebviewScreen', { title, url }) } : { disabled: true };

function VideoCard({ url, title, duration }: NonNullable<Faq['video']>) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable {...opener(url, title)} style={styles.card}>
      <Center style={styles.play}>
        <Icon name="play" size={16} />
      </Center>
      <AppText style={[styles.cardTitle, styles.grows]}>{title}</AppText>
      <AppText style={styles.cardNote}>{duration}</AppText>
    </Touchable>
  );
}

function ArticleCard({ url, title, subtitle }: NonNullable<Faq['article']>) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable {...opener(url, title)} style={[styles.card, styles.article]}>
      <AppText style={styles.cardTitle}>{title}</AppText>
      <AppText style={styles.cardNote}>{subtitle}</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  item: { marginHorizontal: 24 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.backgroundCard },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 4,
  },
  question: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    lineHeight: 18,
    flex: 1,
    color: theme.primaryText,
  },
  answer: { gap: 12, paddingBottom: 16 },
  text: { fontSize: 14, lineHeight: 18, color: theme.secondaryText },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.gray600,
  },
  article: {
    flexDirection: 'column',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 4,
    paddingLeft: '40%',
  },
  play: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.gray500 },
  grows: { flex: 1 },
  cardTitle: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: theme.white },
  cardNote: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  link: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  linkText: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 16,
    textDecorationLine: 'underline',
    color: theme.mint,
  },
}));
