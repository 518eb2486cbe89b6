/*
 * Translates between the store's flat record and the address form. One table pairs the neutral
 * field names with the shipping ones, and both directions are derived from it, so a new address
 * field is added in one place.
 */
import type { Position } from 'app/platform/MapView'
import { StoreAddressType } from '../constants'
import type { IssueCardStore } from '../model'

/** The first app version with a map. */
export const FIRST_WITH_MAP = 51200

/** Undefined if both are 0, which means "not set". */
export const positionOf = ({ latitude = 0, longitude = 0 }: Partial<Position>) =>
  latitude || longitude ? { latitude, longitude } : undefined

/** Maps the store's fields to its shipping fields. */
const SHIPPING_FIELDS = {
  stateId: 'shippingStateId',
  stateName: 'shippingStateName',
  cityId: 'shippingCityId',
  cityName: 'shippingCityName',
  areaId: 'shippingAreaId',
  areaName: 'shippingAreaName',
  fullAddress: 'shippingFullAddress',
} as const

type Field = keyof typeof SHIPPING_FIELDS
export type StoreAddress = Partial<Record<Field, string>>

const FIELDS = Object.keys(SHIPPING_FIELDS) as Field[]
const storedName = (field: Field, type?: StoreAddressType) =>
  type === StoreAddressType.shipping ? SHIPPING_FIELDS[field] : field

/**
 * For the shipping type, `cityName` is read from `shippingCityName`; for the shop it is read as it
 * stands.
 */
export const addressOf = (store: IssueCardStore, type: StoreAddressType): StoreAddress =>
  Object.fromEntries(FIELDS.map(field => [field, store[storedName(field, type)]]))

/**
 * The reverse of `addressOf`. Without a type the names stay those of the shop.
 */
export const storeFieldsOf = (address: StoreAddress, type?: StoreAddressType): Partial<IssueCardStore> =>
  Object.fromEntries(FIELDS.map(field => [storedName(field, type), address[field]]))

/**
 * Empty parts are dropped together with their comma: '5 Main Road', no area, 'Ikeja' and 'Lagos'
 * give '5 Main Road, Ikeja, Lagos'. With no parts the result is '', which the store card relies
 * on.
 */
export const addressLineOf = ({ fullAddress, areaName, cityName, stateName }: StoreAddress) =>
  [fullAddress, areaName, cityName, stateName].filter(Boolean).join(', ')
