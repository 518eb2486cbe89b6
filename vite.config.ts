import react from '@vitejs/plugin-react'
import { defineConfig } from 'vitest/config'

/**
 * The simulator, and all tests, run the layer in a browser: the toolkit's browser build stands in for the native one.
 * Libraries written against the toolkit are bundled with the same aliases.
 */
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json']

export default defineConfig(({ mode }) => ({
  root: 'simulator',
  base: './',
  plugins: [react({ compiler: true })],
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
    rolldownOptions: { resolve: { extensions }, moduleTypes: { '.js': 'jsx' }, shimMissingExports: true },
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
