import { useRoute } from '@react-navigation/native';
import { Text } from 'react-native';
import { screen } from '@/navigation';

function Page(params: object) {
  return <Text>{[useRoute().name, ...Object.values(params)].join(' ').trim()}</Text>;
}

/** A table of screens for tests of navigators: each shows its name, and its params if it has any. */
export const pages = (...names: string[]) =>
  Object.fromEntries(
    names.map((name) => [name, screen(async () => ({ Page }), 'Page', { headerShown: false })]),
  );
