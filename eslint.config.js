const expo = require('eslint-config-expo/flat');

module.exports = [
  {ignores: ['node_modules/', 'dist/', 'build/', 'android/', 'ios/', '.expo/']},
  ...expo,
  {
    rules: {
      // Packages, then floors of src/ by '@/', then the file's own surroundings; each by the alphabet.
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{pattern: '@/**', group: 'internal'}],
          'newlines-between': 'always',
          alphabetize: {order: 'asc', caseInsensitive: true},
        },
      ],
      // Metro takes pictures, fonts and the pages of special builds by require.
      '@typescript-eslint/no-require-imports': 'off',
      // A type may have the name of its value.
      '@typescript-eslint/no-redeclare': 'off',
      'no-console': ['error', {allow: ['warn', 'error']}],
    },
  },
  {
    files: ['src/**'],
    // These hold what the rules point to.
    ignores: [
      'src/components/AppModal/AppModal.tsx',
      'src/theme/Text.tsx',
      'src/theme/TextInput.tsx',
      'src/platform/**',
      'src/state/storeHooks.ts',
    ],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Text', 'TextInput'],
          message:
            'Use those of @/theme/Text and @/theme/TextInput, which keep their size when the system enlarges texts.',
        },
        {
          name: 'react-native',
          importNames: ['Modal'],
          message: 'Use @/components/AppModal, which hears the browser’s Back button.',
        },
        {
          name: 'react-redux',
          importNames: ['useDispatch', 'useStore'],
          message: 'Use those of @/state/storeHooks, which know the slices.',
        },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'JSXAttribute[name.name="hitSlop"]',
          message: 'Browsers ignore it. Use @/platform/touchArea.',
        },
        {
          selector: 'MemberExpression[property.name="toSorted"]',
          message: 'Phones lack it. Sort a copy: [...items].sort().',
        },
      ],
    },
  },
  {files: ['scripts/**', 'local-shop/**', 'tests/**'], rules: {'no-console': 'off'}},
  // A fixture of the journeys hands its value to a function named `use`.
  {files: ['tests/**'], rules: {'react-hooks/rules-of-hooks': 'off'}},
];
