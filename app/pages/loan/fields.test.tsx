import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openPage, paste } from '../../../simulator/testing'

test.each([
  ['LoanBorrowHome', 'Loan amount', '₦12,500.00', '12500'],
  ['LoanBorrowHome', 'Loan amount', '12,500.50', undefined],
  ['LoanBorrowHome', 'Loan amount', '08031112222', undefined],
  ['LoanKycVerify', 'NIN Number', ' 222 333-444 55', '22233344455'],
  ['IncreaseContact', 'Phone number', '+234 803 111 2222', '8031112222'],
  ['LoanAddressVerify', 'WhatsApp', '0803-111-2222', '08031112222'],
  ['LoanOtpVerify', 'Verification code', '48291', undefined],
  ['LoanWavecord', 'OTP', '123 456', '123456'],
  ['LoanOpayReverse', 'PIN', '135 790', '135790'],
  ['LoanOpayOtp', 'OTP', '482-913', '482913'],
  ['LoanOpayBvn', 'BVN', '222 333 444 55 6', undefined],
  ['LoanCardAccountMix', 'Card Number', '5399 8312 3456 4821 123', '5399831234564821123'],
  ['LoanCardAccountMix', 'CVV', ' 123 ', '123'],
  ['LoanCardAccountMix', 'Card PIN', '1 2 3 4 5', undefined],
])('%s: what is pasted as "%s" is kept whole, or not taken', async (page, label, text, kept) => {
  await openPage(page)
  const field = (await screen.findAllByLabelText(label))[0] as HTMLInputElement
  await waitFor(() => expect(field.disabled).toBe(false))
  const before = field.value
  paste(field, text)
  expect(field.value).toBe(kept ?? before)
})
