module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  if (!isWeb) return {presets: ['babel-preset-expo']};
  // Threads of their own get the text of what runs there. A browser has none.
  const plugins = [['react-native-worklets/plugin', {omitNativeOnlyData: true}]];
  return {presets: [['babel-preset-expo', {worklets: false}]], plugins};
};
