/*
 * Two ways to attach a tooltip: wrapped around the icon that it explains, or tied by ref to
 * another view. In the second, a press on the button sets `show`, and the tooltip's `onDismiss`
 * clears it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '../buttons';
import { Icon } from '../icons';
import { LONG_TEXT, SampleRow, type Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import { AppTooltip, TooltipWrapper } from '.';

/**
 * The bubble and the `width` handed to its tooltip both take this value, so a change here keeps
 * them equal.
 */
const WIDTH = 240;
const bubble = () => (
  <AppText
    color={theme.white}
    style={{ width: WIDTH, padding: 12, borderRadius: 8, backgroundColor: theme.blue }}
  >
    {LONG_TEXT}
  </AppText>
);

/**
 * Each copy holds its own ref and `show`, so the two tips open separately. `collapsable={false}`
 * matters on Android, which may otherwise flatten a plain wrapping view and leave the ref nothing
 * to measure.
 */
function Anchored({ position }: { position: 'top' | 'bottom' }) {
  const anchor = useRef<View>(null);
  const [show, setShow] = useState(false);
  return (
    <View collapsable={false} ref={anchor}>
      <IconButton
        label={`Tip at the ${position}`}
        name="information-circle"
        onPress={() => setShow(true)}
      />
      <AppTooltip
        onDismiss={() => setShow(false)}
        parentElt={anchor}
        pointerColor={theme.blue}
        renderFn={bubble}
        show={show}
        tooltipPosition={position}
        width={WIDTH}
      />
    </View>
  );
}

export const samples: Samples = {
  'Around its anchor': () => (
    <SampleRow>
      <TooltipWrapper
        accessibilityLabel="Help"
        backgroundColor={theme.backgroundCard}
        borderColor={theme.mint}
        borderWidth={1}
        height={84}
        tooltipText={LONG_TEXT}
        width={WIDTH}
      >
        <Icon name="help-circle" size={16} />
      </TooltipWrapper>
    </SampleRow>
  ),
  'Above and below another view': () => (
    <SampleRow>
      <Anchored position="top" />
      <Anchored position="bottom" />
    </SampleRow>
  ),
};
