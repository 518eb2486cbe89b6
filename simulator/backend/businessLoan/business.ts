/*
 * Provides the choices for a merchant's business forms and saves what is filled in. Plain lists of
 * names become entries with codes, and other folders can add dictionaries that have codes of their
 * own. Saved fields are merged into the shared merchant object, which the query route returns.
 * That object also holds the refusals to play out: an address refusal is used up by one attempt,
 * and photo refusals are counted down.
 */
import { DICT_FIELD_NAMES, DictType } from 'app/pages/businessLoan/api/business'
import { fail, get, ok, post } from '../reply'
import { merchant } from './merchant'

/**
 * Codes are strings that count from 1 in the order of the names, so moving a name changes its
 * code. An unknown dictionary passes undefined and gets an empty list.
 */
const entries = (names: string[] = []) => names.map((name, index) => ({ code: String(index + 1), name }))

const BUSINESS_DICTS: Record<number, string[]> = {
  [DictType.BusinessType]: ['Sole Proprietorship', 'Partnership', 'Limited Liability Company', 'Not Registered'],
  [DictType.BusinessPremise]: ['Shop', 'Market Stall', 'Kiosk', 'Office', 'Warehouse'],
  [DictType.CateGoryOfBusinessByAnnualTurnover]: ['Below ₦5m', '₦5m - ₦25m', '₦25m - ₦100m', 'Above ₦100m'],
  [DictType.EmploymentCateGory]: ['1 - 2', '3 - 9', '10 - 49', '50 or more'],
}

const CATEGORIES = {
  'Food and Drinks': ['Provisions', 'Restaurant', 'Bakery', 'Others'],
  Fashion: ['Clothing', 'Shoes and Bags', 'Tailoring', 'Others'],
  Electronics: ['Phones and Accessories', 'Home Appliances', 'Repairs', 'Others'],
  Pharmacy: [],
  Transport: ['Haulage', 'Dispatch', 'Others'],
  Services: ['Hair and Beauty', 'Laundry', 'Printing', 'Others'],
}

/**
 * A child's code is its parent's code, a 0 and its own number: Provisions is 101 and Clothing 201.
 * The prefix keeps the repeated Others apart, as 104 and 204. Pharmacy has no children, to try a
 * category without a second level.
 */
const categories = Object.entries(CATEGORIES).map(([name, children], index) => ({
  code: String(index + 1),
  name,
  children: entries(children).map(child => ({ ...child, code: `${index + 1}0${child.code}` })),
}))

const COMMON_DICTS: Record<string, string[]> = {
  [DICT_FIELD_NAMES.BUSINESS_OWNERSHIP]: ['Owned', 'Rented'],
  [DICT_FIELD_NAMES.IS_CHAIN_STORE]: ['Yes', 'No'],
  [DICT_FIELD_NAMES.CHAIN_STORE_NUMBER]: ['2 - 3', '4 - 10', 'More than 10'],
  [DICT_FIELD_NAMES.IS_QB_POS]: ['Yes', 'No'],
  [DICT_FIELD_NAMES.POS_NAME]: ['Savanna POS', 'Tapline', 'Marketpay', 'Others'],
  [DICT_FIELD_NAMES.BUSINESS_AREA]: ['Below 10 m²', '10 - 50 m²', 'Above 50 m²'],
}

/** More dictionaries, with their own codes. Added by the folder that uses them. */
export const commonDicts: Record<string, { code: string; name: string }[]> = {}

/** Saves the fields of a step, or returns the refusal of its address. */
export function saveBusinessInfo(fields: Record<string, unknown>) {
  // Only a step that contains a state can be refused, since the refusal concerns the address;
  // other steps are saved and leave it waiting.
  const refusal = fields.stateName ? merchant.addressRefusal : undefined
  // Clearing the refusal lets the next attempt succeed. The refused fields aren't saved.
  if (refusal) merchant.addressRefusal = undefined
  else Object.assign(merchant.businessInfo, fields)
  // Undefined means saved, so a caller can put its own success reply after ??.
  return refusal
}

/**
 * The name check refuses test as a whole word in any case: "Test Shop" fails and "Tester Shop"
 * passes. The photo counter drops with each attempt, so at 2 the first two photos are refused and
 * the third is accepted. That refusal is an ok reply with false and a message, not a failure.
 */
export const handlers = [
  post('/api/velto-service/cfront/user/info/queryBusinessInfo', () => ok(merchant.businessInfo)),
  post<Record<string, unknown>>(
    '/api/velto-service/cfront/user/info/saveOrUpdateBusinessInfo',
    ({ body }) => saveBusinessInfo(body) ?? ok(true),
  ),
  post<{ content: string }>('/api/sme-bff-product/merchant/platform/checkBusinessName', ({ body: { content = '' } }) =>
    /\btest\b/i.test(content) ? fail('50100001', 'We cannot verify this business name') : ok(true),
  ),
  get('/api/sme-bff-product/merchant/platform/businessDict', ({ query }) =>
    ok(
      Number(query.dictType) === DictType.BusinessCateGory
        ? categories
        : entries(BUSINESS_DICTS[Number(query.dictType)]),
    ),
  ),
  get('/api/sme-bff-product/merchant/platform/commonDict/query', ({ query: { fieldNames = '', searchTerm = '' } }) => {
    // Several dictionaries can be asked for at once, separated by commas. They return as one list,
    // so each entry carries the name of its dictionary. An added dictionary takes precedence over
    // a built-in one of the same name.
    const items = fieldNames
      .split(',')
      .flatMap(filedName =>
        (commonDicts[filedName] ?? entries(COMMON_DICTS[filedName])).map(entry => ({ ...entry, filedName })),
      )
    // The search ignores case, so "pos" finds "Savanna POS". The status is set after the spread,
    // so that it overrides any from ok.
    return {
      ...ok(items.filter(({ name }) => name.toLowerCase().includes(searchTerm.toLowerCase()))),
      status: merchant.hasDictionaries,
    }
  }),
  post('/api/sme-bff-product/merchant/loan/ocr/merchantDoor', () =>
    merchant.premisePhotosToRefuse-- > 0
      ? { ...ok(false), respMsg: 'We cannot see both you and your shop. Please take another photo.' }
      : ok(true),
  ),
  post('/api/sme-bff-product/merchant/loan/cacProofAuthenticate', () =>
    ok({ ocrIsSuccess: true, authIsSuccess: true }),
  ),
  post('/api/sme-bff-product/merchant/loan/pdfProofAuthenticate', () => ok(true)),
]
