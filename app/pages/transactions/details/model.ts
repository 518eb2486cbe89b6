import {
  type BillDetailData,
  type BillDetailItem,
  COMPONENT_BUTTON,
  POSITION_FOOTER,
  POSITION_HEAD,
} from 'app/components'
import { groupsOf } from '../model'

/** The cards of the page. The first item of a group tells whether the group has one. */
export const getDetailItems = (data: BillDetailData | null | undefined): BillDetailItem[][] =>
  groupsOf(data).filter(([first]) => first && first.position !== POSITION_HEAD && first.position !== POSITION_FOOTER)

/** The first button of all groups, also of those without a card. */
export const getBottomButton = (data: BillDetailData | null | undefined): BillDetailItem | undefined =>
  groupsOf(data)
    .flat()
    .find(item => item.component === COMPONENT_BUTTON)

/** Digits, perhaps with blanks behind them: drawn in the number font. */
export const isNumericContent = (text: string | undefined) => /^[0-9]*\s*$/.test(text ?? '')
