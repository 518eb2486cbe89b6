/*
 * Passes on the section letter helper under another name and posts biller searches unchanged.
 */
import { sectionLetterOf } from 'app/utils'
import { billRequest } from '../request'

export const getGiftCardSectionLetter = sectionLetterOf

export const queryGiftCardBillerSearch = (data: object) =>
  billRequest({ url: '/api/live-product/giftcard/bill/search', method: 'post', data })
