/*
 * Shows the loading pieces that change on a press or need no data. Container starts out loading
 * and flips that on each press, so a channel's fade can be watched in both directions.
 */
import { View } from 'react-native';
import { Touchable } from '../buttons';
import { LONG_TEXT, SampleOwner, type Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import { HighlightPulse, LoadingContainer, RefreshLoader } from '.';

const content = (
  <AppText color={theme.primaryText} style={{ padding: 16 }}>
    {LONG_TEXT}
  </AppText>
);

/**
 * The fixed height is needed because LoadingContainer fills its parent. The given background lies
 * behind the content; a channel's skeleton paints its own over it.
 */
const Container = ({ type, height }: { type?: 'channel'; height: number }) => (
  <SampleOwner initial={true}>
    {(loading, set) => (
      <Touchable
        accessibilityLabel={`Load ${type ?? 'content'}`}
        onPress={() => set(!loading)}
        style={{ height }}
      >
        <LoadingContainer backgroundColor={theme.backgroundCard} loading={loading} type={type}>
          {content}
        </LoadingContainer>
      </Touchable>
    )}
  </SampleOwner>
);

/**
 * The pulse comes before the content so that the text is drawn on top of it.
 */
export const samples: Samples = {
  'A spinner, until pressed': () => <Container height={80} />,
  'A channel, until pressed': () => <Container height={264} type="channel" />,
  Refreshing: RefreshLoader,
  'A new row': () => (
    <View>
      <HighlightPulse backgroundColor={`${theme.mint}40`} />
      {content}
    </View>
  ),
};
