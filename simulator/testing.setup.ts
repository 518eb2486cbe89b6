import './testing.window'

import { resetLastTime } from 'app/utils/interaction/taps'
import { beforeEach } from 'vitest'
import { installHost } from './host'
import { startAfresh } from './memory'

installHost()
beforeEach(() => {
  startAfresh()
  // A tap of the test before would swallow the first one of this test.
  resetLastTime()
})
