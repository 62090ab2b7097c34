/*
 * Supplies named samples of the toggles, and of a table and a pulsing wrapper. The toggle selector
 * gets a component of its own, because it leaves its value to its owner and so needs state around
 * it; the tab switcher keeps its own selection and can be drawn in place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '../icons';
import { PulsingWrapper } from '../motion';
import type { Samples } from '../samples';
import { AppBasicTable } from '../tables';
import { AppText } from '../text';
import { Fonts, redesignDarkTheme as theme } from '../theme';
import { AppToggleSelector, Tab, TabSwitcher } from '.';

/**
 * The folder tabs are low, so their samples pass less padding than the default.
 */
const text = (content: string, padding = 16) => (
  <AppText color={theme.primaryText} style={[Fonts.Styles.Subhead, { padding }]}>
    {content}
  </AppText>
);

function Toggle() {
  const [side, setSide] = useState('Away');
  // Built anew at each render, so that `render` sees the current `side`: the chosen label turns
  // dark to stand out on the white highlight, the others stay white.
  const options = ['Away', 'Both', 'Home'].map((value) => ({
    value,
    render: () => (
      <AppText color={value === side ? theme.dark : theme.primaryText} style={Fonts.Styles.Menu}>
        {value}
      </AppText>
    ),
  }));
  return <AppToggleSelector onChangeValue={setSide} options={options} value={side} />;
}

export const samples: Samples = {
  'Toggle selector': Toggle,
  'Tab switcher': () => (
    <View style={{ marginHorizontal: -16 }}>
      <TabSwitcher
        initialLeftTabSelected
        leftTab="ROSTER SPOTS"
        leftTabContentRender={() => text('The left page')}
        rightTab="POSITION LIMITS"
        rightTabContentRender={() => text('The right page')}
      />
    </View>
  ),
  'Folder tab': () => (
    <Tab leftComponent={() => text('Players', 12)} rightComponent={() => text('Round 3', 2)} />
  ),
  'Tinted and low': () => (
    <Tab color={theme.blue} height={48} leftComponent={() => text('QB', 8)} />
  ),
  // Cells may be text, numbers or an object that draws itself, as the trophy does. `rows` has a
  // single entry here, against three rows of data.
  Table: () => (
    <AppBasicTable
      data={[
        ['Round', 'Games', 'Points'],
        ['First round', 32, 1],
        ['Final', 1, { render: () => <Icon color={theme.yellow} name="trophy" size={16} /> }],
      ]}
      rows={[
        { textStyle: Fonts.Styles.Body3Bold, containerStyle: { backgroundColor: theme.gray600 } },
      ]}
    />
  ),
  Pulse: () => (
    <PulsingWrapper show size={64}>
      <Icon name="chatbubble" />
    </PulsingWrapper>
  ),
};
