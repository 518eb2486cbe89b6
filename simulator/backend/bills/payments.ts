/*
 * Covers three small payment features: a trip booked on a web page, a merchant's pay code, and the
 * details of a USSD charge. The trip and pay code routes place orders through the bill history and
 * return the number to pay with. The USSD route places nothing and describes fixed, completed
 * orders. The constants for the fare and the pay code are shared, so that the replies and the
 * default page parameters agree.
 */
import { CATEGORY_ID_TYPE, staticFile } from 'app/constants'
import type { TripOrderRequest } from 'app/pages/bills/giftCard/service'
import { facts } from '../../host/facts'
import { servePage } from '../../webPages'
import type { Examples, Pages } from '..'
import { fail, get, ok, post } from '../reply'
import { placeBillOrder } from './history'

/* Trips, pay codes and USSD charges. */

const FARE = 12_450_000

// Stands in for the partner's booking page. The price is typed into the markup and must match
// FARE, which is in kobo: 12,450,000 / 100 = ₦124,500.00. One link leads to another site and one
// to a different subdomain of the partner, so both kinds of navigation can be tried.
servePage(
  /trips\.example\/flights/,
  () => `<body style="font: 14px sans-serif; background: #fff; padding: 8px; color: #202046">
    <h2>Lagos to Abuja</h2><p>Friday, 07:40 to 08:55 · Economy · 1 adult</p><h3>₦124,500.00</h3>
    <button data-message="booking-4471" style="width: 100%; padding: 14px; border: 0; border-radius: 8px; background: #1668E3; color: #fff">Book and pay</button>
    <p><a href="https://elsewhere.example/">Partner offers</a> · <a href="https://test.trips.example/">Back to the app</a></p>
  </body>`,
)

const PAY_CODE = '482916'

/**
 * These keys are also the list of orders that exist: the detail handler refuses a number without a
 * link. One link is a path within the app and the other a full address, to try both ways of
 * opening help.
 */
const HELP_LINKS: Record<string, string> = {
  US2606180931: '/customer-service/faq',
  US2606180932: 'https://chat.kovalo.example/ussd',
}

export const handlers = [
  post<TripOrderRequest>('/api/airtime/tripCom/createBizOrder', ({ body: { billerName, paymentItemName } }) => {
    const icon = staticFile('trips/skyway-trips.png')
    // The amount is FARE whatever the request contains; the request supplies the names of the
    // biller and the item.
    const trip = { categoryId: CATEGORY_ID_TYPE.TRIP, billerName, paymentItemName, icon, payAmount: FARE }
    // Without a user, the name and phone are undefined and the order is still placed.
    const { fullName, phoneNumber: phone } = facts.user ?? {}
    return ok({ orderNo: placeBillOrder(trip), businessAmount: FARE, fullName, phone })
  }),

  get('/api/scene-offline-product/payCode/queryReceiveDetail', ({ query }) =>
    query.payCode === PAY_CODE
      ? ok({
          receiverName: 'Mama Nkechi Kitchen',
          receiverLogo: staticFile('merchants/mama-nkechi.png'),
          address: '14 Allen Avenue, Ikeja',
        })
      : fail('PAYCODE_0001', 'This pay code does not exist'),
  ),
  post<{ amount: number }>('/api/scene-offline-product/payCode/createPayCodeOrder', ({ body }) =>
    ok({ orderNo: placeBillOrder({ payAmount: body.amount }), orderAmount: body.amount, transType: 'pc' }),
  ),

  get('/api/innovate-bff-product/ussd/getOrderDetailByNo', ({ query: { orderNo = '' } }) => {
    const faqLink = HELP_LINKS[orderNo]
    if (!faqLink) return fail('USSD_0001', 'This order cannot be found')
    // Both orders show the same figures, and the help link is what differs. With a fee of 0,
    // payAmount equals orderAmount. The time has its own offset, so 09:31 at +01:00 is 08:31 UTC
    // on a machine in any time zone.
    return ok({
      orderNo,
      orderAmount: 698,
      fee: 0,
      payAmount: 698,
      phone: '08031647725',
      network: 'Wavecord',
      paymentMethodDesc: 'Kovalo Balance',
      orderStatusDesc: 'Successful',
      completionTime: Date.parse('2026-06-18T09:31:00+01:00'),
      orderStatusInfo: { faqLink },
    })
  }),
]

export const pages: Pages = {
  TripBookingWebView: {
    url: 'https://www.trips.example/flights',
    host: 'https://www.trips.example',
    billerId: 'SKY',
    billerName: 'Skyway Trips',
    itemId: 'FLIGHT',
    itemName: 'Flight',
  },
  PayCodeHome: { payCode: PAY_CODE },
  UssdChargeOrderDetail: { orderNo: 'US2606180931' },
}

/**
 * The address in refusedUrl has the booking host's name in its path, while its real host is
 * another one, so a check that merely searches for the name would let it through. The code 000000
 * differs from PAY_CODE and gets the reply for an unknown code.
 */
export const examples: Examples = {
  TripBookingWebView: { refusedUrl: { params: { url: 'https://evil.example/@www.trips.example' } } },
  PayCodeHome: { typed: { params: { payCode: '' } }, unknownCode: { params: { payCode: '000000' } } },
  UssdChargeOrderDetail: { helpByChat: { params: { orderNo: 'US2606180932' } } },
}
