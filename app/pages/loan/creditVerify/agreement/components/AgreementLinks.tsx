/*
 * Builds the consent sentence that signing pages show, with a pressable name for each agreement.
 * The signature type selects a list of numbers, and each number leads to a name and a web path.
 */
import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { Text } from 'design-kit'
import { Fragment } from 'react'
import { Accent } from '../../components/fields'
import { SIGN_TYPE } from '../../service'

/**
 * The keys are the numbers used in `COVERED`, so a number added there needs an entry here to get a
 * name and a page.
 */
const AGREEMENTS: Record<number, { name: string; path: string } | undefined> = {
  1: { name: 'Velto Terms and Conditions', path: '/#/protocol/yacard/NG/TermsAndConditions' },
  2: { name: 'Privacy Policy', path: '/#/protocol/yacard/NG/PrivatePolicy' },
  3: { name: 'Loan Terms and Conditions', path: '/#/protocol/cashLoan/NG/TermsAndConditions' },
  4: { name: 'Credit Limit Agreement', path: '/velto/ng/protocol/credit-limitation-agreement' },
}

// UNCONFIRMED(legal): which agreements each kind of signature covers.
const COVERED = {
  [SIGN_TYPE.NO_NEED_SIGN]: [],
  [SIGN_TYPE.SINGLE_SIGN_VELTO]: [1, 2, 4],
  [SIGN_TYPE.SINGLE_SIGN_CASH]: [3, 2, 4],
  [SIGN_TYPE.DOUBLE_SIGN]: [1, 3, 2, 4],
}

/**
 * For SINGLE_SIGN_CASH the numbers 3, 2 and 4 give "Loan Terms and Conditions, Privacy Policy,
 * Credit Limit Agreement". An unknown type falls back to the double list, but NO_NEED_SIGN keeps
 * its empty list and shows the lead alone.
 */
function toCreditAgreement(number: number) {
  if (!isFastClick()) pageToWebView(AGREEMENTS[number]?.path)
}

/** A sentence that ends with links to the agreements that a signature covers. */
export const AgreementLinks = ({ lead, signType }: { lead: string; signType: SIGN_TYPE }) => (
  <Text variant="fontT2" color="colorTextNormal">
    {lead}
    {(COVERED[signType] ?? COVERED[SIGN_TYPE.DOUBLE_SIGN]).map((number, at) => (
      <Fragment key={number}>
        {at ? ', ' : ' '}
        <Accent variant="fontT2" onPress={() => toCreditAgreement(number)}>
          {AGREEMENTS[number]?.name}
        </Accent>
      </Fragment>
    ))}
  </Text>
)
