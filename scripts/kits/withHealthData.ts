import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

import { addBelow } from './rewrite.ts';

/** The kit asks for this one by its bare name, which leads nowhere since React Native comes compiled. */
const HEADER = { folder: 'BareHeaders', name: 'RCTConvert.h', text: '#import <React/RCTConvert.h>\n' };
const FIND_HEADER = `    kit = installer.pods_project.targets.find { |target| target.name == 'react-native-rook-sdk' }
    kit&.build_configurations&.each do |configuration|
      configuration.build_settings['USER_HEADER_SEARCH_PATHS'] = '$(inherited) "$(PODS_ROOT)/../${HEADER.folder}"'
    end`;

/** Lets an iPhone's app read Apple Health, also while it is closed. The health-data service's kit brings no plugin. */
const withHealthData: ConfigPlugin = (config) => {
  config.ios = {
    ...config.ios,
    entitlements: {
      ...config.ios?.entitlements,
      'com.apple.developer.healthkit': true,
      'com.apple.developer.healthkit.background-delivery': true,
    },
    infoPlist: {
      ...config.ios?.infoPlist,
      NSHealthShareUsageDescription: 'This shows your coach how much you move, and what else you choose to share.',
      // Apple takes no app with the kit without it, though this one never asks.
      NSHealthUpdateUsageDescription: 'This adds nothing to your health data.',
    },
  };
  return withPodfile(config, (mod) => {
    const folder = join(mod.modRequest.platformProjectRoot, HEADER.folder);
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, HEADER.name), HEADER.text);
    mod.modResults.contents = addBelow(mod.modResults.contents, /^ {2}post_install do \|installer\|/m, FIND_HEADER);
    return mod;
  });
};

export default withHealthData;
