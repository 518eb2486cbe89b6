/*
 * Each type has a function of the same name that fills in defaults, because replies may lack any field. Prices are in
 * kobo.
 */

const maker =
  <Data>(defaults: Data) =>
  (fields: Partial<Data> = {}): Data => ({ ...defaults, ...fields })

/** A tab of the catalog. */
export interface GiftCardTagData {
  tabId?: string | number
  tabName?: string
  isSelected?: boolean
}
export const GiftCardTagData = maker<GiftCardTagData>({ tabId: '', tabName: '', isSelected: false })

/** An amount that can be bought: a fixed one, or a custom one within limits. */
export interface GiftCardItemPriceData {
  itemId?: string
  price?: number
  /** The price after the discount. */
  discountAmount?: number
  /** The face value, in the card's currency. `paymentItemName` is the same as text. */
  volume?: number
  paymentItemName?: string
  currencySymbol?: string
  /** The limits of a custom face value; 0 means no limit. */
  minAmount?: number
  maxAmount?: number
  /** For one unit of face value. */
  unitPrice?: number
  remark?: string
}
export const GiftCardItemPriceData = maker<GiftCardItemPriceData>({
  itemId: '',
  price: 0,
  volume: 0,
  minAmount: 0,
  maxAmount: 0,
  unitPrice: 0,
  currencySymbol: '',
  paymentItemName: '',
})

export interface GiftCardCountryData {
  /** May contain blanks at both ends. */
  countryCode?: string
  countryName?: string
  currency?: string
  nationalFlag?: string
  tips?: string
  items?: GiftCardItemPriceData[]
  customItem?: GiftCardItemPriceData
}
export const GiftCardCountryData = maker<GiftCardCountryData>({
  countryCode: '',
  countryName: '',
  currency: '',
  nationalFlag: '',
  tips: '',
  items: [],
})

/** A biller: one brand of gift cards. */
export interface GiftCardOperatorData {
  businessType?: string
  billerId?: string
  billerName?: string
  billerShortName?: string
  billerLogo?: string
  minAmount?: number
  maxAmount?: number
  recommend?: boolean
  /** Cannot be selected for now. */
  suspend?: boolean
  tabIds?: (string | number)[]
  tips?: string
  countryCode?: string
  userIdTips?: string
  countries?: GiftCardCountryData[]
}
export const GiftCardOperatorData = maker<GiftCardOperatorData>({
  businessType: '',
  billerId: '',
  billerName: '',
  billerShortName: '',
  billerLogo: '',
  minAmount: 0,
  maxAmount: 0,
  recommend: false,
  suspend: false,
  tabIds: [],
  tips: '',
  countryCode: '',
  userIdTips: '',
  countries: [],
})

const NO_ORDER = {
  orderNo: '',
  memberId: '',
  phone: '',
  businessType: '',
  transType: '',
  orderAmount: 0,
  payTime: '',
  billerId: '',
  billerName: '',
  billerLogo: '',
  itemId: '',
  itemName: '',
  applicableCountry: '',
  errorCode: '',
  errorMessage: '',
  calculationExtInfo: '',
}
export type GiftCardOrderData = Partial<typeof NO_ORDER>
export const GiftCardOrderData = maker<GiftCardOrderData>(NO_ORDER)

/** The countries that have a code. They have no amounts: only a country's detail has those. */
export const usableCountries = (countries: GiftCardCountryData[] = []): GiftCardCountryData[] =>
  countries
    .map(country => ({ ...country, countryCode: country.countryCode?.trim(), items: [], customItem: undefined }))
    .filter(({ countryCode }) => countryCode)

const TILES = 3

/** If the page was opened for a biller, that is the first tile, unless it has one already. */
export function tilesOf(defaults: GiftCardOperatorData[], handedOver?: GiftCardOperatorData) {
  const tiles = defaults.slice(0, TILES)
  if (!handedOver || tiles.some(({ billerId }) => billerId === handedOver.billerId)) return tiles
  return [handedOver, ...tiles].slice(0, TILES)
}
