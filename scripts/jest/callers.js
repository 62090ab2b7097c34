// For a native module's stand-in, `jest-expo` reads the source of everybody in the stack, React's megabyte
// again and again, until it finds who asks. Only Expo's own packages do, and they ask for few.
const IS_EXPO = /node_modules\/(@expo|expo-)/;

exports.getSync = () => {
  const files = new Error().stack.match(/\/[^():]+(?=:\d+:\d+)/g) ?? [];
  return [...new Set(files)].filter((file) => IS_EXPO.test(file)).map((fileName) => ({ fileName }));
};
