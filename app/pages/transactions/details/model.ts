import {
  type BillDetailData,
  type BillDetailItem,
  COMPONENT_BUTTON,
  POSITION_FOOTER,
  POSITION_HEAD,
} from 'app/components'
import { groupsOf } from '../model'

/** The cards of the page. A group's first item decides whether the group has a card. */
export const getDetailItems = (data: BillDetailData | null | undefined): BillDetailItem[][] =>
  groupsOf(data).filter(([first]) => first && first.position !== POSITION_HEAD && first.position !== POSITION_FOOTER)

/** The first button of all groups, including those without a card. */
export const getBottomButton = (data: BillDetailData | null | undefined): BillDetailItem | undefined =>
  groupsOf(data)
    .flat()
    .find(item => item.component === COMPONENT_BUTTON)

/** Digits, with or without blanks after them: rendered in the number font. */
export const isNumericContent = (text: string | undefined) => /^[0-9]*\s*$/.test(text ?? '')
