/*
 * Offers single fields of the status looks as plain functions, for callers that need just a name,
 * a colour or a picture.
 */
import { restockStatus, retrievalStatus, type StatusLook, saleStatus } from './statuses'

/**
 * A field the look does not have gives an empty string. For example, retrieval status 9 falls back
 * to a look without a description, so `getRetrievalCardOrderStatusDes(9)` returns ''.
 */
const field = (lookOf: typeof saleStatus, name: keyof StatusLook) => (status?: number) => lookOf(status)[name] ?? ''

export const getIssueCardOrderStatusName = field(saleStatus, 'name')
export const getIssueCardOrderStatusTitleColor = field(saleStatus, 'color')
export const getIssueCardOrderStatusBgColor = field(saleStatus, 'background')
export const getRetrievalCardOrderStatusName = field(retrievalStatus, 'name')
export const getRetrievalCardOrderStatusDes = field(retrievalStatus, 'description')
export const getRetrievalCardOrderStatusTitleColor = field(retrievalStatus, 'color')
export const getRetrievalCardOrderStatusBgColor = field(retrievalStatus, 'background')
export const getRetrievalCardOrderStatusImage = field(retrievalStatus, 'picture')
export const getStockCardOrderStatusTitleColor = field(restockStatus, 'color')
export const getStockCardOrderStatusBgColor = field(restockStatus, 'background')
export const getStockCardOrderStatusImage = field(restockStatus, 'picture')
