/*
 * Draws a button for each kind of overlay, so that it can be tried by hand. The menu and the
 * dialog are dispatched, and appear in `PopUpMenu` and `GlobalPopUpDialog`, wherever those are
 * mounted. The confirmation goes through navigation instead, and the panel is drawn in place
 * beside the button that slides it.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { closeDialog, openDialog, openPopUpMenu } from '@/state/native_ui';
import { GradientButton, OutlineButton } from '../buttons';
import { Center } from '../layout';
import type { Samples } from '../samples';
import { AppText } from '../text';
import { Colors, Fonts, redesignDarkTheme as theme } from '../theme';
import { InlineSlideUpPanelCta } from './inline_slide_up_panel_cta';

const onPress = () => showToast({ text: 'Pressed' });

function Menu() {
  const dispatch = useAppDispatch();
  const menu = openPopUpMenu([
    { title: 'Settings', icon: 'cog', onPress },
    { title: 'Pin this topic to the top of the channel for everybody in it', icon: 'pin', onPress },
    { title: 'Delete', icon: 'trash', titleColor: Colors.FLAT_RED, onPress },
  ]);
  return <OutlineButton height={44} onPress={() => dispatch(menu)} text="Menu" />;
}

function Dialog() {
  const dispatch = useAppDispatch();
  // The view fills the 300 by 190 box that `open` asks for, and the spare height goes between the
  // title and the button.
  const content = (
    <View style={{ flex: 1, justifyContent: 'space-between', padding: 24 }}>
      <AppText style={Fonts.Styles.Title}>Any view, in a box of its own size</AppText>
      <GradientButton onPress={() => dispatch(closeDialog())} text="DONE" type="dark" />
    </View>
  );
  const open = () => dispatch(openDialog(content, { width: 300, height: 190 }));
  return <OutlineButton height={44} onPress={open} text="Dialog" />;
}

function Confirmation() {
  const { navigate } = useNavigation<NavigationProp<{ ConfirmationModal: object }>>();
  const [count, setCount] = useState(0);
  const ask = () =>
    navigate('ConfirmationModal', {
      title: 'Leave this squad?',
      description: 'Its chat and its entries are no longer shown to you.',
      // `count` is the one from the render in which the button was pressed: pressed at 2, it sets
      // 3, however often this handler runs.
      onConfirm: () => setCount(count + 1),
    });
  return <OutlineButton height={44} onPress={ask} text={`Ask (confirmed: ${count})`} />;
}

/**
 * The panel is 96 high and keeps 24 hidden by default, so it rises 72, which is the margin left
 * above. The card comes after it and is 110 high, so it covers the whole panel when that is down.
 */
function Panel() {
  const [show, setShow] = useState(true);
  return (
    <View style={{ marginTop: 72 }}>
      <InlineSlideUpPanelCta
        buttonText="Invite"
        description="A league is better with twelve."
        onPress={onPress}
        show={show}
        title="Two seats are free"
      />
      <Center style={{ height: 110, borderRadius: 16, backgroundColor: theme.backgroundCard }}>
        <OutlineButton height={44} onPress={() => setShow(!show)} text="Slide" />
      </Center>
    </View>
  );
}

export const samples: Samples = {
  'Pop-up menu': Menu,
  'Pop-up dialog': Dialog,
  Confirmation,
  'Slide-up panel': Panel,
};
