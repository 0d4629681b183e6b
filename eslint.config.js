const expo = require('eslint-config-expo/flat');

module.exports = [
  {ignores: ['node_modules/', 'dist/', 'build/', 'android/', 'ios/', '.expo/']},
  ...expo,
  {
    rules: {
      'import/order': 'off',
      'no-console': ['error', {allow: ['warn', 'error']}],
    },
  },
  {files: ['scripts/**', 'local-shop/**', 'tests/**'], rules: {'no-console': 'off'}},
];
