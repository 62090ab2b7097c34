import './reducers';
import { LogBox } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { Provider } from 'react-redux';
import { LanguageProvider } from '@/core/localisation';
import { appStore } from '@/core/store';
import { initialize as initializePush } from '@/notifications';
import { whenIdle } from '@/platform/idle';
import { deleteSharedFiles } from '@/platform/share_file';
import { letSpacePress } from '@/platform/space_key';
import { connectApiToSession } from '@/state/connect_api';
import { letMouseScrollSideways } from '@/ui/drag/mouse_scrolling';
import { swallowStrayClicks } from '@/ui/drag/swallow_click';
import { ThemeProvider } from '@/ui/theme';
import { AppShell } from './app_shell';
import { connection } from './connection';
import { nameRunningUpdate, startCrashReporting } from './crash_reporting';
import { offerDeveloperHandle } from './developer_handle';
import { followOtherPages } from './follow_other_pages';
import { PreferencesListener } from './listeners/preferences_listener';
import { NavigationInstrumentation } from './navigation_instrumentation';
import { silenceConsole } from './silence_console';

const routing = new NavigationInstrumentation();

export function AppRoot() {
  return (
    <Provider store={appStore}>
      <LanguageProvider>
        <ThemeProvider>
          <PreferencesListener>
            <AppShell routing={routing} />
          </PreferencesListener>
        </ThemeProvider>
      </LanguageProvider>
    </Provider>
  );
}

enableFreeze(true);
startCrashReporting();
// Whoever develops the app needs to see its errors.
if (!__DEV__) silenceConsole();
else
  LogBox.ignoreLogs([
    // A screen may be given a function to answer with: the stacks are never stored, only tab and league.
    'Non-serializable values were found in the navigation state',
    // What it lacks stands in the README. Its notices would lie over the lower buttons at every start.
    'Expo Go',
  ]);
nameRunningUpdate();
connectApiToSession();
followOtherPages();
connection.start();
initializePush();
offerDeveloperHandle();
letSpacePress();
letMouseScrollSideways();
swallowStrayClicks();
whenIdle(deleteSharedFiles);
