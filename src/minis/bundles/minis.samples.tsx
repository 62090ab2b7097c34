/*
 * Each entry pairs a title with a function that draws one state of the mini screens, from a hosted
 * mini to a developer's panel. The boxes around them have fixed heights.
 */
import { StyleSheet, View } from 'react-native';
import type { Samples } from '@/ui/samples';
import { MiniContextProvider } from '../context/mini_context_provider';
import { MiniDevOverlay } from '../developer/mini_dev_overlay';
import { BundleLoadingView } from './bundle_loading_view';
import { BrokenMini } from './mini_error_boundary';
import { MiniHostView } from './mini_host_view';

/**
 * Without a `_Component`, `MiniHostView` takes its loading branch and asks for the bundle
 * `coin_toss`.
 */
const coinToss = { id: 'coin_toss', name: 'Coin toss' };

export const samples: Samples = {
  'A mini': () => (
    <View style={styles.screen}>
      <MiniContextProvider>
        <MiniHostView mini={coinToss} />
      </MiniContextProvider>
    </View>
  ),
  'A broken one': () => (
    <View style={styles.screen}>
      <BrokenMini error={new Error("Cannot read property 'roster_id' of undefined")} />
    </View>
  ),
  "A developer's, before it is served": () => (
    <View style={styles.part}>
      <BundleLoadingView isDevMini />
    </View>
  ),
  "A developer's panel, which he can drag": () => (
    <View style={styles.part}>
      <MiniDevOverlay building={false} onRefresh={() => {}} onSend={() => {}} />
    </View>
  ),
};

/**
 * The negative margin widens a screen by 16 on either side.
 */
const styles = StyleSheet.create({
  screen: { height: 560, marginHorizontal: -16 },
  part: { height: 160 },
});
