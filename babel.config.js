module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Under Jest nothing but `require` finds a module.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
