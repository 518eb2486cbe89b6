const path = require('node:path')
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config')

/** The bundles hold the layer alone: the simulator and what the tools write stay outside. */
const outside = ['simulator', 'dist', '.cache'].map(folder => new RegExp(`^${path.join(__dirname, folder)}/`))

module.exports = mergeConfig(getDefaultConfig(__dirname), { resolver: { blockList: outside } })
