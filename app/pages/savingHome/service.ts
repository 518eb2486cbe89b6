import { savingsRequest } from 'app/components/savings/service'

const post = <T>(url: string, data: object, hideErrorToast: boolean) =>
  savingsRequest<T>({ url, method: 'post', data, hideErrorToast })

/** What a card opens: a screen of this layer, a page of the host or a web page. */
export interface Links {
  iosJumpUrl?: string
  androidJumpUrl?: string
}

export interface Product extends Links {
  title?: string
  content?: string
  iconUrl?: string
  iconDarkModeUrl?: string
  /** The member's balance in it, in minor units. */
  amount?: number
}

// UNCONFIRMED(back-end): that the main product is a product with these two fields more.
export interface MainProduct extends Product {
  /** In minor units. */
  yesterdayInterest?: number
  /** Per year, as a fraction. */
  productRate?: number
}

export const getMainProduct = (body: object) =>
  post<MainProduct>('/api/finance-bff-product/v1/savingPage/getMainProduct', body, true)

// UNCONFIRMED(back-end): which of the first two is the grid, and the names `title` and `productList`.
export enum ModuleType {
  Rows = 1,
  Grid = 2,
  TopFunds = 3,
}

export interface Module {
  moduleType?: number
  title?: string
  productList?: Product[]
}

export const getListModule = (body: object) =>
  post<Module[]>('/api/finance-bff-product/v1/savingPage/listModule', body, false)

export const getMarketingPosition = (body: { scene: number }) =>
  post<Links & { id?: string; content?: string }>(
    '/api/finance-bff-product/v1/marketingPosition/getMarketingPosition',
    body,
    true,
  )
