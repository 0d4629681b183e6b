import './src/testing/nativeMocks';

// Tests run with the main edition's settings, which a build reads from the app's configuration.
jest.mock('expo-constants', () => {
  const {readFileSync} = require('node:fs');
  const {join} = require('node:path');
  const {parseEditionFile, readBuildSettings} = require('./src/config/buildSettingsSchema');
  const settings = readBuildSettings(
    parseEditionFile(readFileSync(join(__dirname, 'editions/velmar.env'), 'utf8')),
  );
  return {__esModule: true, default: {expoConfig: {version: '1.0.0', extra: {settings}}}};
});
