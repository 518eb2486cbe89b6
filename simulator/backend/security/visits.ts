/*
 * Turns page visits into progress: it marks guides read, files appeals, ends the authentication
 * step and verifies identity details, by changing state that the handlers read.
 */
import { onVisit } from '../../host/visits'
import { identity } from '../loans/identity'
import { appeal } from './appeals'
import { center } from './center'
import { AUTHENTICATION_PAGE, protection } from './protection'

// A visit to one of these pages counts as completing it.
onVisit(url => {
  // Without a match the empty array leaves `guide` undefined. An id of 0 still counts, because "0"
  // is a non-empty string.
  const [, guide] = url.match(/\/security\/guide\?id=(\d+)/) ?? []
  const [, order] = url.match(/\/security\/appeal\?ufOrderNo=(\w+)/) ?? []
  if (guide) center.readGuides.push(Number(guide))
  if (order) appeal(order)
  if (url.endsWith(AUTHENTICATION_PAGE)) protection.mustAuthenticate = false
  if (url.endsWith('/settings/verify-email/home')) identity.mailAuthstatus = '1'
  if (url === 'account/add_extra') identity.hasNin = true
})
