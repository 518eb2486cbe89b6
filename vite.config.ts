import react from '@vitejs/plugin-react'
import { msw } from 'msw/vite'
import type { Plugin, Rolldown } from 'vite'
import { defineConfig } from 'vitest/config'

/** The simulator, and all tests, run the layer in a browser: the toolkit's browser build stands in for the native one. */
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json']

const toolkit = `${import.meta.dirname}/simulator/toolkit`

/** What the layer's own code gets in a browser. Libraries get the browser toolkit as it is. */
const standIns: Record<string, string> = {
  'react-native': `${toolkit}/index.ts`,
  'react-native-safe-area-context': `${toolkit}/safeArea.ts`,
  'react-native-screens': `${toolkit}/screens.tsx`,
  'lottie-react-native': `${toolkit}/lottie.tsx`,
  'react-native-maps': `${toolkit}/maps.tsx`,
  'react-native-view-shot': `${toolkit}/viewShot.ts`,
  'react-native-webview': `${toolkit}/webView.tsx`,
  'app/constants/contacts': `${import.meta.dirname}/simulator/contacts.ts`,
}

const layer: Plugin = {
  name: 'layer',
  enforce: 'pre',
  resolveId(id, importer = '') {
    const isLibrary = /\/(node_modules|simulator)\//.test(importer)
    if (!isLibrary && /\/Overlay$/.test(id)) return `${toolkit}/Overlay.tsx`
    return (!isLibrary && standIns[id]) || libraries.resolveId.call(this, id, importer)
  },
}

const libraries = {
  name: 'libraries',
  resolveId(this: { resolve: Rolldown.PluginContext['resolve'] }, id: string, importer = '') {
    if (id === 'react-native') return this.resolve('react-native-web', importer)
    // The phone in the browser has a back button, so the stack has to listen to it as it does on a phone.
    if (id === './useBackButton') return importer.replace(/[^/]+$/, 'useBackButton.native.js')
  },
}

/** `npm start` takes no notice by itself of a new file that `import.meta.glob` finds, such as a feature's stand-in. */
const newFiles: Plugin = {
  name: 'new-files',
  configureServer({ watcher, restart }) {
    const found = ['app/pages', 'simulator/backend', 'simulator/host/commands']
    watcher.add(found.map(folder => `${import.meta.dirname}/${folder}`))
    watcher.on('add', file => /routes\.ts$|simulator/.test(file) && void restart())
  },
}

export default defineConfig(({ mode }) => ({
  root: 'simulator',
  base: './',
  plugins: [layer, newFiles, msw({ mode: 'worker-only' }), react({ compiler: true })],
  define: { __DEV__: JSON.stringify(mode !== 'production'), global: 'globalThis' },
  resolve: {
    alias: { '@react-native/assets-registry/registry': 'react-native-web/asset-registry' },
    extensions,
    mainFields: ['browser', 'module', 'main'],
  },
  optimizeDeps: {
    rolldownOptions: {
      plugins: [libraries],
      resolve: { extensions },
      moduleTypes: { '.js': 'jsx' },
      shimMissingExports: true,
    },
  },
  build: {
    outDir: '../dist/simulator',
    // Its search through the document takes longer than what it saves from a server on the same machine.
    modulePreload: false,
    emptyOutDir: true,
    rolldownOptions: { moduleTypes: { '.js': 'jsx' }, shimMissingExports: true, checks: { shimmedExport: false } },
  },
  server: { host: '127.0.0.1' },
  test: {
    root: '.',
    include: ['{app,design-kit,simulator}/**/*.test.{ts,tsx}'],
    reporters: ['./tools/reporter.mjs'],
    silent: 'passed-only',
    // Each file gets a fresh context in a worker that keeps the code it has read: a third of the cost of a worker for each.
    pool: 'vmForks',
    vmMemoryLimit: '1GB',
    environment: 'happy-dom',
    // The back-end has an address of its own, as on a phone.
    environmentOptions: {
      happyDOM: { width: 360, height: 740, settings: { fetch: { disableSameOriginPolicy: true } } },
    },
    setupFiles: ['simulator/testing.setup.ts'],
    // A test that opens a page first loads its code, which takes long on a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 10_000, interval: 20 } },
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
