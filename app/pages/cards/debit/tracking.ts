/*
 * Sends the view and click events of the card home to the host. The button and offer loggers only
 * work out an event name and pass it to logComponentsEvent, which builds the record and picks the
 * host call.
 */
import RNBridge from 'app/bridge'
import { type CardType, CreditOfferSource } from './constants'

/**
 * A kind other than 'View' counts as a click, and so does a missing one.
 */
export function logComponentsEvent(id: string, kind = 'Button') {
  const record = { id, name: id, screen_name: 'ATM_CARD_HOME' }
  if (kind === 'View') RNBridge.logViewEvent(id, record)
  else RNBridge.logClickEvent(id, record)
}

/** Always reported as a click, even if the name ends in "View": the reports need that. */
export const logButtonEvent = (name: string, cardType?: CardType) =>
  logComponentsEvent(cardType === undefined ? name : `${name}_${cardType}`)

const OFFER_EVENTS = {
  [CreditOfferSource.KOVALO_CARD_DAILY]: {
    view: 'VeltoPayPop_DailyVisit_View',
    apply: 'VeltoPayPop_DailyVisit_Click',
    close: 'VeltoPayPop_DailyVisit_XClick',
  },
  [CreditOfferSource.KOVALO_CARD_ACTIVE]: {
    view: 'VeltoPayPop_Activate_View',
    apply: 'VeltoPayPop_Activate_Click',
    close: 'VeltoPayPop_Activate_XClick',
  },
  [CreditOfferSource.KOVALO_CARD_OPEN]: {
    view: 'VeltoPayPop_BuyCard_View',
    apply: 'VeltoPayPop_BuyCard_Click',
    close: 'VeltoPayPop_BuyCard_XClick',
  },
}

/**
 * Fixes the moment and returns a logger that takes the source. A missing source, or one without an
 * entry in OFFER_EVENTS, logs nothing.
 */
const offerLogger = (moment: 'view' | 'apply' | 'close') => (source?: CreditOfferSource) => {
  const events = source && OFFER_EVENTS[source]
  if (events) logComponentsEvent(events[moment])
}

export const logCreditOfferView = offerLogger('view')
export const logCreditOfferApply = offerLogger('apply')
export const logCreditOfferClose = offerLogger('close')
