module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/dev-server/**/*.test.ts'],
  // Copies of the project that were built there carry its name.
  modulePathIgnorePatterns: ['<rootDir>/.cache/'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  restoreMocks: true,
  // Others work on this machine too, but for CI.
  maxWorkers: process.env.CI ? '100%' : '50%',
  testTimeout: 30_000,
};
