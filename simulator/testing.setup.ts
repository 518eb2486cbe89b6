import './testing.window'

import { resetLastTime } from 'app/utils/interaction/taps'
import { beforeEach } from 'vitest'
import { installHost } from './host'
import { startAfresh } from './memory'

installHost()
beforeEach(() => {
  startAfresh()
  // Otherwise the first tap of this test could be ignored, because the last test has just tapped.
  resetLastTime()
})
