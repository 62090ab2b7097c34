import { buildSettings } from '@/core/config';
import { navigateMain } from '@/navigation';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type Faq, FaqItem } from './faq_item';

const offline = {
  title: 'Try offline withdrawal',
  onPress: () => navigateMain('OfflineWithdrawalIndexScreen'),
};

const GAME = {
  header: 'What is Razerez AdA and how does it work?',
  title: 'How to Play Fantasy League of Legends',
};

const TOPICS: Partial<Record<string, () => Faq[]>> = {
  withdraw: () => [
    {
      header: "I don't see my bank",
      description:
        'If you do not see your bank, it is likely that your bank is not supported by Plaid. If you are trying to withdraw then you will need to use the offline withdrawal form.',
      pressable: offline,
    },
    {
      header: "I don't want to share my bank information",
      description:
        'If you do not wish to share your bank information with Tavolen and you wish to withdraw, then you will have to either withdraw to your credit card or choose “mail a check” option in the offline withdrawal form.',
      pressable: offline,
    },
    {
      header: 'Are there other withdrawal options available?',
      description:
        'You may request an offline ACH transfer or have a check mailed to you by using the offline withdrawal form.',
      pressable: offline,
    },
  ],
  lcs: () => {
    const site = buildSettings.domains.mainWeb;
    const article = { title: GAME.title, subtitle: `(${site})` };
    return [
      {
        header: GAME.header,
        description:
          'You draft professional players and pick the champions that they may score with. Your team meets another one each week, and the higher total wins.',
        video: { title: GAME.title, duration: '3:29' },
        article: { ...article, url: `https://${site}` },
        isDefaultOpen: true,
      },
      {
        header: GAME.header,
        description:
          'Kills, assists, towers and dragons bring points. Before each match you choose champions, and ban some of your opponent’s.',
        video: { duration: 181 },
        article,
      },
    ];
  },
};

/** The questions that are often asked about a topic. One that is unknown shows nothing. */
export function FaqList({ type }: { type: string }) {
  const styles = themed.useThemedStyles();
  return TOPICS[type]?.().map((faq, index) => (
    <FaqItem
      descriptionStyle={styles.answer}
      faq={faq}
      headerStyle={styles.question}
      hideBottomBorder
      isDefaultOpen={faq.isDefaultOpen}
      itemContainerStyle={styles.item}
      key={index}
    />
  ));
}

const themed = createThemedStyleSheet((theme) => ({
  item: { marginHorizontal: 16 },
  question: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 18,
    lineHeight: 24,
    color: theme.primaryText,
  },
  answer: { ...Fonts.Styles.Body1, lineHeight: 20, color: theme.secondaryText },
}));
