/*
 * Fills a table of named samples, each a function that draws some of the kit's texts in the dark
 * theme's colours. Only the points counter keeps state, so it is a component of its own that the
 * table names directly.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '../samples';
import { Fonts, redesignDarkTheme as theme } from '../theme';
import { AppText, AutoShrinkText, BounceInText, GradientText } from '.';

const title = { ...Fonts.Styles.H4, color: theme.primaryText };

function Points() {
  // Each press adds 6, so "84 points" turns into "90 points" and the text has something new to
  // bounce for.
  const [points, setPoints] = useState(84);
  return (
    <View style={{ alignSelf: 'flex-start' }}>
      <BounceInText accessibilityRole="button" onPress={() => setPoints(points + 6)} style={title}>
        {`${points} points`}
      </BounceInText>
    </View>
  );
}

export const samples: Samples = {
  'Text styles': () =>
    Object.entries(Fonts.Styles).map(([name, style]) => (
      <AppText color={theme.primaryText} key={name} style={style}>
        {name}
      </AppText>
    )),
  'Shrinking to fit': () =>
    ['Short name', 'The Unstoppable Monday Night Miracle Crew'].map((text) => (
      <AutoShrinkText key={text} style={title} text={text} />
    )),
  'Bouncing at each press': Points,
  Gradient: () => (
    <GradientText colors={theme.gradients.cheer} style={Fonts.Styles.H2}>
      Champion
    </GradientText>
  ),
};
