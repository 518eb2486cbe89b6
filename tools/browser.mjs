import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The path of a Chromium: the environment variable CHROMIUM_PATH, or else the first one on the PATH. */
export function findBrowser() {
  const { CHROMIUM_PATH, PATH = '' } = process.env
  if (CHROMIUM_PATH) return CHROMIUM_PATH
  const suffix = process.platform === 'win32' ? '.exe' : ''
  return PATH.split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name + suffix)))
    .find(existsSync)
}
