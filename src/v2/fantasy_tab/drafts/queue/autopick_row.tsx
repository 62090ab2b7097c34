import { useRef, useState } from 'react';
import { View } from 'react-native';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { FeatureGate } from '@/ui/conditions';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { AppTooltip } from '@/ui/tooltips';
import { AutopickSwitch } from '../header/autopick';
import { usePanel } from '../panel';
import { useRoom } from '../room';

export const AUTOPICK_HEIGHT = 48;

const TEXTS = {
  auction: ['Auto-Offer', 'CPU will automatically nominate and offer.'],
  other: [
    'Auto-Pick',
    'CPU will automatically draft the next available player from your queue at the top of your turn. If queue is empty, CPU will pick the best player given team composition.',
  ],
};

/** Lets the computer draft from the queue, and says how it does. */
export function AutopickRow() {
  const styles = themed.useThemedStyles();
  const { secondaryText, white } = useAppTheme();
  const width = Math.min(useAppWindowDimensions().width, 440) - 40;
  const { draftId, type } = useRoom();
  const isExpanded = usePanel().place === 'expanded';
  const icon = useRef<View>(null);
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  const [label, description] = type === 'auction' ? TEXTS.auction : TEXTS.other;
  return (
    <FeatureGate featureName="cpu_autopick">
      <Row style={styles.row}>
        <Touchable onPress={() => setIsExplained(true)} style={styles.label}>
          <View collapsable={false} ref={icon}>
            <Icon color={secondaryText} name="information-circle-outline" size={16} />
          </View>
          <AppText style={styles.word}>{label}</AppText>
        </Touchable>
        <AutopickSwitch draftId={draftId} />
      </Row>
      <AppTooltip
        onDismiss={close}
        parentElt={icon}
        pointerColor="#635ee4"
        renderFn={() => (
          <Touchable onPress={close} style={[styles.card, { width }]}>
            <AppText style={styles.title}>{label}</AppText>
            <AppText style={styles.description}>{description}</AppText>
            <CloseIconButton color={white} onPress={close} size={24} style={styles.close} />
          </Touchable>
        )}
        show={isExplained}
        tooltipPosition={isExpanded ? 'bottom' : 'top'}
        width={width}
      />
    </FeatureGate>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { height: AUTOPICK_HEIGHT, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16 },
  label: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { ...Fonts.Styles.Menu, fontSize: 10, color: theme.secondaryText },
  card: { gap: 4, padding: 16, paddingRight: 44, borderRadius: 12, backgroundColor: '#635ee4' },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 16, color: theme.white },
  description: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 14, lineHeight: 20, color: theme.white },
  close: { position: 'absolute', top: 0, right: 0, opacity: 0.7 },
}));
