/*
 * Shows the update button and the two blocking screens as samples with fixed input, without a gate
 * or a download behind them.
 */
import { View } from 'react-native';
import type { Samples } from '@/ui/samples';
import { ColorsV2 } from '@/ui/theme';
import { CheckUpdatesButton } from './check_updates_button';
import { CodePushDownloadView } from './code_push_download_view';
import { ForceUpdateAppView } from './force_update_app_view';

/**
 * Gives the full-screen views a bounded height and the splash colour behind them.
 */
const frame = { height: 520, backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR };

export const samples: Samples = {
  'A check by hand': CheckUpdatesButton,
  'Too old to run': () => (
    <View style={frame}>
      <ForceUpdateAppView />
    </View>
  ),
  'Downloading; the way out comes after eight seconds': () => (
    <View style={frame}>
      <CodePushDownloadView codePushDownloadProgress={60} onPressSkip={() => {}} />
    </View>
  ),
};
