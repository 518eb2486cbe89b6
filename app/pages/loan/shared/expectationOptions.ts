// A merchant's possible expectations of a loan. The back-end gets these texts unchanged.

export const businessAmountList = [
  '<₦100,000',
  '₦100,000 - ₦300,000',
  '₦300,001 - ₦500,000',
  '₦500,001 - ₦1,000,000',
  '>₦1,000,00',
].map((usage, id) => ({ id, usage }))

export const businessRepayTypeList = ['Weekly', 'Monthly'].map((type, id) => ({ id, type }))

export const businessPeriodList = ['30 - 90 days', '91 - 120 days', '121 - 180 days', '> 180 days'].map((day, id) => ({
  id,
  day,
}))

export const businessUsageList = [
  'Purchase Inventory',
  'Cover Daily Operating Expenses',
  'Open New Store / Branch',
  'Purchase Equipment / tools',
  'Upgrade Existing Store / Renovation',
  'Pay off existing debt',
  'Temporary turnover needs',
].map((usage, id) => ({ id, usage }))
