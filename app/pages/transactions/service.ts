import { pageRequest } from 'app/request'

export const get = <Data>(url: string, params: object) => pageRequest<Data>({ url, params })

export const post = <Data>(url: string, data: object) => pageRequest<Data>({ url, method: 'post', data })
