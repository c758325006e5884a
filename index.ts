const start = () => require('./src/app/start');

// A browser reads this whole file again for the first error thrown while it runs, and the framework's styles throw one: so they wait until it has run.
if (process.env.EXPO_OS === 'web') queueMicrotask(start);
else start();
