/**
 * The floors of src/, lowest first. A file imports from its own floor and from those below it.
 * Floors named together stand side by side: they don't import from one another.
 */
const FLOORS = [
  ['models', 'constants', 'i18n', 'data'],
  ['config'],
  ['utils', 'brands'],
  ['platform'],
  ['navigation'],
  ['gateway'],
  ['state'],
  ['tracking'],
  ['theme'],
  ['components'],
  ['features'],
  ['screens'],
  ['app'],
  ['gallery'],
];

const folder = names => `^src/(${names.join('|')})/`;
const upwards = FLOORS.slice(0, -1).map((floor, level) => ({
  name: `${floor.join('-')}-imports-downwards`,
  comment: 'Register a handler from above instead of importing upwards.',
  severity: 'error',
  from: {path: folder(floor)},
  to: {path: folder(FLOORS.slice(level + 1).flat())},
}));

module.exports = {
  forbidden: [
    ...upwards,
    {
      name: 'components-only-draw',
      comment: 'The kit gets what it shows as props. What knows the shop belongs to src/features.',
      severity: 'error',
      from: {path: '^src/components/'},
      to: {path: '^src/(gateway|state|tracking)/'},
    },
    {
      name: 'screens-stand-alone',
      comment: 'What several screens share belongs to src/features.',
      severity: 'error',
      from: {path: '^src/screens/([^/]+/[^/]+)/'},
      to: {path: '^src/screens/', pathNot: '^src/screens/($1)/'},
    },
    {
      name: 'no-cycles',
      comment: 'Types alone may refer to one another: nothing of them is left when the app runs.',
      severity: 'error',
      from: {path: '^src/'},
      to: {circular: true, viaOnly: {dependencyTypesNot: ['type-only']}},
    },
    {
      name: 'outside-services-stay-in-platform',
      comment: "Outside services' SDKs are imported by src/platform alone.",
      severity: 'error',
      from: {path: '^src/(?!platform/)'},
      to: {
        path: 'node_modules/(react-native-onesignal|@react-native-firebase|react-native-fbsdk-next|@sentry|@usercentrics|expo-camera|expo-location|expo-secure-store|react-native-mmkv|react-native-webview|react-native-maps|leaflet|@adyen|expo-file-system|expo-sharing)/',
      },
    },
    {
      name: 'local-shop-stands-alone',
      severity: 'error',
      from: {path: '^local-shop/'},
      to: {path: '^src/(?!models/)'},
    },
    {
      name: 'app-never-imports-the-local-shop',
      severity: 'error',
      from: {path: '^src/'},
      to: {path: '^local-shop/'},
    },
  ],
  options: {
    doNotFollow: {path: ['node_modules', '\\.(ttf|png)$']},
    tsConfig: {fileName: 'tsconfig.json'},
    tsPreCompilationDeps: true,
    exclude: {path: '\\.test\\.tsx?$|^src/testing/'},
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json', '.png', '.ttf'],
      mainFields: ['main', 'types'],
    },
  },
};
