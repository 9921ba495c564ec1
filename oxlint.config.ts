/*
 * Sets up the linter: its built-in plugins, the project's own rules from `lint/plugin.ts`, and two
 * lists of restricted imports. Files are held to both lists by default. The override at the end
 * frees the folders and tests it names from the second list, whose wrappers have to be built on
 * something.
 */
import { defineConfig } from 'oxlint';

/**
 * `paths` match a module's whole name, so 'es-toolkit/compat/get' passes though
 * 'es-toolkit/compat' doesn't.
 */
const NOWHERE = [
  {
    name: '@react-navigation/native',
    importNames: ['StackActions'],
    message: "They open any text. 'RouteActions' (@/core/navigation/routeActions) know the app's routes.",
  },
  { name: 'es-toolkit/compat', message: "It runs whole at start. Take one function: 'es-toolkit/compat/get'." },
];

/** The folders under a feature build the app's own form of these. */
const WRAPPED = [
  {
    name: 'react-native',
    importNames: ['Modal'],
    message: "iOS drops a modal beside another. 'AppModal' and 'BaseBottomSheet' take turns, and carry toasts.",
  },
  {
    name: 'react-native',
    importNames: ['BackHandler'],
    message: "A covered screen would take the press. Use 'useBackKey', or 'useBackKeyOffer' where it may go on.",
  },
  {
    name: 'react-native',
    importNames: ['Pressable', 'TouchableHighlight', 'TouchableOpacity', 'TouchableWithoutFeedback'],
    message: "'CustomPressable' gives all controls one feel and one role.",
  },
  {
    name: 'expo-constants',
    message: "The bundler's cache may be another brand's. Write 'process.env.EXPO_PUBLIC_…' in full.",
  },
];

/**
 * An override replaces a rule's options and doesn't add to them. That is why `NOWHERE` is given
 * again there: with an empty list, those folders could import `StackActions` too.
 */
export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'jest'],
  jsPlugins: ['./lint/plugin.ts'],
  options: { typeAware: true },
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', '.cache', 'android', 'ios', 'public'],
  rules: {
    'house/imports': 'error',
    'house/list-gap': 'error',
    'no-restricted-imports': ['error', { paths: [...NOWHERE, ...WRAPPED] }],
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'react/rules-of-hooks': 'error',
    'react/style-prop-object': 'off',
    'typescript/no-explicit-any': 'error',
    'typescript/no-misused-promises': 'error',
    'typescript/no-unnecessary-type-assertion': 'error',
  },
  overrides: [
    {
      files: ['src/{platform,lumo,navigation}/**', 'BaseApp/**', 'testing/**', '**/*.test.tsx'],
      rules: { 'no-restricted-imports': ['error', { paths: NOWHERE }] },
    },
  ],
});
