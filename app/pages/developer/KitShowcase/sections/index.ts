import type { ComponentType } from 'react'
import { Advertising } from './Advertising'
import { Bars } from './Bars'
import { Basics } from './Basics'
import { Buttons } from './Buttons'
import { Choices } from './Choices'
import { CompactSet } from './CompactSet'
import { Dialogs } from './Dialogs'
import { Icons } from './Icons'
import { Inputs } from './Inputs'
import { Lists } from './Lists'
import { Messages } from './Messages'
import { Placeholders } from './Placeholders'
import { Texts } from './Texts'

/** By the word on the capsule, which is also the start parameter `section`. */
export const sections: Record<string, ComponentType> = {
  Buttons,
  Inputs,
  Choices,
  Lists,
  Messages,
  Dialogs,
  Bars,
  Placeholders,
  Texts,
  Advertising,
  'VX set': CompactSet,
  Icons,
  Basics,
}
