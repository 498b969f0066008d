const { getDefaultConfig } = require('expo/metro-config');

const joinSharedFiles = require('./plugins/joinSharedFiles');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
const serialize = config.serializer.customSerializer;

/**
 * The browser build: what several screens share becomes files of its own, loaded with the first of them. Left to
 * itself, the bundler would put all of it into what every start loads.
 */
config.serializer.customSerializer = (entry, preModules, graph, options) => {
  const { serializerOptions } = options;
  if (!serializerOptions?.exporting || graph.transformOptions.platform !== 'web')
    return serialize(entry, preModules, graph, options);
  joinSharedFiles(entry, graph);
  return serialize(entry, preModules, graph, {
    ...options,
    serializerOptions: { ...serializerOptions, chunkingStrategy: 'granular' },
  });
};

module.exports = config;
