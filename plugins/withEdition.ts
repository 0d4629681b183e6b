import {appendFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ExpoConfig} from 'expo/config';
import {withDangerousMod, withProjectBuildGradle} from 'expo/config-plugins';

/**
 * Xcode and Gradle read the app's settings again while they build, with an environment of their own. The projects name
 * the edition that they were generated for: otherwise one brand's app could hold the gateway and the keys of the other.
 */
export function withEdition(config: ExpoConfig, edition: string): ExpoConfig {
  const withAndroid = withProjectBuildGradle(config, gradle => {
    gradle.modResults.contents += `
allprojects {
  tasks.withType(Exec).configureEach {
    environment 'EDITION', '${edition}'
  }
}
`;
    return gradle;
  });
  return withDangerousMod(withAndroid, [
    'ios',
    project => {
      appendFileSync(
        join(project.modRequest.platformProjectRoot, '.xcode.env'),
        `export EDITION=${edition}\n`,
      );
      return project;
    },
  ]);
}
