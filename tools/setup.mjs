// Installs what is missing before a command runs: packages, and with --browser a Chromium. Runs on any Node.js, and uses
// nothing but Node.js itself, since nothing else may be there yet. It is a `pre` script of its own: a shell that had run
// it would keep the machine's Node.js for the command, not find the one just installed.
import { execSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { findBrowser } from './browser.mjs'

const STAMP = 'node_modules/.installed'
const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== lock) {
  console.log('Installing packages…')
  // Adds what is missing and keeps the rest: a simulator that runs meanwhile goes on running.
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
    // Said below, in one line for every reason.
  }
  if (!findBrowser()) {
    console.error('No Chromium found: install one, or name it in the setting CHROMIUM_PATH, and run this again.')
    process.exit(1)
  }
}
