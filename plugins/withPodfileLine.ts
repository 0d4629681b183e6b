import type {ExpoConfig} from 'expo/config';
import {withPodfile} from 'expo/config-plugins';

/** Adds a line to the iOS project's list of packages, before the app's target or at its beginning. */
export const withPodfileLine = (config: ExpoConfig, line: string, place: 'beforeTarget' | 'inTarget') =>
  withPodfile(config, podfile => {
    const {modResults} = podfile;
    if (!modResults.contents.includes(line)) {
      modResults.contents = modResults.contents.replace(/^target .*$/m, target =>
        place === 'inTarget' ? `${target}\n  ${line}` : `${line}\n\n${target}`,
      );
    }
    return podfile;
  });
