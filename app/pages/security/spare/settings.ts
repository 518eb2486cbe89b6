/*
 * Wraps three `pageRequest` calls without touching their input: the two queries pass it as
 * `params` of a GET, the update as the `data` of a POST.
 */
import { pageRequest } from 'app/request'

export const queryAppConfig = (params: object) =>
  pageRequest({ url: '/api/c-bff-product/startAppBasic/queryAppConfig', method: 'get', params })

export const queryMemberNotifySettingNew = (params: object) =>
  pageRequest({ url: '/api/member-product/setting/queryMemberNotifySettingNew', method: 'get', params })

export const updateMemberNotifySettingNew = (data: object) =>
  pageRequest({ url: '/api/member-product/setting/updateMemberNotifySettingNew', method: 'post', data })
