const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset');

const [babelJest, babelOptions] = transform['\\.[jt]sx?$'];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./jest.setup.ts', 'react-native-gesture-handler/jestSetup'],
  transform: {
    '^(?!.*node_modules).*\\.tsx?$': [
      babelJest,
      { ...babelOptions, plugins: [require.resolve('./testing/importAsRequire')] },
    ],
  },
  // Compile all of node_modules: many packages are ES modules only.
  transformIgnorePatterns: transformIgnorePatterns.slice(1),
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/android/', '/ios/'],
  // Generous, for machines that do other things beside.
  testTimeout: 120_000,
  cacheDirectory: '<rootDir>/.cache/jest',
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/.cache/'],
};
