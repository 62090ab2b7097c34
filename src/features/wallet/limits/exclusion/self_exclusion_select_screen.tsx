import { useState } from 'react';
import { View } from 'react-native';
import { buildSettings } from '@/core/config';
import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { HorizontalSelectGroup } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { DURATIONS, INDEFINITE } from './durations';
import { ExclusionPage, ExclusionText } from './exclusion_page';

export function SelfExclusionSelectScreen() {
  const styles = themed.useThemedStyles();
  const { mint, secondaryText } = useAppTheme();
  const { navigate } = useAppNavigation();
  const [days, setDays] = useState<number>();
  const goOn = () =>
    days !== undefined &&
    navigate('SelfExclusionConfirmationScreen', { duration: days === INDEFINITE ? null : days });

  return (
    <ExclusionPage
      foot={<GradientButton disable={days === undefined} onPress={goOn} text="NEXT" />}
      title="Exclusion Duration"
    >
      <ExclusionText>
        Once you have selected a timeframe and submitted your exclusion, you cannot enter any more
        paid-entry contests during that time. You will be removed from every pending contest that
        you have entered, except for contests that start less than one (1) hour from the time of
        your exclusion.
      </ExclusionText>
      <ExclusionText>
        The timeframe cannot be shortened once the exclusion has begun. When it ends, you can enter
        contests again automatically. If you want to lengthen it, please contact us at{' '}
        <AppText color={mint} inheritStyles>
          {buildSettings.supportEmail}
        </AppText>
        .
      </ExclusionText>
      <View style={styles.heading}>
        <Icon color={secondaryText} name="time-outline" size={16} />
        <AppText style={styles.label}>SELECT DURATION</AppText>
      </View>
      <HorizontalSelectGroup
        contentContainerStyle={styles.pills}
        descriptionStyle={styles.unit}
        itemHeight={48}
        itemStyle={styles.pill}
        itemMinWidth={62}
        items={DURATIONS}
        label="Duration"
        onSelected={setDays}
        selectedValue={days}
        wrap
      />
      <AppText style={styles.note}>
        *Please note - by selecting indefinite timeframe, you will only be eligible to apply for
        reinstatement after five (5) years have elapsed.
      </AppText>
    </ExclusionPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  label: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  // All five stand side by side, also on a small phone.
  pills: { gap: 4 },
  pill: { paddingHorizontal: 4 },
  unit: { ...Fonts.Styles.Body3, color: theme.gray200 },
  note: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
}));
