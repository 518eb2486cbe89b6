import react from '@vitejs/plugin-react'
import { msw } from 'msw/vite'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'

/**
 * The simulator, and all tests, run the layer in a browser: the toolkit's browser build stands in for the native one.
 * Libraries written against the toolkit are bundled with the same aliases.
 */
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json']

/** The layer's own code gets the browser toolkit with what it lacks; libraries get it as it is. */
const layerToolkit: Plugin = {
  name: 'layer-toolkit',
  enforce: 'pre',
  resolveId(id, importer) {
    const isOurs = importer && !/\/(node_modules|simulator)\//.test(importer)
    return isOurs && id === 'react-native-web' ? `${import.meta.dirname}/simulator/toolkit/index.ts` : undefined
  },
}

/** The phone in the browser has a back button, so the stack has to listen to it as it does on a phone. */
const backButton = {
  name: 'back-button',
  enforce: 'pre' as const,
  resolveId(id: string, importer?: string) {
    const isStack = id === './useBackButton' && importer
    return isStack ? importer.replace(/[^/]+$/, 'useBackButton.native.js') : undefined
  },
}

export default defineConfig(({ mode }) => ({
  root: 'simulator',
  base: './',
  plugins: [layerToolkit, backButton, msw({ mode: 'worker-only' }), react({ compiler: true })],
  define: { __DEV__: JSON.stringify(mode !== 'production'), global: 'globalThis' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: '@react-native/assets-registry/registry', replacement: 'react-native-web/asset-registry' },
    ],
    extensions,
    mainFields: ['browser', 'module', 'main'],
  },
  optimizeDeps: {
    rolldownOptions: {
      plugins: [backButton],
      resolve: { extensions },
      moduleTypes: { '.js': 'jsx' },
      shimMissingExports: true,
    },
  },
  build: {
    outDir: '../dist/simulator',
    emptyOutDir: true,
    rolldownOptions: { moduleTypes: { '.js': 'jsx' }, shimMissingExports: true },
  },
  server: { host: '127.0.0.1' },
  test: {
    root: '.',
    include: ['{app,design-kit,simulator}/**/*.test.{ts,tsx}'],
    environment: 'happy-dom',
    // The back-end has an address of its own, as on a phone.
    environmentOptions: {
      happyDOM: { width: 360, height: 740, settings: { fetch: { disableSameOriginPolicy: true } } },
    },
    setupFiles: ['simulator/testing.setup.ts'],
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: [
            'react-native-web',
            '@shopify/flash-list',
            '@shopify/restyle',
            'react-native-svg',
            'react-native-qrcode-svg',
            'react-native-screens',
            'react-native-safe-area-context',
            '@react-native-async-storage/async-storage',
            '@react-native-clipboard/clipboard',
          ],
        },
      },
    },
    server: { deps: { inline: [/@react-navigation/, /lucide-react-native/] } },
  },
}))
