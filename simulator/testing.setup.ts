import './testing.window'

import { afterEach, beforeEach } from 'vitest'
import { installHost } from './host'
import { startAfresh } from './memory'

installHost()
beforeEach(startAfresh)
