module.exports = (api) => {
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest has no chunks: a dynamic import becomes a plain require there.
    plugins: test ? ['dynamic-import-node'] : [],
  };
};
