/*
 * Shows how many entries the user has and offers two ways to add one. CREATE sends its request
 * from here and shows its progress in the button, while CLONE only opens a modal over the message
 * bus, which does its own sending. A closed pool disables both buttons, and CLONE also needs at
 * least one entry to copy from.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { createBracket } from '@/state/league';
import { LoadingDots, Pill } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { OwnEntry } from './clone_bracket_modal';

interface CreateBracketSlideProps {
  leagueId: string;
  /**
   * Its length is the count on the card; the list itself becomes the items of the clone modal.
   */
  entries: readonly OwnEntry[];
  /**
   * Only printed here. Whether it is reached has to be worked out by the parent and passed in as
   * isClosed.
   */
  limit: number;
  /** The games have begun, or the user has all entries that the pool allows. */
  isClosed: boolean;
  /**
   * The width of the card alone; the slide around it centres it.
   */
  width: number;
}

/** After the user's entries: another one, empty or with the picks of one that is there. */
export function CreateBracketSlide(props: CreateBracketSlideProps) {
  const { leagueId, entries, limit, isClosed, width } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();

  // Passes no source entry, unlike the request that the clone modal makes.
  const create = () =>
    send({
      request: () => dispatch(createBracket(leagueId)),
      news: 'Your bracket has been added',
    });
  const clone = () =>
    openGlobalFullModal({ modal: 'clone_bracket', modalParams: { leagueId, items: entries } });

  return (
    <View style={styles.slide}>
      <View style={[styles.card, { width }]}>
        <Picture size={72} source={AppImages.college_bracket} />
        <AppText style={styles.title}>Add a new bracket!</AppText>
        <AppText style={styles.count}>{`${entries.length} of ${limit} max created so far`}</AppText>
        <Row style={styles.buttons}>
          <Pill
            disabled={isClosed || entries.length === 0}
            height={40}
            onPress={clone}
            style={[styles.button, styles.outlined, isClosed && styles.closedOutline]}
          >
            <AppText style={[styles.word, styles.accent, isClosed && styles.closedWord]}>
              CLONE
            </AppText>
          </Pill>
          <Pill
            disabled={isClosed}
            height={40}
            loader={<LoadingDots color="#ffffff" />}
            loading={loading}
            onPress={create}
            style={[styles.button, styles.filled, isClosed && styles.closedFill]}
          >
            <AppText style={[styles.word, isClosed && styles.closedWord]}>CREATE</AppText>
          </Pill>
        </Row>
      </View>
    </View>
  );
}

/**
 * Has to stay a six-digit hex colour: the closed styles append 4d as its alpha, which is 77 of 255
 * or about 30%. A colour name or a three-digit form would give an invalid colour there.
 */
const ACCENT = '#ff7a5a';

/**
 * The closed styles only override, so they must stand last in the style arrays: closedWord has to
 * come after accent, and closedFill after filled, for their colours to win.
 */
const themed = createThemedStyleSheet((theme) => ({
  slide: { alignItems: 'center', paddingTop: 8 },
  card: {
    height: 272,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Title, marginTop: 8, color: theme.primaryText },
  count: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  buttons: { gap: 12, marginTop: 12 },
  button: { minWidth: 120 },
  outlined: { borderWidth: 1, borderColor: ACCENT },
  filled: { backgroundColor: ACCENT },
  closedOutline: { borderColor: `${ACCENT}4d` },
  closedFill: { backgroundColor: `${ACCENT}4d` },
  word: { ...Fonts.Styles.ButtonLarge, color: theme.dark },
  accent: { color: ACCENT },
  closedWord: { opacity: 0.6, color: theme.primaryText },
}));
