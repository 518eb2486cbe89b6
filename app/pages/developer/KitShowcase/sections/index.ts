import type { ComponentType } from 'react'
import { Advertising } from './Advertising'
import { Bars } from './Bars'
import { Basics } from './Basics'
import { BusinessLoan } from './BusinessLoan'
import { BusinessProofs } from './BusinessProofs'
import { Buttons } from './Buttons'
import { Calendars } from './Calendars'
import { Choices } from './Choices'
import { CompactSet } from './CompactSet'
import { Dialogs } from './Dialogs'
import { FormFields } from './FormFields'
import { Frames } from './Frames'
import { Icons } from './Icons'
import { Inputs } from './Inputs'
import { Lists } from './Lists'
import { Messages } from './Messages'
import { Orders } from './Orders'
import { PagedList } from './PagedList'
import { Pictures } from './Pictures'
import { Placeholders } from './Placeholders'
import { Sheets } from './Sheets'
import { Widgets } from './Widgets'

/** Keyed by the label of the capsule, which is also the start parameter `section`. */
export const sections: Record<string, ComponentType> = {
  Buttons,
  Inputs,
  Choices,
  Calendars,
  Lists,
  Messages,
  Dialogs,
  Sheets,
  Bars,
  Frames,
  Placeholders,
  Widgets,
  Orders,
  Pictures,
  'Paged list': PagedList,
  Advertising,
  'VX set': CompactSet,
  'Business loan': BusinessLoan,
  'Form fields': FormFields,
  'Business proofs': BusinessProofs,
  Icons,
  Basics,
}
