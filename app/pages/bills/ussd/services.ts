import type { UssdPicture } from 'app/assets/bills/ussd'

export interface UssdServiceRecord {
  id: number
  title: string
  /** The code for the user, with names for the parts to fill in. */
  ussd: string
  /** The code for the dialler, up to the first part that the user fills in. */
  tel: string
  picture: UssdPicture
  free?: boolean
}

/** The services that work without mobile data, in the order of the page. */
export const USSD_SERVICES: UssdServiceRecord[] = [
  { id: 1, title: 'Top up Airtime for Self', ussd: '*472*2*Amount#', tel: '*472*2*', picture: 'airtime' },
  {
    id: 2,
    title: 'Top up Airtime for Others',
    ussd: '*472*2*Amount*10 digits Phone No.#',
    tel: '*472*2*',
    picture: 'airtime',
  },
  { id: 3, title: 'Data Bundle', ussd: '*472*3#', tel: '*472*3#', picture: 'data' },
  { id: 4, title: 'Transfer', ussd: '*472*1#', tel: '*472*1#', picture: 'transfer' },
  { id: 5, title: 'Betting Fund', ussd: '*472*4#', tel: '*472*4#', picture: 'betting' },
  { id: 6, title: 'Check Balance', ussd: '*472*5#', tel: '*472*5#', picture: 'balance' },
  { id: 7, title: 'Transaction History', ussd: '*472*6#', tel: '*472*6#', picture: 'order' },
  { id: 8, title: 'Query Orders by Order No.', ussd: '*472*6*5#', tel: '*472*6*5#', picture: 'order' },
  { id: 9, title: 'Password Setting', ussd: '*472*11#', tel: '*472*11#', picture: 'password' },
]
