import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins';

/**
 * Asked for a source map, the compiler leaves its debugging tables out of the byte code, a fifth of the whole. Android's
 * release does so by itself.
 */
const withSourceMap: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty('SOURCEMAP_FILE', '"$(TARGET_TEMP_DIR)/main.jsbundle.map"', 'Release');
    return project;
  });

export default withSourceMap;
