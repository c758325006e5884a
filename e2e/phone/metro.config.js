const config = require('../../metro.config');

// Animations run in a second runtime that only a phone has. Both packages bring a stand-in of their own for tests.
const animated = ['react-native-reanimated', 'react-native-worklets'];
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, animated.includes(name) ? `${name}/src/mock` : name, platform);

module.exports = config;
