// In this order: the toolkit, and what must have run before anything of the app is loaded.
import { registerRootComponent } from 'expo';
import './src/app/start_up';
import { AppRegistry } from 'react-native';
import { AppRoot } from './src/app/root';

AppRegistry.registerComponent('Vevoreruza', () => AppRoot);
registerRootComponent(AppRoot);
