import { pageRequest } from 'app/request'

export const get = <Data>(url: string, params: object) => pageRequest<Data | null>({ url, params })

export const post = <Data>(url: string, data: object) => pageRequest<Data | null>({ url, method: 'post', data })
