export const WORK_DATA = ['On Job', 'Merchant', 'Freelancer', 'Others']
export const MARRIED_OPTIONS = ['Married', 'Unmarried']
export const SALARY_FREQUENCIES = ['Daily Pay', 'Weekly Pay', 'Monthly Pay']

export const MERCHANT_INCOME_RANGES = ['<₦150,000', '₦150,000-₦300,000', '₦300,000-₦500,000', '>₦500,000']
export const INCOME_RANGES = ['<₦8,000', '₦8,000-₦15,000', '₦15,000-₦25,000', '>₦25,000']

/** For each certificate. */
export const MAX_PHOTOS = 6
