import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import {
  type BusinessInformation,
  checkBusinessName,
  DictType,
  getBusinessDict,
  queryAllByCountry,
  queryBusinessInformation,
  saveOrUpdateBusinessInformation,
} from '../../../api'

const FIELDS = [
  'businessName',
  'businessTypeName',
  'businessTypeCode',
  'cacStatusReportPhoto',
  'email',
  'businessCategoryCode',
  'businessCategoryName',
  'businessSubCategoryCode',
  'businessSubCategoryName',
  'stateName',
  'stateCode',
  'areaName',
  'areaCode',
  'lgaName',
  'lgaCode',
  'addressDetail',
  'firstName',
  'lastName',
  'mobileNum',
  'businessPremiseCode',
  'businessPremiseName',
  'yearOfBusinessStarted',
  'categoryOfBusinessByAnnualTurnoverCode',
  'categoryOfBusinessByAnnualTurnoverName',
  'employmentCategoryName',
  'employmentCategoryCode',
  'cacCertificatePhoto',
  'businessAddressPhoto',
  'statementProof',
]

const EMPTY: BusinessInformation = Object.fromEntries(FIELDS.map(field => [field, '']))

const getDictByType = async (typeName: keyof typeof DictType) => (await getBusinessDict(DictType[typeName])).data ?? []

/** A screen's own copy of the business information. It reloads whenever the screen gets the focus. */
export function useBusinessInformation() {
  const [businessInfo, setBusinessInfo] = useState(EMPTY)
  const updateBusinessInfoBatch = (fields: BusinessInformation) => setBusinessInfo(info => ({ ...info, ...fields }))

  const queryBusinessInfo = async (params?: { source?: string }) => {
    const { data } = await queryBusinessInformation(params)
    if (data) setBusinessInfo(data)
  }
  // A function with a new identity would load again.
  useFocusEffect(useCallback(() => void queryBusinessInfo().catch(() => {}), []))

  const saveOrUpdateBusinessInfo = async (fields: BusinessInformation) => {
    const reply = await saveOrUpdateBusinessInformation(fields)
    if (reply.data) updateBusinessInfoBatch(fields)
    return reply
  }

  return {
    businessInfo,
    queryBusinessInfo,
    getDictByType,
    queryAllByCountry,
    checkBusinessName,
    saveOrUpdateBusinessInfo,
    updateBusinessInfoField: (name: string, value: unknown) => updateBusinessInfoBatch({ [name]: value }),
    updateBusinessInfoBatch,
    resetBusinessInfo: () => setBusinessInfo(EMPTY),
  }
}
