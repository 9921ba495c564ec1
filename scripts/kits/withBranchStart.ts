import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';

/** An iPhone's kit forgets an answer that comes before the script asks for it, so here the service waits for the script. */
const withBranchStart: ConfigPlugin = (config) =>
  withXcodeProject(config, (mod) => {
    const { platformProjectRoot, projectName = '' } = mod.modRequest;
    writeFileSync(join(platformProjectRoot, projectName, 'branch.json'), '{ "deferInitForPluginRuntime": true }\n');
    mod.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/branch.json`,
      groupName: projectName,
      project: mod.modResults,
      isBuildFile: true,
    });
    return mod;
  });

export default withBranchStart;
