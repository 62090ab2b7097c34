import { type ReactNode, type RefObject, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** What a card's tabs leave free at both sides. */
export const CARD_INSET = 16;

export function SectionTitle({ children }: { children: string }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText numberOfLines={1} role="heading" style={styles.title}>
      {children}
    </AppText>
  );
}

interface CardSectionProps {
  title: string;
  /** Stands after the title. */
  mark?: ReactNode;
  children: ReactNode;
}

/** One subject of a tab. Its content reaches to the edges, so that it can scroll sideways. */
export function CardSection({ title, mark, children }: CardSectionProps) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.section}>
      <Row style={styles.heading}>
        <SectionTitle>{title}</SectionTitle>
        {mark}
      </Row>
      {children}
    </View>
  );
}

interface SidewaysRowProps {
  /** How far it is scrolled when it first shows. */
  startAt?: number;
  /** For a host that scrolls it by itself. */
  row?: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** A row that scrolls sideways when it is wider than the card. */
export function SidewaysRow({ startAt, row, children }: SidewaysRowProps) {
  const styles = themed.useThemedStyles();
  const own = useRef<ScrollView>(null);
  const scroller = row ?? own;
  const hasStarted = useRef(false);
  const start = () => {
    if (startAt && !hasStarted.current) scroller.current?.scrollTo({ x: startAt, animated: false });
    hasStarted.current = true;
  };
  return (
    <ScrollView
      contentContainerStyle={styles.sideways}
      horizontal
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={start}
      ref={scroller}
      showsHorizontalScrollIndicator={false}
      tabIndex={0}
    >
      {children}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  section: { gap: 10 },
  heading: { gap: 6, paddingHorizontal: CARD_INSET },
  title: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  sideways: { flexGrow: 1, gap: 8, paddingHorizontal: CARD_INSET },
}));
