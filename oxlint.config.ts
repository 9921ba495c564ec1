import { defineConfig } from 'oxlint';

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'jest'],
  jsPlugins: ['./lint/plugin.ts'],
  options: { typeAware: true },
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', '.cache', 'android', 'ios', 'public'],
  rules: {
    'house/imports': 'error',
    'house/list-gap': 'error',
    'no-restricted-imports': [
      'error',
      {
        paths: [
          {
            name: '@react-navigation/native',
            importNames: ['StackActions'],
            message: "They open any text. 'RouteActions' (@/core/navigation/routeActions) know the app's routes.",
          },
          { name: 'es-toolkit/compat', message: "It runs whole at start. Take one function: 'es-toolkit/compat/get'." },
        ],
      },
    ],
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'react/rules-of-hooks': 'error',
    'react/style-prop-object': 'off',
    'typescript/no-explicit-any': 'error',
    'typescript/no-misused-promises': 'error',
    'typescript/no-unnecessary-type-assertion': 'error',
  },
});
