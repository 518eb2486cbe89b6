// Installs what is missing before a command runs: packages, and with --browser a Chromium. Runs on any Node.js, and
// imports no packages, since none may be installed yet. It is a separate `pre` script, so that the command runs in a
// new shell, which finds the Node.js that was just installed.
import { execSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { findBrowser } from './browser.mjs'

const STAMP = 'node_modules/.installed'
const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== lock) {
  console.log('Installing packages…')
  // Adds what is missing and keeps the rest, so that a running simulator keeps running.
  execSync('npm install --no-save --no-audit --no-fund --loglevel=error', { stdio: 'inherit' })
  writeFileSync(STAMP, lock)
}

if (process.argv.includes('--browser') && !findBrowser()) {
  const has = command => {
    try {
      execSync(`command -v ${command}`, { stdio: 'ignore' })
      return true
    } catch {
      return false
    }
  }
  console.log('Installing Chromium…')
  const install =
    has('apt-get') && process.getuid?.() === 0
      ? 'apt-get update -qq && apt-get install -y -qq chromium fonts-noto-core'
      : has('brew') && 'brew install --cask chromium'
  try {
    if (install) execSync(install, { stdio: ['ignore', 'ignore', 'inherit'] })
  } catch {
    // The message below covers every reason.
  }
  if (!findBrowser()) {
    console.error('No Chromium found: install one, or name it in the setting CHROMIUM_PATH, and run this again.')
    process.exit(1)
  }
}
