import { registerRootComponent } from 'expo';

// The bundler keeps only the branch of the page that it builds.
if (process.env.EXPO_PUBLIC_YARDSTICK === 'rows') {
  registerRootComponent(require('./rows').Rows);
} else if (process.env.EXPO_PUBLIC_YARDSTICK === 'store') {
  require('./store');
} else if (process.env.EXPO_PUBLIC_YARDSTICK === 'chat_cache') {
  require('./chat_cache').offerChatCache();
} else {
  registerRootComponent(require('./one_text').OneText);
}
